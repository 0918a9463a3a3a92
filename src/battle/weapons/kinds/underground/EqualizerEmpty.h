#pragma once

#include "battle/weapons/kinds/underground/GroundElement.h"
#include "engine/render/Sprite.h"
#include "foundation/tweens/TweenScale.h"

namespace GameFlow {

/// The movement of one of the organ pipes that an Equalizer places into the ground. The organ pipe's picture
/// is stretched to between minScaleY and maxScaleY times its height.
struct EqualizerComponentInfo {
    FIELDS(EqualizerComponentInfo, void, minScaleY, maxScaleY, initializeTime, movingTime, hidingTime)

    float minScaleY = 30;
    float maxScaleY = 70;
    float initializeTime = 0.15f;  ///< Seconds in which the organ pipe grows out of the ground.
    /// The organ pipe moves down in this many seconds, and up again in as many.
    float movingTime = 0.25f;
    float hidingTime = 0.2f;  ///< Seconds in which the organ pipe sinks back into the ground.
};

/// An organ pipe that an Equalizer places into the ground. It moves up and down and hurts the tanks that it
/// touches.
class EqualizerEmpty : public GroundElement {
    FIELDS(EqualizerEmpty, GroundElement, equalizerSprite, tweenScale, rayCastRoots, rayLength)

public:
    Ref<Sprite> equalizerSprite;
    Ref<TweenScale> tweenScale;  ///< The animation that moves the organ pipe up and down.
    /// Places from which rays go up to find the tanks that the organ pipe touches.
    std::vector<Ref<SceneObject>> rayCastRoots;
    float rayLength = 420;  ///< Length of the rays that find tanks.

    void Initialize(const EqualizerComponentInfo& info) { _info = info; }
    void Hide() override;

    void StartMovingAction() override;

protected:
    void CastRaycast() override;

private:
    void Pump();
    void Stretch(float to, float seconds, const TweenCallback& callback);

    EqualizerComponentInfo _info;
};

}
