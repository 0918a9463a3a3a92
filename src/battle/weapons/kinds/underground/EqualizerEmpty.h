#pragma once

#include "battle/weapons/kinds/underground/GroundElement.h"
#include "engine/render/Sprite.h"
#include "foundation/tweens/TweenScale.h"

namespace GameFlow {

/// How one of a row of pipes moves. Its drawing is stretched to so many times its height.
struct EqualizerComponentInfo {
    FIELDS(EqualizerComponentInfo, void, minScaleY, maxScaleY, initializeTime, movingTime, hidingTime)

    float minScaleY = 30;
    float maxScaleY = 70;
    float initializeTime = 0.15f;  ///< Seconds in which it grows,
    float movingTime = 0.25f;      ///< in which it goes down or up,
    float hidingTime = 0.2f;       ///< and in which it is gone.
};

/// A pipe that pumps up and down. See Equalizer.
class EqualizerEmpty : public GroundElement {
    FIELDS(EqualizerEmpty, GroundElement, equalizerSprite, tweenScale, rayCastRoots, rayLength)

public:
    Ref<Sprite> equalizerSprite;
    Ref<TweenScale> tweenScale;                  ///< Pumps it.
    std::vector<Ref<SceneObject>> rayCastRoots;  ///< From these on it can be touched,
    float rayLength = 420;                       ///< so far upwards.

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
