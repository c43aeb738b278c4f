/*
 * Recommends the first of the places that are listed or were heard. The pre-action gathers their
 * slots, the slot handler turns each into a spoken name and address at the same index, and the
 * default handler speaks the first. A single place can be accepted or declined here; with several,
 * the heard slots go over to Nav_POI_Show, which takes the choice. The handlers share their data
 * through the slots, so each relies on the one before it.
 */
#include "speechdialog/common/places.h"

namespace Speech
{
using namespace block::Nav_LastDestinations_Recommendation;

// Recommends a destination: the best of the places that are listed or were heard last.
class CDLGSTATE_Nav_LastDestinations_Recommendation : public CDLGSTATE_DEFAULT
{
    enum
    {
        KEPT_SLOT = 72
    };
    static constexpr int PLACES_ON_A_PAGE = 5;

public:
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ACTIVATE_RECOG_SLOTS)
            {
                FETCH_SCREEN(screen);
                // With the result list on the screen, the places are those kept by its dialog;
                // otherwise they come from what was heard.
                if (screen == HMI_GC_POI_RESULT_LIST)
                    FETCH_KEPT(heardPlaceSlots, dialog::Nav_POI_Show);
                else
                    HEAR(intent::Nav_SetDestinationByPOI);
                clear(SLOT_POI_ADDRESS, SLOT_POI);
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    // Puts all places into words. Each address tells its place from the next one.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static int places, line, language;
        static NamedPlace place;
        static bool isCategory;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_RESULT_COUNT)
            {
                // Counts the places by name if there are names, otherwise by city: no names and
                // three cities make 3 places, each with an address only.
                places = count(count(SLOT_RECOG_POI) ? SLOT_RECOG_POI : SLOT_CITY_MAIN);
                set(SLOT_RESULT_COUNT, places);
                // Without a place there is nothing to recommend, so the default handler is not
                // reached from here with a count of 0.
                if (places == 0) return to(dialog::Nav_POI_Show, PRE_ACTION);

                // Lines count from 1, up to and including the number of places.
                for (line = 1; line <= places; ++line)
                {
                    FETCH((language), HMI_Language_Get);
                    place = heardPlace(m_slots, line, language);
                    // Only a place that is not named by its address has its category looked up.
                    if (!namedByAddress(place)) FETCH((isCategory), Nav_POI_Check_Category_Type, place.category);
                    m_slots.setSlotValueByIndex(SLOT_POI, spokenName(place, isCategory), line);

                    place.name = {}; // It does not matter for this address.
                    const PlaceAddress address = addressOf(place, heardPlace(m_slots, line + 1, language), language);
                    // An empty text is stored as well, so that names and addresses keep the same
                    // index; the default handler chooses its sentence by which of them is empty.
                    m_slots.setSlotValueByIndex(SLOT_POI_ADDRESS, address.empty() ? Text() : address.spoken(), line);
                }
                REQUEST(System_Slot_Persistence_Set, KEPT_SLOT);
                return to(DEFAULT);
            }
        }
    }

    // Recommends the first place. If there are others, the driver chooses from their list.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_RESULT_VOICEPAD_TEXTS)
            {
                // The hints follow the number of places. For one it is yes or no. For more,
                // draw(2) either gives all three hints or leaves it to the count: 6 exceeds a page
                // of 5 and offers the next page, 4 offers yes and the choice of a line.
                if (number(SLOT_RESULT_COUNT) == 1)
                    VOICE_PAD(TXT_PAD_YES, TXT_PAD_NO);
                else if (draw(2) == 1)
                    VOICE_PAD(TXT_PAD_YES, TXT_PAD_NO, TXT_PAD_SELECT_LINE);
                else if (number(SLOT_RESULT_COUNT) > PLACES_ON_A_PAGE)
                    VOICE_PAD(TXT_PAD_SELECT_LINE, TXT_PAD_NEXT_PAGE);
                else
                    VOICE_PAD(TXT_PAD_YES, TXT_PAD_SELECT_LINE);

                PROMPT(TXT_RECOMMENDATION);
                REQUEST(System_Prompt_Pause, "500");
                // One of three sentences is spoken, depending on whether the name, the address or
                // neither is missing.
                if (text(SLOT_POI).empty())
                    PROMPT(TXT_RECOMMENDED_ADDRESS, "sds_address", text(SLOT_POI_ADDRESS));
                else if (text(SLOT_POI_ADDRESS).empty())
                    PROMPT(TXT_RECOMMENDED_PLACE, "sds_poi", text(SLOT_POI));
                else
                    PROMPT(TXT_RECOMMENDED_PLACE_AT_ADDRESS, "sds_poi", text(SLOT_POI), "sds_address",
                           text(SLOT_POI_ADDRESS));
                if (number(SLOT_RESULT_COUNT) != 1)
                {
                    // The copies must be made before the change of dialog, since the block entered
                    // there activates these slots.
                    for (const ESlot heard : heardPlaceSlots) m_slots.copySlotValuesToState(dialog::Nav_POI_Show, heard);
                    return to(dialog::Nav_POI_Show, PROCESS_SLOTINPUT, FB_ACTIVATE_RECOG_SLOTS);
                }

                // Only reached with exactly one place, so yes and no are clear without a line.
                return listen({
                    .intents = {{intent::Gen_Confirm, again(ACCEPT)}, {intent::Gen_Negate, again(DECLINE)}},
                    .groups = {{group::NAV_POPUP_OVERWRITETRIP, 100},
                               {group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_YES_NO}},
                });
            }
            BLOCK(ACCEPT) return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
            BLOCK(DECLINE)
            {
                // Goes back on the screen before the dialog finishes, which the way through ACCEPT
                // does not do.
                REQUEST(HMI_PressBackButton);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Nav_LastDestinations_Recommendation)
} // namespace Speech
