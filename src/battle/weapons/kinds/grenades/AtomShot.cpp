#include "battle/weapons/kinds/grenades/AtomShot.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/MovementsPhysicsAtomShot.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(AtomShot)

void AtomShot::CollisionActivity(const CollisionInfo& collision) {
    Bounce::CollisionActivity(collision);
    if (currentBounce == bounceCount && collision.tank)
        Run(Drain(collision.tank));
}

void AtomShot::BounceActivity() {
    if (CanBounce())
        Reflect();
    else if (!std::exchange(IsDisablePhysic, true))
        Run(Charge());
}

Task<> AtomShot::Charge() {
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
        const float angle = float(i) * (180 + 180 / float(moons.size()));
        const Vec2 offset = Vec2{spawnDistance, 0}.GetRotated(angle);
        WeaponGeneral& moon = Emit(*moons.front(), GetPosition() + Vec3::From(offset), int(i) + 1);
        moon.SetStartMoveParametrs(angle + 90, 0, 0, 0);
        moon.GetOwner().Find<MovementsPhysicsAtomShot>()->SetCenter(GetPosition().GetFlat());
        _particles.push_back(moon);
    }
}

Task<> AtomShot::Drain(Ref<Tank> tank) {
    while (tank) {
        co_await Wait(damageDelay);
        Hit(tank);
    }
}

}
