// What the dialog manager gets to know of the identifiers: their names, the intents, the dialogs of the screens. The tables
// are too long to be read often, so most of these look at totals over a whole one.

#include "dialogs.h"
#include "speechdialogmanager/src/CSpeechDialogStateFactory.h"
#include "speechdialogmanager/src/CSpeechIntentFactory.h"
#include <algorithm>
#include <functional>
#include <limits>

using namespace Speech;
using headunit::RegisteredName;

namespace
{
class Names : public Dialogs
{
protected:
    CSpeechDialogStateFactory factory;

    // Into which groups the registered names fall: "group, how many, lowest and highest id".
    std::string groups(const std::string& kind, std::function<std::string(const RegisteredName&)> groupOf)
    {
        std::vector<std::pair<std::string, std::vector<unsigned>>> groups;
        for (const RegisteredName& name : unit.registeredNames())
        {
            if (!kind.empty() && name.kind != kind) continue;
            const std::string group = groupOf(name);
            auto found = std::ranges::find(groups, group, &decltype(groups)::value_type::first);
            if (found == groups.end()) found = groups.insert(found, {group, {}});
            found->second.push_back(name.id);
        }
        std::string lines = "\n";
        for (const auto& [group, ids] : groups)
            lines += group + ", " + std::to_string(ids.size()) + ", " + std::to_string(std::ranges::min(ids)) + " to " +
                     std::to_string(std::ranges::max(ids)) + "\n";
        return lines;
    }
};

std::string prefix(const RegisteredName& name) { return name.name.substr(0, name.name.find('_')); }
std::string thousand(const RegisteredName& name) { return std::to_string(name.id / 1000); }
} // namespace

TEST_F(Names, areRegisteredOneKindAfterTheOther)
{
    EXPECT_TRUE(factory.init());
    EXPECT_EQ(groups("", &RegisteredName::kind), R"(
dialog, 379, 4 to 382
intent, 375, 4097 to 4911
intent group, 108, 12289 to 12442
variant, 288, 2 to 291
voice command, 183, 1001 to 14014
dialog manager event, 10, 0 to 11
dialog state, 24, 0 to 24
)");
    EXPECT_EQ(groups("intent", prefix), R"(
Nav, 121, 4097 to 4779
Car, 21, 4146 to 4766
Phone, 29, 4175 to 4775
Ent, 54, 4197 to 4726
Radio, 30, 4243 to 4719
TV, 5, 4271 to 4621
Mes, 46, 4277 to 4774
Cal, 3, 4296 to 4301
Apps, 30, 4316 to 4761
Kinora, 2, 4426 to 4427
Nimbo, 1, 4432 to 4432
Gen, 33, 4500 to 4911
)");
    EXPECT_EQ(groups("voice command", thousand), R"(
1, 79, 1001 to 1079
2, 13, 2001 to 2013
3, 8, 3001 to 3008
4, 4, 4001 to 4004
5, 7, 5001 to 5007
6, 5, 6001 to 6005
7, 9, 7001 to 7009
8, 2, 8001 to 8002
9, 19, 9001 to 9019
10, 10, 10001 to 10010
11, 4, 11001 to 11004
12, 4, 12001 to 12004
13, 5, 13001 to 13005
14, 14, 14001 to 14014
)");

    std::set<std::pair<std::string, unsigned>> ids;
    std::set<std::pair<std::string, std::string>> names;
    for (const auto& [kind, id, name] : unit.registeredNames())
    {
        EXPECT_TRUE(ids.insert({kind, id}).second) << kind << " " << id;
        EXPECT_TRUE(names.insert({kind, name}).second) << kind << " " << name;
    }
}

TEST_F(Names, doNotNeedANameService)
{
    unit.missingServices = {INameService::INTERFACE_NAME};
    EXPECT_TRUE(factory.init());
    EXPECT_TRUE(unit.registeredNames().empty());
}

TEST_F(Names, ofIntentsStandForATargetAndAText)
{
    factory.init();
    std::map<std::string, int> forms, intentsOfDialog;
    std::set<unsigned> texts;
    for (const auto& [kind, id, name] : unit.registeredNames())
    {
        if (kind != "intent") continue;
        const std::unique_ptr<CSpeechIntent> intent(CSpeechIntentFactory().createIntent(id));
        ASSERT_TRUE(intent) << name;
        const auto& target = intent->defaultTargetState();
        const unsigned text = intent->recogDispText();
        if (target) ++intentsOfDialog[headunit::describe(*target)];
        if (text) texts.insert(text);
        ++forms[std::string(target ? "target " : "") + (text ? "text" : "")];
    }
    EXPECT_EQ(forms, (std::map<std::string, int>{{"target text", 370}, {"target ", 1}, {"text", 2}, {"", 2}}));
    EXPECT_EQ(texts.size(), 372u);

    EXPECT_EQ(intentsOfDialog["DefaultTarget ENTERED_BY_INTENT"], 18);
    EXPECT_EQ(intentsOfDialog["DefaultTarget_NoNativeDialog ENTERED_BY_INTENT"], 4);
    std::map<int, int> dialogsWithSoManyIntents;
    for (const auto& [dialog, intents] : intentsOfDialog) ++dialogsWithSoManyIntents[intents];
    EXPECT_EQ(dialogsWithSoManyIntents, (std::map<int, int>{{1, 236}, {2, 30}, {3, 12}, {4, 4}, {5, 1}, {18, 1}}));
}

TEST_F(Names, thatDoNotExistMakeNoObject)
{
    constexpr unsigned LAST = std::numeric_limits<unsigned>::max();
    for (const unsigned id : {0u, 4096u, 4110u, 4317u, 4909u, 4912u, LAST})
    {
        EXPECT_FALSE(CSpeechIntentFactory().createIntent(id)) << id;
        expectFault("createIntent: pReturn != nullptr");
    }
    for (const unsigned id : {0u, 1u, 2u, 3u, 383u, LAST})
    {
        EXPECT_FALSE(factory.createDialog(id)) << id;
        expectFault("createDialog: pReturn != nullptr");
    }
}

TEST_F(Names, ofScreensLeadToADialog)
{
    std::map<unsigned, int> screensOfDialog;
    int screens = 0, onboard = 0, onboardWithDialog = 0;
    for (int screen = -1; screen < 5000; ++screen)
    {
        const unsigned dialogId = factory.getDialogIDAccordingToGC(screen);
        const bool isOnboard = factory.isStateSupportedByOnboardFunctionality(screen);
        onboard += isOnboard;
        if (dialogId == dialog::DEFAULT) continue;
        ++screens;
        ++screensOfDialog[dialogId];
        onboardWithDialog += isOnboard;
    }
    EXPECT_EQ(screens, 277);
    EXPECT_EQ(screensOfDialog.size(), 79u);
    EXPECT_EQ(screensOfDialog[dialog::Aborting_GC_Check], 23);
    EXPECT_EQ(screensOfDialog[dialog::Prohibited_GC_Check], 19);
    EXPECT_EQ(screensOfDialog[dialog::Speller_Non_Supported], 14);
    EXPECT_EQ(onboard, 36);
    EXPECT_EQ(onboardWithDialog, 13);

    EXPECT_EQ(factory.getDialogIDAccordingToGC(1), dialog::Start_Main_Selection);
    EXPECT_EQ(factory.getDialogIDAccordingToGC(2609), dialog::Intent_Listener_Disambiguation);
    EXPECT_EQ(factory.getDialogIDAccordingToGC(std::numeric_limits<int>::min()), dialog::DEFAULT);
    EXPECT_EQ(factory.getDialogIDAccordingToGC(std::numeric_limits<int>::max()), dialog::DEFAULT);
}
