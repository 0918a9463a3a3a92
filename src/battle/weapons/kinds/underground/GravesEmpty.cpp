#include "battle/weapons/kinds/underground/GravesEmpty.h"

namespace GameFlow {

COMPONENT(GravesEmpty)

void GravesEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    Run(Rise());
}

Task<> GravesEmpty::Rise() {
    const Vec3 ground = GetPosition();
    ExplosionActions();
    for (float share = 0; share < 1; share += float(Time::Step) / riseSeconds) {
        SetPosition(ground + Vec3{0, height * (2 * share - 1), 0});
        co_await Wait(0);
    }
    co_await Wait(beforeDestroyDelay - delayPerNumber * float(DivideNumber));
    Burst();
}

}
