/*
 * Changes, writes out and measures colours whose channels are bytes. The setters take ints and
 * pass them through ToChannel, so values out of range are cut off rather than wrapped round.
 * Brightness and saturation start from the Extremes of red, green and blue, while hue works on the
 * integer channels; alpha plays no part in these three.
 */
#include "unused/extensions/ColorExtension.h"

#include "engine/core/Random.h"

#include <algorithm>
#include <cstdio>

namespace GameFlow {

using engine::Color;
using engine::Random;

namespace {

// A cast alone would turn 260 into 4; with the clamp it gives 255, and -5 gives 0.
std::uint8_t ToChannel(int value) {
    return std::uint8_t(std::clamp(value, 0, 255));
}

/// The largest and the smallest of a colour's red, green and blue, from 0 to 1.
struct Extremes {
    explicit Extremes(Color color)
        : max(float(std::max({color.red, color.green, color.blue})) / 255),
          min(float(std::min({color.red, color.green, color.blue})) / 255) {}
    // The order of the fields matters, because GetSaturation unpacks them as max, min.
    float max;
    float min;
};

}

Color ColorExtension::RandomColor() {
    const auto channel = [] { return std::uint8_t(Random::Range(0, 256)); };
    const std::uint8_t red = channel();
    const std::uint8_t green = channel();
    return {red, green, channel(), 255};
}

// The given colour is ignored, since all four channels are replaced.
Color ColorExtension::Set(Color, int r, int g, int b, int a) {
    return {ToChannel(r), ToChannel(g), ToChannel(b), ToChannel(a)};
}

Color ColorExtension::SetR(Color color, int value) {
    color.red = ToChannel(value);
    return color;
}

Color ColorExtension::SetG(Color color, int value) {
    color.green = ToChannel(value);
    return color;
}

Color ColorExtension::SetB(Color color, int value) {
    color.blue = ToChannel(value);
    return color;
}

Color ColorExtension::SetA(Color color, int value) {
    color.alpha = ToChannel(value);
    return color;
}

// Each channel is limited by itself, so a shift can alter the hue: 250, 100, 0 shifted by 20
// becomes 255, 120, 20.
Color ColorExtension::Shift(Color color, int shift) {
    return Set(color, color.red + shift, color.green + shift, color.blue + shift, color.alpha);
}

std::string ColorExtension::ToHex(Color color) {
    // Room for "#", eight hex digits and the closing zero.
    char text[10];
    std::snprintf(text, sizeof text, "#%02X%02X%02X%02X", color.red, color.green, color.blue, color.alpha);
    return text;
}

// Each channel is widened first, since a byte would be promoted to int, where alpha << 24 may not
// fit. Opaque red gives 0xFFFF0000.
std::uint32_t ColorExtension::ToUInt(Color color) {
    return std::uint32_t(color.alpha) << 24 | std::uint32_t(color.red) << 16 |
           std::uint32_t(color.green) << 8 | color.blue;
}

// The casts keep just the lowest eight bits, so no masks are needed.
Color ColorExtension::ToColor32(std::uint32_t number) {
    return {std::uint8_t(number >> 16), std::uint8_t(number >> 8), std::uint8_t(number),
            std::uint8_t(number >> 24)};
}

float ColorExtension::GetBrightness(Color color) {
    const Extremes extremes(color);
    return (extremes.max + extremes.min) / 2;
}

float ColorExtension::GetSaturation(Color color) {
    const auto [max, min] = Extremes(color);
    // This covers black and white too, where the division below would be 0 by 0.
    if (max == min)
        return 0;
    // For 255, 128, 128, max is 1 and min about 0.502. Their sum is above 1, so the range 0.498 is
    // divided by 2 - 1.502 = 0.498, which gives full saturation.
    return (max - min) / (max + min <= 1 ? max + min : 2 - max - min);
}

float ColorExtension::GetHue(Color color) {
    // Kept as an integer so that it can be compared exactly with the channels below.
    const int max = std::max({color.red, color.green, color.blue});
    const float range = float(max - std::min({color.red, color.green, color.blue}));
    if (range == 0)
        return 0;
    const float sixth = max == color.red     ? float(color.green - color.blue) / range
                        : max == color.green ? float(color.blue - color.red) / range + 2
                                             : float(color.red - color.green) / range + 4;
    // For 255, 0, 128, red is the largest and the sixth is -128 / 255, about -0.502. That is -30.1
    // degrees, which becomes 329.9.
    return sixth < 0 ? sixth * 60 + 360 : sixth * 60;
}

}
