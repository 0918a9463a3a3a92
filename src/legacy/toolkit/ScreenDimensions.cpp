/*
 * Converts the screen to layout pixels with a multiplier that brings its longer side to a fixed
 * length, greater on tall devices. Both sides use the same multiplier, so the proportions are kept
 * except for rounding.
 */
#include "legacy/toolkit/ScreenDimensions.h"

#include "engine/Game.h"
#include "foundation/Retina.h"

#include <algorithm>

namespace GameFlow {

namespace {

engine::Vec2 GetScreenSize() {
    return engine::Game::Get().screen.size;
}

int ToLayoutPixels(float pixels) {
    const int length =
        int(ScreenDimensions::GetAndroidScreenMultiplier() * pixels * Retina::GetMultiplier() / 2);
    // Raises odd lengths by one. On a screen of 2400 x 1080 without Retina, 1249.6 is cut to 1249
    // and becomes 1250, while 562.3 becomes 562.
    return length + length % 2;
}

}

int ScreenDimensions::GetWidth() {
    return ToLayoutPixels(GetScreenSize().x);
}

int ScreenDimensions::GetHeight() {
    return ToLayoutPixels(GetScreenSize().y);
}

bool ScreenDimensions::IsAndroidDeviceTall() {
    const auto [shorter, longer] = std::minmax({GetScreenSize().x, GetScreenSize().y});
    return shorter * ANDROID_DOWNSCALE_RATIO <= longer;
}

float ScreenDimensions::GetAndroidScreenMultiplier() {
    const float longer = std::max(GetScreenSize().x, GetScreenSize().y);
    return ANDROID_REFERENCE_SCREEN.x / longer * (IsAndroidDeviceTall() ? ANDROID_DOWNSCALE_MULTIPLIER : 1);
}

}
