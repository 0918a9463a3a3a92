#pragma once

#include "foundation/GameFlow.h"

#include <map>
#include <string>

namespace GameFlow {

/// What becomes of the particles that live when an effect ends.
NAMED_ENUM(ParticleSystemStopBehavior, int, StopEmittingAndClear = 0, StopEmitting = 1)

/// Takes an effect back to its pool when it has played: some seconds after its start nothing more is born,
/// and a little later it is gone.
class AutoReturnToPoolEffect : public Component {
    FIELDS(AutoReturnToPoolEffect, Component, lifeTime, beforeMoveToPoolDelay, isOnStart,
           particleSystemStopBehavior, isMustConsiderTerrainNormalForHitEffect)

public:
    float lifeTime = 0;
    float beforeMoveToPoolDelay = 2;  ///< Not in a player's first two battles.
    bool isOnStart = true;            ///< Otherwise somebody calls StartMoveToPool.
    ParticleSystemStopBehavior particleSystemStopBehavior = ParticleSystemStopBehavior::StopEmitting;
    bool isMustConsiderTerrainNormalForHitEffect = false;  ///< Stands upright on the ground it has hit.

    /// At once, if it is switched off.
    void StartMoveToPool();

    /// Its particles are born on as large a place as its template says, whatever was done to them.
    void ResetShapeRadius();

    void OnCreate() override;
    void OnEnable() override;

private:
    Task<> MoveToPool();
    void StandOnGround();

    std::map<std::string, Vec2> _shapeRadiusOnStart;  // By the name of the object.
};

}
