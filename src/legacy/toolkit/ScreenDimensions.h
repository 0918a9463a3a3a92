#pragma once

namespace GameFlow {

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
