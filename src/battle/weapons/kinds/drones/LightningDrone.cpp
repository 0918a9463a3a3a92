#include "battle/weapons/kinds/drones/LightningDrone.h"

#include "battle/weapons/base/Emission.h"

namespace GameFlow {

COMPONENT(LightningDrone)

void LightningDrone::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    SetWeaponAngle(0);
    Run(Work());
}

Task<> LightningDrone::Work() {
    co_await Climb(-droneSpeed);
    const auto& bulbs = GetEmission()->EmittedObjects;
    for (int i = 0; i + 1 < int(bulbs.size()); i += 2) {
        const float lean = stepAngle * float(i / 2);
        for (const int side : {-1, 1})
            Emit(*bulbs[std::size_t(i)], GetPosition() + Vec3{60.0f * float(side), 0, 0}, i + 1 + (side > 0))
                .SetStartMoveParametrs(-90 + float(side) * lean, 0, 0, 0.35f);
        PlayAudio(WeaponSoundType::AdditionalSound);
        co_await Wait(delayDivide);
    }
    co_await Climb(droneSpeed);
    SetNeedDestroy();
}

Task<> LightningDrone::Climb(float speed) {
    for (float way = 0; way < droneFlightLength; way += droneSpeed * float(Time::Step)) {
        SetPosition(GetPosition() + Vec3{0, speed * float(Time::Step), 0});
        co_await Wait(0);
    }
}

}
