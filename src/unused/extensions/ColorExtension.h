#pragma once

#include "engine/core/Color.h"

#include <cstdint>
#include <string>

namespace GameFlow {

/// Questions about colours, and colours that differ a little from others.
class ColorExtension {
public:
    static engine::Color RandomColor();  ///< Opaque.

    // The colour with other channels.
    static engine::Color Set(engine::Color, int r, int g, int b, int a);
    static engine::Color SetR(engine::Color color, int value);
    static engine::Color SetG(engine::Color color, int value);
    static engine::Color SetB(engine::Color color, int value);
    static engine::Color SetA(engine::Color color, int value);

    /// Lighter by so much in each channel, or darker.
    static engine::Color Shift(engine::Color color, int shift);

    static std::string ToHex(engine::Color color);  ///< "#FF0080FF": red, green, blue, alpha.

    // As one number: alpha, red, green, blue.
    static std::uint32_t ToUInt(engine::Color color);
    static std::int32_t ToInt(engine::Color color) { return std::int32_t(ToUInt(color)); }
    static engine::Color ToColor32(std::uint32_t number);

    static float GetBrightness(engine::Color color);  ///< From 0 to 1, like the saturation.
    static float GetSaturation(engine::Color color);
    static float GetHue(engine::Color color);  ///< Degrees: red is 0, green 120, blue 240 and grey 0.
};

using Color32Extension = ColorExtension;

}
