#include "battle/weapons/kinds/strikes/Mark.h"

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponFlyType.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/kinds/grenades/GrenadeLauncherDivide.h"
#include "engine/core/Angle.h"

#include <cmath>

namespace GameFlow {

COMPONENT(Mark)

void Mark::CollisionActivity(const CollisionInfo& collision) {
    Bounce::CollisionActivity(collision);
    RotateToNormal(appendToNormaleAngle);
    PlayEffect(WeaponEffectType::OnCollision);
    if (collision.Type == CollideObjectType::Terrain)
        SetWeaponAngle(GetCollideNormalAngle(CollideObjectType::All, GroundRayLength, GetPointAboveTanks()) +
                       90);
}

void Mark::RotateToNormal(float addedAngle) {
    if (isRotateToNormaleAfterCollide)
        ChangeMoveParametrs(GetCollideNormalAngle(CollideObjectType::Terrain) + addedAngle);
}

// A projectile that has fallen straight down doesn't bounce.
void Mark::BounceActivity() {
    if (CanBounce() && std::abs(GetVelocityAngle() + 90) >= 5)
        Reflect();
    else
        AirStrikeActivity();
}

void Mark::RestUntilEnd() {
    ShowIdleEffect(GetOwner());
    Later(markDestroyDelay, [this] { SetNeedDestroy(); });
}

// Waits for the next physics step, in which the projectile gets its final angle.
void Mark::ShowIdleEffect(SceneObject& root) {
    Later(
        0,
        [this, root = Ref<SceneObject>(root)] {
            if (SceneObject* effect = root ? PlayEffectOn(*root, WeaponEffectType::IdleEffect) : nullptr)
                effect->transform.SetWorldRotation(0);
        });
}

void Mark::AirStrikeActivity() {
    PlayEffect(WeaponEffectType::AdditionalEffect);
    PlayMarkWeaponSound();
    Later(markActionDelay, [this] { DropItems(); });
    IsDisablePhysic = true;
    RestUntilEnd();
}

// Each projectile starts higher than the one before, so that they land one after another.
void Mark::DropItems() {
    const float angle = velocityAngleForEmitedObject;
    // Start positions for angles above 90 degrees are those of the same angle downwards. No weapon has one.
    const float fall = angle > 90 ? -angle : angle;
    const float slope = Tan(ToRadians(fall));
    const float side = fall > -90 ? -1 : 1;
    for (int i = 0; fallWeaponTemplate && i < fallItemCount; ++i) {
        const float place = spawnOffsetX * float(i - fallItemCount / 2);
        const float height = spawnOffsetY + place;
        const Vec3 offset = {height / slope + side * place, height, 0};
        WeaponGeneral& item = Emit(*fallWeaponTemplate, GetCollidePosition() + offset, i + 1);
        item.ChangeMoveParametrs(angle, 0, velocityRatioForEmitedObject);
        item.SetWeaponFlyType(WeaponFlyType::Direct);
        ChildEmitAction(item);
        RotateChild(item);
    }
}

void Mark::RotateChild(WeaponGeneral& child) {
    child.GetTransform().SetWorldRotation(GetTransform().GetWorldRotation());
    if (auto* launcher = child.As<GrenadeLauncherDivide>())
        launcher->RotateMuzzle();
}

void Mark::BeforeDestroyActions() {
    PlayEffect(WeaponEffectType::OnActivate);
}

}
