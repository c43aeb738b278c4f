/*
 * Switches the logbook and enters names for a trip by voice. A name travels from the slot
 * name.heard to name.kept, either at once in enterName or takeListedName, or after askForName has
 * opened the field and listened. selectName and createName both fill the speller from name.kept,
 * so that slot has to be set before either runs.
 */
#include "logbook.h"

namespace Speech
{
CSpeechDlgCmd CDLGSTATE_DEFAULT::switchLogbook(unsigned short& step, EFunctionBlocks block, OnOff onOff)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY)
        {
            REQUEST(Tvn_Logbook_OnOff, onOff);
            CLOSE(onOff == ON ? TXT_LOGBOOK_ON : TXT_LOGBOOK_OFF);
        }
    }
}

// Takes the name if the driver has said it already, else asks for it.
CSpeechDlgCmd CDLGSTATE_DEFAULT::enterName(unsigned short& step, EFunctionBlocks block, const LogbookName& name)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_LOGBOOK_SELECTION_SLOT, FB_TAKE_RECOG_SLOT)
        {
            // A listed name counts as said only if SLOT_RECOG_ENTRY_ID is filled; text in
            // name.heard alone still leads to the question. The lines below therefore handle
            // dictated names only.
            if (name.list) return count(SLOT_RECOG_ENTRY_ID) ? to(PROCESS_SLOTINPUT) : to(PRE_ACTION);
            if (text(name.heard).empty()) return to(PRE_ACTION);
            move(name.heard, name.kept);
            return to(DEFAULT);
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::takeListedName(unsigned short& step, EFunctionBlocks block, const LogbookName& name)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY)
        {
            move(name.heard, name.kept);
            // The entry's id is kept beside its text. selectName and createName use the text
            // alone.
            move(SLOT_RECOG_ENTRY_ID, SLOT_CODED_OPTION);
            return to(DEFAULT);
        }
    }
}

// Opens the field for the name and listens for it.
CSpeechDlgCmd CDLGSTATE_DEFAULT::askForName(unsigned short& step, EFunctionBlocks block, const LogbookName& name)
{
    static int screen;
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
        {
            FETCH_SCREEN(screen);
            // The fields for the names are buttons of HMI_GC_LOGBOOK, so from HMI_GC_LOGBOOK_2 the
            // button that modifies the trip has to be pressed first.
            if (screen == HMI_GC_LOGBOOK_2)
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_LOGBOOK_2, BUTTON_MODIFY_TRIP, 0, HMI_GC_LOGBOOK);
            return again(name.open);
        }
        // name.open has to be one of these four blocks. They share the code, and only the values
        // in name tell them apart.
        BLOCK(FB_LOGBOOK_DRIVER_OPEN, FB_LOGBOOK_TRIPTYPE_OPEN, FB_LOGBOOK_PARTNER_OPEN, FB_LOGBOOK_PURPOSE_OPEN)
        {
            ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_LOGBOOK, name.button, 0);
            PROMPT(name.question);
            if (name.list)
                return listen({
                    .groups = {{name.list, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, name.question}},
                });
            // Dictated text arrives as one intent and goes on in ENTERED_BY_INTENT. Unlike the
            // list above, this leaves out the basic commands.
            return listen({
                .intents = {{intent::Mes_DictateMessageTextSlot, to(ENTERED_BY_INTENT)}},
                .groups = {{group::COM_OFFICE_DICTATION_RECORDING, 100}},
                .help = {{1, TXT_HELP_FREE_TEXT_1}, {2, TXT_HELP_FREE_TEXT_2}, {3, TXT_HELP_FREE_TEXT_3}},
            });
        }
    }
}

// Fills in one that the logbook knows, and goes on with the trip.
CSpeechDlgCmd CDLGSTATE_DEFAULT::selectName(unsigned short& step, EFunctionBlocks block, const LogbookName& name)
{
    constexpr int CONFIRM = 3669; // button of HMI_GC_LOGBOOK_NAME_POPUP
    static int screen;
    FLOW(step)
    {
        BLOCK(FB_ENTRY)
        {
            REQUEST(HMI_CurrentSpeller_Fill, text(name.kept));
            REQUEST(HMI_CurrentSpeller_OK);
            // Either the popup or the logbook itself may follow the OK, so the wait names both,
            // and the confirming button is pressed only if the popup came.
            FETCH((screen), HMI_GraphicalContext_WaitForState, HMI_GC_LOGBOOK_NAME_POPUP, HMI_GC_LOGBOOK);
            if (screen == HMI_GC_LOGBOOK_NAME_POPUP) ACCOMPLISH(HMI_GraphicalContext_Execute, screen, CONFIRM, 1);
            PROMPT(TXT_ENTRY_CHOSEN, "sds_entry", text(name.kept));
            return to(dialog::Tvn_Logbook_Manage, DEFAULT, FB_LOGBOOK_MANAGE_LISTEN);
        }
    }
}

// Fills in a new one and reads it back. The driver confirms it on the screen.
CSpeechDlgCmd CDLGSTATE_DEFAULT::createName(unsigned short& step, EFunctionBlocks block, const LogbookName& name)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY)
        {
            // No HMI_CurrentSpeller_OK follows here, unlike in selectName, because the driver
            // confirms the new name himself.
            REQUEST(HMI_CurrentSpeller_Fill, text(name.kept));
            PROMPT(TXT_HEARD, "sds_prompttext", text(name.kept));
            CLOSE(TXT_SHORT_ACK);
        }
    }
}
} // namespace Speech
