#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace engine {
class SkeletonAnimation;
}

namespace GameFlow {

class TweenPosition;

/// Bores straight on through soil and tanks, and in the end there is a bang where it went in. Whom it has
/// touched feels it until then. Higher levels bore farther; see DrillUpgradeSettings.
class Drill : public WeaponGeneral {
    FIELDS(Drill, WeaponGeneral, tween, drillAnimation, animationTrackIndex, rayCastRoots, rayCastCenterPoint,
           rayLength, hitTimeDelta, movingSpeed)

public:
    static constexpr const char* DRILL_ANIMATION_NAME = "animation";  ///< While it bores.
    static constexpr float SPEED_MULTIPLIER = 100;

    Drill() { actionType = WeaponActionType::Physic; }

    Ref<TweenPosition> tween;  ///< Lets it bore.
    Ref<SkeletonAnimation> drillAnimation;
    int animationTrackIndex = 1;
    std::vector<Ref<SceneObject>> rayCastRoots;  ///< It feels what lies between these
    Ref<SceneObject> rayCastCenterPoint;         ///< and this one,
    float rayLength = 200;                       ///< or so far on that way.
    float hitTimeDelta = 0.1f;                   ///< Seconds between two hits.
    float movingSpeed = 4;                       ///< Hundreds of units a second.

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
    Ref<SceneObject> _dustEffect;  // Where it went in.
};

}
