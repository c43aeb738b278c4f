/*
 * Dialog steps shared by the kinds of message, which differ only in the MessageKind passed in.
 * requireMessages() checks that the kind can be used and goes on to the default step, where
 * showMessages() can open the list and offer to write a message. messageType() builds the question
 * for the type, answered in the current dialog.
 */
#include "messages.h"

namespace Speech
{
Listening messageType(group::Id types, EFunctionBlocks heardIn)
{
    return {
        .intents = {{intent::Mes_SelectMessageTypeSlot, {dialog::current, PROCESS_SLOTINPUT, heardIn}}},
        .groups = {{types, 100}, {group::BASIC_COMMANDS, 50}},
        .help = {{1, TXT_HELP_MESSAGE_TYPE}},
    };
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::requireMessages(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                                 const MessageKind& kind)
{
    // Static, so that the fetched values outlast a single call of this method.
    static bool available, enabled;
    FLOW(step, hostSteps)
    {
        BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
        {
            REQUIRE(coded(CODING_OFFICE));
            FETCH((available, enabled), HMI_MenuEntry_CheckAvailable, HMI_GC_COM_MENU, kind.menuEntry);
            REQUIRE(available);
            // Reached only if the menu has the entry at all; here it is there but disabled.
            if (!enabled) CLOSE(kind.type == MESSAGE_SMS ? TXT_NOT_POSSIBLE_NOW : TXT_FUNCTION_NOT_AVAILABLE);
            return to(DEFAULT);
        }
    }
}

// Opens the list. If the driver can dictate, he is asked whether he wants to write a message.
CSpeechDlgCmd CDLGSTATE_DEFAULT::showMessages(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                              const MessageKind& kind)
{
    FLOW(step, hostSteps)
    {
        BLOCK(FB_ENTRY, FB_SMS_LIST_ENTRY, FB_EMAIL_MENU_ENTRY_CHECK)
        {
            // All six have to hold before writing is offered. If one fails, the list is opened
            // without a button and only announced.
            if (coded(CODING_SPEECH_BACKEND) && status(kind.sentByPhone) && status(res_Speech_Backend_Active) &&
                status(res_Speech_Backend_Available) && status(kind.newPossible) &&
                status(res_LastRecognitionResult_OffboardServerStatus))
            {
                REQUEST(HMI_GraphicalContext_Set, kind.list, kind.newButton, 0);
                PROMPT(kind.newQuestion);
                return listen({
                    .intents = {{intent::Gen_Confirm, again(FB_NEW_ITEM_START)},
                                {intent::Gen_Negate, again(FB_NEW_ITEM_PROMPT)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, kind.newHelp}},
                });
            }
            REQUEST(HMI_GraphicalContext_Set, kind.list, 0, 0);
            return again(FB_NEW_ITEM_PROMPT);
        }
        BLOCK(FB_NEW_ITEM_START)
        {
            // Has to come before the new message is created, so that dictation does not start from
            // an earlier one.
            forgetMessage();
            REQUEST(Com_Message_New, kind.type);
            return to(dialog::Com_Dictate_Message, DEFAULT);
        }
        // Reached straight from the entry, or after the driver has declined to write.
        BLOCK(FB_NEW_ITEM_PROMPT)
        {
            PROMPT(kind.listed);
            ACKNOWLEDGE();
        }
    }
}
} // namespace Speech
