#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// One half of a heart: flies up in a curve to the middle, and from there back to where both halves have
/// parted. There, or at the first tank, it crashes.
class LoveStoryEmpty : public WeaponGeneral {
    FIELDS(LoveStoryEmpty, WeaponGeneral, stepAngleChange, stepAngleSubtraction, aimingParentVelocity,
           velocityDecreasingCoeff, doNotDestroyTankDelay, terrainDestroyRadiusByNumber)

public:
    LoveStoryEmpty() { actionType = WeaponActionType::Physic; }  ///< It begins to draw.

    static constexpr float DESTROY_Y_OFFSET = 800;  ///< So far below its start it has missed.

    float stepAngleChange = 9;              ///< Degrees in a sixtieth of a second,
    float stepAngleSubtraction = 2;         ///< and so much less in each next pair.
    float aimingParentVelocity = 0.6f;      ///< Of the way home, in shares of its highest speed.
    float velocityDecreasingCoeff = 0.95f;  ///< What is left of its speed after each step of the curve.
    float doNotDestroyTankDelay = 0.01f;
    std::vector<float> terrainDestroyRadiusByNumber = {1.4f};  ///< The crater of each pair.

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
