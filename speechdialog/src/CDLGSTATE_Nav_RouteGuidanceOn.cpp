#include "speechdialog/common/contacts.h"
#include "speechdialog/common/guidance.h"

namespace Speech
{
using namespace block::Nav_RouteGuidanceOn;

namespace
{
constexpr int BUTTON_YES = 3816;

// The button that leads from a screen towards guidance; 0 where there is none.
int buttonTowardsGuidance(int screen)
{
    switch (screen)
    {
        case HMI_GC_DESTINATION_DETAILS: return 620;
        case HMI_GC_DEST_ENTRY_SCREEN: return BUTTON_GUIDE_TO_ADDRESS;
        case HMI_GC_DEST_ENTRY_SCREEN_2: return 5853;
        case HMI_GC_DEST_ENTRY_CN: return 652;
        case HMI_GC_POI_DETAILS: return 2841;
        case HMI_GC_POI_RESULT_LIST: return BUTTON_TAKE_PLACE;
        case HMI_GC_NAV_SETTINGS: return 1015;
        case HMI_GC_GUIDANCE_QUESTION_POPUP: return BUTTON_START_GUIDANCE;
        case HMI_GC_RESUME_GUIDANCE_POPUP: return BUTTON_RESUME_GUIDANCE;
        case HMI_GC_OVERWRITE_TRIP_POPUP: return BUTTON_REPLACE_TRIP;
        case HMI_GC_GUIDANCE_YES_NO: return BUTTON_YES;
        default: return 0;
    }
}

bool isAddressEntry(int screen) { return screen == HMI_GC_DEST_ENTRY_SCREEN || screen == HMI_GC_DEST_ENTRY_SCREEN_2; }
} // namespace

// Starts guidance to the destination that the screen shows: from screen to screen, a button at a time, until guidance runs
// or the driver has to decide something.
class CDLGSTATE_Nav_RouteGuidanceOn : public CDLGSTATE_DEFAULT
{
    enum
    {
        RESULT_NO_DESTINATION = 49,
    };

    int m_screen = 0, m_button = 0, m_line = 0; // what is to be pressed
    Presses m_presses;

    static std::vector<Listening::Answer> startOrNot()
    {
        return {{intent::Gen_Confirm, again(FB_ENTRY)},
                {intent::Gen_Negate, again(ASK_WHAT_ELSE)},
                {intent::Gen_NewEntry, again(ASK_WHAT_ELSE)}};
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    // Chooses the button of this screen, or asks first whether guidance is wanted.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool visible, enabled;
        static int screen, detail, contact;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                if (m_presses.tooMany(timesListened)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return again(CHOOSE_BUTTON);
            }
            BLOCK(CHOOSE_BUTTON)
            {
                FETCH_SCREEN(m_screen);
                m_button = buttonTowardsGuidance(m_screen);
                m_line = 0;
                if (isAddressEntry(m_screen))
                {
                    FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, m_screen, m_button, 0);
                    if (visible && enabled) return to(DEFAULT);
                    if (!enabled)
                    {
                        FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, m_screen, acceptButtonOf(m_screen),
                              0);
                        if (visible && enabled) return to(dialog::Nav_AcceptDestination, PRE_ACTION);
                        if (!enabled) CLOSE(TXT_NOT_POSSIBLE_NOW);
                    }
                    PROMPT(TXT_NO_DESTINATION);
                    return to(dialog::Nav_SetDestinationByAddress, DEFAULT, FB_ADDRESS_ONESHOT_LISTEN);
                }
                if (m_screen == HMI_GC_POI_RESULT_LIST)
                {
                    FETCH((screen, detail, m_line), HMI_GraphicalContext_Get);
                    m_line = std::max(m_line, 1);
                    return to(DEFAULT);
                }
                if (m_screen == HMI_GC_CONTACT_DETAILS)
                {
                    ASK_FOR((contact), Com_Contacts_GetCurrentlySelectedContact);
                    CHECK_SHOWN_CONTACT();
                    set(SLOT_CONTACT, contact);
                    clear(SLOT_ADDRESS_TYPE);
                    setFlag(dyn_Com_Contactbook_AskNavigateContact, 1);
                    setFlag(dyn_Nav_Address_SetIntermediateDestination, 0);
                    return to(dialog::Com_Contacts_Navigate, DEFAULT);
                }
                if (m_screen == HMI_GC_NOTHING_TO_START || m_screen == HMI_GC_NOTHING_TO_START_2) CLOSE(TXT_SHORT_ACK);
                switch (m_screen)
                {
                    case HMI_GC_NAV_SETTINGS: return again(START_FROM_SETTINGS);
                    case HMI_GC_NAV_AFTER_DEST: return to(DEFAULT, STARTED);
                    case HMI_GC_DEST_AMBIGUOUS: return to(dialog::Nav_Address_DestAmbiguous, PRE_ACTION);
                    case HMI_GC_LOGBOOK: return to(dialog::Tvn_Logbook_Manage_Trip, PRE_ACTION);
                    case HMI_GC_GUIDANCE_QUESTION_POPUP:
                        if (!flag(dyn_Nav_OnlinePOI_SetasViaDestination)) break;
                        return to(dialog::Nav_AddSelectedAddressToRoute, PRE_ACTION);
                }
                return m_button ? to(DEFAULT) : to(DEFAULT, START);
            }
            BLOCK(START_FROM_SETTINGS)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, m_screen, m_button, 0);
                PROMPT(TXT_GUIDANCE_FROM_SETTINGS);
                ACKNOWLEDGE();
            }

            BLOCK(FB_GUIDANCE_START_QUESTION)
            {
                FETCH_SCREEN(m_screen);
                enabled = false;
                if (isAddressEntry(m_screen))
                    FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, m_screen, acceptButtonOf(m_screen), 0);
                PROMPT(enabled ? TXT_START_GUIDANCE_QUESTION_2 : TXT_START_GUIDANCE_QUESTION);
                if (m_screen == HMI_GC_DEST_ENTRY_CN || !coded(CODING_NAV_DEST_INPUT)) return again(LISTEN_WITH_HOUSENUMBER);
                return again(LISTEN_WITH_FINESPEC);
            }
            BLOCK(LISTEN_WITH_HOUSENUMBER)
            {
                return listen({
                    .intents = startOrNot(),
                    .groups = {{group::NAVIGATION_ADDRESS_HOUSENUMBER, 50},
                               {group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::BASIC_COMMANDS, 1}},
                    .help = {{1, TXT_HELP_YES_NO}},
                });
            }
            BLOCK(LISTEN_WITH_FINESPEC)
            {
                return listen({
                    .intents = startOrNot(),
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::NAVIGATION_FINESPEC, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_YES_NO}, {2, TXT_FINESPEC_QUESTION}},
                });
            }
            BLOCK(ASK_WHAT_ELSE)
            {
                PROMPT(TXT_FOLLOW_UP_QUESTION);
                askNothing();
                if (coded(CODING_NAV_REGION_JPKR_2) || coded(CODING_NAV_REGION_JPKR))
                    return to(dialog::Nav_Finespec_Destination, PTT, FB_FINESPEC_PTT_LISTEN);
                return to(dialog::Nav_Set_Destination, PTT);
            }
        }
    }

    // Presses the button and goes on by the screen that comes up.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PRESS_BUTTON)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, m_screen, m_button, m_line, HMI_GC_MAP, HMI_GC_DEST_AMBIGUOUS,
                           HMI_GC_GUIDANCE_YES_NO, HMI_GC_NAV_AFTER_DEST, HMI_GC_OVERWRITE_TRIP_POPUP,
                           HMI_GC_DESTINATION_DETAILS, HMI_GC_GUIDANCE_MAP, HMI_GC_GUIDANCE_QUESTION_POPUP,
                           HMI_GC_GUIDANCE_REFUSED);
                WAIT_FOR_CHANGE(1);
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_GUIDANCE_REFUSED) CLOSE(TXT_GUIDANCE_REFUSED);
                switch (screen)
                {
                    case HMI_GC_GUIDANCE_MAP: return again(START);
                    case HMI_GC_MAP:
                    case HMI_GC_NAV_AFTER_DEST: return again(STARTED);
                    case HMI_GC_DEST_AMBIGUOUS: return to(dialog::Nav_Address_DestAmbiguous, PRE_ACTION);
                    case HMI_GC_GUIDANCE_YES_NO: return again(FB_NBEST_VOICEPAD_TEXTS);
                    case HMI_GC_OVERWRITE_TRIP_POPUP: return to(dialog::Nav_Popup_OverwriteTrip, DEFAULT);
                    case HMI_GC_GUIDANCE_QUESTION_POPUP: return to(dialog::Nav_Popup_GuidanceQuestion, PRE_ACTION);
                    default: return to(PRE_ACTION);
                }
            }
            BLOCK(START)
            {
                ASK(Nav_Map_Guidance_StartStop, true);
                if (resultCode() == RESULT_NO_DESTINATION)
                {
                    PROMPT(TXT_NO_DESTINATION);
                    return to(dialog::Nav_DestInput_NewDest, PRE_ACTION, FB_NEW_DEST_SCREEN);
                }
                CHECK();
                return again(STARTED);
            }
            BLOCK(STARTED) CLOSE(TXT_GUIDANCE_STARTED);

            BLOCK(FB_NBEST_VOICEPAD_TEXTS)
            {
                VOICE_PAD(TXT_PAD_YES, TXT_PAD_NO);
                PROMPT(TXT_YES_NO_QUESTION);
                return listen({
                    .intents = {{intent::Gen_Negate, again(STARTED)},
                                {intent::Gen_Confirm, again(YES)},
                                {intent::Gen_NewEntry, again(FB_NBEST_VOICEPAD_TEXTS)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_YES_NO_QUESTION}, {2, TXT_YES_NO_QUESTION}},
                });
            }
            BLOCK(YES)
            {
                FETCH_DONE((screen), HMI_GraphicalContext_Execute, HMI_GC_GUIDANCE_YES_NO, BUTTON_YES, 0);
                if (screen == HMI_GC_MAP) return again(STARTED);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Nav_RouteGuidanceOn)
} // namespace Speech
