#pragma once

namespace GameFlow {

/// The screen in the units of the interface camera: the long side is always 1136 units, or 1250 on tall
/// phones.
class ScreenDimensions {
public:
    static int Width();
    static int Height();

    static float AndroidScreenMultiplier();
    static bool IsAndroidDeviceTall();
};

}
