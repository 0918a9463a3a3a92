#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace engine {

class Font;

/// A part of a text with a single font and direction.
struct TextRun {
    const Font* font;
    // Indices of the first byte, and after the last one.
    std::uint32_t start;
    std::uint32_t end;
    /// Odd for text from right to left, as in Hebrew. Text within it that runs the other way has one more.
    int level;
};

/// Splits a text into runs. Letters without a direction, such as spaces and brackets, take the direction of
/// their neighbours. Letters that the preferred font lacks get one of its fallbacks.
std::vector<TextRun> SplitIntoRuns(const std::string& text, const Font& preferred);

}
