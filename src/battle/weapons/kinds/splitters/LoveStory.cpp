#include "battle/weapons/kinds/splitters/LoveStory.h"

#include "battle/weapons/base/Emission.h"

namespace GameFlow {

COMPONENT(LoveStory)

void LoveStory::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    Run(SendPairs());
}

Task<> LoveStory::SendPairs() {
    const auto& hearts = GetEmission()->EmittedObjects;
    const int pairs = int(hearts.size()) / 2;
    _alive = 2 * pairs;
    if (pairs == 0)
        SetNeedDestroy();
    Vanish();
    for (int i = 0; i < pairs; ++i) {
        const float lean = spawnAngle + spawnAngleDelta * float(i);
        for (const float angle : {90 + lean, 90 - lean})
            Emit(*hearts[std::size_t(i)], GetPosition(), i + 1)
                .SetStartMoveParametrs(angle, 0, 0, newVelocity + velocityDelta * float(i));
        co_await Wait(delayDivide);
    }
}

void LoveStory::RemoveEmittedWeapon() {
    if (--_alive > 0)
        return;
    PlayEffect(WeaponEffectType::OnActivate);
    SetNeedDestroy();
}

}
