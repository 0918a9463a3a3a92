#pragma once

#include "battle/camera/LevelCameraSettings.h"

namespace GameFlow {

/// Keeps the middle of the battle camera over its ground. Fingers may push it a little farther, against more
/// and more resistance, and it springs back when they let go.
class CameraBounds {
public:
    /// How much of the world is seen, now and from as far away as possible.
    struct Sight {
        engine::Vec2 now;
        engine::Vec2 farthest;
        float scale = 1;
    };

    /// The nearest allowed place. Remembers whether it lies where only fingers may push the camera.
    engine::Vec2 Constrain(engine::Vec2 position, const LevelCameraSettings& settings, const Sight& sight,
                           bool isPushed);

    bool IsNearBorder() const { return _isNearSide || _isNearTop; }
    void ForgetBorders() { _isNearSide = _isNearTop = false; }

    /// Where it springs back to.
    engine::Vec2 GetRest() const { return _rest; }

    /// How much of a finger's way the camera follows, in each direction: 1 over the ground, 0 at the very
    /// end.
    engine::Vec2 GetGrip() const { return {GetGrip(_overshoot.x), GetGrip(_overshoot.y)}; }
    void ForgetOvershoot() { _overshoot = {}; }

private:
    static float GetGrip(float overshoot);

    engine::Vec2 _overshoot;  // 0 inside the normal bounds, 1 where fingers can push no farther.
    engine::Vec2 _rest;
    bool _isNearSide = false;
    bool _isNearTop = false;
};

}
