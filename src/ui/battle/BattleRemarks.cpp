/*
 * Turns events of a match into short texts, shown over a tank or through the level's feedback.
 * Hits are remarked on as they arrive, but falls are judged later: the height of a thrown tank is
 * stored at its launch and compared when the level reaches BonusTime. Level_OnLevelStateChanged
 * drives this cycle. A shooting state resets the count of beaten opponents, and BonusTime clears
 * the stored heights and the texts already said.
 */
#include "ui/battle/BattleRemarks.h"

#include "battle/AchivementInfo.h"
#include "battle/BattleWindow.h"
#include "battle/Level.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/overlays/GUIWeaponShootInfo.h"
#include "battle/PositiveFeedback.h"
#include "battle/PositiveFeedbackType.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/WeaponOnTerrainInfo.h"
#include "battle/WeaponOnTerrainType.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/LocalizationManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"

#include <algorithm>
#include <array>

namespace GameFlow {

COMPONENT(BattleRemarks)

namespace {

// The weapon type counts only if the patch is neither acid nor radiation. Whatever isn't ice then
// is called fire.
const char* GetTextKey(const WeaponOnTerrainInfo& patch) {
    switch (patch.weaponOnTerrainType) {
        case WeaponOnTerrainType::Acid:
            return "ui.game.remark.acid";
        case WeaponOnTerrainType::Radiation:
            return "ui.game.remark.glow";
        default:
            return patch.weaponType == WeaponType::IceOnTerrain ? "ui.game.remark.ice"
                                                                : "ui.game.remark.fire";
    }
}

}

void BattleRemarks::OnEnable() {
    Listen(Level::OnApplyHit, &BattleRemarks::Level_OnApplyHit);
    Listen(Level::OnTankIsFlyAfterExplode, &BattleRemarks::Level_OnTankIsFlyAfterExplode);
    Listen(Level::OnLevelStateChanged, &BattleRemarks::Level_OnLevelStateChanged);
    Listen(MultiplayerManager::OnOpponentLeft, &BattleRemarks::MultiplayerManager_OnOpponentLeft);
}

void BattleRemarks::Say(const std::string& textKey) {
    // The level must exist here. If it has no current feedback, the text is dropped.
    if (PositiveFeedback* feedback = LevelManager::Instance().GetLevel()->GetCurrentPositiveFeedback())
        feedback->StartCustomFeedback(PositiveFeedbackType::Custom,
                                      LocalizationManager::LocalizedStringOrSource(textKey), true);
}

void BattleRemarks::SayOver(const Tank& tank, const std::string& textKey) const {
    GUIWeaponShootInfo& words = Instantiate(*remark, BattleWindow::Find()->GetParentForTankUI());
    words.Initialize(tank.GetOwner());
    words.Show(LocalizationManager::LocalizedStringOrSource(textKey));
}

// Many pieces of one shot may come home, and fire burns on, under several tanks too.
void BattleRemarks::SayOnce(const Tank& tank, const std::string& textKey) {
    // The set holds texts, not tanks: if fire burns two tanks, only the first one gets the remark.
    if (_said.insert(textKey).second)
        SayOver(tank, textKey);
}

void BattleRemarks::Level_OnApplyHit(const AchivementInfo& hit) {
    const Ref<Tank>& tank = hit.damagedTank;
    if (!tank || hit.damageHealthPoints <= 0)
        return;
    const Ref<Tank>& shooter = hit.damageInfo.ownerTank;
    // The increment stands last, so it counts only opposing tanks that the player's tank destroys.
    // The second one brings the remark; a third raises the count to 3 and stays silent.
    if (hit.type == AchivementType::TankDeath && shooter && shooter->IsPlayerTank() &&
        shooter->IsRightTank != tank->IsRightTank && ++_beaten == 2)
        SayOver(*tank, "ui.game.remark.double");
    const Level& match = *LevelManager::Instance().GetLevel();
    // Damage from a patch on the ground is explained only while a tank is aiming. During a shot,
    // the remark is for a tank that has hit itself.
    if (match.IsTargeting() && hit.terrainWeaponInfo)
        SayOnce(*tank, GetTextKey(*hit.terrainWeaponInfo));
    else if (match.IsShooting() && hit.damageInfo.ownerTank == tank)
        SayOnce(*tank, "ui.game.remark.owngoal");
}

void BattleRemarks::Level_OnTankIsFlyAfterExplode(Tank& tank) {
    // If the same shot throws a tank twice, emplace keeps the first height, so the fall is
    // measured from where the tank stood before.
    _heights.emplace(tank, tank.GetTransform().GetWorldPosition().y);
}

void BattleRemarks::ExplainWeapon() const {
    const Tank* tank = LevelManager::Instance().GetLevel()->GetCurrentTank();
    const GUIWeapon* weapon =
        tank ? ContentManager::Instance().GetWeaponByType(tank->lastWeaponType) : nullptr;
    // Weapons that do damage are not explained, nor is anything said without a current tank.
    if (weapon && weapon->isHarmless)
        Say("weapon." + std::string(NameOf(tank->lastWeaponType)) + ".description");
}

void BattleRemarks::Level_OnLevelStateChanged(LevelState state, LevelState) {
    if (IsShootingState(state)) {
        _beaten = 0;
        ExplainWeapon();
    }
    const Level& match = *LevelManager::Instance().GetLevel();
    const Tank* player = match.GetPlayerTank();
    // A frozen player hears this once at most until BonusTime empties the set.
    if (state == match.GetPlayerTargetingState() && player && player->IsFrozenCantMove)
        SayOnce(*player, "ui.game.remark.frozen");
    if (state != LevelState::BonusTime)
        return;
    // World y points up, so a positive difference is a fall. With a depth of 350, a tank thrown
    // from 900 has to lie below 550. The terrain is sampled only after this cheaper test.
    for (const auto& [tank, height] : _heights)
        if (tank && tank->IsAlive() && height - tank->GetTransform().GetWorldPosition().y > depthOfHole &&
            IsInHole(*tank))
            SayOver(*tank, "ui.game.remark.hole");
    // Has to follow the loop, which reads the heights. The next shot then starts with fresh ones,
    // and each text may be said again.
    _heights.clear();
    _said.clear();
}

// Not on a slope that it has slid down: there is a wall on both sides.
bool BattleRemarks::IsInHole(const Tank& tank) const {
    const Vec2 place = tank.GetTransform().GetWorldPosition().GetFlat();
    // One sample that is high enough makes a wall. With a depth of 350, the ground must rise more
    // than 175 above the tank: for a tank at x 2000 and y 300, above 475 at x 1500, 1100, 700 or
    // 300 on the left.
    const auto hasWall = [&](float side) {
        return std::ranges::any_of(std::array{500, 900, 1300, 1700}, [&](int way) {
            const Vec2 ground =
                TerrainManager::Instance().GetTerrainPositionForCurrentXPosition(place.x + side * float(way));
            return ground.y - place.y > depthOfHole / 2;
        });
    };
    return hasWall(-1) && hasWall(1);
}

void BattleRemarks::MultiplayerManager_OnOpponentLeft() {
    Say("ui.game.remark.left");
}

}
