#pragma once

namespace GameFlow {

/// Units of a canvas for one of the older interface, whose screen was 640 high.
inline constexpr float RetinaMultiplier = 1080 / 640.0f;

/// The screen in layout pixels, which are about as large on all phones: its long side has 1136 of them, or
/// 1250 on long phones.
class ScreenDimensions {
public:
    // Always even.
    static int GetWidth();
    static int GetHeight();

    /// Nearly twice as long as wide, or more.
    static bool IsAndroidDeviceTall();

    /// Two layout pixels for one pixel of the screen.
    static float GetAndroidScreenMultiplier();
};

}
