#pragma once

#include "engine/core/Color.h"
#include "engine/core/Type.h"

#include <vector>

namespace GameFlow {

/// Colours and opacities that blend into each other. Each has a position from 0 to 1, called time:
///
///     gradientColors: {colorKeys: [[0, FFC928], [1, FF6B4A]], alphaKeys: [[0, 1], [1, 0]]}
struct Gradient {
    FIELDS(Gradient, void, colorKeys, alphaKeys)

    struct ColorKey {
        FIELDS(ColorKey, void, time, color)
        float time = 0;
        engine::Color color;
    };
    struct AlphaKey {
        FIELDS(AlphaKey, void, time, alpha)
        float time = 0;
        float alpha = 1;
    };

    std::vector<ColorKey> colorKeys = {{0, {}}, {1, {}}};  ///< Sorted by time, like alphaKeys.
    std::vector<AlphaKey> alphaKeys;                       ///< If empty, all colours are opaque.

    engine::Color Evaluate(float time) const;

    /// Returns the times of all keys, sorted.
    std::vector<float> GetPortions() const;
};

}
