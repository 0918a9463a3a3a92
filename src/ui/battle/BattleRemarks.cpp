#include "ui/battle/BattleRemarks.h"

#include "battle/AchivementInfo.h"
#include "battle/BattleWindow.h"
#include "battle/Level.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/overlays/GUIWeaponShootInfo.h"
#include "battle/PositiveFeedback.h"
#include "battle/PositiveFeedbackType.h"
#include "battle/tanks/Tank.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/LocalizationManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"

namespace GameFlow {

COMPONENT(BattleRemarks)

void BattleRemarks::OnEnable() {
    Level::OnApplyHit.Add(this, &BattleRemarks::Level_OnApplyHit);
    Level::OnTankIsFlyAfterExplode.Add(this, &BattleRemarks::Level_OnTankIsFlyAfterExplode);
    Level::OnLevelStateChanged.Add(this, &BattleRemarks::Level_OnLevelStateChanged);
    MultiplayerManager::OnOpponentLeft.Add(this, &BattleRemarks::MultiplayerManager_OnOpponentLeft);
}

void BattleRemarks::OnDisable() {
    Level::OnApplyHit.Remove(this, &BattleRemarks::Level_OnApplyHit);
    Level::OnTankIsFlyAfterExplode.Remove(this, &BattleRemarks::Level_OnTankIsFlyAfterExplode);
    Level::OnLevelStateChanged.Remove(this, &BattleRemarks::Level_OnLevelStateChanged);
    MultiplayerManager::OnOpponentLeft.Remove(this, &BattleRemarks::MultiplayerManager_OnOpponentLeft);
}

void BattleRemarks::Say(const std::string& textKey) {
    if (PositiveFeedback* feedback = LevelManager::Instance().GetLevel()->GetCurrentPositiveFeedback())
        feedback->StartCustomFeedback(PositiveFeedbackType::Custom,
                                      LocalizationManager::LocalizedStringOrSource(textKey), true);
}

void BattleRemarks::SayOver(const Tank& tank, const std::string& textKey) const {
    GUIWeaponShootInfo& words = Instantiate(*remark, BattleWindow::Find()->GetParentForTankUI());
    words.Initialize(tank.GetOwner());
    words.Show(LocalizationManager::LocalizedStringOrSource(textKey));
}

// Many pieces of one shot may come home.
void BattleRemarks::Level_OnApplyHit(const AchivementInfo& hit) {
    const Ref<Tank>& tank = hit.damagedTank;
    if (tank && hit.damageHealthPoints > 0 && hit.damageInfo.ownerTank == tank &&
        LevelManager::Instance().GetLevel()->IsShooting() && _ownGoals.insert(tank).second)
        SayOver(*tank, "ui.game.remark.owngoal");
}

void BattleRemarks::Level_OnTankIsFlyAfterExplode(Tank& tank) {
    _heights.emplace(tank, tank.GetTransform().GetWorldPosition().y);
}

void BattleRemarks::ExplainWeapon() const {
    const Tank* tank = LevelManager::Instance().GetLevel()->GetCurrentTank();
    const GUIWeapon* weapon =
        tank ? ContentManager::Instance().GetWeaponByType(tank->lastWeaponType) : nullptr;
    if (weapon && weapon->isHarmless)
        Say("weapon." + std::string(NameOf(tank->lastWeaponType)) + ".description");
}

void BattleRemarks::Level_OnLevelStateChanged(LevelState state, LevelState) {
    if (IsShootingState(state))
        ExplainWeapon();
    if (state != LevelState::BonusTime)
        return;
    for (const auto& [tank, height] : _heights)
        if (tank && tank->IsAlive() && height - tank->GetTransform().GetWorldPosition().y > depthOfHole)
            SayOver(*tank, "ui.game.remark.hole");
    _heights.clear();
    _ownGoals.clear();
}

void BattleRemarks::MultiplayerManager_OnOpponentLeft() {
    Say("ui.game.remark.left");
}

}
