#pragma once

#include "foundation/GameFlow.h"
#include "foundation/windows/animations/CompositeAnimation.h"

namespace GameFlow {

DECLARE_ENUM(TankType)

/// One side of the banner before a match.
struct VersusSide {
    FIELDS(VersusSide, void, tankAnimation, nameLabel, health)

    Ref<SkeletonAnimation> tankAnimation;
    Ref<Text> nameLabel;
    Ref<Text> health;  ///< Its parent, with a heart, is hidden until somebody fills it.
};

/// Tells who fights whom and where while the camera looks at the ground.
class VersusBanner : public Component {
    FIELDS(VersusBanner, Component, left, right, groundName, groundDescription, animationShow, animationHide,
           delayBeforeRoar, delayBeforeHide)

public:
    VersusSide left;
    VersusSide right;
    Ref<Text> groundName;
    Ref<Text> groundDescription;
    Ref<CompositeAnimation> animationShow;
    Ref<CompositeAnimation> animationHide;
    float delayBeforeRoar = 0.25;  ///< Seconds until the two sides meet,
    float delayBeforeHide = 1.8;   ///< and leave.

    /// Ends when it is gone.
    Task<> Present();

private:
    void NameGround() const;
    void ShowHealth() const;
    void Fill(const VersusSide& side, TankType type, const std::string& player) const;
};

}
