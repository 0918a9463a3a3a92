/*
 * Sizes textCell by the length of the text and then updates its layouter, so that, if both
 * generalLayouter and generalCell are set, the outer cell can take that width plus GetSizeBeside
 * before its own layout is updated.
 */
#include "legacy/toolkit/numbers/GUINumbersFlexibleCell.h"

#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUILayouter.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GUINumbersFlexibleCell)

void GUINumbersFlexibleCell::RefreshCellSize(const std::string& text) {
    textMesh->SetText(text);
    InitializeCellSize();
}

void GUINumbersFlexibleCell::InitializeCellSize() {
    // With the default values, 12 characters count as 10 and give 10 * 21 = 210.
    textCell->SetSizeValue(std::min(float(textMesh->GetText().size()), maxTextLenght) * charWidth);
    layouter->UpdateLayout();
    if (!generalLayouter || !generalCell)
        return;
    generalCell->SetFixedSizeValue(textCell->GetSizeValue() + GetSizeBeside());
    generalLayouter->UpdateLayout();
}

float GUINumbersFlexibleCell::GetSizeBeside() const {
    float size = 0;
    for (const auto& element : additiveElements)
        size += element->GetSizeValue();
    return size;
}

}
