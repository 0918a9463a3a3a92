#include "ui/menu/VXWrapper.h"

#include "ads/CustomAdvertisingManager.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/device/Device.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/extensions/ArrayExtension.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "gameflow/VibrationManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/framework/UiManager.h"
#include "ui/menu/messages/UniversalPopup.h"

namespace GameFlow {

COMPONENT(VXWrapper)

const GUITank& VXWrapper::GetSelectedTank() const {
    const ContentManager& content = ContentManager::Instance();
    const GUITank* tank = content.GetTankByType(LevelManager::Instance().GetCurrentTankType());
    return tank ? *tank : *content.allTanks.front();
}

void VXWrapper::SetSelectedTank(TankType type) {
    LevelManager& levels = LevelManager::Instance();
    if (type == levels.GetCurrentTankType())
        return;
    ProgressManager& progress = ProgressManager::Instance();
    progress.LastSelectTank = int(type);
    progress.StoryModeTank = int(type);
    levels.SetCurrentTankType(type);
    SelectedTankChanged(ContentManager::Instance().GetTankByType(type));
}

void VXWrapper::SetPlayerTankLeft(TankType type) {
    LevelManager::Instance().currentSessionTankTypeLeftPlayer = type;
    LevelTankSelectionStateChanged();
}

void VXWrapper::SetPlayerTankRight(TankType type) {
    LevelManager::Instance().currentSessionTankTypeRightPlayer = type;
    LevelTankSelectionStateChanged();
}

void VXWrapper::StartGame(LevelType level) {
    EventsDispatcher::Instance().StartLoadGame();
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    SoundManager::Instance().PlayAudioWithKey("BUTTON_BATTLE");
    LevelManager::Instance().currentLevelType = level;
    CompleteMatch();
    TerrainManager::Instance().MainMenuScreen_OnPlayButtonClick(level);
    if (level == LevelType::Multiplayer)
        return StartMultiplayer();
    CustomAdvertisingManager::Instance().ShowInterstitial(
        "Play", [](AdActionResultType) { GameManager::Instance().SetCurrentGameState(GameState::Versus); });
}

// Whoever was not chosen is the player's own tank on the left, and any tank on the right.
void VXWrapper::CompleteMatch() const {
    const ContentManager& content = ContentManager::Instance();
    LevelManager& match = LevelManager::Instance();
    if (match.currentSessionTankTypeLeftPlayer == TankType::None)
        match.currentSessionTankTypeLeftPlayer = GetSelectedTank().type;
    if (match.currentSessionTankTypeRightPlayer == TankType::None)
        match.currentSessionTankTypeRightPlayer = ArrayExtension::RandomObject(content.allTanks)->type;
    match.currentSessionWeaponLeftPlayer =
        content.GetStartWeaponForTank(match.currentSessionTankTypeLeftPlayer);
    match.currentSessionWeaponRightPlayer =
        content.GetStartWeaponForTank(match.currentSessionTankTypeRightPlayer);
}

// Nobody answers as long as there is no game server.
void VXWrapper::StartMultiplayer() {
    const bool hasNetwork = Device::Get().GetReachability() != Reachability::None;
    UniversalPopup& message = UiManager::Instance().Get<UniversalPopup>();
    message.UpdateLabels(hasNetwork ? NoPopupType::NoServerConnect : NoPopupType::NoNetwork);
    message.Show("internet_not_reachable");
    EventsDispatcher::Instance().CancelLoadGame();
}

}
