#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Keeps a mine, a burning patch or the like on the surface: if the ground below is dug away, the object
/// slides down. It moves in physics steps, because at any frame rate the same explosions have to reach a
/// mine. The object has to be a child of the ground's effectsRoot.
class FallingEffect : public Component {
    FIELDS(FallingEffect, Component, fallingSpeed)

public:
    static constexpr float EFFECT_Z_POSITION = 10;

    float fallingSpeed = 1000;

    Event<> OnAfterFall;

    /// Lets the object fall to the surface. If isOnStart is false, the object falls only if the surface is
    /// lower than after the object's previous fall.
    void FallDown(bool isOnStart);

    /// Returns the index of the surface point that is at the object or the nearest one to its left.
    int GetCurrentRoutIndex() const;

    void OnEnable() override;
    void OnStep() override;
    void OnDisable() override;

private:
    void TerrainManager_OnTerrainChanged(Vec2, float) { FallDown(false); }

    bool _isNew = false;

    // Start, end and duration of the current fall.
    bool _isFalling = false;
    Vec3 _start;
    Vec3 _end;
    float _seconds = 0;
    float _previousHeight = 0;  // Height of the object at the end of its previous fall.
};

}
