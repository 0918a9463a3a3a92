/*
 * Keeps the tanks picked in the menu and carries them into a match. The selected tank is an id in
 * Selection, while the left and right picks for two players go straight to LevelManager. Where a
 * setter raises an event, it stores the value first, so listeners already read the new state.
 * StartGame copies the selected tank to LevelManager and then splits: multiplayer asks the server
 * for an opponent, and other levels go through an advertisement to the Versus state.
 */
#include "ui/menu/VXWrapper.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/device/Device.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/menu/garage/GarageBackground.h"
#include "ui/menu/messages/UniversalPopup.h"

namespace GameFlow {

namespace {

// Asks the server for an opponent. The online match begins when the server has found one.
void StartMultiplayer() {
    const bool hasNetwork = Device::Get().GetReachability() != Reachability::None;
    if (hasNetwork && WebsocketsManager::Instance().IsConnecting())
        return WebsocketsManager::Instance().SendMatchEvent();
    // Without a network the message is NoNetwork; with a network but no usable connection it is
    // NoServerConnect. Either way the loading that StartGame announced has to be cancelled,
    // because no match follows.
    UniversalPopup::Tell(hasNetwork ? NoPopupType::NoServerConnect : NoPopupType::NoNetwork,
                         AnalyticsKeys::PopupShowReasonInternetNotReachable);
    EventsDispatcher::Instance().CancelLoadGame();
}

}

int VXWrapper::GetSelectedTankId() {
    // A reference, so the assignment below also fills Selection: -1 is replaced by LevelManager's
    // current tank on the first call, and later calls return the stored id.
    int& id = Selection::Instance().tankId;
    if (id < 0)
        id = int(LevelManager::Instance().GetCurrentTankType());
    return id;
}

int VXWrapper::GetStoryModeTankId() {
    int& id = Selection::Instance().storyModeTankId;
    if (id < 0)
        id = ProgressManager::Instance().StoryModeTank;
    return id;
}

const GUITank& VXWrapper::GetSelectedTank() {
    const ContentManager& content = ContentManager::Instance();
    const GUITank* tank = content.GetTankById(GetSelectedTankId());
    return tank ? *tank : *content.GetTankByType(TankType::Abrams);
}

void VXWrapper::SetSelectedTank(TankType type) {
    // Selecting the same tank again saves nothing and raises no event.
    if (int(type) == Selection::Instance().tankId)
        return;
    ProgressManager::Instance().LastSelectTank = int(type);
    SetSelectedTankId(int(type));
    SelectedTankChanged(ContentManager::Instance().GetTankByType(type));
}

void VXWrapper::SetStoryModeTank(TankType type) {
    ProgressManager::Instance().StoryModeTank = int(type);
    StoryModeTankChanged();
}

void VXWrapper::SelectStoryModeTank() {
    const int type = ProgressManager::Instance().StoryModeTank;
    // Goes through SetSelectedTank, so LastSelectTank is overwritten too and listeners hear of the
    // change.
    SetSelectedTank(ContentManager::Instance().GetChosenTank(TankType(type)));
}

void VXWrapper::SetPlayerTankLeft(TankType type) {
    LevelManager::Instance().currentSessionTankTypeLeftPlayer = type;
    LevelTankSelectionStateChanged();
}

void VXWrapper::SetPlayerTankRight(TankType type) {
    LevelManager::Instance().currentSessionTankTypeRightPlayer = type;
    LevelTankSelectionStateChanged();
}

void VXWrapper::ClearSelections() {
    LevelManager& match = LevelManager::Instance();
    // Both sides are reset before the single event, so no listener sees one side cleared and the
    // other still set.
    match.currentSessionTankTypeLeftPlayer = match.currentSessionTankTypeRightPlayer = TankType::None;
    LevelTankSelectionStateChanged();
}

void VXWrapper::StartGame(LevelType level) {
    // A popup of the menu can still be open over a match that was started with a second finger.
    const GameState state = GameManager::Instance().GetCurrentGameState();
    if (state == GameState::Versus || state == GameState::Game)
        return;
    EventsDispatcher::Instance().StartLoadGame();
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    SoundManager::Instance().PlayAudioWithKey("BUTTON_BATTLE");
    LevelManager& match = LevelManager::Instance();
    match.currentLevelType = level;
    // Takes the type from GetSelectedTank instead of the raw id, so an unknown id becomes Abrams
    // both in the match and in the garage background.
    match.SetCurrentTankType(GetSelectedTank().type);
    match.GetGarageBackground()->Get<GarageBackground>().ChangeSelectedTank(GetSelectedTank().type);
    ContentManager::Instance().MainMenuScreen_OnPlayButtonClick(level);
    TerrainManager::Instance().MainMenuScreen_OnPlayButtonClick(level);
    if (level == LevelType::Multiplayer)
        return StartMultiplayer();
    // The state changes in the callback, whatever result the advertisement reports.
    CustomAdvertisingManager::Instance().ShowInterstitial(
        CustomAdPlacementType::Play,
        [](AdActionResultType) { GameManager::Instance().SetCurrentGameState(GameState::Versus); });
}

}
