#pragma once
#include "speechdialog/common/answers.h"
#include "speechdialog/common/flow.h"
#include "speechdialog/common/listening.h"
#include "speechdialog/common/vehicle.h"
#include "speechdialogmanager/src/export.h"
#include <algorithm>
#include <new>
#include <type_traits>
#include <utility>

namespace Speech
{
#define DIALOG(id, name) class SPEECH_EXPORT CDLGSTATE_##name;
#include "vocabulary/dialogs.def"

struct Candidates;
struct ShownList;
struct AddressEntry;
struct ListPaging;
struct Computer;
struct NamedApp;
struct LogbookName;
struct DictatedPart;
struct MessageKind;
enum class ContactPurpose;
struct NumberChoice;
struct SourceSearch;
struct MusicSearch;
struct MusicButton;
struct Setting;
struct MapLayers;
struct TrafficDisplay;

// Stands at the end of a dialog state's file: the factory makes its objects through it.
#define DIALOG_STATE(name)                                                                                                  \
    static_assert(dialog::name != dialog::none); /* its row in vocabulary/dialogs.def */                                    \
    CSpeechDialog* create_##name() { return new (std::nothrow) CDLGSTATE_##name; }

// Result codes that some dialogs answer themselves; error handling knows the others.
enum : int
{
    RESULT_OK = 1,
    RESULT_NO_CHANGE = 2, // the screen has not changed in time
    RESULT_NOT_NOW = 35,  // the control cannot be used at the moment
    RESULT_NO_INPUT = 41, // this part of an address cannot be entered
};

// What a prompt says, by the name of the text, or by its number where a table or variable keeps it.
template <class Id>
concept NamesText = std::is_same_v<Id, TextId> || std::is_same_v<Id, int>;

// How a prompt speaks the values of its placeholders, or one text among them (AddPromptTags).
enum SpokenAs : int
{
    SPOKEN_PLAIN = 0,
    SPOKEN_MEDIA = 1,
    SPOKEN_CONTACT = 2,
    SPOKEN_PLACE = 3,
    SPOKEN_DIGITS = 4,
    SPOKEN_SECOND_TEXT = 5, // as the recogniser's second text of an address part wants it
    SPOKEN_STATION = 6,
    SPOKEN_CATEGORY = 7, // of places
    SPOKEN_DICTATION = 8,
};

// The dialog state from which all others derive: what happens when a dialog has no answer of its own to an event, and the
// words in which handlers are written.
class CDLGSTATE_DEFAULT : public CSpeechDialog
{
public:
    CDLGSTATE_DEFAULT();
    ~CDLGSTATE_DEFAULT() override;

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onTimeout(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onNothingUnderstood(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onCancel(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onControlInterrupt(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onInterrupt(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onRecognizerProcessing(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onRecog(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onRecogDone(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onGCChanged(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onGeneralSDCError(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onPopupSet(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onDialogEnd(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override;
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override;

protected:
    // Where to go next: another block of this handler, another handler of this dialog, another dialog.
    static constexpr Target again(EFunctionBlocks block) { return to(dialog::current, STATUS_CURRENT, block); }
    static Target again(DialogState) = delete; // return to(PRE_ACTION);
    static constexpr Target to(DialogState state, EFunctionBlocks block = FB_ENTRY)
    {
        return {dialog::current, state, block};
    }
    static constexpr Target to(dialog::Id dialog, DialogState state, EFunctionBlocks block = FB_ENTRY)
    {
        return {dialog, state, block};
    }
    static CSpeechDlgCmd carryOut(int intent); // to the dialog that the intent leads to, with what was heard for it
    // The driver has said a command of this dialog. With its first question he has left what he was doing.
    static void beginTask(dialog::Id dialog);
    static CSpeechDlgCmd functionBlockNotInState(EFunctionBlocks block, const char* file, int line, const char* handler);
    void comeBack(unsigned short& step, unsigned short resume);
    CSpeechDlgCmd errorHandling(unsigned short& step, unsigned short resume);
    static CSpeechDlgCmd notDone();
    CSpeechDlgCmd finishedQuietly();

    // Requests. A text id is pushed as unsigned, every other name as int.
    template <class... Values>
    static CSpeechDlgCmd makeRequest(request::Name name, const Values&... values)
    {
        static constexpr char types[] = {typeOf<Values>()..., 0};
        return makeRequest_(name.text, types, passed(values)...);
    }
    template <NamesText Id, class... Placeholders>
    static CSpeechDlgCmd prompt(Id text, const Placeholders&... placeholders)
    {
        return promptAs(SPOKEN_PLAIN, text, placeholders...);
    }
    template <NamesText Id, class... Placeholders>
    static CSpeechDlgCmd promptAs(int spokenAs, Id text, const Placeholders&... placeholders)
    {
        return makeRequest(request::System_Prompt_Execute, text, 0, spokenAs, true, placeholders...);
    }
    template <NamesText Id, class... Placeholders>
    static CSpeechDlgCmd promptNoWait(Id text, const Placeholders&... placeholders)
    {
        return makeRequest(request::System_Prompt_Execute, text, 0, SPOKEN_PLAIN, false, placeholders...);
    }
    static CSpeechDlgCmd voicePad(int line3 = 0, int line4 = 0, int line5 = 0)
    {
        return makeRequest(request::System_VoicePad_Text_Set, 0, 0, line3, line4, line5, 0);
    }

    // What the last request answered
    static int resultCode();
    static const char* failedRequest(); // the last that has failed, by its name in vocabulary/requests.def
    template <class... Results>
    static void take(Results&... results) = delete; // FETCH((result, ...), request, ...);
    template <class Answer, class... Results>
    static void take_(Results&... results)
    {
        static_assert(takes<Answer, Results...>, "the request answers something else: see vocabulary/requests.def");
        ((results = {}, resultParams().pop(results)), ...);
    }
    static void takeScreen_(int& screen);

    // Slots; items are counted from 1.
    int count(ESlot slot) const { return int(m_slots.getNumberOfItemsInSlot(slot)); }
    Text text(ESlot slot, int index = 1) const { return m_slots.getStringValueFromSlotByIndex(slot, index); }
    int number(ESlot slot, int index = 1) const { return m_slots.getIntValueFromSlotByIndex(slot, index); }
    bool holds(ESlot slot, int value) const
    {
        for (int i = 1; i <= count(slot); ++i)
            if (number(slot, i) == value) return true;
        return false;
    }
    template <class Value>
    void set(ESlot slot, const Value& value)
    {
        m_slots.setSlotValue(slot, value);
    }
    void copy(ESlot from, ESlot into, int index = 1) { m_slots.setSlotValueFromRecogSlot(from, into, index); }
    void move(ESlot from, ESlot into)
    {
        copy(from, into);
        clear(from);
    }
    template <class... Slots>
    void clear(Slots... slots)
    {
        (m_slots.clearSlot(slots), ...);
    }

    // Empties the slots of the recogniser, before the dialog gets what was said now.
    void forgetHeard();
    static void forgetHeardBy(dialog::Id dialog);
    static void forgetWholeAddress(); // that was on offer, or waited for its country or state
    // To another dialog that asks the driver: what was on offer there must not be taken for the answer.
    static Target toAsk(dialog::Id dialog, DialogState state = PRE_ACTION, EFunctionBlocks block = FB_ENTRY)
    {
        forgetHeardBy(dialog);
        return to(dialog, state, block);
    }
    // The number said with "line", or 0. It counts once: the next "line" may have none.
    int takeLineNumber();

    // Listens for an answer. `return listen({.intents = {{intent::Gen_Confirm, again(SEND_IT)}}, .groups = ...});`
    CSpeechDlgCmd listen(const Listening& what);
    // The same for a dialog that does something else before it goes to RECOG.
    void prepareListening(const Listening& what);
    // Adds to what is listened for already.
    void expect(const Listening& what);
    // An answer to the question before that the next one leaves as it is
    static Listening::Answer asBefore(intent::Id said);
    // The last question is over: what answered it is a command again. What can be said stays.
    static void closeQuestion();
    // The same for all that he was doing: "correct" lasts that long.
    static void leaveTask();
    // What any dialog has heard before does not count for what the driver says next.
    inline static bool beginsAfresh = false;
    // The driver is asked nothing next: he says whatever he likes. "New entry" then has no question to ask anew.
    static void askNothing() { unaskedSince = timesListened; }
    static bool isAsked() { return unaskedSince == ASKED; }
    // How often the system has listened so far: a flow that repeats itself can tell whether the driver had a say.
    inline static unsigned timesListened = 0;

    // The entry of a menu that the driver has named: see options.h
    void takeOption();
    int option() const { return number(SLOT_CODED_OPTION); }

    // Draws one of n variants, counted from 1.
    static int draw(int n);

    template <class... Values>
    static bool isOneOf(int value, Values... values)
    {
        return ((value == int(values)) || ...);
    }

    // Flows that several dialogs share. The header beside each explains it.

    // Choosing among candidates: see candidates.h
    CSpeechDlgCmd chooseCandidate(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, Candidates& all);
    void expectCorrection(const Candidates& all); // of the only one, which is taken without a question

    // Choosing a line of a list that is shown: see lines.h
    CSpeechDlgCmd chooseLine(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, ShownList& list);
    static Listening answersToShownList();

    // Turning the page of a list: see list_paging.h
    CSpeechDlgCmd takePageCommand(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, const ListPaging&);
    CSpeechDlgCmd turnPage(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, const ListPaging&);

    // Entering a part of an address: see address.h
    CSpeechDlgCmd chooseEntry(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, AddressEntry& entry);
    CSpeechDlgCmd takeEntry(AddressEntry& entry, int index);
    CSpeechDlgCmd openSpellingInput(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, int part);

    // Zooming the map that is meant: see map.h
    CSpeechDlgCmd takeMapToZoom(unsigned short& step, EFunctionBlocks block);
    CSpeechDlgCmd findMapToZoom(unsigned short& step, EFunctionBlocks block);
    CSpeechDlgCmd zoomMap(unsigned short& step, EFunctionBlocks block, request::Name zoom);

    // Switching something on the map on or off: see map.h
    CSpeechDlgCmd chooseMapLayer(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, const MapLayers&,
                                 Setting& chosen);
    CSpeechDlgCmd switchMapLayer(unsigned short& step, EFunctionBlocks block, const MapLayers&, const Setting& chosen);
    CSpeechDlgCmd switchTraffic(unsigned short& step, EFunctionBlocks block, const TrafficDisplay& display);

    // Switching an option of the map on the split screen on or off: see splitscreen.h
    CSpeechDlgCmd askForMapOption(unsigned short& step, EFunctionBlocks block);
    CSpeechDlgCmd chooseMapOption(unsigned short& step, EFunctionBlocks block, OnOff onOff, Setting& chosen);
    CSpeechDlgCmd switchMapOption(unsigned short& step, EFunctionBlocks block, OnOff onOff, const Setting& chosen);

    // Switching a criterion of the route on or off: see route.h
    CSpeechDlgCmd chooseCriterion(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, OnOff onOff,
                                  Setting& chosen);
    CSpeechDlgCmd switchRouteLearning(unsigned short& step, EFunctionBlocks block, OnOff onOff);

    // Looking for a contact: see contacts.h
    void searchContactFor(ContactPurpose purpose);
    CSpeechDlgCmd searchHeardContact();

    // Choosing one of a contact's numbers: see numbers.h
    bool partOfNumberSaid() const { return !text(SLOT_NUMBER_PREFIX).empty() || !text(SLOT_NUMBER_SUFFIX).empty(); }
    void takeHeardNumber();
    void forgetNumberSaid() { clear(SLOT_NUMBER_TYPE, SLOT_NUMBER_PREFIX, SLOT_NUMBER_SUFFIX); }
    bool takeHeardPartOfNumber();
    CSpeechDlgCmd takeOnlyNumber();
    CSpeechDlgCmd askForNumber(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, NumberChoice& numbers);

    // Entering a number block by block, and opening a list of calls: see phone.h
    CSpeechDlgCmd enterDigits(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, int dialPad);
    static std::vector<Listening::Answer> answersOnDialPad(Target call);
    CSpeechDlgCmd openCallList(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, int calls);
    CSpeechDlgCmd sendToDevices(unsigned short& step, EFunctionBlocks block);

    // Showing the messages of a kind: see messages.h
    CSpeechDlgCmd requireMessages(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, const MessageKind&);
    CSpeechDlgCmd showMessages(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, const MessageKind&);

    // Dictating the text or the subject of a message: see dictation.h
    void forgetMessage();
    CSpeechDlgCmd takeDictation(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps);
    CSpeechDlgCmd readBack(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps);
    CSpeechDlgCmd askForDictation(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                  const DictatedPart&);

    // Opens a view of the source in SLOT_MEDIA_SOURCE: see media.h
    CSpeechDlgCmd openView(const MusicButton& view) const;

    // Searching music: see music_search.h
    CSpeechDlgCmd findSource(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps, SourceSearch& search);
    CSpeechDlgCmd searchOnSourceOfBest(SourceSearch& search);
    CSpeechDlgCmd beginMusicSearch(unsigned short& step, EFunctionBlocks block, MusicSearch& search);
    CSpeechDlgCmd openMusicList(unsigned short& step, EFunctionBlocks block, MusicSearch& search);
    CSpeechDlgCmd askForMusic(unsigned short& step, EFunctionBlocks block, MusicSearch& search);
    CSpeechDlgCmd askForMusicAgain(unsigned short& step, EFunctionBlocks block, MusicSearch& search);
    CSpeechDlgCmd chooseMusic(unsigned short& step, EFunctionBlocks block, MusicSearch& search);
    CSpeechDlgCmd playMusic(unsigned short& step, EFunctionBlocks block, MusicSearch& search);

    // Switching a display of the vehicle on or off: see displays.cpp
    CSpeechDlgCmd switchControlDisplay(unsigned short& step, EFunctionBlocks block, OnOff onOff);
    CSpeechDlgCmd switchLightRing(unsigned short& step, EFunctionBlocks block, OnOff onOff);

    // The computers of the vehicle: see computers.h
    CSpeechDlgCmd chooseDisplayOf(unsigned short& step, EFunctionBlocks block, const Computer& computer);
    CSpeechDlgCmd showComputer(unsigned short& step, EFunctionBlocks block, const Computer& computer);

    // Apps: see apps.h
    CSpeechDlgCmd findApp(unsigned short& step, EFunctionBlocks block, const NamedApp& app, TextId& name);
    CSpeechDlgCmd startApp(unsigned short& step, EFunctionBlocks block, TextId name);

    // The logbook and the names in it: see logbook.h
    CSpeechDlgCmd switchLogbook(unsigned short& step, EFunctionBlocks block, OnOff onOff);
    CSpeechDlgCmd enterName(unsigned short& step, EFunctionBlocks block, const LogbookName& name);
    CSpeechDlgCmd takeListedName(unsigned short& step, EFunctionBlocks block, const LogbookName& name);
    CSpeechDlgCmd askForName(unsigned short& step, EFunctionBlocks block, const LogbookName& name);
    CSpeechDlgCmd selectName(unsigned short& step, EFunctionBlocks block, const LogbookName& name);
    CSpeechDlgCmd createName(unsigned short& step, EFunctionBlocks block, const LogbookName& name);

private:
    static SDC_Params& resultParams();

    // Every request is put together here: a function told the types of the values keeps the library small.
    static CSpeechDlgCmd makeRequest_(const char* name, const char* types, ...);
    template <class Value>
    static constexpr char typeOf()
    {
        if (std::is_same_v<Value, unsigned> || std::is_same_v<Value, TextId>) return 'u';
        if (std::is_same_v<Value, int> || std::is_enum_v<Value>) return 'i';
        if (std::is_same_v<Value, bool>) return 'b';
        return std::is_same_v<Value, Text> ? 't' : 's';
    }
    template <class Value>
    static auto passed(const Value& value)
    {
        if constexpr (typeOf<Value>() == 't')
            return &value;
        else if constexpr (typeOf<Value>() == 's')
            return static_cast<const char*>(value);
        else
            return int(value);
    }

    // What answers the last question, beside "correct"
    inline static std::vector<intent::Id> answers;
    static void giveBack(intent::Id answer);

    // The dialog that listened last, and the one whose command the driver has said since.
    inline static const CSpeechDialog *listener = nullptr, *begun = nullptr;

    // How often the system had listened when it last went on to listen without a question
    static constexpr unsigned ASKED = ~0u;
    inline static unsigned unaskedSince = ASKED;
};
} // namespace Speech
