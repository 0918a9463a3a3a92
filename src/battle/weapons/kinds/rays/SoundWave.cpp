/*
 * Looks for tanks along the flight in each update and starts one timed series of hits on each tank
 * when it is first found. _affectedTanks keeps them for the whole flight, so a tank that is passed
 * again gets no second series. Swing only moves an effect and has no influence on the hits.
 */
#include "battle/weapons/kinds/rays/SoundWave.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "engine/core/Angle.h"
#include "engine/core/Random.h"

#include "engine/render/Ribbon.h"
#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(SoundWave)

void SoundWave::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    PlayAudio(WeaponSoundType::AdditionalSound);
    if (sinusoidalTransform)
        PlayEffectOn(*sinusoidalTransform, WeaponEffectType::AdditionalEffect);
    for (const auto& trail : GetOwner().FindAllInChildren<Ribbon>())
        trail->seconds = AtLevel(levelSettings).trailsLifeTime;
}

void SoundWave::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    Swing();
    CastRays();
}

// This changes only the look, so it doesn't use the random numbers of the match.
void SoundWave::Swing() {
    _currentAngle += angleStep;
    if (!sinusoidalTransform)
        return;
    sinusoidalTransform->transform.SetPosition(
        {0, _currentMultiplier * std::sin(ToRadians(_currentAngle)), -POSITION_Z_OFFSET});
    // With a step of 90 the angles are 90, 180 and 270: past 180 the flag turns and a new height
    // is drawn for the next steps. Then come 360 and 450: past 360 the angle falls back to 90 and
    // the flag turns again.
    if (_currentAngle <= (_isDirectionChanged ? 360 : 180))
        return;
    if (_isDirectionChanged)
        _currentAngle -= 360;
    _isDirectionChanged = !_isDirectionChanged;
    _currentMultiplier = Random::Range(minMultiplier, maxMultiplier);
}

void SoundWave::CastRays() {
    const Vec2 way = (GetPosition() - GetPreviousPosition()).GetFlat();
    for (const Ref<SceneObject>& point : {leftRayPoint, rightRayPoint, centerRayPoint})
        for (const Ref<Tank>& tank :
             FindTanksOnRay(way, rayLength, point->transform.GetWorldPosition().GetFlat()))
            if (!std::ranges::count(_affectedTanks, tank)) {
                _affectedTanks.push_back(tank);
                Run(HitTanks(tank, AtLevel(levelSettings).trailsLifeTime, hitDelta));
            }
}

}
