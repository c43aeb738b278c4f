/*
 * Answers a request for a new destination by checking navigation, market coding and screen, then
 * handing over to the dialog that fits. When speech is restarted where an address is being
 * entered, it picks a reader by region. The reader fetches the parts present so far, turns the gap
 * it finds into voice pad lines, and goes on through one shared block that writes the pad to one
 * that listens. Japanese addresses skip both reading and pad. The pad members carry the lines from
 * reader to writer and keep them for later restarts, so a branch that sets only some of them shows
 * a mix of new and old.
 */
#include "speechdialog/common/address.h"

namespace Speech
{
using namespace block::Nav_Set_Destination;

// Begins a new destination in the way of the market, and goes on with the one on the screen.
class CDLGSTATE_Nav_Set_Destination : public CDLGSTATE_DEFAULT
{
    // The voice pad. Lines that a screen leaves out stay as they were.
    int m_line1 = 0, m_line2 = 0, m_example = 0;

    // Both lines are overwritten on each call, but an example that tests false keeps the stored
    // one. If the whole address cannot be said now, the pad therefore still gets the example of an
    // earlier call, or 0 if there was none.
    void propose(TextId line1, TextId line2, TextId example)
    {
        m_line1 = line1;
        m_line2 = line2;
        if (example) m_example = example;
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, ENTRY_BY_INTENT) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE_NAVIGATION();

                // With this coding, a destination whose details are on the screen goes straight to
                // route guidance. This is tested before the region below, so it wins when both
                // codings are set. From other screens the flow continues with the region check.
                if (coded(CODING_NAV_DEST_INPUT))
                {
                    FETCH_SCREEN(screen);
                    if (screen == HMI_GC_DESTINATION_DETAILS) return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
                }
                if (coded(CODING_NAV_REGION_JPKR_2)) return to(dialog::Nav_DestInput_NewDest, PRE_ACTION);
                // Cleared only on the way to the address dialog; the two exits above leave the
                // count as it is.
                clear(SLOT_RESULT_COUNT);
                return toAsk(dialog::Nav_SetDestinationByAddress, ENTERED_BY_INTENT);
            }
        }
    }

    // Where an address is being entered: proposes the parts that come next, and listens.
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        static bool wholeAddressPossible;
        static Text country, province, city, district, street, housenumber;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT)
            {
                // Japanese addresses go straight to listening, so the pad keeps its present texts.
                // A region that is neither ECEUS nor Japanese is read with the CN requests.
                if (coded(CODING_NAV_REGION_ECEUS)) return again(FB_DEST_SCREEN_READ_ECEUS);
                return again(japaneseAddresses() ? FB_DEST_SCREEN_LISTEN : FB_DEST_SCREEN_READ_CN);
            }

            BLOCK(FB_DEST_SCREEN_READ_ECEUS)
            {
                FETCH((wholeAddressPossible), Nav_AddressInput_ECEUS_IsFullword_Possible, WHOLE_ADDRESS);
                FETCH((country), Nav_AddressInput_ECEUS_GetAddressPart, LEVEL_ABOVE_CITY);
                FETCH((city), Nav_AddressInput_ECEUS_GetAddressPart, CITY);
                FETCH((street), Nav_AddressInput_ECEUS_GetAddressPart, STREET);
                FETCH((housenumber), Nav_AddressInput_ECEUS_GetAddressPart, HOUSENUMBER);

                const TextId example = coded(CODING_NAV_ADDRESS_NBEST) ? TXT_SAY_ADDRESS_66 : TXT_PAD_ADDRESS;
                const TextId address = wholeAddressPossible ? example : TextId();
                // Used only when just the house number is missing. It then takes the place of the
                // example on the pad, and only while guidance is active.
                const TextId accept = status(res_NAVI_GUIDANCE_IS_ACTIVE) ? phrase::Nav_AcceptDestination : TextId();
                // Tested from the highest level down, so the first gap decides. With country and
                // city filled but no street, the pad offers the city again and then the street.
                // With all four parts filled no branch runs, and the previous lines are written
                // once more.
                if (country.empty())
                    m_line1 = phrase::Nav_EnterCountry;
                else if (city.empty())
                    propose(phrase::Nav_EnterCountry, phrase::Nav_EnterCity, address);
                else if (street.empty())
                    propose(phrase::Nav_EnterCity, phrase::Nav_EnterStreet, address);
                else if (housenumber.empty())
                    propose(phrase::Nav_EnterCity, phrase::Nav_EnterStreet, accept);
                return again(FB_NBEST_VOICEPAD_TEXTS);
            }
            BLOCK(FB_DEST_SCREEN_READ_CN)
            {
                FETCH((wholeAddressPossible), Nav_AddressInput_IsFullWord_Possible_CN, WHOLE_ADDRESS);
                FETCH((province), Nav_AddressInput_GetAddressPart_CN, PROVINCE);
                FETCH((district), Nav_AddressInput_GetAddressPart_CN, DISTRICT);
                FETCH((city), Nav_AddressInput_GetAddressPart_CN, CITY);
                FETCH((street), Nav_AddressInput_GetAddressPart_CN, STREET);
                FETCH((housenumber), Nav_AddressInput_GetAddressPart_CN, HOUSENUMBER);

                const TextId address = wholeAddressPossible ? TXT_PAD_ADDRESS : TextId();
                const TextId accept = status(res_NAVI_GUIDANCE_IS_ACTIVE) ? phrase::Nav_AcceptDestination : TextId();
                if (city.empty() && !district.empty())
                    m_line1 = phrase::Nav_EnterCity;
                else if (city.empty())
                    propose(phrase::Nav_EnterCity, phrase::Nav_EnterDistrict, address);
                else if (district.empty())
                    propose(phrase::Nav_EnterDistrict, phrase::Nav_EnterStreet, address);
                else if (street.empty())
                    propose(phrase::Nav_EnterStreet, phrase::Nav_EnterHousenumber, address);
                // Not an else: it can overrule the chain above. With province, city and street
                // filled but no district, the chain first proposes district and street, then this
                // replaces both lines with house number and start of guidance. If guidance is not
                // active, the example set by the chain stays.
                if (!province.empty() && !city.empty() && !street.empty() && housenumber.empty())
                    propose(phrase::Nav_EnterHousenumber, TXT_PAD_START_GUIDANCE, accept);
                return again(FB_NBEST_VOICEPAD_TEXTS);
            }
            BLOCK(FB_NBEST_VOICEPAD_TEXTS)
            {
                REQUEST(System_VoicePad_Text_Set, m_line1, m_line2, 0, 0, 0, m_example);
                return again(FB_DEST_SCREEN_LISTEN);
            }

            BLOCK(FB_DEST_SCREEN_LISTEN)
            {
                // The help conditions are not exclusive. Variant 68 outside the CN region, without
                // variant 66, meets the last two; the CN region with neither variant meets none.
                const bool variant66 = coded(CODING_SPEECH_VARIANT_66);
                return listen({
                    .groups = {{group::NAVIGATION_DESTINATION, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_SAY_ADDRESS_66, variant66},
                             {1, TXT_HELP_DESTINATION, !variant66 && !coded(CODING_NAV_REGION_CN)},
                             {1, TXT_HELP_DESTINATION_68, coded(CODING_SPEECH_VARIANT_68)}},
                });
            }
        }
    }
};
DIALOG_STATE(Nav_Set_Destination)
} // namespace Speech
