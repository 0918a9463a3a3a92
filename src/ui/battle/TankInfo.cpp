/*
 * Keeps the label over one tank in step with it: name, health, visibility and the turn pointer.
 * Show binds the tank and must come before OnStart for the name to be filled in. Damage shortens
 * the front bar at once, and the back bar catches up in OnFrame.
 */
#include "ui/battle/TankInfo.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"

namespace GameFlow {

COMPONENT(TankInfo)

void TankInfo::Show(Tank& tank) {
    _tank = tank;
    Initialize(tank.GetOwner());
    frontHealthBar->SetDrawing(tank.IsPlayerTank() ? playerBar : enemyBar);
    frontHealthBar->SetShare(1);
    backHealthBar->SetShare(1);
}

// Online everybody has a name of their own. Elsewhere the tanks have character enough.
std::string TankInfo::GetName(const Tank& tank) {
    const Level& level = *LevelManager::Instance().GetLevel();
    if (level.levelType == LevelType::Multiplayer)
        return tank.GetNickname();
    // With two players on one device "you" would fit both, so there the tank's own name is used.
    return tank.IsPlayerTank() && !level.IsHotSeat()
               ? "ui.game.you"
               : ContentManager::Instance().GetTankByType(tank.tankType)->GetTankNameLocalization();
}

void TankInfo::OnEnable() {
    Tank::OnHealthChanged.Add(this, &TankInfo::Tank_OnHealthChanged);
}

// The match names its tanks after it has made them.
void TankInfo::OnStart() {
    if (_tank)
        nickNameLabel->SetText(GetName(*_tank));
}

void TankInfo::OnDisable() {
    Tank::OnHealthChanged.Remove(this, &TankInfo::Tank_OnHealthChanged);
}

void TankInfo::Tank_OnHealthChanged(Tank& tank, bool, float ratio) {
    // The event is raised for other tanks too.
    if (&tank != _tank.Get())
        return;
    frontHealthBar->SetShare(ratio);
    _wait = timerDuration;
}

void TankInfo::OnFrame() {
    if (!_tank)
        return GetOwner().Destroy();
    // Scaling to nothing keeps the object active, so this check can bring it back when the smoke
    // is left.
    GetTransform().SetScale(_tank->IsAlive() && !_tank->IsInSmoke() ? Vec3{1, 1, 1} : Vec3{});
    pointer->SetActive(_tank->IsTargetingTank() && !_tank->IsReadyForShot());
    _wait -= Time::Delta();
    const float gap = backHealthBar->GetShare() - frontHealthBar->GetShare();
    // A negative gap means healing: the maximum lifts the back bar to the front without waiting.
    // Otherwise a whole bar takes 0.5 seconds, so a loss of 0.3 takes 0.15.
    if (_wait <= 0 || gap < 0)
        backHealthBar->SetShare(
            std::max(backHealthBar->GetShare() - Time::Delta() / decreaseBackHealthBarTime,
                     frontHealthBar->GetShare()));
}

}
