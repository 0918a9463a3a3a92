#include "battle/weapons/kinds/rays/SoundWave.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "engine/core/Angle.h"
#include "engine/core/Random.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(SoundWave)

// Nobody is left to rattle after it is gone.
void SoundWave::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    PlayAudio(WeaponSoundType::AdditionalSound);
    if (sinusoidalTransform)
        PlayEffectOn(*sinusoidalTransform, WeaponEffectType::AdditionalEffect);
    _currentMultiplier = minMultiplier;
    Later(
        flySeconds,
        [this] {
            IsDisablePhysic = true;
            Vanish();
        });
    Later(flySeconds + AtLevel(levelSettings).trailsLifeTime + hitDelta, [this] { SetNeedDestroy(); });
}

void SoundWave::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (IsDisablePhysic)
        return;
    Swing();
    CastRays();
}

// Each half of a wave has another height. Only its looks: the match has other luck.
void SoundWave::Swing() {
    const float half = std::floor(_currentAngle / 180);
    _currentAngle += angleStep;
    if (std::floor(_currentAngle / 180) != half)
        _currentMultiplier = Random::Range(minMultiplier, maxMultiplier);
    const float phase = ToRadians(_currentAngle);
    if (sinusoidalTransform)
        sinusoidalTransform->transform.SetPosition({0, _currentMultiplier * std::sin(phase), 0});
}

void SoundWave::CastRays() {
    const Vec2 way = (GetPosition() - GetPreviousPosition()).GetFlat();
    for (const Ref<SceneObject>& point : {leftRayPoint, rightRayPoint, centerRayPoint})
        for (const Ref<Tank>& tank :
             FindTanksOnRay(way, rayLength, point->transform.GetWorldPosition().GetFlat()))
            if (tank != tankOwner && !std::ranges::count(_affectedTanks, tank)) {
                _affectedTanks.push_back(tank);
                Run(HitTanks(tank, AtLevel(levelSettings).trailsLifeTime, hitDelta));
            }
}

}
