/*
 * Sets up the top level of an interaction and chooses who carries it on. onPTT checks that the
 * system is ready, stores the spoken language and goes on to onDefault. That collects what can be
 * said from the screen, its menu and the audio source, and fills the voice pad through one of the
 * PAD blocks, which meet again in SEND_PAD. onPostAction then shows the pad after push-to-talk, or
 * hands over to the dialog of the pressed activation button. The blocks share static variables,
 * and the flag dyn_Main_Return_To_Toplevel makes the path end in the main selection instead.
 */
#include "CDLGSTATE_DEFAULT.h"
#include "speechdialog/common/menus.h"

namespace Speech
{
using namespace block::Event_PTT;

namespace
{
enum : int
{
    // LANGUAGE_NONE and LANGUAGE_UNKNOWN both end the interaction in onPTT. The four between them
    // each have a flag, and any other language goes on with no flag set.
    LANGUAGE_NONE = 0,
    LANGUAGE_UK = 2,
    LANGUAGE_CN = 11,
    LANGUAGE_KR = 12,
    LANGUAGE_JA = 13,
    LANGUAGE_UNKNOWN = 255,
};
// Kept outside the class because interactionLanguage() at the end gives it out. It stays
// LANGUAGE_NONE until onPTT has fetched a language.
int spokenLanguage = LANGUAGE_NONE; // at the last push-to-talk

// What the voice pad shows at the top level: two commands that fit the screen, and an example that varies.
struct VoicePad
{
    // SEND_PAD passes these three on and fills the places between second and example with 0.
    int first = 0, second = 0, example = 0;
};

// All three must hold: speech supports dictation, the given kind of message can be written now,
// and the current language allows it. Callers pass the status for a text message or an e-mail.
bool canDictate(Status messagePossible)
{
    return status(res_OFFICE_DICATION_SUPPORTED_BY_SPEECH) && status(messagePossible) &&
           status(res_Dictation_Possible_In_Current_Language);
}

// Keeps a place in a list of examples filled when no text message can be dictated, so the
// positions of the others do not shift.
TextId dictationOr(TextId otherwise)
{
    return canDictate(res_OFFICE_DICATION_NEW_SMS_POSSIBLE) ? TXT_PAD_DICTATE_SMS : otherwise;
}

TextId conciergeOrDialling()
{
    return status(res_SERVICES_AKD_CONCIERGE_ISAVAILABLE) ? phrase::Phone_ConciergeService : phrase::Phone_DialNumber;
}

TextId address()
{
    // Variant 68 is asked first and so wins if both variants are coded.
    if (coded(CODING_SPEECH_VARIANT_68)) return TXT_PAD_ADDRESS_68;
    return coded(CODING_SPEECH_VARIANT_66) ? TXT_SAY_ADDRESS_66 : TXT_PAD_ADDRESS;
}
} // namespace

// The top level of push-to-talk: prepares what can be said from everywhere and on the screen, and fills the voice pad.
class CDLGSTATE_Event_PTT : public CDLGSTATE_DEFAULT
{
    // These screens leave onDefault early, before the top-level commands are collected, unless the
    // main selection is to follow.
    static bool isJapaneseAddress(int screen) { return isOneOf(screen, 570, 571, 572, 2239, 2240, 2241); }
    static bool isAsianAddress(int screen)
    {
        return isOneOf(screen, HMI_GC_DESTINATION_DETAILS, HMI_GC_DEST_ENTRY_CN, 564, 565, 566, 567, 568, 569, 722, 738);
    }

    // Draws one of the first few examples. The others are destinations, for a navigation that takes them in one sentence.
    static int drawExample(VoicePad& pad, int few, std::initializer_list<TextId> examples)
    {
        // Without this, only the first few entries can be drawn. With a list of five and few = 3,
        // the fourth and fifth stay out unless all is true.
        const bool all = coded(CODING_NAVIGATION) && !coded(CODING_NAV_DEST_INPUT);
        // The number counts from 1, hence the - 1 below. The value of few must not exceed the
        // length of the list, or the index would run past its end.
        const int drawn = draw(all ? int(examples.size()) : few);
        // A draw of 0 leaves the example as it was. The pad in onDefault is static, so that is the
        // one from the time before.
        if (drawn > 0) pad.example = examples.begin()[drawn - 1];
        // The caller gets the position, not the text. PAD_OTHER_SCREEN uses it to avoid offering
        // dictation twice.
        return drawn;
    }
    static void drawUsualExample(VoicePad& pad)
    {
        // The address and the way home stand at places 4 and 5, behind the limit of 3, so they
        // need the longer draw.
        drawExample(pad, 3,
                    {dictationOr(phrase::Phone_DialByContact), phrase::Phone_DialByContact, phrase::Ent_PlayMusic, address(),
                     phrase::Nav_SetDestinationByHomeAddress});
    }

public:
    // Finds out in which language the driver is spoken to.
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, status1, status2;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NEW_DEST_CHECK)
            {
                expect({.groups = {{group::THIRDPARTY_KEYWORD, 100}}});
                FETCH_SCREEN(screen);
                // The popup for resuming guidance is closed unless it is the very screen the
                // driver is speaking to.
                if (screen != HMI_GC_RESUME_GUIDANCE_POPUP) TRY(HMI_Close_Popup, HMI_GC_RESUME_GUIDANCE_POPUP);
                if (coded(CODING_NAV_REGION_CN)) TRY(Nav_CN_ResetWaitForLocationDesctriptionChanged);
                FETCH((status1, status2), System_Status_Get);
                // Either value other than 0 ends the interaction before the language is fetched,
                // so spokenLanguage and its flags keep their earlier values.
                if (status1 || status2) FINISH_QUIETLY(); // not ready

                FETCH((spokenLanguage), HMI_Language_Get);
                // All four are cleared before one is set, so two languages can never be marked at
                // once. This also leaves none set when the language is refused just below.
                clearFlags(dyn_SpeechLanguage_CN, dyn_SpeechLanguage_UK, dyn_SpeechLanguage_JA, dyn_SpeechLanguage_KR);
                if (spokenLanguage == LANGUAGE_NONE || spokenLanguage == LANGUAGE_UNKNOWN)
                {
                    REQUEST(HMI_ShowSIDOnDisplay, TXT_NO_SPEECH_LANGUAGE);
                    FINISH_QUIETLY();
                }
                if (spokenLanguage == LANGUAGE_UK) setFlag(dyn_SpeechLanguage_UK, 1);
                if (spokenLanguage == LANGUAGE_CN) setFlag(dyn_SpeechLanguage_CN, 1);
                if (spokenLanguage == LANGUAGE_KR) setFlag(dyn_SpeechLanguage_KR, 1);
                if (spokenLanguage == LANGUAGE_JA) setFlag(dyn_SpeechLanguage_JA, 1);
                // A fresh push-to-talk must not inherit a pending return to the main selection, or
                // SEND_PAD would go there instead of on to the audio source.
                setFlag(dyn_Main_Return_To_Toplevel, 0);
                return to(DEFAULT);
            }
        }
    }

    // Prepares what can be said, by the screen and by what is playing, and fills the voice pad.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        // TOP_LEVEL fills these and the PAD blocks run in later calls of the method, so they have
        // to outlast a return.
        static int screen, covered, menu, language, audioSource;
        static bool inMenu, onRadio;
        static VoicePad pad;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, RESTORE_TARGETS)
            {
                leaveTask();
                return again(TOP_LEVEL);
            }
            BLOCK(TOP_LEVEL)
            {
                FETCH_SCREEN(screen);
                // Below a popup, the screen that counts for forgetting slots is its parent. The
                // variable screen still holds the popup itself for the tests that follow.
                covered = screen;
                if (dialogOf(screen) == dialog::Aborting_GC_Check) // a popup
                    FETCH((covered), HMI_GraphicalContext_Parent_Get, 1);
                forgetEarlier(m_slots, covered);
                setFlag(dyn_Nav_AddressInput_OneShot_JP, 0); // The screen may show another address by now.
                if (isJapaneseAddress(screen))
                {
                    TRY(Nav_AddressInput_JP_Address_Clear);
                    // Its dialog listens for what it needs. The main selection needs all that follows.
                    if (!flag(dyn_Main_Return_To_Toplevel))
                    {
                        VOICE_PAD();
                        return to(POST_ACTION);
                    }
                }
                if (coded(CODING_NAV_DEST_INPUT))
                {
                    FETCH((language), HMI_Language_Get);
                    // Sent with true or false each time, so the choice follows the present
                    // language and screen. Language 25 gives true on any screen, another language
                    // only on the screens in isAsianAddress.
                    TRY(Nav_DestInput_Address_Or_CarPosition_Asia, isOneOf(language, 25, 26) || isAsianAddress(screen));
                }
                expect(topLevel());
                FETCH((inMenu, menu), HMI_GraphicalContext_InParentList, HMI_GC_ENT_MENU, HMI_GC_COM_MENU, HMI_GC_CAR_MENU,
                      HMI_GC_NAV_MENU, HMI_GC_ONLINE_MENU);

                // With the full dialog the entertainment commands are added, with the group for
                // radio or for media. The reduced dialog, handled next, gets the voice pad without
                // them.
                if (menu == HMI_GC_ENT_MENU && fullDialog())
                {
                    expect(entertainmentMenu());
                    FETCH((onRadio), HMI_GraphicalContext_InParentList, HMI_GC_AM, HMI_GC_FM, HMI_GC_DAB,
                          HMI_GC_SATELLITE_RADIO, HMI_GC_RADIO_PRESETS);
                    expect({.groups = {{onRadio ? group::RADIO_ACTIVE : group::ENT_MULTIMEDIA, 50}}});
                    return again(PAD_ENTERTAINMENT);
                }
                if (menu == HMI_GC_ENT_MENU)
                {
                    FETCH_SCREEN(screen);
                    if (screen == HMI_GC_ENT_MENU) return again(PAD_ENTERTAINMENT);
                    FETCH((onRadio), HMI_GraphicalContext_InParentList, HMI_GC_AM, HMI_GC_FM, HMI_GC_DAB,
                          HMI_GC_SATELLITE_RADIO, HMI_GC_RADIO_PRESETS);
                    // In the reduced dialog, this is set only below the entertainment menu and
                    // away from the radio. The menu itself has already left two lines above.
                    if (!onRadio) setFlag(dyn_Ignore_GC_After_PTT, 1);
                    return again(PAD_ENTERTAINMENT);
                }
                switch (menu)
                {
                    case HMI_GC_COM_MENU: expect(communicationMenu()); return again(PAD_COMMUNICATION);
                    case HMI_GC_CAR_MENU: expect(vehicleMenu()); return again(PAD_VEHICLE);
                    case HMI_GC_NAV_MENU: expect(navigationMenu()); return again(PAD_NAVIGATION);
                    case HMI_GC_ONLINE_MENU:
                        // The reduced dialog has no pad of its own for online services, so it uses
                        // the general one.
                        if (!status(res_Speech_Dialog_Reduced)) return again(PAD_ONLINE);
                        setFlag(dyn_Ignore_GC_After_PTT, 1);
                        return again(PAD_OTHER_SCREEN);
                    default: return again(PAD_OTHER_SCREEN);
                }
            }

            BLOCK(PAD_ENTERTAINMENT)
            {
                // Four instead of three lets address() at place 4 be drawn as well, for navigation
                // in the Chinese region.
                drawExample(pad, coded(CODING_NAVIGATION) && coded(CODING_NAV_REGION_CN) ? 4 : 3,
                            {phrase::Ent_PlayMusic, phrase::Phone_DialByContact, dictationOr(phrase::Phone_DialByContact),
                             address(), phrase::Nav_SetDestinationByHomeAddress});
                pad.first = TXT_FM_RADIO;
                pad.second = coded(CODING_MEDIA) ? TXT_PAD_MEDIA : phrase::Radio_SelectSavedStations;
                return again(SEND_PAD);
            }
            BLOCK(PAD_OTHER_SCREEN, PAD_COMMUNICATION)
            {
                // Two blocks share this code, and block tells which was entered. Only
                // PAD_OTHER_SCREEN can draw a third example and offer the concierge service.
                const bool otherScreen = block == PAD_OTHER_SCREEN;
                const bool china = coded(CODING_NAV_REGION_CN);
                const bool asia = coded(CODING_NAVIGATION) && (china || flag(dyn_SpeechLanguage_JA));
                const int drawn = drawExample(pad, otherScreen && asia ? 3 : 2,
                                              {dictationOr(phrase::Ent_PlayMusic), phrase::Ent_PlayMusic, address(),
                                               phrase::Nav_SetDestinationByHomeAddress});
                pad.first = phrase::Phone_DialByContact;
                // Place 1 may already show dictation of a text message, so an e-mail is offered
                // only for another draw. With drawn = 2 and e-mail possible, second becomes the
                // e-mail. With drawn = 1 outside China it becomes the incoming calls.
                if (drawn != 1 && canDictate(res_OFFICE_DICATION_NEW_EMAIL_POSSIBLE))
                    pad.second = TXT_PAD_DICTATE_EMAIL;
                else if (!china)
                    pad.second = phrase::Phone_IncomingCalls;
                else
                    pad.second = otherScreen ? conciergeOrDialling() : phrase::Phone_DialNumber;
                return again(SEND_PAD);
            }
            BLOCK(PAD_VEHICLE)
            {
                drawUsualExample(pad);
                pad.first = coded(CODING_OIL_LEVEL) ? phrase::Car_InquireMotorOilLevel : phrase::Phone_DialByContact;
                pad.second =
                    coded(CODING_NAV_REGION_CN) && coded(CODING_OWNERS_MANUAL) ? TXT_PAD_OWNERS_MANUAL : TXT_PAD_CAR;
                // Fetched anew because noteVehicleMenu needs the screen as it is now, not as it
                // was in TOP_LEVEL.
                FETCH_SCREEN(screen);
                noteVehicleMenu(screen);
                return again(SEND_PAD);
            }
            BLOCK(PAD_NAVIGATION)
            {
                // With CODING_NAV_DEST_INPUT the draw stops at 3, which leaves out the address.
                // Otherwise all four can come up.
                drawExample(pad, coded(CODING_NAV_DEST_INPUT) ? 3 : 4,
                            {dictationOr(phrase::Phone_DialByContact), phrase::Phone_DialByContact, phrase::Ent_PlayMusic,
                             address()});
                pad.first = phrase::Nav_SetDestinationByHomeAddress;
                // The search for a point of interest is offered without asking the server only
                // where CODING_NAV_DEST_INPUT is set and CODING_NAV_REGION_CN_2 is not. The branch
                // after it requires four states of the backend and server, and if one is missing
                // the pad offers map commands.
                if (coded(CODING_NAV_DEST_INPUT))
                    pad.second = coded(CODING_NAV_REGION_CN_2) ? phrase::Nav_ShowMap : phrase::Nav_SetDestinationByPOI;
                else if (status(res_Speech_Backend_NLU_Available) && status(res_Speech_Backend_Active) &&
                         status(res_Speech_Backend_Available) && status(res_LastRecognitionResult_OffboardServerStatus))
                    pad.second = phrase::Nav_SetDestinationByPOI;
                else
                {
                    FETCH_SCREEN(screen);
                    pad.second = screen == HMI_GC_MAP ? TXT_PAD_MAP_CONTENT : phrase::Nav_ShowMap;
                }
                return again(SEND_PAD);
            }
            BLOCK(PAD_ONLINE)
            {
                drawUsualExample(pad);
                pad.first = conciergeOrDialling();
                // All three conditions must hold before the browser is suggested. Otherwise the
                // radio takes its place.
                const bool internet = coded(CODING_INTERNET) && status(res_SERVICES_HTML_BROWSER) &&
                                      status(res_SERVICES_INTERNET_BROWSER_ISAVAILABLE);
                pad.second = internet ? phrase::Apps_Internet : TXT_FM_RADIO;
                return again(SEND_PAD);
            }
            BLOCK(SEND_PAD)
            {
                REQUEST(System_VoicePad_Text_Set, pad.first, pad.second, 0, 0, 0, pad.example);
                if (!flag(dyn_Main_Return_To_Toplevel)) return again(AUDIO_SOURCE);
                // Cleared as it is used, so the return happens once and the next pass goes on to
                // AUDIO_SOURCE.
                setFlag(dyn_Main_Return_To_Toplevel, 0);
                return to(dialog::Start_Main_Selection, DEFAULT);
            }

            BLOCK(AUDIO_SOURCE)
            {
                // What is playing counts apart from the screen shown: with the radio on, its
                // commands are expected even on the map.
                FETCH((audioSource), HMI_AudioContext_Get);
                const bool radio = isOneOf(audioSource, AUDIO_AM, AUDIO_FM, AUDIO_DAB, AUDIO_SATELLITE_RADIO);
                const bool media =
                    isOneOf(audioSource, AUDIO_MUSIC_COLLECTION, AUDIO_OTHER_TRACKS, AUDIO_USB_2, AUDIO_USB, AUDIO_SNAP_IN);
                const bool cd = audioSource == AUDIO_CD;
                // The third value switches a group on or off. For AUDIO_USB in the reduced dialog
                // all three are false, since media and CD need the full dialog and radio does not.
                expect({.groups = {{group::RADIO_ACTIVE, 50, radio},
                                   {group::ENT_MULTIMEDIA, 50, media && fullDialog()},
                                   {group::ENT_CD, 50, cd && fullDialog()}}});
                return to(POST_ACTION);
            }
        }
    }

    // Hands back to the start of the interaction. Without push-to-talk, the activation button has been pressed.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, HAND_OVER)
            {
                // Decides between the two ways in. After push-to-talk the interaction stays here
                // and the pad is shown. After the activation button another dialog takes over.
                if (flag(dyn_Sys_PTT_Pressed))
                {
                    setFlag(dyn_Sys_Play_GenericStart_Prompt, 0);
                    return again(SHOW_PAD);
                }
                // The start prompt is wanted only when the driver cannot speak over it, that is,
                // when barge-in is not active.
                setFlag(dyn_Sys_Play_GenericStart_Prompt, !status(res_Speech_BargeIn_Active));
                // The cluster is asked about first. Without an event from there, the press is
                // taken to come from the central display.
                if (status(res_Sys_Kombi_Event_Active)) return to(dialog::Event_ActivationButtonKombi, DEFAULT);
                return to(dialog::Event_ActivationButtonCID, DEFAULT);
            }
            BLOCK(SHOW_PAD)
            {
                REQUEST(System_VoicePad_Show);
                return EType::NO_TRANSITION;
            }
        }
    }
};
DIALOG_STATE(Event_PTT)

int interactionLanguage() { return static_cast<unsigned char>(spokenLanguage); }
} // namespace Speech
