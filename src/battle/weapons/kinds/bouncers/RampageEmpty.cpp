/*
 * Reflects the flight at four fixed borders and counts the turns. UpdateWeapon compares position
 * and velocity with the borders, Ricochet sets the mirrored angle, and End explodes and removes
 * the projectile.
 */
#include "battle/weapons/kinds/bouncers/RampageEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/flight/MovementsPhysics.h"

namespace GameFlow {

COMPONENT(RampageEmpty)

void RampageEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (IsNeedDestroy())
        return;
    const Vec3 place = GetPosition();
    const Vec2 velocity = GetVelocityVector();
    // A border counts only while the projectile flies towards it, so one that is still beyond it
    // after a turn isn't turned back. A flight at 30 degrees leaves a side at 150 and the top at
    // -30. In a corner the side goes first.
    if (velocity.x >= 0 ? place.x >= rightTerrainBorder : place.x <= leftTerrainBorder)
        Ricochet(180 - GetVelocityAngle());
    else if ((velocity.y > 0 && place.y >= upTerrainBorder) ||
             (velocity.y < 0 && place.y <= downTerrainBorder))
        Ricochet(-GetVelocityAngle());
}

void RampageEmpty::Ricochet(float angle) {
    // ChangeMoveParametrs takes an angle of 0 as a request to keep the old one. A flight straight
    // to the left gives 180 - 180 = 0, so it is passed as 360, the same direction.
    ChangeMoveParametrs(angle == 0 ? 360 : angle);
    PlayEffect(WeaponEffectType::OnHit);
    PlayAudio(WeaponSoundType::AdditionalSound);
    if (++_currentTurnCount >= turnCount)
        End(!GetMovementsPhysics()->IsInCollisionWithTerrain());
}

void RampageEmpty::StartCollision(const CollisionInfo& collision) {
    WeaponGeneral::StartCollision(collision);
    DestroyTerrainActivity();
}

void RampageEmpty::HandleCollision(const CollisionInfo& collision) {
    // Without a tank nothing happens here, so the projectile flies on through the ground.
    if (collision.tank)
        End(true);
}

void RampageEmpty::DestroyTerrainActivity() {
    if (_currentTurnCount == turnCount)
        End(true);
}

void RampageEmpty::End(bool isWithCrater) {
    ExplosionActions();
    if (isWithCrater)
        IncreaseDecreaseTerrain();
    SetNeedDestroy();
}

}
