#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace engine {
class SkeletonAnimation;
}

namespace GameFlow {

class TweenPosition;

/// A drill that moves straight on through the ground and through tanks, and hurts the tanks that it has
/// touched until it stops. Then it explodes at the place where it has entered the ground. Higher levels drill
/// farther; see DrillUpgradeSettings.
class Drill : public WeaponGeneral {
    FIELDS(Drill, WeaponGeneral, tween, drillAnimation, animationTrackIndex, rayCastRoots, rayCastCenterPoint,
           rayLength, hitTimeDelta, movingSpeed)

public:
    static constexpr const char* DRILL_ANIMATION_NAME = "animation";
    static constexpr float SPEED_MULTIPLIER = 100;

    Drill() { actionType = WeaponActionType::Physic; }

    Ref<TweenPosition> tween;  ///< Moves the drill forward.
    Ref<SkeletonAnimation> drillAnimation;
    int animationTrackIndex = 1;
    // Rays from each of the rayCastRoots through rayCastCenterPoint find the tanks that the drill touches.
    std::vector<Ref<SceneObject>> rayCastRoots;
    Ref<SceneObject> rayCastCenterPoint;
    float rayLength = 200;      ///< Length of these rays.
    float hitTimeDelta = 0.1f;  ///< Seconds between two hits on a tank.
    float movingSpeed = 4;      ///< Speed of the drill in hundreds of units a second.

    void CollisionActivity(const CollisionInfo& collision) override;
    void PhysicActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void ExplosionActions() override;
    void BeforeDestroyActions() override;

private:
    void Bore();
    Task<> HitAll();
    void FindTanks();

    std::vector<Ref<Tank>> _affectedTanks;
    Ref<SceneObject> _dustEffect;  // The dust where the drill has entered the ground.
};

}
