/*
 * Looks up colour and opacity separately, because their keys may lie at different times, and joins
 * them in Evaluate. Both lookups search by halves and therefore need keys sorted by time.
 * GetPortions tells the meshes where they need points, so that blending between neighbouring
 * points reproduces the gradient.
 */
#include "legacy/toolkit/shapes/Gradient.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

namespace {

/// Returns the mix of the keys before and after a time. There must be at least one key.
template<typename Key, typename Mixer>
auto Blend(const std::vector<Key>& keys, float time, Mixer mix) {
    const auto after = std::ranges::upper_bound(keys, time, {}, &Key::time);
    // Outside the keys, the nearest one counts alone: with keys at 0.2 and 0.8, a time of 0.1
    // gives the first and 0.8 already gives the last.
    if (after == keys.begin() || after == keys.end())
        return mix(after == keys.begin() ? keys.front() : keys.back(), keys.back(), 0);
    const Key& before = *std::prev(after);
    // upper_bound finds a key strictly later than time, and before isn't later than it, so the
    // divisor is above zero even if two keys share a time.
    return mix(before, *after, (time - before.time) / (after->time - before.time));
}

}

engine::Color Gradient::Evaluate(float time) const {
    engine::Color color;
    if (!colorKeys.empty())
        color = Blend(colorKeys, time, [](const ColorKey& from, const ColorKey& to, float share) {
            return engine::Color::Mix(from.color, to.color, share);
        });
    if (!alphaKeys.empty())
        color =
            color.WithAlpha(Blend(alphaKeys, time, [](const AlphaKey& from, const AlphaKey& to, float share) {
                return std::lerp(from.alpha, to.alpha, share);
            }));
    return color;
}

std::vector<float> Gradient::GetPortions() const {
    std::vector<float> portions;
    for (const ColorKey& key : colorKeys)
        portions.push_back(key.time);
    for (const AlphaKey& key : alphaKeys)
        portions.push_back(key.time);
    std::ranges::sort(portions);
    // Colour and alpha keys may share a time, which would otherwise give a mesh strips without
    // width. unique only finds neighbours, so the sort must come first.
    portions.erase(std::ranges::unique(portions).begin(), portions.end());
    return portions;
}

}
