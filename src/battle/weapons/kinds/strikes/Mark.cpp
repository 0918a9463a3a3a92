#include "battle/weapons/kinds/strikes/Mark.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

#include <cmath>

namespace GameFlow {

COMPONENT(Mark)

void Mark::SetSpawnObjects(const std::vector<WeaponSpawnObjects>& objects) {
    Bounce::SetSpawnObjects(objects);
    if (GetEmission() || objects.empty())
        return;
    fallWeaponTemplate = objects.front().spawnWeapon;
    fallItemCount = objects.front().spawnWeaponCount;
}

void Mark::CollisionActivity(const CollisionInfo& collision) {
    if (!IsDisablePhysic)
        Bounce::CollisionActivity(collision);
}

// What falls straight down stays where it is.
void Mark::BounceActivity() {
    if (CanBounce() && std::abs(GetVelocityAngle() + 90) > 5)
        Reflect();
    else
        AirStrikeActivity();
}

void Mark::AirStrikeActivity() {
    IsDisablePhysic = true;
    SetWeaponAngle(GetCollideNormalAngle() - 90);
    PlayEffect(WeaponEffectType::AdditionalEffect);
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    PlayAudio(WeaponSoundType::WeaponMarkSound);
    Run(CallStrike());
}

Task<> Mark::CallStrike() {
    co_await Wait(markActionDelay);
    co_await Strike();
    co_await Wait(markDestroyDelay - markActionDelay);
    SetNeedDestroy();
}

Task<> Mark::Strike() {
    if (GetEmission())
        DivideExplosionActivity();
    else
        DropItems();
    co_return;
}

// They cross the height of the mark side by side, and begin one above the other, so that they land in turn.
void Mark::DropItems() {
    const bool isFromRight = IsLeftOfOwner();
    const float angle = isFromRight ? -180 - velocityAngleForEmitedObject : velocityAngleForEmitedObject;
    const Vec2 direction = Vec2{1, 0}.GetRotated(angle);
    for (int i = 0; fallWeaponTemplate && i < fallItemCount; ++i) {
        const float place = spawnOffsetX * float(i - fallItemCount / 2) * (isFromRight ? -1.0f : 1.0f);
        const float height = spawnOffsetY + spawnOffsetX * float(i);
        const Vec2 offset = Vec2{place, 0} - direction * (height / -direction.y);
        WeaponGeneral& item = Emit(*fallWeaponTemplate, GetPosition() + Vec3::From(offset), i + 1);
        item.SetWeaponFlyType(WeaponFlyType::Direct);
        item.ChangeMoveParametrs(angle, 0, velocityRatioForEmitedObject);
    }
}

void Mark::BeforeDestroyActions() {
    PlayEffect(WeaponEffectType::OnActivate);
}

}
