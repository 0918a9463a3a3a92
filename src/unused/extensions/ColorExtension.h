#pragma once

#include "engine/core/Color.h"

#include <cstdint>
#include <string>

namespace GameFlow {

class ColorExtension {
public:
    static engine::Color RandomColor();  ///< Opaque.

    // The colour with another red, green, blue or alpha. Values are limited to 0 to 255.
    static engine::Color Set(engine::Color, int r, int g, int b, int a);
    static engine::Color SetR(engine::Color color, int value);
    static engine::Color SetG(engine::Color color, int value);
    static engine::Color SetB(engine::Color color, int value);
    static engine::Color SetA(engine::Color color, int value);

    /// Adds a number to red, green and blue. Below 0, the colour gets darker.
    static engine::Color Shift(engine::Color color, int shift);

    /// Returns red, green, blue and alpha, such as "#FF0080FF".
    static std::string ToHex(engine::Color color);

    // A number consists of the bytes alpha, red, green and blue.
    static std::uint32_t ToUInt(engine::Color color);
    static std::int32_t ToInt(engine::Color color) { return std::int32_t(ToUInt(color)); }
    static engine::Color ToColor32(std::uint32_t number);

    static float GetBrightness(engine::Color color);  ///< From 0 to 1, like the saturation.
    static float GetSaturation(engine::Color color);
    /// The hue in degrees: red is 0, green 120 and blue 240. For grey, 0.
    static float GetHue(engine::Color color);
};

using Color32Extension = ColorExtension;

}
