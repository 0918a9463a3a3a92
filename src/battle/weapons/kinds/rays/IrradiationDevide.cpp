/*
 * Bounces while it can, then charges where it is. Charge freezes the projectile, gathers the tanks
 * nearby, explodes, vanishes and starts EmitPairs. FindTanks has to come before the emission,
 * because EmitRay gives each beam a copy of the tank list, by which the beam spares tanks that are
 * being hurt already.
 */
#include "battle/weapons/kinds/rays/IrradiationDevide.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/kinds/rays/IrradiationEmpty.h"
#include "engine/physics/Physics.h"

#include <algorithm>
#include <limits>

namespace GameFlow {

COMPONENT(IrradiationDevide)

void IrradiationDevide::BounceActivity() {
    if (CanBounce())
        Reflect();
    else
        Charge();
}

void IrradiationDevide::Charge() {
    IsDisablePhysic = true;
    FindTanks();
    ExplosionActions();
    Vanish();
    Run(EmitPairs());
}

void IrradiationDevide::FindTanks() {
    const Vec2 place = GetPosition().GetFlat();
    for (const Ref<Collider>& collider : Physics::Get().FindInCircle(place, tankDetectRadius)) {
        const Ref<Tank> tank = collider->GetOwner().FindInParents<Tank>();
        // Several colliders can belong to one tank, and a second entry would start a second run of
        // hits on it.
        if (!tank || !tank->IsAlive() || std::ranges::count(_tanksWithPeriodicDamage, tank))
            continue;
        _tanksWithPeriodicDamage.push_back(tank);
        // The hits have no time limit of their own; they last until a fallen beam ends this
        // projectile.
        Run(HitTanks(tank, std::numeric_limits<float>::infinity(), tankHitDelay));
    }
}

Task<> IrradiationDevide::EmitPairs() {
    co_await Wait(startEmissionDelay);
    const auto& rays = GetEmittedObjects();
    // Five emitted objects make two pairs. Their number sets the count of pairs, but the first one
    // is the model for each beam.
    for (std::size_t pair = 0; pair < rays.size() / 2; ++pair) {
        if (pair > 0)
            co_await Wait(emittDelay);
        EmitRay(*rays.front(), 1);
        EmitRay(*rays.front(), 2);
    }
    // No beam was sent out that could end this projectile, so it must end itself.
    if (rays.size() < 2)
        SetNeedDestroy();
}

void IrradiationDevide::EmitRay(const WeaponGeneral& ray, int divideNumber) {
    const float side = divideNumber == 1 ? 0.5f : -0.5f;
    const Vec3 offset = {side * distanceBetweenEmittedWeapons, 0, 0};
    WeaponGeneral& child = Emit(ray, GetPosition() + offset, divideNumber);
    child.IsDisablePhysic = true;
    child.SetStartMoveParametrs(90, 0, 0, 0);
    if (auto* beam = child.As<IrradiationEmpty>())
        beam->tanksWithPeriodicDamage = _tanksWithPeriodicDamage;
}

}
