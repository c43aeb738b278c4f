#pragma once
#include <string>

namespace headunit
{
// Plays a conversation and gives back its text. Lines that begin at the margin say what the vehicle is like and what
// happens; indented lines tell what the dialogs do, and are written anew. A conversation that still holds true is thus
// given back as it is.
//
//     tell everything                      what goes as always too: how the system starts, listens, hands over, closes
//     coding CODING_NAVIGATION             the vehicle has this feature
//     status res_HU_TALVIRON 1             a value of the data pool
//     screen HMI_GC_MAP                    the screen on display, then those it was opened from
//     plays AUDIO_FM                       the audio source that is on
//     chance 3                             what every draw starts from
//     answer HMI_GraphicalContext_Execute = 639
//                                          the next answer to this request, in front of the sentence that leads to it;
//                                          "! 40" is a result code, SLOT_... a slot
//     start DEFAULT PTT                    an interaction begins with this dialog, whatever screen is on display
//     driver presses push-to-talk
//     driver says Nav_EnterCitySlot SLOT_CITY_MAIN "Ulm" "Uhl"
//     driver says Phone_ShowContactSlot SLOT_RECOG_CONTACT 7 and Nav_ShowHomeaddress
//                                          an utterance that can mean two things, the likelier one first
//     driver is silent
//     driver mumbles
//     event CANCEL                         on the current dialog
std::string play(const std::string& conversation);
} // namespace headunit
