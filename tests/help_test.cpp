// Help while another dialog is listening, and the help popup that is read out.

#include "dialogs.h"
#include <sstream>

using namespace Speech;
using headunit::Answer;

namespace
{
class Help : public Dialogs
{
protected:
    int lineCount = 7; // of the popup

    Help()
    {
        // Reads lineCount at the time of the request, so a test can change it between two popups.
        // An answer queued with unit.answer goes first, which is how a test lets the counting fail
        // once.
        unit.improvise = [this](const std::string& request) -> std::optional<Answer>
        {
            if (request != "Gen_HelpPopup_GetNumberOfSIDs") return std::nullopt;
            return Answer{.results = {lineCount}};
        };
    }

    // The first pause succeeds and the second fails with code 2, which ends the reading at the
    // second line.
    void interruptAtSecondLine()
    {
        unit.answer(request::System_Prompt_Pause, {});
        unit.answer(request::System_Prompt_Pause, {.code = 2});
    }

    // What the popup shows, and the lines that are read: "HMI_GC_NAV_MENU: 1 2 3".
    std::string popup()
    {
        std::istringstream record(unit.takeRecord());
        std::string shown;
        // The first word of a line is the request and the rest its value, which keeps the blank in
        // front. That blank separates the line numbers, as in " 1 2 3", and is cut off only for
        // the name of the menu.
        for (std::string request, value; record >> request && std::getline(record, value);)
        {
            if (request == "Gen_HelpPopup_Level1_Show") shown += "overview:";
            if (request == "Gen_HelpPopup_Level2_Show") shown += value.substr(1) + ":";
            if (request == "Gen_HelpPopup_GetSIDOfLine") shown += value;
        }
        return shown;
    }
    // Page 0 leaves the topic to the screen on display.
    std::string open(unsigned page = 0)
    {
        unit.start(dialog::Speech_Help, PRE_ACTION, page);
        return popup();
    }
    std::string say(intent::Id intent)
    {
        unit.say(intent);
        return popup();
    }
    std::string pressPushToTalkAndSay(intent::Id intent)
    {
        unit.start(dialog::Speech_Help, PTT);
        return say(intent);
    }
};
} // namespace

TEST_F(Help, goesFurtherEachTime)
{
    // Returns the name of the last prompt before the dialog listens again. The record is cut at
    // the fixed ending of that prompt, and the word after the last blank remains. If the ending is
    // missing, resize throws and the test fails.
    const auto help = [&](int menu)
    {
        unit.parentScreens = {menu};
        std::string record = run(dialog::Help, ENTERED_BY_INTENT);
        record.resize(record.find(", 0, 0, true\n  -> DEFAULT RECOG\n"));
        return record.substr(record.rfind(' ') + 1);
    };
    // Starts the count of help requests anew and sets the text that is offered from the first
    // level on; 0 stands for none.
    const auto listenAgain = [&](unsigned offered)
    {
        unit.voiceCommands().resetVoiceCommandLevel();
        unit.voiceCommands().setVoiceCommandForLevelAndAbove(1, offered);
    };

    listenAgain(TXT_HELP_NBEST_1);
    // The offered text is given twice, and the third request gets the general help.
    EXPECT_EQ(help(HMI_GC_COM_MENU), "int(TXT_HELP_NBEST_1)");
    EXPECT_EQ(help(HMI_GC_COM_MENU), "int(TXT_HELP_NBEST_1)");
    EXPECT_EQ(help(HMI_GC_COM_MENU), "TXT_GENERAL_HELP");
    unit.codings = {CODING_SPEECH_VARIANT_66};
    EXPECT_EQ(help(HMI_GC_COM_MENU), "TXT_GENERAL_HELP_VARIANT_66");

    // A dialog without help of its own
    listenAgain(0);
    // With nothing offered, the menu chooses the text. The communication and entertainment menus
    // have their own, while the navigation menu gets the general help at the first request.
    EXPECT_EQ(help(HMI_GC_COM_MENU), "TXT_HELP_TOPLEVEL_3");
    EXPECT_EQ(help(HMI_GC_ENT_MENU), "TXT_HELP_TOPLEVEL_2");
    listenAgain(0);
    EXPECT_EQ(help(HMI_GC_NAV_MENU), "TXT_GENERAL_HELP_VARIANT_66");
}

TEST_F(Help, isShownWhereThereIsAPopup)
{
    // With this flag both help dialogs speak no text themselves and hand over to the popup;
    // HelpSVS also names the page about speech.
    unit.variants[res_Speech_Help_Popup] = 1;
    EXPECT_EQ(run(dialog::Help, ENTERED_BY_INTENT), "\n  -> Speech_Help PRE_ACTION\n");
    EXPECT_EQ(run(dialog::HelpSVS, ENTERED_BY_INTENT), "\n  -> Speech_Help PRE_ACTION FB_HELP_PAGE_SPEECH\n");
}

TEST_F(Help, aboutSpeechHasTwoPagesToTurn)
{
    const std::string first = "System_Prompt_Execute TXT_HELP_SVS_PAGE_1",
                      second = "System_Prompt_Execute TXT_HELP_SVS_PAGE_2";
    const auto reads = [](const std::string& page, const std::string& record) { return record.find(page) != record.npos; };

    unit.chance = 2;
    EXPECT_TRUE(reads(first, run(dialog::HelpSVS, ENTERED_BY_INTENT)));
    EXPECT_TRUE(reads(second, hear(intent::Gen_Continue)));
    EXPECT_TRUE(reads(first, hear(intent::Mes_SkipMessage)));
    // With two pages, each turn here shows the other one. A count of 2 leads from the first to the
    // second, and 3 leads back.
    EXPECT_TRUE(reads(second, hear(intent::Mes_SkipMessage, {{SLOT_RECOG_COUNT, {{"2"}}}})));
    EXPECT_TRUE(reads(first, hear(intent::Mes_SkipMessage, {{SLOT_RECOG_COUNT, {{"3"}}}})));
}

TEST_F(Help, popupIsReadFromTheNextUnreadLine)
{
    // Seven lines are read in the blocks 1 to 3, 4 to 6 and 7, and after the last line it begins
    // again.
    EXPECT_EQ(open(FB_HELP_PAGE_VEHICLE), "HMI_GC_CAR_MENU: 1 2 3");
    EXPECT_EQ(pressPushToTalkAndSay(intent::Gen_Continue), " 4 5 6");
    EXPECT_EQ(say(intent::Gen_Confirm), " 7");
    EXPECT_EQ(pressPushToTalkAndSay(intent::Gen_Continue), " 1 2 3");

    interruptAtSecondLine();
    EXPECT_EQ(say(intent::Gen_Continue), " 4 5");
    EXPECT_EQ(pressPushToTalkAndSay(intent::Gen_Continue), " 5 6");
    EXPECT_EQ(say(intent::Mes_StartReadOutMessage), " 7");
    EXPECT_EQ(pressPushToTalkAndSay(intent::Mes_StartReadOutMessage), " 1 2 3");

    // The lines cannot be counted for once.
    unit.answer(request::Gen_HelpPopup_GetNumberOfSIDs, {.code = 40});
    EXPECT_EQ(say(intent::Gen_Confirm), " 4 5 6");
    unit.answer(request::Gen_HelpPopup_GetNumberOfSIDs, {.code = 40});
    EXPECT_EQ(pressPushToTalkAndSay(intent::Gen_Continue), " 7");
    EXPECT_EQ(pressPushToTalkAndSay(intent::Gen_Continue), " 1 2 3");

    // Another popup begins with its own first line.
    for (const auto& [screen, shown] : {std::pair(1, "overview:"), {HMI_GC_NAV_MENU, "HMI_GC_NAV_MENU:"}})
    {
        lineCount = 7;
        interruptAtSecondLine();
        EXPECT_EQ(pressPushToTalkAndSay(intent::Gen_Continue), " 4 5");
        lineCount = 3;
        unit.screen = screen;
        EXPECT_EQ(open(), shown);
        EXPECT_EQ(pressPushToTalkAndSay(intent::Gen_Continue), " 1 2 3");
    }
}

TEST_F(Help, popupShowsTheTopicOfTheScreen)
{
    struct
    {
        std::vector<int> screens; // the one on display, then those it was opened from
        const char* popup;
    } const cases[] = {
        {{HMI_GC_MAP, HMI_GC_NAV_MENU}, "HMI_GC_NAV_MENU:"},
        {{HMI_GC_COM_MENU}, "HMI_GC_COM_MENU:"},
        {{HMI_GC_ENT_MENU}, "HMI_GC_ENT_MENU:"},
        {{HMI_GC_AM, HMI_GC_ENT_MENU}, "HMI_GC_FM:"},
        {{HMI_GC_CD, HMI_GC_ENT_MENU}, "HMI_GC_MUSIC_COLLECTION:"},
        {{1}, "overview:"},
    };
    for (const auto& [screens, popup] : cases)
    {
        unit.screen = screens[0];
        // The list includes the screen itself. AM and CD show that its own topic goes before that
        // of the menu it was opened from, and screen 1 belongs to no topic and gets the overview.
        unit.parentScreens = screens;
        EXPECT_EQ(open(), popup);
    }
}

TEST_F(Help, popupLeadsThroughAllTopics)
{
    // With a single line, one Gen_Confirm reads the whole popup, and the next Gen_Continue has to
    // turn to another topic. The topics form a circle, so the list runs past the overview to the
    // first one again.
    lineCount = 1;
    unit.screen = 1;
    EXPECT_EQ(open(), "overview:");
    for (const char* topic : {"HMI_GC_SPEECH_SETTINGS:", "HMI_GC_NAV_MENU:", "HMI_GC_COM_MENU:", "HMI_GC_MUSIC_COLLECTION:",
                              "HMI_GC_CAR_MENU:", "overview:", "HMI_GC_SPEECH_SETTINGS:"})
    {
        EXPECT_EQ(say(intent::Gen_Confirm), " 1");
        EXPECT_EQ(say(intent::Gen_Continue), topic);
    }
}
