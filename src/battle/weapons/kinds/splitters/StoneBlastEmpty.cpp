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
    for (float speed = GetVelocity(); speed > 0; speed -= speedDecreaseCoeff * float(Time::Step)) {
        ChangeMoveParametrs(GetStartVelocityAngle(), speed);
        co_await Wait(0);
    }
    IsDisablePhysic = true;
    co_await Wait(Aim ? startMovingBackDelay + delayBetweenHits * float(DivideNumber) : 0);
    IsDisablePhysic = false;
    FlyStraightTo(Aim ? Aim->GetCenterPoint() : ParentWeaponCachedPosition, 0, movingToTankSpeed);
}

}
