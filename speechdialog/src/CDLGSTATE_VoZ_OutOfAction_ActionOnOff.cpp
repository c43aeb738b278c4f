/*
 * Answers a request for a function that the driver has to switch himself, mostly with a spoken
 * hint. onPreAction makes sure that an entry was recognized, onProcessSlotInput chooses the hint
 * for it, and onDefault speaks it. Cruise control and the driving mode can lead to other states
 * instead.
 */
#include "speechdialog/common/options.h"

namespace Speech
{
// Functions that the driver switches by hand: tells him where, or shows it.
class CDLGSTATE_VoZ_OutOfAction_ActionOnOff : public CDLGSTATE_DEFAULT
{
    int m_hint = 0;

    // Within this class the one way to DEFAULT, so m_hint is set before onDefault reads it.
    CSpeechDlgCmd tell(int hint)
    {
        m_hint = hint;
        return to(DEFAULT);
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                // Without a recognized entry there is no function to give a hint for.
                if (!count(SLOT_RECOG_ENTRY_ID)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static bool inVehicle;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_COMMAND_SLOT)
            {
                // Has to come first, since the tests below read the option through option().
                takeOption();
                if (option() == command::Main_AdaptiveCruiseControl)
                {
                    FETCH((inVehicle), HMI_GraphicalContext_InParentList, HMI_GC_VEHICLE);
                    // Outside the vehicle screens a hint has to do. Within them, the state for car
                    // settings takes over.
                    if (!inVehicle) return tell(TXT_CRUISE_CONTROL_BY_HAND);
                    return to(dialog::VoZ_ShowCarInfoAndSettings, PROCESS_SLOTINPUT, FB_CAR_SETTING_FROM_ACTION);
                }
                switch (option())
                {
                    // Gives no hint here, but leaves the decision to the state that checks the
                    // driving mode.
                    case command::Main_ChangeDrivingMode: return to(dialog::Usecase_Check_DrivingMode, PRE_ACTION);
                    case command::Main_DriverAssistanceFunctions: return tell(TXT_ASSISTANCE_BY_HAND);
                    case command::Main_EmergencyCall: return tell(TXT_EMERGENCY_CALL_BY_HAND);
                    case command::Main_IntelligentSafety_PERSONWARNINGACTIVE_ACTIVE: return tell(TXT_PERSON_WARNING_BY_HAND);
                    case command::Main_LaneChangeWarning: return tell(TXT_LANE_CHANGE_BY_HAND);
                    case command::Main_LaneDepartureWarning: return tell(TXT_LANE_DEPARTURE_BY_HAND);
                    case command::Main_SpeedLimit: return tell(TXT_SPEED_LIMIT_BY_HAND);
                    // A function without a hint of its own gets the general one.
                    default: return tell(TXT_BY_HAND);
                }
            }
            // An entry for other states. It reads no slot, as the hint is already certain.
            BLOCK(FB_ACTION_FROM_DRIVING_MODE) return tell(TXT_DRIVING_MODE_BY_HAND);
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        // For command::Main_SpeedLimit, for example, this speaks TXT_SPEED_LIMIT_BY_HAND.
        FLOW(step) BLOCK(FB_ENTRY) CLOSE(m_hint);
    }
};
DIALOG_STATE(VoZ_OutOfAction_ActionOnOff)
} // namespace Speech
