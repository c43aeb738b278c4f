#include "speechdialog/common/apps.h"

namespace Speech
{
// The app that shows the forces of driving.
class CDLGSTATE_Apps_Gravix : public CDLGSTATE_DEFAULT
{
    static constexpr NamedApp app{.names = {TXT_GRAVIX_APP}};

    TextId m_name = {}; // by which it was found

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        return findApp(step, block, app, m_name);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override { return startApp(step, block, m_name); }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_APP_PROMPT) CLOSE_WITH_APP(Database::getText(m_name));
    }
};
DIALOG_STATE(Apps_Gravix)
} // namespace Speech
