#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A beam. It swings from where it was sent to one side, maybe back again, and hurts whom it rests on. Those
/// with even numbers swing the other way.
class SweepingRay : public WeaponGeneral {
    FIELDS(SweepingRay, WeaponGeneral, beamTemplate, rayAngle, sweepAngle, sweepSeconds, turnsCount, isMoving,
           startDelay, rayLength, damagePeriod, radiationCount, distanceBetweenRadiation)

public:
    Template<SceneObject> beamTemplate;  ///< Points to the right and is 100 units long.
    std::optional<float> rayAngle;       ///< Where it points at first; without it where it was sent.
    float sweepAngle = 180;              ///< Degrees.
    float sweepSeconds = 1;
    int turnsCount = 0;     ///< How often it comes back.
    bool isMoving = false;  ///< It flies on while it shines.
    float startDelay = 0;
    float rayLength = 2000;
    float damagePeriod = 0.1f;
    int radiationCount = 0;  ///< Things that it leaves on the ground on its side.
    float distanceBetweenRadiation = 180;

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;

private:
    float GetAngle() const;
    void End();

    Ref<SceneObject> _beam;
    float _firstAngle = 0;
    float _seconds = 0;
};

}
