/*
 * Carries a dictated message from the question to the readout, as flows that several dialogs
 * share. askForDictation asks and listens, takeDictation puts the recognised text into
 * SLOT_FREE_TEXT, and readBack decides whether it is spoken or only shown. That slot links the
 * last two. The small functions in between describe what is heard while text is dictated or
 * corrected.
 */
#include "dictation.h"
#include <climits>

namespace Speech
{
namespace
{
// The languages in which the system speaks a text that was dictated in another one, and how it announces it. The first row
// that fits counts.
constexpr struct
{
    // Both ends of the range count. Text in language 2 on system language 3 stops at the row
    // without an announcement, though the next row would fit too, so these two must keep their
    // order; system language 5 gets the announcement, and 9 finds no row.
    int dictated, firstOfSystem, lastOfSystem;
    TextId announcement = {};
} readableLanguages[] = {
    {1, 6, 6, TXT_READOUT_PREFIX_1},       {2, 3, 3},
    {2, INT_MIN, 8, TXT_READOUT_PREFIX_2}, {3, 2, 2},
    {4, 1, 1, TXT_READOUT_PREFIX_4},       {5, 1, 1, TXT_READOUT_PREFIX_5},
    {5, 6, 6, TXT_READOUT_PREFIX_5},       {6, 1, 1, TXT_READOUT_PREFIX_6},
};

// The answer comes back to whichever dialog asked, in its PROCESS_SLOTINPUT, so that handler needs
// a block heardIn.
Listening answer(intent::Id intent, EFunctionBlocks heardIn, group::Id group, TextId question)
{
    return {
        .intents = {{intent, {dialog::current, PROCESS_SLOTINPUT, heardIn}}},
        .groups = {{group, 100}},
        .help = {{1, question}},
    };
}
} // namespace

Listening dictatedText(Target leadsTo)
{
    return {
        .onlyThis = true,
        .intents = {{intent::Mes_DictateMessageTextSlot, leadsTo}},
        .groups = {{group::COM_OFFICE_DICTATION_RECORDING, 100}},
        .help = {{1, TXT_HELP_FREE_TEXT_1}, {2, TXT_HELP_FREE_TEXT_2}, {3, TXT_HELP_FREE_TEXT_3}},
    };
}

Listening wordOfText(TextId question)
{
    return answer(intent::Mes_MessageWordDeleteSlot, FB_ENTRY, group::COM_OFFICE_DICTATION_CORRECTION_WORDTOFIND, question);
}
Listening newWord(TextId question)
{
    return answer(intent::Mes_MessageWordSubstituteSlot, FB_DICTATION_WORD_SLOT,
                  group::COM_OFFICE_DICTATION_CORRECTION_WORDTOINSERT, question);
}
Listening punctuationMark(TextId question)
{
    return answer(intent::Mes_MessagePunctuationInsertSlot, FB_PUNCTUATION_MARK_CHECK,
                  group::COM_OFFICE_DICTATION_CORRECTION_PUNCTUATION, question);
}

// Before another message begins: neither the text nor the type of one that was given up belongs to it.
void CDLGSTATE_DEFAULT::forgetMessage()
{
    clear(SLOT_FREE_TEXT);
    forgetHeardBy(dialog::Com_Dictate_Message);
}

// Takes what was dictated. The activation button has put the driver right into the text: there it is already.
CSpeechDlgCmd CDLGSTATE_DEFAULT::takeDictation(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps)
{
    // The host's steps are taken off on entry and added to each step left: behind 4 steps of the
    // host, the first one here is kept as 5.
    FLOW(step, hostSteps)
    {
        BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
        {
            move(SLOT_RECOG_FREE_TEXT, SLOT_FREE_TEXT);
            if (!flag(dyn_Com_Dictation_ActivationButton)) return to(PRE_ACTION);
            REQUEST(Com_Dictation_UpdateHMI);
            // Cleared behind the request, so a failure that ends the dialog there leaves the flag
            // set.
            setFlag(dyn_Com_Dictation_ActivationButton, 0);
            // This block belongs to readBack, so the PRE_ACTION of the host has to include that
            // flow.
            return to(PRE_ACTION, FB_DICTATION_LANGUAGE_CHECK);
        }
    }
}

// Reads it out while the driver must not look at it, or wants to hear it anyway.
CSpeechDlgCmd CDLGSTATE_DEFAULT::readBack(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps)
{
    // Static, since the first value must outlive the second request. Both are fetched anew before
    // they are compared.
    static int dictated, system;
    FLOW(step, hostSteps)
    {
        BLOCK(FB_DICTATION_LANGUAGE_CHECK)
        {
            if (!status(res_IsSpeedlockRestrictionApplied) && !status(res_IsAutoReadoutEnabled))
                return to(dialog::Com_Dictate_Message, DEFAULT);
            FETCH((dictated), Com_Dictation_Language_Get);
            FETCH((system), HMI_Language_Get);
            if (dictated == system) return to(dialog::Com_Dictate_ReadOut_LastDictation, PRE_ACTION);

            const auto readable = std::ranges::find_if(readableLanguages,
                                                       [](const auto& language) {
                                                           return language.dictated == dictated &&
                                                                  language.firstOfSystem <= system &&
                                                                  system <= language.lastOfSystem;
                                                       });
            if (readable == std::end(readableLanguages)) return to(dialog::Com_Dictate_Message, DEFAULT);
            if (readable->announcement)
            {
                // From here on the slot holds the announcement and the text as one, with a blank
                // in place of the full stop.
                Text announced = Types::Utilities::StringReplace(Database::getText(readable->announcement), ".", " ");
                set(SLOT_FREE_TEXT, announced += text(SLOT_FREE_TEXT));
            }
            return to(dialog::Com_Dictate_ReadOut_LastDictation, PRE_ACTION);
        }
    }
}

// The question is read in a later call than the focus, so the host must pass the same part every
// time.
CSpeechDlgCmd CDLGSTATE_DEFAULT::askForDictation(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                                 const DictatedPart& part)
{
    FLOW(step, hostSteps)
    {
        BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
        {
            VOICE_PAD();
            SEND(makeRequest(part.focus));
            // Entering at this block directly leaves the voice pad and the focus as they are.
            return again(FB_DICTATION_FROM_ACTIVATION_BUTTON);
        }
        BLOCK(FB_DICTATION_FROM_ACTIVATION_BUTTON)
        {
            if (!status(res_OFFICE_DICATION_SUPPORTED_BY_SPEECH) || !status(res_LastRecognitionResult_OffboardServerStatus))
                CLOSE_NO_WAIT(TXT_DICTATION_UNAVAILABLE);
            PROMPT(part.question);
            return listen(dictatedText(to(ENTERED_BY_INTENT)));
        }
    }
}
} // namespace Speech
