// What the dialog manager gets to know of the identifiers: their names, the intents, the dialogs of the screens. The tables
// grow, so these look at what holds for any row, and at the few rows that others rely on.

#include "dialogs.h"
#include "speechdialogmanager/src/CSpeechDialogStateFactory.h"
#include "speechdialogmanager/src/CSpeechIntentFactory.h"
#include <limits>

using namespace Speech;

namespace
{
// The highest id there can be. standForOneObjectEach asks the factory for it, to have one id far
// beyond the rows of the table.
constexpr unsigned LAST = std::numeric_limits<unsigned>::max();

// One factory serves a whole test. Its init() hands the names to the unit, and registered() picks
// those of one kind from there, so a test that has called init() itself goes on with the same
// list.
class Names : public Dialogs
{
protected:
    CSpeechDialogStateFactory factory;

    // The map is ordered by id, so callers find the lowest and the highest number at its ends. If
    // an id came twice within a kind, insert() would keep the first name.
    std::map<unsigned, std::string> registered(const std::string& kind)
    {
        // A later call for another kind finds the names in place and does not register them a
        // second time.
        if (unit.registeredNames().empty()) factory.init();
        std::map<unsigned, std::string> names;
        for (const auto& name : unit.registeredNames())
            if (name.kind == kind) names.insert({name.id, name.name});
        return names;
    }
};
} // namespace

// The tables are included as rows of strings, # turning the number and the name into text.
// intents.def is read twice under one table name, for the ids and for the texts, so a text may not
// have the number of an intent either.
TEST(Tables, haveEachNumberOnce)
{
    static constexpr struct
    {
        const char *table, *number, *name;
    } rows[] = {
#define DIALOG(id, name) {"dialogs.def", #id, #name},
#include "vocabulary/dialogs.def"
#define INTENT(id, name, target, text) {"intents.def", #id, #name},
#include "vocabulary/intents.def"
#define INTENT(id, name, target, text) {"intents.def", #text, #name},
#include "vocabulary/intents.def"
#define SCREEN(id, name) {"screens.def", #id, #name},
#include "vocabulary/screens.def"
#define SCREEN_DIALOG(screen, name) {"screen-dialogs.def", #screen, #name},
#include "vocabulary/screen-dialogs.def"
#define SLOT(id, name) {"slots.def", #id, #name},
#include "vocabulary/slots.def"
#define TEXT(id, name) {"texts.def", #id, #name},
#include "vocabulary/texts.def"
#define CODING(id, name) {"codings.def", #id, #name},
#include "vocabulary/codings.def"
#define AUDIO_CONTEXT(id, name) {"audio-contexts.def", #id, #name},
#include "vocabulary/audio-contexts.def"
    };
    std::map<std::pair<std::string, unsigned long>, std::string> names;
    for (const auto& [table, number, name] : rows)
    {
        // Base 0 takes decimal numbers as well as those with 0x.
        const unsigned long id = std::strtoul(number, nullptr, 0);
        if (id == 0) continue; // plays a second role, or is none
        // The table belongs to the key, because two tables may use the same number. insert()
        // leaves an existing entry alone, so for a duplicate row points at the earlier name and
        // the message can show both.
        const auto [row, isNew] = names.insert({{table, id}, name});
        EXPECT_TRUE(isNew) << table << ": " << number << " stands for " << row->second << " and for " << name;
    }
}

TEST_F(Names, areRegisteredOneKindAfterTheOther)
{
    EXPECT_TRUE(factory.init());
    std::vector<std::string> kinds;
    std::set<std::pair<std::string, std::string>> names;
    unsigned before = 0;
    for (const auto& [kind, id, name] : unit.registeredNames())
    {
        // A name has to be unique within its kind only; a dialog and an intent may share one.
        EXPECT_TRUE(names.insert({kind, name}).second) << kind << " " << name << " stands twice";
        // The first id of a kind is not compared with the one before, as the numbers start anew:
        // the intent group 12442 comes before the variant 22. A kind that came back later would be
        // added again and fail the comparison of the kinds below.
        if (kinds.empty() || kinds.back() != kind)
            kinds.push_back(kind);
        else
            EXPECT_GT(id, before) << kind << " " << name << " stands behind a higher number";
        before = id;
    }
    EXPECT_EQ(kinds, (std::vector<std::string>{"dialog", "intent", "intent group", "variant", "voice command",
                                               "dialog manager event", "dialog state"}));

    const struct
    {
        const char* kind;
        unsigned id;
        const char* name;
    } known[] = {
        {"dialog", 4, "DEFAULT"},
        {"dialog", 5, "EVENT_START"},
        {"dialog", 155, "DefaultErrorHandling"},
        {"dialog", 382, "Com_Contacts_Call"},
        {"intent", 4097, "Nav_ShowNavigationOptions"},
        {"intent", 4911, "Gen_ThirdParty_Subdialog"},
        {"intent group", 12289, "TOPLEVEL"},
        {"intent group", 12442, "THIRDPARTY_SUBDIALOG"},
        {"variant", 22, "res_HU_TALVIRON"},
        {"variant", 275, "dyn_Sys_PTT_Pressed"},
        {"voice command", 1001, "VoZ_AcousticalSpeedWarning"},
        {"voice command", 14014, "Nav_Selection_Destinput_All"},
        {"dialog manager event", 8, "DM_EVENT_PTT"},
        {"dialog state", 24, "STATUS_CURRENT"},
    };
    // An id that is not registered gives an empty name here, so it fails as a difference and not
    // as a crash.
    for (const auto& [kind, id, name] : known) EXPECT_EQ(registered(kind)[id], name);
}

// A missing name service is no failure: init() still has to succeed, only without registering
// names.
TEST_F(Names, doNotNeedANameService)
{
    unit.missingServices = {INameService::INTERFACE_NAME};
    EXPECT_TRUE(factory.init());
    EXPECT_TRUE(unit.registeredNames().empty());
}

TEST_F(Names, standForOneObjectEach)
{
    const auto dialogs = registered("dialog"), intents = registered("intent");
    // Takes over the object and deletes it. Without an object, the fault that the factory reports
    // has to be the one given here.
    const auto expectObject = [this](bool expected, const auto* object, const char* fault)
    {
        EXPECT_EQ(object != nullptr, expected);
        if (!object) expectFault(fault);
        delete object;
    };
    // The range starts below the first row and ends one above the highest intent: if that is 4911,
    // the last id tried is 4912. The gaps in between are tried too, and must give no object.
    for (unsigned id = 0; id != intents.rbegin()->first + 2; ++id)
    {
        SCOPED_TRACE(id);
        expectObject(intents.contains(id), CSpeechIntentFactory().createIntent(id), "createIntent: pReturn != nullptr");
        expectObject(dialogs.contains(id), factory.createDialog(id), "createDialog: pReturn != nullptr");
    }
    expectObject(false, factory.createDialog(LAST), "createDialog: pReturn != nullptr");
    // With 4 as the lowest and 382 as the highest id there would have to be 379 dialogs.
    EXPECT_EQ(dialogs.rbegin()->first - dialogs.begin()->first + 1, dialogs.size())
        << "The dialogs are numbered without gaps";
}

TEST_F(Names, ofIntentsStandForATargetAndAText)
{
    const struct
    {
        intent::Id intent;
        dialog::Id target;
        unsigned text;
    } known[] = {
        {intent::Nav_EnterCity, dialog::Nav_EnterCity, 0x290024e8},
        {intent::Gen_Confirm, dialog::DefaultTarget, 0x290022e8},
        {intent::Mes_ReadOutMessages, dialog::none, 0x29002450},
        {intent::Gen_ThirdParty_Keyword, dialog::none, 0},
    };
    for (const auto& [id, target, text] : known)
    {
        // The caller owns the intent, and it has to live as long as leadsTo is used.
        const std::unique_ptr<CSpeechIntent> intent(CSpeechIntentFactory().createIntent(id));
        const auto& leadsTo = intent->defaultTargetState();
        // Both sides are compared as text, so that an intent without a target becomes the empty
        // string. A target is always entered with ENTERED_BY_INTENT at FB_ENTRY in these rows.
        EXPECT_EQ(leadsTo ? headunit::describe(*leadsTo) : "",
                  target ? headunit::describe({target, ENTERED_BY_INTENT, FB_ENTRY}) : "");
        EXPECT_EQ(intent->recogDispText(), text);
    }
}

// Screens without a dialog of their own lead to DEFAULT, and so do negative numbers and both ends
// of int. The two lookups do not depend on each other: 537 has a dialog but is not onboard, 538 is
// onboard but has none.
TEST_F(Names, ofScreensLeadToADialog)
{
    const struct
    {
        int screen;
        dialog::Id dialog;
        bool onboard;
    } known[] = {
        {std::numeric_limits<int>::min(), dialog::DEFAULT, false},
        {-1, dialog::DEFAULT, false},
        {0, dialog::DEFAULT, false},
        {1, dialog::Start_Main_Selection, false},
        {537, dialog::Ent_MusicSearch, false},
        {538, dialog::DEFAULT, true},
        {2609, dialog::Intent_Listener_Disambiguation, false},
        {std::numeric_limits<int>::max(), dialog::DEFAULT, false},
    };
    for (const auto& [screen, dialog, onboard] : known)
    {
        EXPECT_EQ(factory.getDialogIDAccordingToGC(screen), dialog) << screen;
        EXPECT_EQ(factory.isStateSupportedByOnboardFunctionality(screen), onboard) << screen;
    }
}
