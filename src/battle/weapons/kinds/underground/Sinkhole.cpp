/*
 * Emits mirrored pairs around the landing place in a coroutine, with a wait after each pair, then
 * finishes. The level decides whether the pairs only move outwards or also return.
 */
#include "battle/weapons/kinds/underground/Sinkhole.h"

namespace GameFlow {

COMPONENT(Sinkhole)

void Sinkhole::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    ClearEffects();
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
    // Two pieces a pair, half of the pairs each way: 8 objects give 2, and the places 0, 1, 2, 1.
    const int farthest = int(GetEmittedObjects().size()) / 4;
    for (int i = 0; i < farthest; ++i)
        co_await EmitPair(i);
    for (int i = farthest; i > 0; --i)
        co_await EmitPair(i);
    Finish();
}

// The place selects the template and the distance: place 2 lies 1000 units to each side by
// default.
Task<> Sinkhole::EmitPair(int place) {
    const WeaponGeneral& weapon = *GetEmittedObjects()[std::size_t(place)];
    const Vec3 offset = {distanceBetweenEmittedWeapons * float(place), 0, 0};
    CreateWeapon(weapon, 180, GetPosition() - offset);
    CreateWeapon(weapon, 0, GetPosition() + offset);
    co_await Wait(0.4f * delayDivide);
}

WeaponGeneral& Sinkhole::CreateWeapon(const WeaponGeneral& weapon, float angle, const Vec3& position) {
    WeaponGeneral& child = Emit(weapon, position);
    child.SetStartMoveParametrs(angle, 0, 0, 0);
    return child;
}

void Sinkhole::Finish() {
    AfterDivideAction();
    SetNeedDestroy();
}

}
