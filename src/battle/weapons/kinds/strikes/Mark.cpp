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
    StandUp();
    PlayEffect(WeaponEffectType::AdditionalEffect);
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    PlayAudio(WeaponSoundType::WeaponMarkSound);
    Run(CallStrike());
}

void Mark::StandUp() const {
    SetWeaponAngle(GetCollideNormalAngle() - 90);
}

Task<> Mark::CallStrike() {
    co_await Wait(markActionDelay);
    Strike();
    co_await Wait(markDestroyDelay - markActionDelay);
    SetNeedDestroy();
}

void Mark::Strike() {
    for (int i = 0; fallWeaponTemplate && i < fallItemCount; ++i) {
        WeaponGeneral& item = Emit(*fallWeaponTemplate, GetPosition() + Vec3::From(GetItemOffset(i)), i + 1);
        item.SetWeaponFlyType(WeaponFlyType::Direct);
        item.ChangeMoveParametrs(velocityAngleForEmitedObject, 0, velocityRatioForEmitedObject);
        DropItem(item);
    }
}

// Each one begins higher than the one before, so that they land one after another.
Vec2 Mark::GetItemOffset(int i) const {
    const float place = spawnOffsetX * float(i - fallItemCount / 2);
    const float height = spawnOffsetY + place;
    const float slope = std::tan(velocityAngleForEmitedObject * std::numbers::pi_v<float> / 180);
    return {height / slope + (velocityAngleForEmitedObject > -90 ? -place : place), height};
}

void Mark::BeforeDestroyActions() {
    PlayEffect(WeaponEffectType::OnActivate);
}

}
