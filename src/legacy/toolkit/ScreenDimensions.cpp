#include "legacy/toolkit/ScreenDimensions.h"

#include "engine/Game.h"
#include "gameflow/GameManager.h"

#include <algorithm>

namespace GameFlow {

namespace {

constexpr float ANDROID_REFERENCE_SCREEN = 2272;  // The long side of the screen all of this was drawn for.
constexpr float ANDROID_DOWNSCALE_RATIO = 1.9f;
constexpr float ANDROID_DOWNSCALE_MULTIPLIER = 1.1f;

Vec2 GetPixels() {
    return Game::Get().screen.size;
}

int ToEvenUnits(float pixels) {
    const float density = GameManager::RetinaMultiplier / 2.f;
    const int units = int(density * (ScreenDimensions::AndroidScreenMultiplier() * pixels));
    return units + units % 2;
}

}

int ScreenDimensions::Width() {
    return ToEvenUnits(GetPixels().x);
}

int ScreenDimensions::Height() {
    return ToEvenUnits(GetPixels().y);
}

bool ScreenDimensions::IsAndroidDeviceTall() {
    const auto [shortSide, longSide] = std::minmax({GetPixels().x, GetPixels().y});
    return shortSide * ANDROID_DOWNSCALE_RATIO <= longSide;
}

float ScreenDimensions::AndroidScreenMultiplier() {
    const float multiplier = ANDROID_REFERENCE_SCREEN / std::max(GetPixels().x, GetPixels().y);
    return IsAndroidDeviceTall() ? multiplier * ANDROID_DOWNSCALE_MULTIPLIER : multiplier;
}

}
