#pragma once

#include "legacy/toolkit/numbers/GUINumbersFlexibleCell.h"

#include <limits>

namespace GameFlow {

/// For a price or a number of any length with a picture beside it: the picture stays close to the number.
/// Call RefreshCellSize after changing the text.
class PopupsNumbersFlexCell : public GUINumbersFlexibleCell {
    FIELDS(PopupsNumbersFlexCell, GUINumbersFlexibleCell, pictureCell)

public:
    Ref<GUILayoutCell> pictureCell;

    PopupsNumbersFlexCell() { maxTextLenght = std::numeric_limits<float>::max(); }

    void OnEnable() override { RefreshCellSize(); }

protected:
    float GetSizeBeside() const override;
};

}
