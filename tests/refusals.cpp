// What a newcomer gets wrong does not compile. Each case is compiled on its own, by its name, and refused with the words
// beside it. Without a case, the file compiles.
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

namespace Speech
{
struct Dialog : CDLGSTATE_DEFAULT
{
    void take(int&) = delete; // Its own: the keywords don't use it.
    CSpeechDlgCmd flow(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps);

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        [[maybe_unused]] static Text name;
        [[maybe_unused]] int local;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                FETCH((screen), HMI_GraphicalContext_Get);
#if defined commandWithoutReturn // unused-result
                if (screen == HMI_GC_MAP) again(FB_ENTRY_ALT_1);
#elif defined requestFillsLocal         // captured
                FETCH((local), HMI_GraphicalContext_Get);
#elif defined resultOfOtherType         // answers something else
                FETCH((name), HMI_GraphicalContext_Get);
#elif defined resultThatIsNotAnswered   // answers something else
                FETCH((screen, name), HMI_AudioContext_Get);
#elif defined resultTakenWithoutKeyword // deleted function
                CDLGSTATE_DEFAULT::take(screen);
#elif defined localOutlivesRequest      // case label
                const int before = screen;
                REQUEST(HMI_GraphicalContext_Get);
                if (screen == before) return to(RECOG);
#elif defined requestInsideSwitch       // Place.* to .*int
                switch (screen)
                {
                    case HMI_GC_MAP: REQUEST(HMI_PressBackButton);
                }
#elif defined statusAskedAsFlag         // Status.* to .*Flag
                if (flag(res_HU_TALVIRON)) return to(RECOG);
#elif defined flagAskedAsStatus         // Flag.* to .*Status
                if (status(dyn_Sys_PTT_Pressed)) return to(RECOG);
#elif defined statusAskedAsCoding       // deleted function
                if (coded(res_HU_TALVIRON)) return to(RECOG);
#elif defined eventTakenForBlock        // deleted function
                if (screen == HMI_GC_MAP) return again(POST_ACTION);
#elif defined slotTakenForText          // NamesText
                PROMPT(SLOT_CITY);
#endif
#if !defined blockWithoutReturn // return-type
                return again(FB_ENTRY_ALT_1);
#endif
            }
            BLOCK(FB_ENTRY_ALT_1) SHARED(flow);
#if defined requestBehindSharedFlow // duplicate case
            BLOCK(FB_ENTRY_ALT_2) FINISH();
#endif
        }
    }
};
CSpeechDialog* create() { return new Dialog; }
} // namespace Speech
