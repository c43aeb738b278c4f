/*
 * Decides what a press of the activation button leads to, from the screen on the central display.
 * onDefault steps from an overlay to its parent, looks the screen up in the services table, makes
 * the preparations its row asks for and hands over to the row's dialog. A screen without a row
 * falls back to onPreAction, which passes to a message dialog or listens for text for a speller.
 * onProcessSlotInput then takes the recognised text to the message or speller. What one block
 * reads for a later one is static, because the method returns between them.
 */
#include "speechdialog/common/dictation.h"
#include "speechdialog/common/menus.h"
#include "speechdialog/common/navigation.h"

namespace Speech
{
using namespace block::Event_ActivationButtonCID;

namespace
{
// What comes before the dialog of a screen
enum Before : unsigned
{
    // Each value is a bit of its own, so a row can ask for several. MAP_CHECK | ADDRESS_PURPOSE is
    // 1 | 2 = 3, and 3 & ASIAN_ADDRESS (4) is 0, so that step is skipped.
    NOTHING = 0,
    MAP_CHECK = 1,
    ADDRESS_PURPOSE = 2,
    ASIAN_ADDRESS = 4,
    EMPTY_ADDRESS = 8,
    NEW_NUMBER = 16,
};

// Which dialog takes what the driver says on a screen
constexpr struct Service
{
    // The rows are searched from the top and the first that lists the screen wins. A screen number
    // added to a second row would have no effect there.
    std::initializer_list<int> screens;
    unsigned before;
    dialog::Id dialog;
    DialogState state;
    // Rows that leave this out start the dialog's state at its entry block. Only the rows for
    // Japanese address parts and for contacts name another.
    EFunctionBlocks block = FB_ENTRY;
} services[] = {
    {{HMI_GC_DEST_ENTRY_SCREEN, 1819}, MAP_CHECK | ADDRESS_PURPOSE, dialog::Nav_SetDestinationByAddress, DEFAULT},
    {{HMI_GC_DEST_ENTRY_CN}, MAP_CHECK | ASIAN_ADDRESS, dialog::Nav_SetDestinationByAddress_CN, PRE_ACTION},
    {{570, 571}, MAP_CHECK, dialog::Nav_Set_DestinationByAddress_JP, DEFAULT},
    {{2238}, MAP_CHECK | EMPTY_ADDRESS, dialog::Nav_Set_DestinationByAddress_JP, DEFAULT},
    {{572, 573, 1072, 1074, 1076, 1078, 2242, 2244},
     MAP_CHECK,
     dialog::Nav_Set_DestinationByAddress_JP,
     PRE_ACTION,
     FB_ADDRESS_JP_SWITCH},
    {{694}, MAP_CHECK, dialog::Nav_EnterCity, PRE_ACTION},
    {{721}, MAP_CHECK, dialog::Nav_EnterStreet, PRE_ACTION},
    {{738}, MAP_CHECK | ASIAN_ADDRESS, dialog::Nav_EnterStreet, PRE_ACTION},
    {{722}, MAP_CHECK | ASIAN_ADDRESS, dialog::Nav_EnterZIP, PRE_ACTION},
    {{737}, MAP_CHECK, dialog::Nav_EnterHousenumber, PRE_ACTION},
    {{695}, MAP_CHECK, dialog::Nav_POI_Asia, PRE_ACTION},
    {{HMI_GC_POI_SEARCH}, MAP_CHECK, dialog::Nav_POI_Show, PRE_ACTION},
    {{HMI_GC_ONLINE_POI_SPELLER}, MAP_CHECK, dialog::Nav_POI_Online, PRE_ACTION},
    {{HMI_GC_FREE_SEARCH_SPELLER}, MAP_CHECK, dialog::Nav_FreeSearch, PRE_ACTION},
    {{HMI_GC_POI_RESULT_LIST}, MAP_CHECK, dialog::Nav_LastDestinations_Recommendation, PRE_ACTION},
    {{HMI_GC_DIAL_PAD}, NOTHING, dialog::Com_DialNumber_Call, DEFAULT},
    {{HMI_GC_CONTACT_NUMBER_SPELLER}, NEW_NUMBER, dialog::Com_Contacts_AddNumber_FromSpeller, PRE_ACTION},
    {{HMI_GC_CONTACTS, 1380, 1822}, NOTHING, dialog::Com_Contacts_Show, PRE_ACTION, FB_CONTACTS_FROM_ACTIVATION_BUTTON},
    {{1589, 1602}, NOTHING, dialog::Com_Dictate_SelectRecipient, ENTERED_BY_INTENT},
    {{537, 538, 757, 819, 997, 999, 1724, 1725}, NOTHING, dialog::Ent_MusicSearch, DEFAULT},
    {{539, 1123, 1133, 1141, 1728}, NOTHING, dialog::Ent_MusicSearch_Genre, DEFAULT},
    {{540, 1125, 1135, 1143, 1732}, NOTHING, dialog::Ent_MusicSearch_Artist, DEFAULT},
    {{541, 1127, 1137, 1145, 1736}, NOTHING, dialog::Ent_MusicSearch_Album, PRE_ACTION},
    {{542, 1129, 1139, 1147, 1740}, NOTHING, dialog::Ent_MusicSearch_Title, DEFAULT},
};
// Into every other screen he dictates.
constexpr Service dictation{{}, NOTHING, dialog::current, PRE_ACTION};

// Gives a reference into the constant table or to the constant fallback, so it stays valid after
// the call and there is no null to check for.
const Service& serviceOn(int screen)
{
    const auto found = std::ranges::find_if(services, [screen](const Service& service)
                                            { return std::ranges::count(service.screens, screen) > 0; });
    return found == std::end(services) ? dictation : *found;
}
} // namespace

// The activation button of the central display: the driver speaks to what is shown there.
class CDLGSTATE_Event_ActivationButtonCID : public CDLGSTATE_DEFAULT
{
    // Used by both onPreAction and onProcessSlotInput, so that text is asked for and delivered by
    // the same idea of what a message screen is.
    static bool isPartOfMessage(int screen)
    {
        return isOneOf(screen, HMI_GC_DICTATION, HMI_GC_DICTATION_2, HMI_GC_DICTATION_RIGHT);
    }

public:
    // Finds the dialog that serves the screen.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        enum
        {
            // Compared with the use case that the address input reports. Any other value clears
            // both contact book flags in HAND_OVER.
            FOR_CONTACT = 2,
            FOR_HOME = 3,
        };
        // FIND_SCREEN fills screen and HAND_OVER reads it two blocks later, after the method has
        // returned in between. Plain locals would have lost it.
        static int screen, purpose;
        static bool addsDestination;
        // Needs no capture because screen is static. It looks up the row afresh at each call, so
        // it must not be used before FIND_SCREEN has settled the screen.
        const auto first = [](Before what) { return (serviceOn(screen).before & what) != 0; };
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                return again(FIND_SCREEN);
            }
            BLOCK(FIND_SCREEN)
            {
                FETCH_SCREEN(screen);
                // Goes up at most two levels. With HMI_GC_OVERLAY above HMI_GC_OVERLAY_2 above
                // 721, the first fetch gives HMI_GC_OVERLAY_2 and the second 721, which the table
                // sends to Nav_EnterStreet.
                if (isOneOf(screen, HMI_GC_OVERLAY, 1797, 1798, 1799, 1800, 1801))
                    FETCH((screen), HMI_GraphicalContext_Parent_Get, 1);
                // Tests the screen the line before may have replaced, so the order matters.
                // HMI_GC_OVERLAY_2 appears only here and is left in one step when it is the top
                // screen.
                if (isOneOf(screen, HMI_GC_OVERLAY, HMI_GC_OVERLAY_2)) FETCH((screen), HMI_GraphicalContext_Parent_Get, 1);
                return again(SHOW_VOICE_PAD);
            }
            BLOCK(SHOW_VOICE_PAD)
            {
                REQUEST(System_VoicePad_Show);
                return again(HAND_OVER);
            }
            BLOCK(HAND_OVER)
            {
                // Comes before the other preparations, so no address input is touched before the
                // map data has been asked for.
                if (first(MAP_CHECK)) REQUIRE_MAP_DATA();
                if (first(ADDRESS_PURPOSE)) // whatever an address was wanted for before
                {
                    FETCH((addsDestination), HMI_GraphicalContext_InParentList, HMI_GC_ADD_DESTINATION);
                    // Written with the fetched value whether true or false, so a flag from an
                    // earlier address entry cannot linger.
                    setFlag(dyn_Nav_OnlinePOI_SetasViaDestination, addsDestination);
                    FETCH((purpose), Nav_AddressInput_ECEUS_GetUseCase);
                    // At most one of these two flags ends up set: a purpose of 3 sets the home
                    // address and clears the contact, 2 does the reverse.
                    setFlag(dyn_Com_Contactbook_AddHomeAddress, purpose == FOR_HOME);
                    setFlag(dyn_Com_Contactbook_AskNavigateContact, purpose == FOR_CONTACT);
                }
                if (first(ASIAN_ADDRESS)) REQUEST(Nav_DestInput_Address_Or_CarPosition_Asia, true);
                if (first(EMPTY_ADDRESS)) REQUEST(Nav_AddressInput_JP_Address_Clear);
                if (first(NEW_NUMBER)) setFlag(dyn_com_contact_addnumber, 1);

                const Service& service = serviceOn(screen);
                // Screen 737 serves house numbers and intersections alike. Its row names the house
                // number dialog, and this status diverts to the intersection dialog while an
                // intersection is being entered.
                if (service.dialog == dialog::Nav_EnterHousenumber &&
                    status(res_Nav_AddressInput_IntersectionSequenceActive))
                    return to(dialog::Nav_EnterIntersection, PRE_ACTION);
                // For a screen without a row this is dialog::current with PRE_ACTION, which leads
                // to onPreAction below.
                return to(service.dialog, service.state, service.block);
            }
        }
    }

    // Dictates into a message or a speller.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        enum
        {
            // Numbers of input fields in an e-mail, compared with the field that is active. A
            // field that is neither of them is treated as the subject.
            FIELD_TEXT = 5922,
            FIELD_FREE_TEXT = 5934,
        };
        // A variable apart from the one in onDefault, so the screen has to be fetched again before
        // it is used here.
        static int screen, field;
        static bool email, sms, speller;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                return again(FB_WAIT_FOR_CONTEXT);
            }
            BLOCK(FB_WAIT_FOR_CONTEXT)
            {
                FETCH_SCREEN(screen);
                return again(isPartOfMessage(screen) ? MESSAGE : SPELLER);
            }
            BLOCK(MESSAGE)
            {
                // E-mail is looked for first and text messages only when it is not among the
                // parents. With neither, the dictation goes to Com_Dictate_ExchangeEmail.
                FETCH((email), HMI_GraphicalContext_InParentList, HMI_GC_EMAIL);
                if (email)
                {
                    setFlag(dyn_Com_Dictation_ActivationButton, 1);
                    // The screen alone does not tell subject from text, so the active field is
                    // fetched with it. Field 5922 leads to Com_Dictate_Text, 5934 to
                    // Com_Dictate_ExchangeEmail.
                    FETCH((screen, field), HMI_GraphicalContext_Get);
                    if (field == FIELD_FREE_TEXT) return to(dialog::Com_Dictate_ExchangeEmail, DEFAULT);
                    return to(field == FIELD_TEXT ? dialog::Com_Dictate_Text : dialog::Com_Dictate_Subject, DEFAULT,
                              FB_DICTATION_FROM_ACTIVATION_BUTTON);
                }
                FETCH((sms), HMI_GraphicalContext_InParentList, HMI_GC_SMS);
                if (!sms) return to(dialog::Com_Dictate_ExchangeEmail, DEFAULT);
                setFlag(dyn_Com_Dictation_ActivationButton, 1);
                return to(dialog::Com_Dictate_Text, DEFAULT, FB_DICTATION_FROM_ACTIVATION_BUTTON);
            }

            BLOCK(SPELLER)
            {
                // Outside a message, only a speller can take the text. On other screens the driver
                // is told so and no dictation starts.
                FETCH((speller), HMI_GraphicalContext_IsSpeller);
                if (speller) return again(FB_DICTATION_FROM_ACTIVATION_BUTTON);
                CLOSE_NO_WAIT(TXT_NOT_ON_THIS_SCREEN);
            }
            BLOCK(FB_DICTATION_FROM_ACTIVATION_BUTTON)
            {
                // Language and server are both tested before the driver is asked to speak, so that
                // he does not dictate in vain. Each has its own message.
                if (!status(res_Dictation_Possible_In_Current_Language))
                {
                    PROMPT_NO_WAIT(TXT_DICTATION_LANGUAGE_UNSUPPORTED);
                    ACKNOWLEDGE_NO_WAIT();
                }
                if (!status(res_LastRecognitionResult_OffboardServerStatus)) CLOSE_NO_WAIT(TXT_DICTATION_UNAVAILABLE);
                return again(FB_DICTATE_INTO_SPELLER);
            }
            BLOCK(FB_DICTATE_INTO_SPELLER)
            {
                PROMPT(TXT_DICTATE_NOW);
                PROMPT_NO_WAIT(TXT_GENERIC_START);
                return again(LISTEN_FOR_TEXT);
            }
            // What is recognised is handled by onProcessSlotInput, which expects it in
            // SLOT_RECOG_FREE_TEXT.
            BLOCK(LISTEN_FOR_TEXT) return listen(dictatedText(to(PROCESS_SLOTINPUT)));
        }
    }

    // Puts the dictated text where the driver was.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        // Separate again from the variables of the same name above. FB_WAIT_FOR_CONTEXT fills it
        // before the choice between message and speller.
        static int screen;
        static bool fromList;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                // Nothing was understood: onPreAction starts over from its entry, and the slot for
                // the final text is left untouched.
                if (text(SLOT_RECOG_FREE_TEXT).empty()) return to(PRE_ACTION);
                // The speller and the prompt that repeats the entry read SLOT_FREE_TEXT, so this
                // copy has to come before both.
                copy(SLOT_RECOG_FREE_TEXT, SLOT_FREE_TEXT);
                return again(FB_WAIT_FOR_CONTEXT);
            }
            BLOCK(FB_WAIT_FOR_CONTEXT)
            {
                FETCH_SCREEN(screen);
                if (isPartOfMessage(screen)) return again(TEXT_FOR_MESSAGE);
                return again(FB_SPELLER_INPUT);
            }
            BLOCK(TEXT_FOR_MESSAGE)
            {
                REQUEST(Com_Dictation_UpdateHMI);
                FETCH((fromList), HMI_GraphicalContext_InParentList, HMI_GC_EMAIL_LIST, HMI_GC_SMS_LIST,
                      HMI_GC_NOTIFICATIONS);
                // Fetched once more because the update of the display just before may have changed
                // the screen.
                FETCH_SCREEN(screen);
                // The dictation is read out only when it was opened from a list or the
                // notifications, and not on HMI_GC_DICTATION_RIGHT. Otherwise an acknowledgement
                // ends it.
                if (fromList && screen != HMI_GC_DICTATION_RIGHT)
                    return to(dialog::Com_Dictate_ReadOut_LastDictation, PRE_ACTION);
                ACKNOWLEDGE_NO_WAIT();
            }

            BLOCK(FB_SPELLER_INPUT)
            {
                // Filling comes first, then the text is repeated to the driver, and only then is
                // the speller confirmed in FB_SPELLER_OK.
                REQUEST(HMI_CurrentSpeller_Fill, text(SLOT_FREE_TEXT));
                return again(REPEAT_TEXT);
            }
            BLOCK(REPEAT_TEXT)
            {
                PROMPT_NO_WAIT(TXT_ENTRY_CHOSEN, "sds_entry", text(SLOT_FREE_TEXT));
                return again(FB_SPELLER_OK);
            }
            BLOCK(FB_SPELLER_OK)
            {
                ASK(HMI_CurrentSpeller_OK);
                // Has to stand before CHECK(), so that this one result gets its own message and
                // the rest are left to the general check.
                if (resultCode() == RESULT_NOT_NOW) CLOSE(TXT_NO_ONLINE_RESULT);
                CHECK();
                return again(FB_PROMPT_SHORT_ACK);
            }
            BLOCK(FB_PROMPT_SHORT_ACK) CLOSE_NO_WAIT(TXT_SHORT_ACK);
        }
    }

    // Where the button means nothing to the dialogs, the driver can say what he can say everywhere.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                return again(TRACE);
            }
            BLOCK(TRACE)
            {
                REQUEST(System_Trace_Text_Set, "HMI State of activation button not handled in dialog.");
                return again(TOPLEVEL_COMMANDS);
            }
            BLOCK(TOPLEVEL_COMMANDS)
            {
                prepareListening(topLevel()); // but the driver is told to speak first
                askNothing();
                return again(START_PROMPT);
            }
            BLOCK(START_PROMPT)
            {
                // The start prompt comes between preparing what can be said and RECOG, so the
                // commands are in place by the time the driver answers.
                PROMPT_NO_WAIT(TXT_GENERIC_START);
                return again(LISTEN);
            }
            BLOCK(LISTEN) return to(RECOG);
        }
    }
};
DIALOG_STATE(Event_ActivationButtonCID)
} // namespace Speech
