#pragma once

#include "foundation/GameFlow.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(MovingState)

NAMED_ENUM(TankEffect, int, Fire, Smoke, Acid)

/// The visual effects at a tank: smoke or fire when the tank has little health, acid that sticks to the tank,
/// and dust from its wheels.
class TankEffects : public Component {
    FIELDS(TankEffects, Component, effectsRoot, effectsPoints, tankDustEffectTemplate, frontPoint, backPoint,
           decayTimeFireEffect, decayTimeSmokeEffect)

public:
    Ref<SceneObject> effectsRoot;  ///< Parent of all effectsPoints. It is mirrored with the tank.
    std::vector<Ref<SceneObject>> effectsPoints;  ///< Places of fire, smoke and acid.
    Template<SceneObject> tankDustEffectTemplate;
    Ref<SceneObject> frontPoint;
    Ref<SceneObject> backPoint;
    /// The flames or columns of smoke end one after the other, this many seconds apart. The first one stays.
    float decayTimeFireEffect = 5;
    float decayTimeSmokeEffect = 5;

    /// Shows fire or smoke. Above a ratio of 0.6 nothing changes, so a repaired tank still smokes.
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
