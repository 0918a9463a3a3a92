#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lets a mine or a patch slide down if the ground below is dug away. Moves in physics steps, so that the
/// same explosions reach a mine at any frame rate. The object has to be a child of the ground's effectsRoot.
class FallingEffect : public Component {
    FIELDS(FallingEffect, Component, fallingSpeed)

public:
    static constexpr float EFFECT_Z_POSITION = 10;

    float fallingSpeed = 1000;

    Event<> OnAfterFall;

    /// Lets the object fall to the surface. If isOnStart is false, only if the surface got lower.
    void FallDown(bool isOnStart);

    /// Index in startTerrainPoints of the surface point at the object, or of the next one to its left.
    int GetCurrentRoutIndex() const;

    void OnEnable() override;
    void OnStep() override;
    void OnDisable() override;

private:
    void TerrainManager_OnTerrainChanged(Vec2, float) { FallDown(false); }

    bool _isNew = false;

    // Start and end of the current fall, and the seconds since it began.
    bool _isFalling = false;
    Vec3 _start;
    Vec3 _end;
    float _seconds = 0;
    float _previousHeight = 0;  // Height of the object at the end of its previous fall.
};

}
