#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A note that flies across the whole ground, also through hills. Each tank that it passes is hurt for a
/// while, or until the note is gone.
class SoundWave : public WeaponGeneral {
    FIELDS(SoundWave, WeaponGeneral, levelSettings, rayLength, hitDelta, leftRayPoint, rightRayPoint,
           centerRayPoint, sinusoidalTransform, angleStep, minMultiplier, maxMultiplier)

public:
    static constexpr float POSITION_Z_OFFSET = 100;

    struct LevelSettings {
        FIELDS(LevelSettings, void, trailsLifeTime)

        float trailsLifeTime = 1;  ///< Seconds for which a tank is hurt and the trails are visible.
    };
    std::vector<LevelSettings> levelSettings = {{}};
    float rayLength = 200;
    float hitDelta = 0.1f;  ///< Seconds between two hits on a tank.

    // Points on the note from which rays look for tanks.
    Ref<SceneObject> leftRayPoint;
    Ref<SceneObject> rightRayPoint;
    Ref<SceneObject> centerRayPoint;

    // An effect that swings across the path of the note, by angleStep degrees in each physics step. Each half
    // swing has a random height between minMultiplier and maxMultiplier.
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
