/*
 * Turns the settings window into a pause that stops game time, except in multiplayer, and gives
 * back the earlier speed on closing.
 */
#include "ui/battle/PausePopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "battle/Level.h"
#include "gameflow/LevelManager.h"
#include "ui/framework/buttons/SimpleButton.h"
#include "ui/framework/UiManager.h"
#include "ui/menu/messages/ConfirmationPopup.h"

namespace GameFlow {

COMPONENT(PausePopup)

void PausePopup::OnCreate() {
    SettingsPopup::OnCreate();
    backButton->onClick.Add(this, &PausePopup::ShowBannerOnHide);
    menuButton->onClick.Add(this, [] { UiManager::Instance().Get<ConfirmationPopup>().Show("leave_game"); });
}

void PausePopup::Show(const std::string& showReason) {
    const LevelType type = LevelManager::Instance().currentLevelType;
    menuButton->GetOwner().SetActive(type != LevelType::LevelTutorial);
    CustomAdvertisingManager::Instance().ShowInterstitial("pause_open");
    // A clock that already stands still is not saved, so a second Show cannot replace the speed to
    // return to with 0. At a scale of 1.5, Show keeps 1.5 and Hide restores it.
    if (type != LevelType::Multiplayer && Time::GetScale() > 0) {
        _timeScale = Time::GetScale();
        Time::SetScale(0);
    }
    SettingsPopup::Show(showReason);
}

void PausePopup::Hide() {
    // A running clock is left alone, as after a pause in multiplayer.
    if (Time::GetScale() == 0)
        Time::SetScale(_timeScale);
    SettingsPopup::Hide();
}

void PausePopup::ShowBannerOnHide() {
    if (const Level* level = LevelManager::Instance().GetLevel())
        level->ShowBanner();
    CustomAdvertisingManager::Instance().ShowInterstitial("pause_close");
}

}
