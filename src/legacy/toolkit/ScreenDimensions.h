#pragma once

#include "engine/core/Vec2.h"

namespace GameFlow {

/// A pixel of the older interface, whose screen was 640 high, in units of a canvas.
inline constexpr float LayoutPixel = 1080 / 640.0f;

/// The screen in layout pixels, which are about as large on all phones: its long side has 1136 of them, or
/// 1250 on long phones. With Retina there are twice as many.
class ScreenDimensions {
public:
    // How long the screens of some phones and tablets are, in pixels.
    static constexpr int IPHONE_6_HEIGHT = 1334;
    static constexpr int IPHONE_6_PLUS_HEIGHT = 1920;
    static constexpr int IPAD_PRO_HEIGHT = 2732;
    static constexpr int IPAD_PRO_HEIGHT_ZOOM = 2730;
    static constexpr int IPHONE_X_HEIGHT = 2436;
    static constexpr int IPHONE_XR_HEIGHT = 1792;
    static constexpr int IPHONE_XS_MAX_HEIGHT = 2688;

    static constexpr engine::Vec2 ANDROID_REFERENCE_SCREEN = {2272, 1280};
    static constexpr float ANDROID_DOWNSCALE_RATIO = 1.9f;       ///< Phones that are so much longer than wide
    static constexpr float ANDROID_DOWNSCALE_MULTIPLIER = 1.1f;  ///< have so many more layout pixels.

    // Always even.
    static int GetWidth();
    static int GetHeight();

    /// Nearly twice as long as wide, or more.
    static bool IsAndroidDeviceTall();

    /// Two layout pixels for one pixel of the screen.
    static float GetAndroidScreenMultiplier();
};

}
