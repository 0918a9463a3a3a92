#pragma once

#include "foundation/GameFlow.h"

#include <map>
#include <string>

namespace GameFlow {

/// What happens to the particles that are still visible when an effect ends.
NAMED_ENUM(ParticleSystemStopBehavior, int, StopEmittingAndClear = 0, StopEmitting = 1)

/// Ends a visual effect and returns it to its pool. After lifeTime seconds no more particles appear, and
/// beforeMoveToPoolDelay seconds later the effect is returned.
class AutoReturnToPoolEffect : public Component {
    FIELDS(AutoReturnToPoolEffect, Component, lifeTime, beforeMoveToPoolDelay, isOnStart,
           particleSystemStopBehavior, isMustConsiderTerrainNormalForHitEffect)

public:
    float lifeTime = 0;
    /// Seconds in which the last particles can fade before the effect returns to its pool. In a player's
    /// first two battles 0 is used instead.
    float beforeMoveToPoolDelay = 2;
    bool isOnStart = true;  ///< If true, StartMoveToPool is called when the effect is switched on.
    ParticleSystemStopBehavior particleSystemStopBehavior = ParticleSystemStopBehavior::StopEmitting;
    /// If true, the effect is turned to the slope of the ground on which it appears.
    bool isMustConsiderTerrainNormalForHitEffect = false;

    /// Ends the effect after lifeTime seconds, and then returns it to its pool. An inactive effect returns at
    /// once.
    void StartMoveToPool();

    /// Not used. Restores the original sizes of the areas in which particles appear.
    void ResetShapeRadius();

    void OnCreate() override;
    void OnEnable() override;

private:
    Task<> MoveToPool();
    void StandOnGround();

    /// Original sizes of the areas in which particles appear, by the name of the object with the particle
    /// effect.
    std::map<std::string, Vec2> _shapeRadiusOnStart;
};

}
