#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// One half of a heart. It flies in a curve to the middle above its start, and from there straight back. It
/// explodes at its start or at the first tank.
class LoveStoryEmpty : public WeaponGeneral {
    FIELDS(LoveStoryEmpty, WeaponGeneral, stepAngleChange, stepAngleSubtraction, aimingParentVelocity,
           velocityDecreasingCoeff, doNotDestroyTankDelay, terrainDestroyRadiusByNumber)

public:
    LoveStoryEmpty() { actionType = WeaponActionType::Physic; }

    static constexpr float DESTROY_Y_OFFSET = 800;  ///< This far below its start the projectile ends.

    float stepAngleChange = 9;              ///< Degrees that the first pair turns in a sixtieth of a second.
    float stepAngleSubtraction = 2;         ///< Degrees by which each next pair turns less.
    float aimingParentVelocity = 0.6f;      ///< Speed of the way back as a share of the highest speed.
    float velocityDecreasingCoeff = 0.95f;  ///< Share of the speed that is left after each step of the curve.
    float doNotDestroyTankDelay = 0.01f;
    std::vector<float> terrainDestroyRadiusByNumber = {1.4f};  ///< Radius of the crater of each pair.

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

    float _directionSign = 1;  // -1 for the half on the left.
    bool _isDrawingCurve = false;
    bool _isDamagingTank = false;
};

}
