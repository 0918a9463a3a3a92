#pragma once

#include "battle/camera/LevelCameraSettings.h"
#include "engine/core/Enum.h"

namespace GameFlow {

// The border of the ground over which a swipe has pushed the battle camera.
NAMED_ENUM(CameraNearHorizontalBorder, int, None = 0, LeftBorder = 1, RightBorder = 2)
NAMED_ENUM(CameraNearVerticalBorder, int, None = 0, DownBorder = 1, UpBorder = 2)

/// Keeps the middle of the battle camera over the ground. Swipes can push the camera a little farther,
/// against growing resistance. Afterwards the camera springs back.
class CameraBounds {
public:
    /// The size of the part of the world that the camera shows, now and from the farthest distance.
    struct Sight {
        engine::Vec2 now;
        engine::Vec2 farthest;
        float scale = 1;
    };

    /// Returns the allowed position of the camera that is nearest to the given one. If isPushed is true, the
    /// wider bounds for swipes apply. Remembers whether the given position is beyond the normal bounds.
    engine::Vec2 ConstrainedPosition(engine::Vec2 position, const LevelCameraSettings& settings,
                                     const Sight& sight, bool isPushed);

    CameraNearHorizontalBorder GetNearHorizontalBorder() const { return _cameraNearHorizontalBorder; }
    CameraNearVerticalBorder GetNearVerticalBorder() const { return _cameraNearVerticalBorder; }
    bool IsNearBorder() const;
    void ForgetBorders();

    /// Returns the position to which the camera springs back after a swipe.
    engine::Vec2 GetRest() const { return _rest; }

    /// Returns how much the camera follows a swipe in each direction: fully (1) over the ground, and not at
    /// all (0) at the farthest allowed point.
    engine::Vec2 GetGrip() const { return {GetGrip(_overshoot.x), GetGrip(_overshoot.y)}; }
    void ForgetOvershoot() { _overshoot = {}; }

private:
    void CountCameraNearBorders(engine::Vec2 overshoot);
    static float GetGrip(float overshoot);

    // How far the camera is beyond the normal bounds in each direction: 0 is within the bounds, and 1 or -1
    // is where swipes can't push the camera any farther.
    engine::Vec2 _overshoot;
    engine::Vec2 _rest;
    CameraNearHorizontalBorder _cameraNearHorizontalBorder = CameraNearHorizontalBorder::None;
    CameraNearVerticalBorder _cameraNearVerticalBorder = CameraNearVerticalBorder::None;
};

}
