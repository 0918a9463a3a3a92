/*
 * Keeps the tanks of the garage, creating each type when it is first asked for, and shows the
 * selected one. ChangeSelectedTank is the main path: it gets the tank, tells the listeners, stores
 * the type in LevelManager and updates which tank is visible. LevelManager's
 * GarageSelectedTankType is the shared state by which the other methods find the current tank.
 * Popups of one type also pause that tank's animation.
 */
#include "ui/menu/garage/GarageBackground.h"

#include "battle/camera/CameraController.h"
#include "engine/ui/Rectangle.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/PopupType.h"
#include "foundation/kinds/TankType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "ui/legacy/popups/GUIPopup.h"
#include "ui/menu/garage/GarageTank.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {

COMPONENT(GarageBackground)

void GarageBackground::OnCreate() {
    EventsDispatcher::Instance().OnChangeGarageTankPosition.Add(this,
                                                                &GarageBackground::ChangePositionGarage);
    // Comes first, so that the next line reads the selection it has made.
    VXWrapper::SelectStoryModeTank();
    ChangeSelectedTank(VXWrapper::GetSelectedTank().type);
    if (GameManager::Instance().GetCurrentGameState() == GameState::Game)
        return;
    // The camera still shows the battlefield, so it has to be moved to the garage.
    CameraController& camera = CameraController::Instance();
    camera.ForceSetCameraZoom(cameraDefaultZoomFactor);
    camera.ChangePositionIgnoreGeneralBorders({});
}

void GarageBackground::OnEnable() {
    Listen(GUIPopup::OnShow, &GarageBackground::GUIPopup_OnShow);
    Listen(GUIPopup::OnHideActivePopup, &GarageBackground::GUIPopup_OnHideActivePopup);
}

// Stops the tank's animation while the popup for an upgraded weapon is open.
void GarageBackground::GUIPopup_OnShow(GUIPopup& popup) {
    if (popup.typePopup != PopupType::UpdateWeaponLevel)
        return;
    GarageTank& tank = GetGarageTank();
    tank.StopAnimation();
    tank.EnableIdleAnimation(tank.CachedTankType());
}

void GarageBackground::GUIPopup_OnHideActivePopup(GUIPopup& popup) {
    if (popup.typePopup == PopupType::UpdateWeaponLevel)
        After(
            1,
            [tank = Ref(GetGarageTank())] {
                if (tank)
                    tank->SetIsTankAnimationStopped(false);
            });
}

// The order matters. The tank has to be in _tanks before HideTanks goes through them, and the type
// has to be stored before HideTanks compares with it. Listeners run before it is stored, so they
// have to use the argument, not GarageSelectedTankType.
void GarageBackground::ChangeSelectedTank(TankType type) {
    GetGarageTank(type);
    OnSelectedTankChanged(type);
    LevelManager::Instance().GarageSelectedTankType = type;
    HideTanks();
}

// Also shows the selected tank, and sets the flag that IsTankShowed checks.
void GarageBackground::HideTanks() {
    _isActiveTankShowingNow = true;
    for (const auto& tank : _tanks)
        if (tank->CachedTankType() == LevelManager::Instance().GarageSelectedTankType)
            tank->ShowTank();
        else
            tank->HideTank();
}

GarageTank& GarageBackground::GetGarageTank(TankType type) {
    const TankType wanted = type == TankType::None ? LevelManager::Instance().GarageSelectedTankType : type;
    for (const auto& tank : _tanks)
        if (tank->CachedTankType() == wanted)
            return *tank;
    // Reached only if no tank of this type exists yet. The new tank is neither shown nor hidden
    // here; in ChangeSelectedTank, HideTanks does that.
    const GUITank& info = *ContentManager::Instance().GetTankByType(wanted);
    GarageTank& tank = Instantiate(info.GetGarageTankTemplate().Get<GarageTank>(), *tanksPreviewAnchor);
    tank.InitTank(wanted);
    return *_tanks.emplace_back(tank);
}

void GarageBackground::MainMenuScreen_OnIsHideTanks(bool isHidden) {
    IsTankShowed(GetGarageTank(), isHidden);
}

// Online matches have to wait for an opponent first.
void GarageBackground::MainMenuScreen_OnPlayButtonClick(LevelType levelType) {
    if (levelType != LevelType::Multiplayer)
        GetGarageTank().Battle();
}

bool GarageBackground::IsTankShowed(GarageTank& tank, bool isHidden) {
    // The flag covers the whole garage, not this one tank. Hiding always goes through, even twice
    // in a row, but showing works only after a tank was hidden here.
    if (!isHidden && _isActiveTankShowingNow)
        return false;
    isHidden ? tank.HideTank() : tank.ShowTank();
    _isActiveTankShowingNow = !isHidden;
    return true;
}

// Reaches the hidden tanks too, but not those created later.
void GarageBackground::SetIsTankAnimationStopped(bool isStopped) {
    for (const Ref<GarageTank>& tank : _tanks)
        tank->SetIsTankAnimationStopped(isStopped);
}

void GarageBackground::ChangeVisibilityBackground(bool isVisible) {
    backgroundObject->SetActive(isVisible);
}

void GarageBackground::ChangeVisibilityShowroom(bool isVisible) {
    showroom->SetActive(isVisible);
}

// Sets the offset instead of adding to it, so repeated calls with one position don't move the
// tanks further.
void GarageBackground::ChangePositionGarage(Vec2 position) {
    tanksPreviewAnchor->Get<Rectangle>().SetOffset(position);
}

}
