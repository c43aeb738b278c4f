#include "speechdialog/common/apps.h"

namespace Speech
{
// The app for searching places online. Without it, the navigation searches.
class CDLGSTATE_Apps_OnlineSearch : public CDLGSTATE_DEFAULT
{
    static CSpeechDlgCmd searchInNavigation()
    {
        if (status(res_Nav_POI_OnlineSearch_Available) && coded(CODING_NAVIGATION))
            return to(dialog::Nav_POI_Online, PRE_ACTION, FB_POI_ONLINE_SCREEN);
        return to(dialog::Nav_POI_StartEntry, PRE_ACTION);
    }
    static constexpr NamedApp app{.names = {TXT_ONLINE_SEARCH_APP}, .without = searchInNavigation};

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
DIALOG_STATE(Apps_OnlineSearch)
} // namespace Speech
