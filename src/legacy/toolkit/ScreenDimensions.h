#pragma once

#include "engine/core/Vec2.h"

namespace GameFlow {

/// Size of a layout pixel in units of a canvas. The screen of the older interface was 640 such pixels high.
inline constexpr float LayoutPixel = 1080 / 640.0f;

/// The size of the screen in layout pixels. The longer side of any screen has 1136 of them, or 1250 on tall
/// devices. With Retina there are twice as many.
class ScreenDimensions {
public:
    // Length of the screens of some devices, in pixels. Never read.
    static constexpr int IPHONE_6_HEIGHT = 1334;
    static constexpr int IPHONE_6_PLUS_HEIGHT = 1920;
    static constexpr int IPAD_PRO_HEIGHT = 2732;
    static constexpr int IPAD_PRO_HEIGHT_ZOOM = 2730;
    static constexpr int IPHONE_X_HEIGHT = 2436;
    static constexpr int IPHONE_XR_HEIGHT = 1792;
    static constexpr int IPHONE_XS_MAX_HEIGHT = 2688;

    static constexpr engine::Vec2 ANDROID_REFERENCE_SCREEN = {2272, 1280};
    /// On a tall device, the longer side is at least this many times the shorter one.
    static constexpr float ANDROID_DOWNSCALE_RATIO = 1.9f;
    /// Tall devices have more layout pixels by this factor.
    static constexpr float ANDROID_DOWNSCALE_MULTIPLIER = 1.1f;

    // Width and height of the screen in layout pixels, always as even numbers.
    static int GetWidth();
    static int GetHeight();

    static bool IsAndroidDeviceTall();

    /// Layout pixels in one pixel of the screen with Retina. Without Retina the result is the same, although
    /// there are half as many.
    static float GetAndroidScreenMultiplier();
};

}
