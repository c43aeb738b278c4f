/*
 * Finds the number of an app on the head unit by trying its names in turn, then starts it;
 * SLOT_APP_ID carries the number from the lookup to the start.
 */
#include "apps.h"

namespace Speech
{
CSpeechDlgCmd CDLGSTATE_DEFAULT::findApp(unsigned short& step, EFunctionBlocks block, const NamedApp& app, TextId& name)
{
    // Static, so that the place in the loop and the answer outlast the request in between.
    static unsigned tried;
    static int id;
    FLOW(step)
    {
        BLOCK(FB_ENTRY)
        {
            REQUIRE(!app.possible || app.possible());
            // A second name left empty ends the loop as well.
            for (tried = 0; tried < std::size(app.names) && app.names[tried]; ++tried)
            {
                name = app.names[tried];
                FETCH((id), Xcap_Apps_GetAppID, registeredName(name));
                if (id > 0)
                {
                    set(SLOT_APP_ID, id);
                    return to(DEFAULT);
                }
            }
            if (app.without) return app.without();
            CLOSE(TXT_NOT_POSSIBLE_NOW);
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::startApp(unsigned short& step, EFunctionBlocks block, TextId name)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY)
        {
            REQUEST(Xcap_Apps_Action, number(SLOT_APP_ID), registeredName(name));
            return to(POST_ACTION);
        }
    }
}
} // namespace Speech
