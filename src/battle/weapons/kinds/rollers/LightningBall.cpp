#include "battle/weapons/kinds/rollers/LightningBall.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(LightningBall)

void LightningBall::PhysicActivity() {
    HeavyRoller::PhysicActivity();
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
}

}
