#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Intent_Listener_Disambiguation;

namespace
{
constexpr ESlot SLOT_CHOSEN_APP = SLOT_CODED_OPTION;

MediaSource mediaSourceOf(int audioContext)
{
    const auto* playing = playingSource(audioContext);
    return playing ? playing->source : SOURCE_NONE;
}
} // namespace

// Every recognised intent passes through here: to an app that has registered for it, or to the dialog that it leads to.
class CDLGSTATE_Intent_Listener_Disambiguation : public CDLGSTATE_DEFAULT
{
    int m_intent = 0;             // what was understood last
    int m_appIntent = 0;          // the request that an app is being chosen for
    bool m_heardInChoice = false; // the driver spoke while choosing an app

    // A command leads to the entry of its dialog.
    static bool answersQuestion(intent::Id intent)
    {
        return hmiplugin::get<IIntentService>()->getTargetState(intent).block() != FB_ENTRY;
    }

public:
    // The recognition cycle raises this on the dialog that listened, just before it enters this one.
    CSpeechDlgCmd onRecogDone(unsigned short&, EFunctionBlocks) override
    {
        m_heardInChoice = true;
        return EType::NO_TRANSITION;
    }

    // Finds out what was understood and whether apps want to serve it.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool playMusic;
        static int audioSource, mediaSource, resultType;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_RECOGNIZER_RESULT)
            {
                if (std::exchange(beginsAfresh, false)) REQUEST(System_ClearAllSlots);
                // A choice that the driver has left is over.
                if (!std::exchange(m_heardInChoice, false)) clear(SLOT_APP_ID);

                FETCH((playMusic), System_WasIntentRecognized, intent::Ent_PlayMusic);
                if (playMusic)
                {
                    // Music on the source that plays is meant, whatever else was heard.
                    FETCH((audioSource), HMI_AudioContext_Get);
                    mediaSource = mediaSourceOf(audioSource);
                    if (mediaSource)
                    {
                        HEAR(intent::Ent_PlayMusic);
                        REQUEST(Gen_Search_Result_Filter, SLOT_RECOG_MEDIA_SOURCE, mediaSource);
                        if (number(SLOT_RECOG_MEDIA_SOURCE) == mediaSource)
                        {
                            if (answersQuestion(intent::Ent_PlayMusic)) HAND_ON(intent::Ent_PlayMusic);
                            beginTask(dialog::Ent_MusicSearch);
                            return to(dialog::Ent_MusicSearch, ENTERED_BY_INTENT, FB_MUSIC_SEARCH_FROM_DISAMBIGUATION);
                        }
                    }
                }
                FETCH((resultType, m_intent), System_Recognizer_Result);
                return again(ASK_FOR_APPS);
            }
            BLOCK(ASK_FOR_APPS)
            {
                // What is said while an app is being chosen is an answer or a new request, but none for an app.
                if (count(SLOT_APP_ID) > 0) return to(POST_ACTION);
                m_appIntent = m_intent;
                REQUEST(Xcap_Apps_RegisteredAppsForIntent, m_appIntent, SLOT_APP_ID);
                if (!count(SLOT_APP_ID)) return to(POST_ACTION);
                return again(CHOOSE_APP);
            }
            BLOCK(CHOOSE_APP) return to(PRE_ACTION);
        }
    }

    // Asks which app is meant, if there are several.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHOOSE_FROM_LIST)
            {
                if (count(SLOT_APP_ID) == 1)
                {
                    copy(SLOT_APP_ID, SLOT_CHOSEN_APP);
                    return to(DEFAULT);
                }
                REQUEST(Xcap_Apps_CreateNBestList, m_appIntent, 0);
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_SELECT_LINE, TXT_PAD_NEW_ENTRY, 0, 0);
                return again(APP_QUESTION);
            }
            BLOCK(APP_QUESTION)
            {
                PROMPT(TXT_APP_CHOICE_QUESTION);
                return again(APP_LISTEN);
            }
            BLOCK(APP_LISTEN)
            {
                const Target mainSelection = to(dialog::Start_Main_Selection, PRE_ACTION);
                const Target lineNumber = to(PROCESS_SLOTINPUT, FB_NBEST_LINE_NUMBER);
                return listen({
                    .intents = {asBefore(intent::Id(m_appIntent)), // in case that he wants none of them
                                {intent::Gen_Correct, mainSelection},
                                {intent::Gen_NewEntry, mainSelection},
                                {intent::Gen_SelectEntryByName, to(PROCESS_SLOTINPUT, FB_NBEST_TAKE_NAMED)},
                                {LINE_NUMBER_MEDIUM, lineNumber}},
                    .groups = {{group::SELECT_NBEST_ENTRY, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_NBEST_1}},
                });
            }
        }
    }

    // Takes the app that the driver has named or whose line he has said.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static int line;
        FLOW(step)
        {
            BLOCK(FB_NBEST_TAKE_NAMED)
            {
                if (number(SLOT_RECOG_ENTRY_ID) < 1)
                {
                    m_intent = m_appIntent;
                    return to(POST_ACTION);
                }
                set(SLOT_RECOG_LINE_NUMBER, number(SLOT_RECOG_ENTRY_ID));
                return again(FB_NBEST_LINE_NUMBER);
            }
            BLOCK(FB_ENTRY, FB_NBEST_LINE_NUMBER)
            {
                line = std::max(1, takeLineNumber());
                if (line > count(SLOT_APP_ID))
                {
                    PROMPT(TXT_LINE_NOT_IN_LIST, "sds_entry_number", count(SLOT_APP_ID));
                    return to(PRE_ACTION, APP_LISTEN);
                }
                TRY(HMI_Close_Popup, HMI_GC_APP_LIST);
                copy(SLOT_APP_ID, SLOT_CHOSEN_APP, line);
                return to(DEFAULT);
            }
        }
    }

    // Hands the request over to the app.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, HAND_OVER)
            {
                VOICE_PAD();
                REQUEST(Xcap_Apps_HandoverToApp, number(SLOT_CHOSEN_APP), m_appIntent);
                clear(SLOT_CHOSEN_APP, SLOT_APP_ID);
                FINISH();
            }
        }
    }

    // Hands what was heard to the dialog that the intent leads to, and goes there.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, DISPATCH) HAND_ON(m_intent);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT) return to(PRE_ACTION, APP_LISTEN);
    }
};
DIALOG_STATE(Intent_Listener_Disambiguation)
} // namespace Speech
