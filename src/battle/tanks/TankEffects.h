#pragma once

#include "foundation/GameFlow.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(MovingState)

NAMED_ENUM(TankEffect, int, Fire, Smoke, Acid)

/// What comes out of a tank: smoke and then fire when it is badly hurt, acid that it carries, dust from its
/// wheels.
class TankEffects : public Component {
    FIELDS(TankEffects, Component, effectsRoot, effectsPoints, tankDustEffectTemplate, frontPoint, backPoint,
           decayTimeFireEffect, decayTimeSmokeEffect)

public:
    Ref<SceneObject> effectsRoot;                 ///< Above all points, to mirror them.
    std::vector<Ref<SceneObject>> effectsPoints;  ///< One of each kind comes from every one of these.
    Template<SceneObject> tankDustEffectTemplate;
    Ref<SceneObject> frontPoint;
    Ref<SceneObject> backPoint;
    float decayTimeFireEffect = 5;  ///< All but the first flame go out after so many seconds, one by one,
    float decayTimeSmokeEffect = 5;

    /// From 0 to 1. A tank that was mended goes on smoking until it is hurt again.
    void ShowHealth(float ratio);
    void SetPlaying(TankEffect kind, bool isPlaying, float decaySeconds = 0);
    void StopAll();
    void ShowDust(MovingState state);
    void SetFlipped(bool facesLeft) const;

    void OnCreate() override;
    void OnDestroy() override;

private:
    std::map<TankEffect, std::vector<Ref<SceneObject>>> _effects;
    Ref<SceneObject> _dust;
};

}
