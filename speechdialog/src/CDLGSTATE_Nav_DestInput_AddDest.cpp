#include "speechdialog/common/address.h"
#include "speechdialog/common/destination_menus.h"

namespace Speech
{
using namespace block::Nav_DestInput_AddDest;

// The menu for a further destination on the route.
class CDLGSTATE_Nav_DestInput_AddDest : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT);
    }

    // Does not wait for a command: the driver names a place or an address.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool wholeAddressPossible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHOOSE_INPUT)
            {
                setFlag(dyn_Nav_OnlinePOI_SetasViaDestination, 1);
                FETCH((wholeAddressPossible), Nav_AddressInput_ECEUS_IsFullword_Possible, WHOLE_ADDRESS);
                return toAsk(wholeAddressPossible ? dialog::Nav_POI_Show : dialog::Nav_SetDestinationByAddress);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_DEST_INPUT_LISTEN) return listen(destinationMenu());
    }
};
DIALOG_STATE(Nav_DestInput_AddDest)
} // namespace Speech
