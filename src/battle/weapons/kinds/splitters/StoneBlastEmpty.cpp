#include "battle/weapons/kinds/splitters/StoneBlastEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(StoneBlastEmpty)

void StoneBlastEmpty::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    Run(Fly());
}

Task<> StoneBlastEmpty::Fly() {
    co_await Wait(flyTime);
    PlayEffectOn(GetOwner(), WeaponEffectType::AdditionalEffect);
    co_await Animate(GetVelocity() / speedDecreaseCoeff, [this, speed = GetVelocity()](float share) {
        ChangeMoveParametrs(GetStartVelocityAngle(), speed * (1 - share));
    });
    IsDisablePhysic = true;
    const Vec3 place = Aim ? Aim->GetTransform().GetWorldPosition() : ParentWeaponCachedPosition;
    co_await Wait(Aim ? startMovingBackDelay + delayBetweenHits * float(DivideNumber) : 0);
    IsDisablePhysic = false;
    FlyStraightTo(place, 0, movingToTankSpeed);
}

}
