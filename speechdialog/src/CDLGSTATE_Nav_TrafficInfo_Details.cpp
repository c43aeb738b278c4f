#include "speechdialog/common/navigation.h"

// Tells a part of a message, if the navigation knows it.
#define TELL(text, placeholder, part)                                                                                       \
    do                                                                                                                      \
    {                                                                                                                       \
        if (!(part).empty()) PROMPT(text, placeholder, part);                                                               \
    } while (false)

namespace Speech
{
using namespace block::Nav_TrafficInfo_Details;

// Reads out the traffic messages, one after the other or the one that the driver names.
class CDLGSTATE_Nav_TrafficInfo_Details : public CDLGSTATE_DEFAULT
{
    static constexpr int BACKWARDS = 2; // in SLOT_SKIP_COUNT
    static constexpr int SCREEN_INSTEAD_OF_LIST = 1585;
    enum // buttons
    {
        OPEN_LINE = 880,
        PREVIOUS_MESSAGE = 2341,
        NEXT_MESSAGE = 2342,
    };

    int m_message = 0; // the one that is open, if it was opened by voice; SLOT_LIST_LINE has the one to open
    bool m_continueOffered = false;

    // A message can be chosen wherever this dialog listens.
    static std::vector<Listening::Answer> choosing(std::vector<Listening::Answer> answers = {})
    {
        for (const Said message : {LINE_NUMBER_LONG, Said(intent::Mes_SelectMessage)})
            answers.push_back({message, to(ENTERED_BY_INTENT, TAKE_MESSAGE)});
        return answers;
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART)
            {
                m_continueOffered = false;
                m_message = 0;         // The driver may have opened another one by hand.
                clear(SLOT_LIST_LINE); // of another list
                return again(LISTEN_FOR_MESSAGE);
            }
            BLOCK(LISTEN_FOR_MESSAGE)
            {
                return listen({
                    .intents = choosing(),
                    .groups = {{group::NAV_TRAFFICINFO_MESSAGES, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_TRAFFIC_CONTINUE}},
                });
            }
        }
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool forward, visible, enabled;
        static int button;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                return again(FB_ENTRY_ALT_1);
            }
            BLOCK(FB_ENTRY_ALT_1)
            {
                m_continueOffered = false;
                clear(SLOT_LIST_LINE);
                return to(PRE_ACTION);
            }
            BLOCK(TAKE_MESSAGE)
            {
                if (number(SLOT_RECOG_LINE_NUMBER) > 0)
                    copy(SLOT_RECOG_LINE_NUMBER, SLOT_LIST_LINE);
                else
                    clear(SLOT_LIST_LINE); // "Show the messages" names none
                clear(SLOT_RECOG_LINE_NUMBER);
                return to(PRE_ACTION);
            }
            BLOCK(FB_SKIP_COUNT) return again(number(SLOT_SKIP_COUNT) == BACKWARDS ? FB_TRAFFIC_PREVIOUS : FB_TRAFFIC_NEXT);
            BLOCK(FB_TRAFFIC_PREVIOUS, FB_TRAFFIC_NEXT)
            {
                forward = block == FB_TRAFFIC_NEXT;
                clear(SLOT_LIST_LINE); // of another list
                button = forward ? NEXT_MESSAGE : PREVIOUS_MESSAGE;
                REQUIRE(coded(CODING_TRAFFIC));
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_TRAFFIC_MESSAGE, button, 0);
                if (!visible || !enabled) return to(PRE_ACTION, ASK_TO_READ);
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_TRAFFIC_MESSAGE, button, 0);
                if (m_message) m_message += forward ? 1 : -1;
                PROMPT(forward ? TXT_TRAFFIC_NEXT : TXT_TRAFFIC_PREVIOUS);
                return to(DEFAULT, READ_MESSAGE);
            }
        }
    }

    // Counts the messages and offers to read them.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int messages, others;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW_LIST)
            {
                if (coded(CODING_TRAFFIC_2))
                {
                    REQUEST(HMI_GraphicalContext_Set, SCREEN_INSTEAD_OF_LIST, 0, 0);
                    CLOSE(phrase::Nav_InquireTrafficInfo);
                }
                m_continueOffered = false;
                m_message = 0;
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_TRAFFIC_MESSAGES, 0, 0);
                REQUEST(Gen_Timer_Wait, 1);
                return again(FB_TRAFFIC_MESSAGE_COUNT);
            }
            BLOCK(FB_TRAFFIC_MESSAGE_COUNT)
            {
                ASK_FOR((messages, others), Nav_TrafficInfoDetails_MessageCount_Get);
                if (resultCode() == RESULT_NO_MESSAGES) return again(DO_NOT_READ);
                if (resultCode() == RESULT_MESSAGES_NOT_READY) CLOSE(TXT_NOT_READY);
                CHECK();
                if (messages == 0) CLOSE(TXT_NO_TRAFFIC_MESSAGES);
                if (messages == 1 && number(SLOT_LIST_LINE) != 1)
                {
                    PROMPT(TXT_ONE_TRAFFIC_MESSAGE);
                    set(SLOT_LIST_LINE, 1);
                }
                if (count(SLOT_LIST_LINE) && number(SLOT_LIST_LINE) <= messages) return to(DEFAULT);
                PROMPT(TXT_TRAFFIC_MESSAGES, "sds_message_count", messages);
                if (others > 0 && others != messages) PROMPT(TXT_TRAFFIC_MESSAGES_SECOND_COUNT, "sds_message_count", others);
                return again(ASK_TO_READ);
            }
            BLOCK(ASK_TO_READ)
            {
                PROMPT(TXT_READ_TRAFFIC_QUESTION);
                return listen({
                    .intents =
                        choosing({{intent::Gen_Confirm, again(READ_FIRST)}, {intent::Gen_Negate, again(DO_NOT_READ)}}),
                    .groups = {{group::NAV_TRAFFICINFO_MESSAGES, 100},
                               {group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_READ_TRAFFIC}},
                });
            }
            BLOCK(READ_FIRST)
            {
                set(SLOT_LIST_LINE, 1);
                return to(DEFAULT);
            }
            BLOCK(DO_NOT_READ)
            {
                m_continueOffered = true;
                PROMPT(TXT_TRAFFIC_LATER);
                return again(LISTEN_FOR_NEXT);
            }
            BLOCK(OFFER_NEXT)
            {
                PROMPT(m_continueOffered ? TXT_NEXT_TRAFFIC_MESSAGE_HINT_2 : TXT_NEXT_TRAFFIC_MESSAGE_HINT);
                m_continueOffered = true;
                return again(LISTEN_FOR_NEXT);
            }
            BLOCK(LISTEN_FOR_NEXT)
            {
                return listen({
                    .intents = choosing({{intent::Gen_Continue, to(ENTERED_BY_INTENT, FB_TRAFFIC_NEXT)}}),
                    .groups = {{group::NAV_TRAFFICINFO_MESSAGES, 100},
                               {group::MAIN_CONTINUE, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_TRAFFIC_CONTINUE}},
                });
            }
        }
    }

    // Opens the message in SLOT_LIST_LINE and reads it out.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int messages;
        static Text delay, distance, event, firstPlace, length, secondPlace, location;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN_MESSAGE)
            {
                m_continueOffered = false;
                m_message = number(SLOT_LIST_LINE);
                clear(SLOT_LIST_LINE);
                REQUEST(Nav_TrafficInfoDetails_SwitchToTrafficInfoDetailsMessage, m_message);
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_TRAFFIC_MESSAGES, OPEN_LINE, m_message);
                return again(READ_MESSAGE);
            }
            BLOCK(READ_MESSAGE)
            {
                FETCH((delay, distance, event, firstPlace, length, secondPlace, location),
                      Nav_TrafficInfoDetails_MessageDetails_Get);
                for (Text* place : {&firstPlace, &secondPlace})
                    if (!place->empty()) *place = Types::Utilities::AddPromptTags(*place, SPOKEN_PLACE);

                if (event.empty() || firstPlace.empty())
                {
                    TELL(TXT_TRAFFIC_MESSAGE_EVENT, "sds_event", event);
                    TELL(TXT_TRAFFIC_MESSAGE_LOCATION, "sds_location", location);
                    if (!firstPlace.empty() && !secondPlace.empty())
                        PROMPT(TXT_TRAFFIC_MESSAGE_PLACES, "sds_first_place", firstPlace, "sds_second_place", secondPlace);
                    else
                        TELL(TXT_TRAFFIC_MESSAGE_PLACE, "sds_first_place", firstPlace);
                    TELL(TXT_TRAFFIC_MESSAGE_DISTANCE, "sds_distance", distance);
                }
                else if (distance.empty() && secondPlace.empty())
                    PROMPT(TXT_TRAFFIC_EVENT_AT, "sds_event", event, "sds_first_place", firstPlace);
                else if (distance.empty())
                    PROMPT(TXT_TRAFFIC_EVENT_BETWEEN, "sds_event", event, "sds_first_place", firstPlace, "sds_second_place",
                           secondPlace);
                else if (secondPlace.empty())
                    PROMPT(TXT_TRAFFIC_EVENT_AT_IN, "sds_event", event, "sds_first_place", firstPlace, "sds_distance",
                           distance);
                else
                    PROMPT(TXT_TRAFFIC_EVENT_BETWEEN_IN, "sds_event", event, "sds_first_place", firstPlace,
                           "sds_second_place", secondPlace, "sds_distance", distance);
                TELL(TXT_TRAFFIC_MESSAGE_LENGTH, "sds_length", length);
                TELL(TXT_TRAFFIC_MESSAGE_DELAY, "sds_delay", delay);
                return again(FB_TRAFFIC_MESSAGE_COUNT);
            }
            BLOCK(FB_TRAFFIC_MESSAGE_COUNT)
            {
                ASK_FOR((messages), Nav_TrafficInfoDetails_MessageCount_Get);
                if (resultCode() == RESULT_MESSAGES_NOT_READY) CLOSE(TXT_NOT_READY);
                CHECK();
                if (messages <= 1) FINISH();
                return to(PRE_ACTION, m_message == messages ? ASK_TO_READ : OFFER_NEXT);
            }
        }
    }

    // Once the system listens for another message, the list is on display again.
    CSpeechDlgCmd onRecognizerProcessing(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW_LIST)
            {
                if (m_continueOffered) REQUEST(HMI_GraphicalContext_Set, HMI_GC_TRAFFIC_MESSAGES, 0, 0);
                return EType::NO_TRANSITION;
            }
        }
    }
};
DIALOG_STATE(Nav_TrafficInfo_Details)
} // namespace Speech
