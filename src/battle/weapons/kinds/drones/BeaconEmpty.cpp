/*
 * Sways between two turning places on both sides of the start. StartMovingAction() writes these
 * places into the Position rules, and PhysicActivity() mirrors the direction of flight. A
 * collision runs OnCollide(), which derived classes can replace, and then destroys the projectile.
 */
#include "battle/weapons/kinds/drones/BeaconEmpty.h"

#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(BeaconEmpty)

void BeaconEmpty::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    if (GetWeaponLevel() >= 2)
        clampDistance = secondLevelClampDistance;
}

void BeaconEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    ChangeMoveParametrs(GetStartVelocityAngle(), 0, spawnVelocityRatio);
    float side = -1;
    for (const Ref<WeaponActivation>& rule : GetActivations())
        if (rule->activationType == WeaponActivationType::Position) {
            // With a clampDistance of 1000, the first rule gets a place 500 to the left of the
            // projectile, and the next one 500 to the right.
            rule->activatePosition = GetPosition() + Vec3{side * clampDistance / 2, 0, 0};
            side = 1;
        }
}

// Doesn't turn a second time while the projectile is still near the place where it has turned.
void BeaconEmpty::PhysicActivity() {
    // Positive only if the projectile is moving away from its start: 500 to the right and flying
    // right it turns, but flying left it doesn't.
    if ((GetPosition().x - GetStartPosition().x) * GetVelocityVector().x > 0)
        ChangeAngle();
}

void BeaconEmpty::ChangeAngle() {
    // Mirrors the horizontal part and keeps the vertical one: -30 becomes 210, which is the same
    // as -150. A result of 0 is passed on as 360, the same direction.
    const float angle = 180 - GetVelocityAngle();
    ChangeMoveParametrs(angle == 0 ? 360 : angle);
}

void BeaconEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    OnCollide(collision);
    SetNeedDestroy();
}

void BeaconEmpty::OnCollide(const CollisionInfo&) {
    ExplosionActions();
    PlayEffect(WeaponEffectType::OnHit);
    IncreaseDecreaseTerrain();
}

}
