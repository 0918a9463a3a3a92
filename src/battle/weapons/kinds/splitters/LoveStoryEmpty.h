#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A spark that draws one half of a heart. It flies in a curve to a point above its start, and from there
/// straight back to the start. It explodes there, or at the first tank on its way.
class LoveStoryEmpty : public WeaponGeneral {
    FIELDS(LoveStoryEmpty, WeaponGeneral, stepAngleChange, stepAngleSubtraction, aimingParentVelocity,
           velocityDecreasingCoeff, doNotDestroyTankDelay, terrainDestroyRadiusByNumber)

public:
    LoveStoryEmpty() { actionType = WeaponActionType::Physic; }

    static constexpr float DESTROY_Y_OFFSET = 800;  ///< The spark ends when it is this far below its start.

    float stepAngleChange = 9;  ///< Degrees that the first pair of sparks turns in a sixtieth of a second.
    float stepAngleSubtraction = 2;     ///< Each further pair of sparks turns by this many degrees less.
    float aimingParentVelocity = 0.6f;  ///< Speed on the straight way back, as a share of the highest speed.
    float velocityDecreasingCoeff = 0.95f;  ///< Share of the speed kept in each physics step of the curve.
    float doNotDestroyTankDelay = 0.01f;
    /// Radius of the crater for each pair of sparks. Further pairs use the last value.
    std::vector<float> terrainDestroyRadiusByNumber = {1.4f};

    WeaponEffectType OnExplosionEffect = WeaponEffectType::AdditionalEffect;

    void PhysicActivity() override { _isDrawingCurve = true; }
    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void StartCollision(const CollisionInfo& collision) override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void BeforeDestroyActions() override;

private:
    void DrawCurve(float deltaTime);
    void AimToParent();

    float _directionSign = 1;  // Side of the heart: -1 for the left half, 1 for the right half.
    bool _isDrawingCurve = false;
    bool _isDamagingTank = false;
};

}
