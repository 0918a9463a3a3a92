#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Vec3.h"

namespace GameFlow {

/// How much larger than usual the screen is, by its width, its height, or the larger or smaller of both.
NAMED_ENUM(SizeFactor, int, One = 0, MaxFactor = 1, MinFactor = 2, TwoFactor = 3, HeightFactor = 4,
           WidthFactor = 5, MirrorTwoFactor = 6, OnlyWidhtFactor = 7, OnlyHeightFactor = 8)

/// To how many digits after the point a number is rounded.
NAMED_ENUM(RoundFloatEnum, int, DontRoundFloat = -1, RoundToInteger = 0, RoundTo1DiginAfterPoint = 1,
           RoundTo2DiginAfterPoint = 2, RoundTo3DiginAfterPoint = 3, RoundTo4DiginAfterPoint = 4)

/// Brings positions and sizes that were written for the usual screen to this one.
class SizeHelper {
public:
    /// By width and height, as the screen was when somebody asked first.
    static engine::Vec2 GetFactors();

    /// Only changes x and y.
    static engine::Vec3 RecalculateByFactor(const engine::Vec3& vector, SizeFactor factor);
    static engine::Vec3 RecalculatePosition(const engine::Vec3& position, SizeFactor factor,
                                            RoundFloatEnum rounding);

    /// Halves go away from zero.
    static float RoundFloat(float value, RoundFloatEnum rounding);
};

}
