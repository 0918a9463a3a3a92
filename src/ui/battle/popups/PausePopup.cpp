#include "ui/battle/popups/PausePopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/LevelManager.h"

namespace GameFlow {

COMPONENT(PausePopup)

void PausePopup::SetLocalization() {
    SettingsPopup::SetLocalization();
    SetHeaderText("ui.popup.pause.header");
}

void PausePopup::Show(const std::string& showReason) {
    const LevelType type = LevelManager::Instance().currentLevelType;
    menuButton->GetOwner().SetActive(type != LevelType::LevelTutorial);
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::PauseOpen);
    if (type != LevelType::Multiplayer && Time::GetScale() > 0) {
        _timeScale = Time::GetScale();
        Time::SetScale(0);
    }
    SettingsPopup::Show(showReason);
}

void PausePopup::Hide() {
    if (Time::GetScale() == 0)
        Time::SetScale(_timeScale);
    SettingsPopup::Hide();
}

}
