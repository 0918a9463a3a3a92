/*
 * Writes the amount into the label, derives the cell's width from the text length, and updates the
 * layout last so that it uses the new width.
 */
#include "ui/legacy/ShowAmount.h"

#include "legacy/toolkit/ScreenDimensions.h"

#include <algorithm>

namespace GameFlow {

void ShowAmount(int amount, Text& label, GUILayoutCell& cell, GUILayouter& layouter,
                const GUILayoutCell& room, int fewestDigits, int mostDigits) {
    constexpr float DigitWidth = 15;
    constexpr float IconWidth = 100;
    const std::string text = std::to_string(amount);
    label.SetText(text);
    // With the default limits, 250 has 3 characters but gets room for 4: 4 * 15 + 100 = 160 layout
    // pixels.
    const int digits = std::clamp(int(text.size()), fewestDigits, mostDigits);
    const float width = (float(digits) * DigitWidth + IconWidth) * LayoutPixel;
    // The greatest possible width of the cell, or 0 before the first layout.
    const float most = room.GetReceivedRect().width;
    cell.SetSizeValue(most > 0 ? std::min(width, most) : width);
    layouter.UpdateLayout();
}

}
