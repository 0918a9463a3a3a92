/*
 * Keeps one fire, smoke and acid effect ready at each place on a tank and switches them on and
 * off, and moves a single dust effect between the wheels. OnCreate has to run first, since it
 * fills the lists that the other methods only look up. Health and acid go through SetPlaying,
 * which can also schedule the end of an effect. The scheduled calls belong to this component and
 * are cancelled when it is destroyed.
 */
#include "battle/tanks/TankEffects.h"

#include "battle/EffectManager.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/kinds/MovingState.h"
#include "foundation/Scheduler.h"

namespace GameFlow {

COMPONENT(TankEffects)

namespace {

constexpr float BurningRatio = 0.3f;
constexpr float SmokingRatio = 0.6f;

EffectType GetEffectType(TankEffect kind) {
    return kind == TankEffect::Fire    ? EffectType::TankCollisionFireSmall
           : kind == TankEffect::Smoke ? EffectType::TankCollisionSmokeSmall
                                       : EffectType::TankAcid;
}

}

void TankEffects::OnCreate() {
    for (const TankEffect kind : ValuesOf<TankEffect>())
        for (const Ref<SceneObject>& point : effectsPoints)
            if (SceneObject* effect = EffectManager::Instance().PlayEffectWith(GetEffectType(kind), *point)) {
                // The effect is already playing when it is created. Stopping and clearing it
                // leaves it idle until SetPlaying needs it.
                ParticleEffect::StopAll(*effect);
                ParticleEffect::ClearAll(*effect);
                _effects[kind].push_back(*effect);
            }
    if (tankDustEffectTemplate) {
        _dust = Instantiate(*tankDustEffectTemplate, GetOwner());
        ParticleEffect::StopAll(*_dust);
    }
}

void TankEffects::ShowHealth(float ratio) {
    // A ratio of 0.25 shows fire and 0.5 shows smoke. The other kind is stopped first, so the two
    // don't burn side by side.
    if (ratio < BurningRatio) {
        SetPlaying(TankEffect::Smoke, false);
        SetPlaying(TankEffect::Fire, true, decayTimeFireEffect);
    } else if (ratio < SmokingRatio) {
        SetPlaying(TankEffect::Fire, false);
        SetPlaying(TankEffect::Smoke, true, decayTimeSmokeEffect);
    }
}

void TankEffects::SetPlaying(TankEffect kind, bool isPlaying, float decaySeconds) {
    float seconds = 0;
    for (const Ref<SceneObject>& effect : _effects[kind]) {
        if (!effect)
            continue;
        isPlaying ? ParticleEffect::PlayAll(*effect) : ParticleEffect::StopAll(*effect);
        // With three effects and a decay of 5 seconds, the first has a delay of 0 and stays, the
        // second ends after 5 seconds and the third after 10. A decay of 0 schedules nothing.
        if (isPlaying && seconds > 0)
            Scheduler::Instance().CallMethodWithDelay(
                this,
                [effect] {
                    if (effect)
                        ParticleEffect::StopAll(*effect);
                },
                seconds);
        seconds += decaySeconds;
    }
}

void TankEffects::StopAll() {
    for (const TankEffect kind : ValuesOf<TankEffect>())
        SetPlaying(kind, false);
}

void TankEffects::SetFlipped(bool facesLeft) const {
    if (effectsRoot)
        effectsRoot->transform.SetFlip(facesLeft, false);
}

void TankEffects::ShowDust(MovingState state) {
    if (!_dust)
        return;
    if (state == MovingState::None)
        return ParticleEffect::StopAll(*_dust);
    // A braking tank keeps whatever dust it already has.
    if (state == MovingState::Braking)
        return;
    const bool isLeft = state == MovingState::MoveLeft;
    const Ref<SceneObject>& wheels = isLeft ? frontPoint : backPoint;
    if (wheels)
        _dust->SetParent(*wheels);
    _dust->transform.SetFlip(isLeft, false);
    ParticleEffect::PlayAll(*_dust);
}

void TankEffects::OnDestroy() {
    // The scheduled calls were registered with this component as their target, so they have to go
    // with it.
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

}
