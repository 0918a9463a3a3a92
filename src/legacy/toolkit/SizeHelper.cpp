#include "legacy/toolkit/SizeHelper.h"

#include "legacy/toolkit/GUIOrientationManager.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "legacy/toolkit/SizeHelperSettings.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

Vec2 SizeHelper::GetFactors() {
    static const Vec2 factors = [] {
        const SizeHelperSettings& base = SizeHelperSettings::Instance();
        auto [width, height] = std::minmax({base.baseWidth, base.baseHeight});
        if (GUIOrientationManager::GetCurrentRotationType() == GUILayouterRotationType::Landscape)
            std::swap(width, height);
        return Vec2{float(ScreenDimensions::GetWidth()) / float(width),
                    float(ScreenDimensions::GetHeight()) / float(height)};
    }();
    return factors;
}

Vec3 SizeHelper::RecalculateByFactor(const Vec3& vector, SizeFactor factor) {
    const auto scale = [&](float x, float y) { return Vec3{vector.x * x, vector.y * y, vector.z}; };
    const auto [width, height] = GetFactors();
    switch (factor) {
        case SizeFactor::One:
            break;
        case SizeFactor::MaxFactor:
            return scale(std::max(width, height), std::max(width, height));
        case SizeFactor::MinFactor:
            return scale(std::min(width, height), std::min(width, height));
        case SizeFactor::TwoFactor:
            return scale(width, height);
        case SizeFactor::HeightFactor:
            return scale(height, height);
        case SizeFactor::WidthFactor:
            return scale(width, width);
        case SizeFactor::MirrorTwoFactor:
            return scale(height, width);
        case SizeFactor::OnlyWidhtFactor:
            return scale(width, 1);
        case SizeFactor::OnlyHeightFactor:
            return scale(1, height);
    }
    return vector;
}

Vec3 SizeHelper::RecalculatePosition(const Vec3& position, SizeFactor factor, RoundFloatEnum rounding) {
    const Vec3 moved = RecalculateByFactor(position, factor);
    return {RoundFloat(moved.x, rounding), RoundFloat(moved.y, rounding), RoundFloat(moved.z, rounding)};
}

float SizeHelper::RoundFloat(float value, RoundFloatEnum rounding) {
    if (rounding == RoundFloatEnum::DontRoundFloat)
        return value;
    const float unit = std::pow(10.0f, float(rounding));
    return std::round(value * unit) / unit;
}

}
