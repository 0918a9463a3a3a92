/*
 * Works the settings popup and the pause popup through their own button handlers and compares what
 * the game then says about itself. A switched setting shows in three places that must agree: the
 * manager that holds it, the text on the button and the report in the journal. Popups are opened
 * through one helper that also gives them time to settle. The journal has to be emptied before a
 * button is tested, because it collects lines from whatever ran before.
 */
#include "engine/device/Journal.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "progress/NotificationManager.h"
#include "progress/VibrationManager.h"
#include "tests/GameTest.h"
#include "ui/battle/popups/PausePopup.h"
#include "ui/menu/settings/MainMenuSettingsPopup.h"

#include <functional>

namespace GameFlow {
namespace {

class SettingsTest : public GameTest {
protected:
    template<typename T>
    T& Show() {
        T& popup = UiManager::Instance().Get<T>();
        popup.Show("test");
        Advance(10);
        return popup;
    }

    /// Returns the changes of settings that were reported to analytics.
    static Lines GetReports() {
        Lines reports;
        // The marker is 15 characters long, so the value begins at start + 15 and ends before the
        // next quote: "action_name":"sound_off" yields sound_off. A line without the marker adds
        // nothing.
        for (const std::string& line : Journal::GetLines())
            if (const auto start = line.find("\"action_name\":\""); start != std::string::npos)
                reports.push_back(line.substr(start + 15, line.find('"', start + 15) - start - 15));
        return reports;
    }
};

TEST_F(SettingsTest, EachButtonSwitchesItsSettingAndReportsThat) {
    const MainMenuSettingsPopup& settings = Show<MainMenuSettingsPopup>();
    const SoundManager& sounds = SoundManager::Instance();
    struct Row {
        SettingsType type;
        std::string report;
        std::function<bool()> isOn;
    };
    const Row rows[] = {{SettingsType::Sound, "sound", [&] { return sounds.IsSoundsEnabled(); }},
                        {SettingsType::Music, "music", [&] { return sounds.IsMusicEnabled(); }},
                        {SettingsType::Vibration, "vibration",
                         [] { return VibrationManager::Instance().IsEnabledVibration(); }},
                        {SettingsType::Notifications, "notification",
                         [] { return NotificationManager::Instance().IsNotificationsEnabled(); }}};
    for (const Row& row : rows) {
        Journal::Clear();
        ButtonWithTextAndImage& button = *settings.GetButtonRefsByType(row.type);
        // Settings start switched on, so the first press has to turn them off and the second turns
        // them on again.
        for (const bool isOn : {false, true}) {
            button.onClick();
            EXPECT_EQ(row.isOn(), isOn) << row.report;
            EXPECT_TRUE(button.text->GetText().ends_with(isOn ? " on" : " off")) << button.text->GetText();
        }
        // The whole list is compared, so a missing, doubled or swapped report fails too.
        EXPECT_EQ(GetReports(), (Lines{row.report + "_off", row.report + "_on"}));
    }
    EXPECT_EQ(errors, Lines{});
}

TEST_F(SettingsTest, WithoutPersonalAdvertisingThereIsNoButtonForIt) {
    const MainMenuSettingsPopup& settings = Show<MainMenuSettingsPopup>();
    EXPECT_FALSE(settings.cmpButton->GetOwner().IsActiveSelf());
}

TEST_F(SettingsTest, ThePauseOfTheTutorialHasNoButtonThatLeavesTheMatch) {
    for (const LevelType type : {LevelType::LevelTutorial, LevelType::StoryLevel}) {
        // Set before the popup is shown, as the menu button depends on the type of the current
        // level.
        LevelManager::Instance().currentLevelType = type;
        PausePopup& pause = Show<PausePopup>();
        EXPECT_EQ(pause.menuButton->GetOwner().IsActiveSelf(), type == LevelType::StoryLevel);
        pause.backButton->onClick();
        Advance(30);
        EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<PausePopup>()) << "the match goes on";
    }
    EXPECT_EQ(errors, Lines{});
}

}
}
