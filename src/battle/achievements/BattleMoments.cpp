/*
 * Gathers facts about the player's shots from battle events. The handlers skip what others did and
 * mark the rest in _turn, which is emptied at Prepare and at each targeting state, while the
 * first-blood flag is cleared only at Prepare. Nothing is recorded before Subscribe, and
 * Unsubscribe has to run before the object goes away, because the handlers are bound to its
 * address.
 */
#include "battle/achievements/BattleMoments.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/flight/MovementsPhysics.h"
#include "battle/weapons/kinds/rays/RailGun.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/WeaponType.h"
#include "gameflow/LevelManager.h"

#include <algorithm>

namespace GameFlow {

namespace {

bool Contains(const std::vector<WeaponType>& types, WeaponType type) {
    return std::ranges::find(types, type) != types.end();
}

// Also makes sure that there is a player tank, which OnRailgunCollision dereferences without a
// test of its own.
bool IsPlayersShot() {
    const Level* match = LevelManager::Instance().GetLevel();
    return match && match->IsMyShoot() && match->GetPlayerTank();
}

float GetDistance(const Tank& tank, const Vec3& place) {
    return (tank.GetCenterPoint() - place).GetFlat().GetLength();
}

}

void BattleMoments::Subscribe() {
    Level::OnLevelStateChanged.Add(this, &BattleMoments::Level_OnLevelStateChanged);
    Level::OnApplyHit.Add(this, &BattleMoments::Level_OnApplyHit);
    MovementsPhysics::OnAnyCollision.Add(this, &BattleMoments::OnAnyCollision);
    RailGun::OnRailgunCollision.Add(this, &BattleMoments::OnRailgunCollision);
}

void BattleMoments::Unsubscribe() {
    Level::OnLevelStateChanged.RemoveAll(this);
    Level::OnApplyHit.RemoveAll(this);
    MovementsPhysics::OnAnyCollision.RemoveAll(this);
    RailGun::OnRailgunCollision.RemoveAll(this);
}

void BattleMoments::Level_OnLevelStateChanged(LevelState state, LevelState) {
    if (state == LevelState::Prepare)
        _wasFirstBlood = false;
    // The results of a shot have to be read before the next targeting state, which empties them.
    if (state == LevelState::Prepare || IsTargetingState(state))
        _turn = {};
}

void BattleMoments::Level_OnApplyHit(const AchivementInfo& hit) {
    const Ref<Tank>& shooter = hit.damageInfo.ownerTank;
    if (!shooter || !shooter->IsPlayerTank() || hit.damagedTank->IsPlayerTank())
        return;
    const WeaponType type = hit.damageInfo.weaponType;
    _wasFirstBlood = true;
    _turn.wasNapalmFire |= type == WeaponType::Napalm;
    _turn.wasAreastrikeFire |= type == WeaponType::AirStrike;
    ArrayExtension::AddExclusive(_turn.damagedTanks, hit.damagedTank);
    if (hit.type == AchivementType::TankDeath)
        ArrayExtension::AddExclusive(_turn.killedTanks, hit.damagedTank);
    // The list already holds this tank, so damage counts only once a second tank is hit. With 30
    // on one tank, then 15 and 10 on another, the sum is 25, enough for the default minimum of 20.
    if (_turn.damagedTanks.size() >= 2 && Contains(weaponsForTopGun, type))
        _turn.damage += hit.damageHealthPoints;
}

void BattleMoments::OnAnyCollision(const CollisionInfo& collision, SceneObject& projectile) {
    const WeaponGeneral* weapon = projectile.Find<WeaponGeneral>();
    // Once set, the flag stays for the turn: a later collision farther from the middle doesn't
    // clear it.
    if (collision.tank && IsPlayersShot() && weapon && Contains(weaponsForBullseye, weapon->weaponType))
        _turn.isBullseye |=
            GetDistance(*collision.tank, collision.IntersectionPoint) <= minDistanceForBullseye;
}

void BattleMoments::OnRailgunCollision(const std::vector<Vec3>& places, const std::vector<Ref<Tank>>&) {
    // The list serves as a switch: without Railgun in it, no place counts.
    if (!IsPlayersShot() || !Contains(weaponsForImpressive, WeaponType::Railgun))
        return;
    const Tank& player = *LevelManager::Instance().GetLevel()->GetPlayerTank();
    for (const Vec3& place : places)
        _turn.isImpressive |= GetDistance(player, place) >= minDistanceForImpressive;
}

}
