/*
 * Spreads a carpet of effects where it lands, hides itself and stays alive while Bubble sets off
 * explosions along that stretch. PlayOnGround collects the effects in _poisonEffects, and
 * BeforeDestroyActions clears them away. The end comes after the last bubble, or when a tank dies.
 */
#include "battle/weapons/kinds/grenades/Poison.h"

#include "battle/Level.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "foundation/pool/ObjectPoolHelper.h"

namespace GameFlow {

COMPONENT(Poison)

void Poison::OnEnable() {
    Listen(Level::OnTankDeathEvent, &Poison::Level_OnTankDeathEvent);
}

void Poison::CollisionActivity(const CollisionInfo& collision) {
    Grenade::CollisionActivity(collision);
    const float center = GetPosition().x;
    const float length = AtLevel(levelSettings).poisonLength;
    // By default 800 / 5 gives steps of 160: effects at -400, -240, -80, 80 and 240 from the
    // centre, with the right end left out.
    for (float x = center - length / 2; x < center + length / 2; x += length / poisonIdleBetweenLength)
        PlayOnGround(poisonOnGroundEffectType, x);
    IsDisablePhysic = true;
    Vanish();
    if (WickEffect)
        ObjectPoolHelper::ReturnToPool(*WickEffect);
    Run(Bubble(center));
}

void Poison::PlayOnGround(WeaponEffectType type, float x) {
    SceneObject* effect = PlayEffect(type, GetSurfacePosition(x));
    if (!effect)
        return;
    // A normal of 90 degrees, straight up, gives a rotation of 0.
    effect->transform.SetWorldRotation(
        GetCollideNormalAngle(CollideObjectType::All, GroundRayLength, GetPointAboveTanks()) - 90);
    _poisonEffects.push_back(*effect);
}

// The places come from the match's own random numbers, so that both players see the same tanks hurt.
Task<> Poison::Bubble(float center) {
    const LevelSettings settings = AtLevel(levelSettings);
    for (int i = 0; i < settings.poisonCount; ++i) {
        const float x =
            center + GetLevel().RandomFloat(-settings.poisonLength / 2, settings.poisonLength / 2);
        PlayOnGround(poisonBubblesEffectType, x);
        // The explosion happens at the collide position, so that has to move to the bubble first.
        SetCollidePosition(GetSurfacePosition(x));
        Explode();
        // By default 2 / 6, a third of a second for each bubble. A count of zero skips the loop
        // and with it this division.
        co_await Wait(poisonLifeTime / float(settings.poisonCount));
    }
    SetNeedDestroy();
}

void Poison::BeforeDestroyActions() {
    for (const Ref<SceneObject>& effect : _poisonEffects)
        if (effect)
            WeaponEffect::MoveEffectAndDestroy(*effect);
    Grenade::BeforeDestroyActions();
}

}
