/*
 * Takes a phone number by voice on a dial pad, opens the lists of calls, and sends the driver to
 * the Bluetooth screen when there is no phone. The answers on the dial pad lead to blocks of
 * enterDigits or of the dialog that uses it. Deleting and correcting both return to FB_ENTRY,
 * which fetches the number again and so speaks from what the pad really holds.
 */
#include "phone.h"

namespace Speech
{
// The caller decides only where "call" leads. A new entry deletes the digits just as a request to
// delete does.
std::vector<Listening::Answer> CDLGSTATE_DEFAULT::answersOnDialPad(Target call)
{
    return {{intent::Phone_DialNumberSlot, to(PROCESS_SLOTINPUT, FB_DIGIT_BLOCK_ADD)},
            {intent::Gen_Correct, to(DEFAULT, FB_DIGITS_CORRECT_LAST)},
            {intent::Phone_DeleteNumber, to(DEFAULT, FB_DIGITS_DELETE)},
            {intent::Gen_NewEntry, to(DEFAULT, FB_DIGITS_DELETE)},
            {intent::Phone_TriggerCall, call},
            {intent::Gen_Ready, to(POST_ACTION)},
            {intent::Gen_Confirm, to(POST_ACTION)}};
}

// Reads the last digits back, or asks for some.
CSpeechDlgCmd CDLGSTATE_DEFAULT::enterDigits(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                             int dialPad)
{
    // One variable for all dialogs that enter digits: it holds good only after the fetch in
    // FB_ENTRY.
    static Text entered;
    const bool ofContact = dialPad == HMI_GC_CONTACT_NUMBER_SPELLER;
    const bool helpsOnPad = ofContact && !flag(dyn_Sys_Play_GenericStart_Prompt);
    FLOW(step, hostSteps)
    {
        BLOCK(FB_ENTRY)
        {
            FETCH((entered), Com_DialNumber_GetNumberFromSpeller);
            if (entered.empty())
            {
                if (helpsOnPad) REQUEST(System_VoicePad_Text_Set, 0, 0, 0, 0, 0, phrase::Phone_DialNumberSlot);
                PROMPT(ofContact ? TXT_SAY_CONTACT_NUMBER : TXT_SAY_NUMBER);
                GENERIC_START();
                return again(FB_DIAL_LISTEN);
            }
            // The pad can hold digits while this slot is empty, as when a correction leaves
            // earlier blocks standing. Nothing is read back then, and the dialog goes on to its
            // short prompt.
            if (!text(SLOT_DIGITS).empty())
            {
                PROMPT_AS(SPOKEN_DIGITS, TXT_HEARD, "sds_prompttext", text(SLOT_DIGITS));
                if (helpsOnPad) REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_YES, TXT_PAD_CORRECT, 0, 0);
            }
            return again(FB_DIAL_SHORT_PROMPT);
        }
        BLOCK(FB_DIGITS_DELETE)
        {
            // Digits left in the slot would be read back in FB_ENTRY although the pad no longer
            // has them.
            clear(SLOT_RECOG_DIGITS, SLOT_DIGITS);
            if (ofContact)
                REQUEST(Com_DialNumber_DeleteNumber);
            else
                REQUEST(Com_DialNumber_DeleteNumber, dialPad);
            return again(FB_ENTRY);
        }
        BLOCK(FB_DIGITS_CORRECT_LAST)
        {
            clear(SLOT_RECOG_DIGITS, SLOT_DIGITS);
            REQUEST(Com_DialNumber_CorrectLastBlock);
            return again(FB_ENTRY);
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::openCallList(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                              int calls)
{
    constexpr int BUTTON_CALLS = 513;
    static int screen;
    FLOW(step, hostSteps)
    {
        // The filter is set only if the menu button really led to the call list. REQUIRE_PHONE may
        // leave for a Bluetooth dialog or close, so Com_Calls begins only with a usable phone.
        ANY_BLOCK
        {
            FETCH_DONE((screen), HMI_GraphicalContext_Execute, HMI_GC_COM_MENU, BUTTON_CALLS, 0);
            if (screen == HMI_GC_CALL_LIST) REQUEST(Com_Call_SetFilter, calls);
            REQUIRE_PHONE();
            return to(dialog::Com_Calls, DEFAULT);
        }
    }
}

// Where a phone is needed and there is none: the driver finds the devices on the screen.
CSpeechDlgCmd CDLGSTATE_DEFAULT::sendToDevices(unsigned short& step, EFunctionBlocks block)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_BLUETOOTH_HINT_PROMPT)
        {
            PROMPT(TXT_NO_BLUETOOTH_DEVICE);
            return to(dialog::VoZ_Connections_Bluetooth, PRE_ACTION);
        }
    }
}
} // namespace Speech
