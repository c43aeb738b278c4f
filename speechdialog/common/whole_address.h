#pragma once
#include "address.h"
#include <span>

// What the dialogs share that take an address in one sentence: for Europe and North America, for China, and for Japan and
// Korea, where the address is then completed level by level.

namespace Speech
{
// What the recogniser hears of such an address. Japan and Korea have a few slots more.
inline constexpr ESlot japaneseAddressSlots[] = {
    SLOT_RECOG_JP_ADDRESS_SECOND,
    SLOT_RECOG_JP_ADDRESS,
    SLOT_RECOG_JP_ADDRESS_PART_3,
    SLOT_RECOG_JP_ADDRESS_PART_2,
    SLOT_RECOG_JP_ADDRESS_PART_1,
    SLOT_RECOG_MORE_FOLLOWS,
    SLOT_RECOG_ONESHOT_FROM_STATE, // from here on in every market
    SLOT_RECOG_ONESHOT_ADDRESS,
    SLOT_RECOG_ONESHOT_FROM_DISTRICT,
    SLOT_RECOG_ONESHOT_FROM_STREET,
    SLOT_CITY_MAIN,
    SLOT_DISTRICT_MAIN,
    SLOT_STREET_MAIN,
    SLOT_HOUSENUMBER_MAIN,
    SLOT_STATE_MAIN,
    SLOT_CITY_SECOND,
    SLOT_DISTRICT_SECOND,
    SLOT_STREET_SECOND,
    SLOT_HOUSENUMBER_SECOND,
    SLOT_STATE_SECOND,
};
inline constexpr std::span wholeAddressSlots = std::span(japaneseAddressSlots).subspan(6);

// What is kept of the candidates beyond the recognition, for push-to-talk on their list
inline constexpr ESlot keptAddressSlots[] = {
    SLOT_COUNTRY_MAIN,      SLOT_CITY_MAIN, SLOT_STREET_MAIN, SLOT_HOUSENUMBER_MAIN,
    SLOT_INTERSECTION_MAIN, SLOT_ZIP_MAIN,  SLOT_STATE_MAIN,  SLOT_DISTRICT_MAIN,
};

// Puts a blank before every part but the first, also where the first is missing, and leaves out those that are missing.
Text spaced(std::initializer_list<Text> parts);

// An address as it is spoken in this language. Only where the house number comes first, the state is said too.
struct SpokenParts
{
    Text city, street, housenumber, state;
};
Text inSpokenOrder(const SpokenParts& parts, int language);

// What is heard while the driver is asked for a whole address
Listening wholeAddress();

// Other dialogs choose among the candidates for a purpose, with a block for each.
#define ADDRESS_PURPOSE_BLOCKS FB_ADDRESS_AS_DESTINATION, FB_ADDRESS_PURPOSE_RESET, FB_ADDRESS_NBEST_OTHER
void setAddressPurpose(EFunctionBlocks block);
} // namespace Speech

// Where the speech back end understands addresses, the online search takes over.
#define PREFER_BACKEND()                                                                                                    \
    do                                                                                                                      \
    {                                                                                                                       \
        if (status(res_Speech_Backend_NLU_Available) && status(res_Speech_Backend_Active) && coded(CODING_SPEECH_BACKEND))  \
        {                                                                                                                   \
            if (status(res_Speech_Backend_Available) && status(res_LastRecognitionResult_OffboardServerStatus))             \
                return to(dialog::Nav_POI_Show, PRE_ACTION, FB_POI_SHOW_ENTRY);                                             \
            PROMPT(TXT_ADDRESS_BACKEND_FALLBACK);                                                                           \
        }                                                                                                                   \
    } while (false)

// Asks once more for an address that was not understood. Whatever else was not understood is none of these dialogs'
// business.
#define ASK_ADDRESS_AGAIN(addressAsked, retries, question)                                                                  \
    do                                                                                                                      \
    {                                                                                                                       \
        if (!(addressAsked)) return CDLGSTATE_DEFAULT::onNothingUnderstood(step, block);                                    \
        if (++(retries) > 1)                                                                                                \
        {                                                                                                                   \
            (retries) = 0;                                                                                                  \
            return to(dialog::ASRFailure_Fallback, PRE_ACTION);                                                             \
        }                                                                                                                   \
        PROMPT(question);                                                                                                   \
        return to(DEFAULT, FB_ADDRESS_ONESHOT_LISTEN);                                                                      \
    } while (false)
