#pragma once

#include "battle/weapons/kinds/underground/GroundElement.h"
#include "engine/render/Sprite.h"
#include "foundation/tweens/TweenScale.h"

namespace GameFlow {

/// How an organ pipe moves. Its picture is stretched to between minScaleY and maxScaleY times its height.
struct EqualizerComponentInfo {
    FIELDS(EqualizerComponentInfo, void, minScaleY, maxScaleY, initializeTime, movingTime, hidingTime)

    float minScaleY = 30;
    float maxScaleY = 70;
    float initializeTime = 0.15f;  ///< Seconds in which the pipe grows out of the ground.
    float movingTime = 0.25f;      ///< Seconds on the way down, and again on the way up.
    float hidingTime = 0.2f;       ///< Seconds in which the pipe sinks back.
};

/// An organ pipe of an Equalizer. It moves up and down and hurts the tanks that it touches.
class EqualizerEmpty : public GroundElement {
    FIELDS(EqualizerEmpty, GroundElement, equalizerSprite, tweenScale, rayCastRoots, rayLength)

public:
    Ref<Sprite> equalizerSprite;
    Ref<TweenScale> tweenScale;                  ///< Moves the pipe up and down.
    std::vector<Ref<SceneObject>> rayCastRoots;  ///< Rays go up from here to find tanks.
    float rayLength = 420;                       ///< Length of these rays.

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
