#pragma once

#include "legacy/toolkit/numbers/GUINumbersFlexibleCell.h"

#include <limits>

namespace GameFlow {

/// Makes the cell of a number as wide as the number, so that the picture beside it stays close. Call
/// RefreshCellSize after changing the text.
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
