#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace engine {

class Font;

/// A run: a part of a text with a single font and direction.
struct TextRun {
    const Font* font;
    std::uint32_t start;  // Index of the run's first byte.
    /// Index after the run's last byte.
    std::uint32_t end;
    /// The level of the run: odd for text from right to left, as in Hebrew and Arabic. Text that runs the
    /// other way within it has the next higher level.
    int level;
};

/// Splits a text into runs. Letters without a direction, such as spaces and brackets, take the direction of
/// their neighbours. Letters that the preferred font lacks get one of its fallbacks.
std::vector<TextRun> SplitIntoRuns(const std::string& text, const Font& preferred);

}
