#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Keeps a mine, a burning patch or the like on the surface: whenever the ground below it is gone, it slides
/// down, in steps: whether a blast reaches a mine must not depend on the frame rate. It hangs below the
/// ground's effectsRoot.
class FallingEffect : public Component {
    FIELDS(FallingEffect, Component, fallingSpeed)

public:
    static constexpr float EFFECT_Z_POSITION = 10;

    float fallingSpeed = 1000;

    Event<> OnAfterFall;

    void FallDown(bool isOnStart);

    /// The point of the surface below it.
    int GetCurrentRoutIndex() const;

    void OnEnable() override;
    void OnStep() override;
    void OnDisable() override;

private:
    void TerrainManager_OnTerrainChanged(Vec2, float) { FallDown(false); }

    bool _isNew = false;

    // The present fall.
    bool _isFalling = false;
    Vec3 _start;
    Vec3 _end;
    float _seconds = 0;
    float _previousHeight = 0;  // At the end of the last fall.
};

}
