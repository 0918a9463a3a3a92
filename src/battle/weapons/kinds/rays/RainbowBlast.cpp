/*
 * Finds the tanks that a set of parallel rays crosses and hurts them until the projectile ends.
 * PhysicActivity calls CastRays first, because that fills _affectedTanks, and then starts one
 * series of hits for each tank in it. Tanks that drive into the rays afterwards are not added.
 */
#include "battle/weapons/kinds/rays/RainbowBlast.h"

#include "battle/tanks/Tank.h"

#include "battle/weapons/base/WeaponEffect.h"
#include <algorithm>
#include <limits>

namespace GameFlow {

COMPONENT(RainbowBlast)

void RainbowBlast::StartMovingAction() {
    // Whatever plays the Trail entry from here on gets this level's effect. If the projectile has
    // no such effect, the Trail entry stays as it is.
    const WeaponEffectType trail = AtLevel(levelSettings).effectType;
    if (WeaponEffect* effect = GetWeaponEffect(); effect && effect->weaponEffects.contains(trail))
        effect->weaponEffects[WeaponEffectType::Trail] = effect->weaponEffects[trail];
    WeaponGeneral::StartMovingAction();
}

void RainbowBlast::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    _melody = SoundLoop("WeaponAdditionalSound_RAINBOW_COLLISION", GetPosition());
}

void RainbowBlast::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    const float lifeTime = AtLevel(levelSettings).lifeTime;
    CastRays();
    for (const Ref<Tank>& tank : _affectedTanks)
        Run(HitTanks(tank, std::numeric_limits<float>::infinity(), hitDelta));
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    Later(lifeTime, [this] { SetNeedDestroy(); });
}

// The rainbow points where the projectile flies, or along its rotation if it hasn't moved in this step yet.
void RainbowBlast::CastRays() {
    const Vec2 way = (GetPosition() - GetPreviousPosition()).GetFlat();
    const Vec2 direction = way == Vec2{} ? Vec2{1, 0}.GetRotated(GetWeaponAngle()) : way;
    // A tank may stand in several stripes. Listing it once keeps it from getting two series of
    // hits.
    for (const Ref<SceneObject>& point : rayPoints)
        for (const Ref<Tank>& tank :
             FindTanksOnRay(direction, rayLength, point->transform.GetWorldPosition().GetFlat()))
            if (!std::ranges::count(_affectedTanks, tank))
                _affectedTanks.push_back(tank);
}

void RainbowBlast::BeforeDestroyActions() {
    _melody.Stop();
}

}
