/*
 * Settles which of a contact's numbers is meant, by its type, its line in the list, or how it
 * begins or ends. The counts in NumberChoice decide what is offered: they pick the question from a
 * table, the pair of types on the voice pad, and whether one type covers all the numbers. What the
 * driver says goes from the recogniser's slots into the kept ones, which FILTER_NUMBERS reads when
 * it narrows the list. askForNumber runs the questions, and its answers lead back to blocks that
 * the calling dialog handles itself.
 */
#include "numbers.h"

namespace Speech
{
namespace
{
// Indexed by the type itself. Types count from 1, so entry 0 is an empty filler.
constexpr TextId nameOfType[] = {
    {}, TXT_PAD_NUMBER_TYPE_1, TXT_PAD_NUMBER_TYPE_2, TXT_PAD_NUMBER_TYPE_3, TXT_PAD_NUMBER_TYPE_4};
constexpr TextId lineQuestion[] = {
    {}, TXT_WHICH_NUMBER_OF_TYPE_1, TXT_WHICH_NUMBER_OF_TYPE_2, TXT_WHICH_NUMBER_OF_TYPE_3, TXT_WHICH_NUMBER_OF_TYPE_4};

// The types that a contact has numbers of, and how the driver is asked which one he means
constexpr struct
{
    // Column 0 stands for type 1: {0, 1, 0, 1} is a contact with numbers of types 2 and 4. The
    // rows cover each combination of two or more types.
    bool types[NUMBER_TYPES];
    TextId toCall, toWrite;
} typeQuestions[] = {
    {{0, 1, 0, 1}, TXT_CALL_TYPE_2_4, TXT_WRITE_TYPE_2_4},
    {{1, 0, 0, 1}, TXT_CALL_TYPE_1_4, TXT_WRITE_TYPE_1_4},
    {{1, 1, 0, 0}, TXT_CALL_TYPE_1_2, TXT_WRITE_TYPE_1_2},
    {{0, 0, 1, 1}, TXT_CALL_TYPE_3_4, TXT_WRITE_TYPE_3_4},
    {{0, 1, 1, 0}, TXT_CALL_TYPE_2_3, TXT_WRITE_TYPE_2_3},
    {{1, 0, 1, 0}, TXT_CALL_TYPE_1_3, TXT_WRITE_TYPE_1_3},
    {{1, 1, 0, 1}, TXT_CALL_TYPE_1_2_4, TXT_WRITE_TYPE_1_2_4},
    {{0, 1, 1, 1}, TXT_CALL_TYPE_2_3_4, TXT_WRITE_TYPE_2_3_4},
    {{1, 0, 1, 1}, TXT_CALL_TYPE_1_3_4, TXT_WRITE_TYPE_1_3_4},
    {{1, 1, 1, 0}, TXT_CALL_TYPE_1_2_3, TXT_WRITE_TYPE_1_2_3},
    {{1, 1, 1, 1}, TXT_WHICH_NUMBER_TYPE, TXT_WHICH_NUMBER_TYPE_TO_WRITE},
};

// A row must match in all four types, so the order of the rows does not matter. A contact with one
// type or none matches no row and gets the empty id, which the caller tests before it prompts.
TextId typeQuestion(const NumberChoice& numbers)
{
    for (const auto& [types, toCall, toWrite] : typeQuestions)
        if (numbers.has(1) == types[0] && numbers.has(2) == types[1] && numbers.has(3) == types[2] &&
            numbers.has(4) == types[3])
            return numbers.purpose == ContactPurpose::calling ? toCall : toWrite;
    return {};
}

// The pairs of types that the voice pad can name
std::vector<std::pair<int, int>> pairsOfTypes(const NumberChoice& numbers)
{
    // Erasing keeps the order: a contact with types 1, 2 and 4 is left with {1, 2}, {1, 4} and {2,
    // 4}. With fewer than two types the result is empty.
    std::vector<std::pair<int, int>> pairs = {{3, 1}, {3, 2}, {1, 2}, {3, 4}, {1, 4}, {2, 4}};
    std::erase_if(pairs, [&](const auto& pair) { return !numbers.has(pair.first) || !numbers.has(pair.second); });
    return pairs;
}
} // namespace

int NumberChoice::onlyType() const
{
    int only = 0;
    for (int type = 1; type <= NUMBER_TYPES; ++type)
    {
        if (!has(type)) continue;
        // A second type settles it: numbers of types 1 and 3 give 0, two numbers of type 3 give 3.
        if (only) return 0;
        only = type;
    }
    return only;
}

// "On his mobile", "the number that ends in 12": what was said of the number holds for the choice.
void CDLGSTATE_DEFAULT::takeHeardNumber()
{
    // Has to come before FILTER_NUMBERS, which reads the beginning and end from the kept slots.
    move(SLOT_RECOG_NUMBER_TYPE, SLOT_NUMBER_TYPE);
    move(SLOT_RECOG_NUMBER_PREFIX, SLOT_NUMBER_PREFIX);
    move(SLOT_RECOG_NUMBER_SUFFIX, SLOT_NUMBER_SUFFIX);
}

// "The one with 0171": narrows further what was said of the number before.
bool CDLGSTATE_DEFAULT::takeHeardPartOfNumber()
{
    // The beginning wins if both were heard, and the end is then dropped by the clearing below.
    // The kept slot of the other part stays: "0171" said after "ends in 12" asks for both.
    if (count(SLOT_RECOG_NUMBER_PREFIX))
        copy(SLOT_RECOG_NUMBER_PREFIX, SLOT_NUMBER_PREFIX);
    else if (count(SLOT_RECOG_NUMBER_SUFFIX))
        copy(SLOT_RECOG_NUMBER_SUFFIX, SLOT_NUMBER_SUFFIX);
    else
        return false;
    clear(SLOT_RECOG_NUMBER_PREFIX, SLOT_RECOG_NUMBER_SUFFIX);
    return true;
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::takeOnlyNumber()
{
    set(SLOT_NUMBER_LINE, 1);
    return to(POST_ACTION);
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::askForNumber(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                              NumberChoice& numbers)
{
    // Shared by both places that listen, so a line or a type is accepted whichever of them was
    // asked for.
    const auto answers = [](std::vector<Listening::Help> help) -> Listening
    {
        return {
            .intents = {{intent::Phone_DialByContact_PhoneNumber, again(FB_SELECT_BY_LINE_NUMBER)},
                        {LINE_NUMBER_SHORT, again(FB_SELECT_BY_LINE_NUMBER)},
                        {intent::Phone_SelectTypeSlot, to(PROCESS_SLOTINPUT)}},
            .groups = {{group::PHONE_TYPE_DISAMBIGUATION, 100}, {group::BASIC_COMMANDS, 50}},
            .help = std::move(help),
        };
    };
    // Needs at least one pair, for it would otherwise read from an empty vector.
    const auto padOfTypes = [&numbers]
    {
        const auto pairs = pairsOfTypes(numbers);
        // A draw counts from 1: with three pairs, 2 takes pairs[1]. A result of 0 or less falls
        // back to the last pair.
        const int drawn = pairs.size() > 1 ? draw(int(pairs.size())) : 1;
        const auto [first, second] = drawn > 0 ? pairs[drawn - 1] : pairs.back();
        return voicePad(nameOfType[first], nameOfType[second]);
    };
    const bool dictation = flag(dyn_Com_Contacts_AskRowNumber_Dictation);
    FLOW(step, hostSteps)
    {
        BLOCK(FB_NUMBER_LIST_TEXTS)
        {
            REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_SELECT_LINE, 0, 0, 0);
            return again(FB_NUMBER_TYPE_PROMPT);
        }
        BLOCK(FB_NUMBER_TYPE_PROMPT)
        {
            // The check keeps the index within the table. Without a valid type nothing is asked
            // here, and the dialog goes straight on to listen.
            if (isNumberType(number(SLOT_NUMBER_TYPE))) PROMPT(lineQuestion[number(SLOT_NUMBER_TYPE)]);
            return again(FB_NUMBER_LIST_LISTEN);
        }
        BLOCK(FB_NUMBER_LIST_PROMPT)
        {
            PROMPT(TXT_WHICH_NUMBER);
            return again(FB_NUMBER_LIST_LISTEN);
        }
        BLOCK(FB_NUMBER_LIST_LISTEN)
        {
            if (numbers.count == 1) askNothing(); // "New entry" would take the only one.
            return listen(answers({{1, TXT_WHICH_NUMBER}, {1, TXT_WHICH_NUMBER_DICTATION, dictation}}));
        }

        BLOCK(FB_NUMBER_TYPE_TEXTS)
        {
            // One type alone makes no pair, and the pad is then left as it is.
            if (!pairsOfTypes(numbers).empty()) SEND(padOfTypes());
            clear(SLOT_TYPE_QUERY);
            if (typeQuestion(numbers)) PROMPT(int(typeQuestion(numbers)));
            setFlag(dyn_Contact_already_prompted, 1);
            return again(FB_NUMBER_PURPOSE_SET);
        }
        BLOCK(FB_NUMBER_PURPOSE_SET)
        {
            const bool calling = numbers.purpose == ContactPurpose::calling;
            // Both flags are written each time, so that none is left over from a choice with the
            // other purpose.
            setFlag(dyn_Com_Contactbook_AskSendMessage, !calling);
            setFlag(dyn_Com_Contactbook_AskCallContact, calling);
            if (numbers.count == 1) askNothing();
            return listen(answers({{1, calling ? TXT_WHICH_NUMBER_TYPE : TXT_WHICH_NUMBER_TYPE_TO_WRITE},
                                   {2, dictation ? TXT_WHICH_NUMBER_DICTATION : TXT_WHICH_NUMBER}}));
        }
    }
}
} // namespace Speech
