/*
 * Bounces until no bounce is left, then can run two tasks side by side. Charge stops the physics,
 * sends out the moons, explodes and at last destroys both moons and projectile, while Drain keeps
 * hurting the tank underneath. _particles holds the moons for that last step.
 */
#include "battle/weapons/kinds/grenades/AtomShot.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/flight/MovementsPhysicsAtomShot.h"
#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(AtomShot)

void AtomShot::CollisionActivity(const CollisionInfo& collision) {
    Bounce::CollisionActivity(collision);
    // Earlier bounces off a tank start no Drain; the bounce count has to be reached first.
    if (currentBounce != bounceCount)
        return;
    _hittedTank = collision.tank;
    if (_hittedTank)
        Run(Drain());
}

void AtomShot::BounceActivity() {
    if (CanBounce())
        Reflect();
    else
        Run(Charge());
}

Task<> AtomShot::Charge() {
    IsDisablePhysic = true;
    SoundManager::Instance().PlayAudioWithKey("WeaponAdditionalSound_ATOM_CHARGE", GetPosition());
    SendOutMoons();
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    co_await Wait(explosionDelay);
    ExplosionActions();
    IncreaseDecreaseTerrain();
    co_await Wait(childDestoryDelay);
    for (const Ref<WeaponGeneral>& particle : _particles)
        if (particle)
            particle->SetNeedDestroy();
    SetNeedDestroy();
}

void AtomShot::SendOutMoons() {
    const auto& moons = GetEmittedObjects();
    for (std::size_t i = 0; i < moons.size(); ++i) {
        // With three moons the step is 180 + 60 = 240 degrees. That gives 0, 240 and 480, which is
        // the same as 120, so they stand a third of a circle apart.
        const float angle = float(i) * (180 + 180 / float(moons.size()));
        const Vec2 offset = Vec2{spawnDistance, 0}.GetRotated(angle);
        WeaponGeneral& moon = Emit(*moons.front(), GetPosition() + Vec3::From(offset), int(i) + 1);
        // Ninety degrees on from the offset is the tangent, so the moon sets off along the circle
        // and not away from its centre.
        moon.SetStartMoveParametrs(angle + 90, 0, 0, 0);
        moon.GetOwner().Get<MovementsPhysicsAtomShot>().SetCenter(GetPosition().GetFlat());
        _particles.push_back(moon);
    }
}

Task<> AtomShot::Drain() {
    while (true) {
        co_await Wait(damageDelay);
        Hit(_hittedTank);
    }
}

}
