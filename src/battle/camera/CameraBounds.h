#pragma once

#include "battle/camera/LevelCameraSettings.h"
#include "engine/core/Enum.h"

namespace GameFlow {

/// Over which side of its ground fingers have pushed the battle camera,
NAMED_ENUM(CameraNearHorizontalBorder, int, None = 0, LeftBorder = 1, RightBorder = 2)

/// and whether below or above it.
NAMED_ENUM(CameraNearVerticalBorder, int, None = 0, DownBorder = 1, UpBorder = 2)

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
    engine::Vec2 ConstrainedPosition(engine::Vec2 position, const LevelCameraSettings& settings,
                                     const Sight& sight, bool isPushed);

    CameraNearHorizontalBorder GetNearHorizontalBorder() const { return _cameraNearHorizontalBorder; }
    CameraNearVerticalBorder GetNearVerticalBorder() const { return _cameraNearVerticalBorder; }
    bool IsNearBorder() const;
    void ForgetBorders();

    /// Where it springs back to.
    engine::Vec2 GetRest() const { return _rest; }

    /// How much of a finger's way the camera follows, in each direction: 1 over the ground, 0 at the very
    /// end.
    engine::Vec2 GetGrip() const { return {GetGrip(_overshoot.x), GetGrip(_overshoot.y)}; }
    void ForgetOvershoot() { _overshoot = {}; }

private:
    void CountCameraNearBorders(engine::Vec2 overshoot);
    static float GetGrip(float overshoot);

    engine::Vec2 _overshoot;  // 0 inside the normal bounds, 1 or -1 where fingers can push no farther.
    engine::Vec2 _rest;
    CameraNearHorizontalBorder _cameraNearHorizontalBorder = CameraNearHorizontalBorder::None;
    CameraNearVerticalBorder _cameraNearVerticalBorder = CameraNearVerticalBorder::None;
};

}
