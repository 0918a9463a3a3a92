#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A note that flies across the field, through hills too. Whoever it sweeps over rattles on for a while, or
/// until it has left the world.
class SoundWave : public WeaponGeneral {
    FIELDS(SoundWave, WeaponGeneral, levelSettings, rayLength, hitDelta, leftRayPoint, rightRayPoint,
           centerRayPoint, sinusoidalTransform, angleStep, minMultiplier, maxMultiplier)

public:
    static constexpr float POSITION_Z_OFFSET = 100;

    struct LevelSettings {
        FIELDS(LevelSettings, void, trailsLifeTime)

        float trailsLifeTime = 1;  ///< Seconds for which a tank rattles.
    };
    std::vector<LevelSettings> levelSettings = {{}};
    float rayLength = 200;
    float hitDelta = 0.1f;  ///< Seconds between two hits.

    // It is as wide as the distance of these.
    Ref<SceneObject> leftRayPoint;
    Ref<SceneObject> rightRayPoint;
    Ref<SceneObject> centerRayPoint;

    // What swings across its way: so many degrees in a step, and so far.
    Ref<SceneObject> sinusoidalTransform;
    float angleStep = 90;
    float minMultiplier = 100;
    float maxMultiplier = 2000;

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    void Swing();
    void CastRays();

    std::vector<Ref<Tank>> _affectedTanks;
    float _currentAngle = 0;
    float _currentMultiplier = 100;
    bool _isDirectionChanged = false;
};

}
