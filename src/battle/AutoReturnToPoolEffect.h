#pragma once

#include "foundation/GameFlow.h"

#include <map>
#include <string>

namespace GameFlow {

/// What happens to the particles that are still visible when an effect ends.
NAMED_ENUM(ParticleSystemStopBehavior, int, StopEmittingAndClear = 0, StopEmitting = 1)

/// Ends a visual effect after lifeTime seconds, and returns it to its pool when the last particles have
/// faded.
class AutoReturnToPoolEffect : public Component {
    FIELDS(AutoReturnToPoolEffect, Component, lifeTime, beforeMoveToPoolDelay, isOnStart,
           particleSystemStopBehavior, isMustConsiderTerrainNormalForHitEffect)

public:
    float lifeTime = 0;
    /// Seconds in which the last particles fade. In a player's first two battles, 0 is used instead.
    float beforeMoveToPoolDelay = 2;
    bool isOnStart = true;  ///< If true, StartMoveToPool is called when the effect is switched on.
    ParticleSystemStopBehavior particleSystemStopBehavior = ParticleSystemStopBehavior::StopEmitting;
    /// If true, the effect is turned to the slope of the ground on which it appears.
    bool isMustConsiderTerrainNormalForHitEffect = false;

    /// Waits lifeTime seconds, and then ends the effect. An inactive effect returns to its pool at once.
    void StartMoveToPool();

    /// Not called. Restores the original sizes of the emitters.
    void ResetShapeRadius();

    void OnCreate() override;
    void OnEnable() override;

private:
    Task<> MoveToPool();
    void StandOnGround();

    // Original size of each emitter, by the name of its object.
    std::map<std::string, Vec2> _shapeRadiusOnStart;
};

}
