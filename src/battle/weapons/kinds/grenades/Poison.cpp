#include "battle/weapons/kinds/grenades/Poison.h"

#include "battle/Level.h"
#include "battle/weapons/base/SurfaceProbe.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "foundation/pool/ObjectPoolHelper.h"

namespace GameFlow {

COMPONENT(Poison)

void Poison::OnEnable() {
    Level::OnTankDeathEvent.Add(this, &Poison::Level_OnTankDeathEvent);
}

void Poison::OnDisable() {
    Level::OnTankDeathEvent.Remove(this, &Poison::Level_OnTankDeathEvent);
}

void Poison::CollisionActivity(const CollisionInfo& collision) {
    Grenade::CollisionActivity(collision);
    if (std::exchange(IsDisablePhysic, true))
        return;
    const float center = GetPosition().x;
    SpreadCarpet(center, AtLevel(levelSettings).poisonLength);
    Vanish();
    if (WickEffect)
        ObjectPoolHelper::ReturnToPool(*WickEffect);
    Run(Bubble(center));
}

void Poison::SpreadCarpet(float center, float length) {
    const float step = length / poisonIdleBetweenLength;
    const float angle = FindNormalAngleFromAbove(CollideObjectType::All, GetPosition()) - 90;
    for (float x = center - length / 2; x < center + length / 2; x += step)
        if (SceneObject* piece = PlayEffect(poisonOnGroundEffectType, GetSurfacePosition(x))) {
            piece->transform.SetWorldRotation(angle);
            _poisonEffects.push_back(*piece);
        }
}

// Drawn by the match: who gets hurt is the same for both players.
Task<> Poison::Bubble(float center) {
    const LevelSettings settings = AtLevel(levelSettings);
    for (int i = 0; i < settings.poisonCount; ++i) {
        const float x =
            center + GetLevel().RandomFloat(-settings.poisonLength / 2, settings.poisonLength / 2);
        SetCollidePosition(GetSurfacePosition(x));
        PlayEffect(poisonBubblesEffectType, GetCollidePosition());
        Explode();
        co_await Wait(poisonLifeTime / float(settings.poisonCount));
    }
    SetNeedDestroy();
}

void Poison::BeforeDestroyActions() {
    for (const Ref<SceneObject>& effect : _poisonEffects)
        if (effect)
            WeaponEffect::MoveEffectAndDestroy(*effect);
}

}
