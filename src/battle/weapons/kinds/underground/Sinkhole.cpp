#include "battle/weapons/kinds/underground/Sinkhole.h"

namespace GameFlow {

COMPONENT(Sinkhole)

void Sinkhole::PhysicActivity() {
    if (std::exchange(IsDisablePhysic, true))
        return;
    Run(GetWeaponLevel() < 2 ? SpreadOneWay() : SpreadOutAndBack());
}

Task<> Sinkhole::SpreadOneWay() {
    Vanish();
    for (int i = 0; i < int(GetEmittedObjects().size()) / 2; ++i)
        co_await EmitPair(i);
    Finish();
}

Task<> Sinkhole::SpreadOutAndBack() {
    Vanish();
    const int farthest = int(GetEmittedObjects().size()) / 4;
    for (int i = 0; i < farthest; ++i)
        co_await EmitPair(i);
    for (int i = farthest; i > 0; --i)
        co_await EmitPair(i);
    Finish();
}

Task<> Sinkhole::EmitPair(int place) {
    const WeaponGeneral& weapon = *GetEmittedObjects()[std::size_t(place)];
    const float distance = distanceBetweenEmittedWeapons * float(place);
    CreateWeapon(weapon, 180, GetPosition().x - distance);
    CreateWeapon(weapon, 0, GetPosition().x + distance);
    co_await Wait(0.4f * delayDivide);
}

void Sinkhole::CreateWeapon(const WeaponGeneral& weapon, float angle, float x) {
    if (HasGround(x))
        Emit(weapon, GetSurfacePosition(x), ++_number).SetStartMoveParametrs(angle, 0, 0, 0);
}

void Sinkhole::Finish() {
    AfterDivideAction();
    SetNeedDestroy();
}

}
