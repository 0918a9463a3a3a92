#pragma once

#include "legacy/toolkit/numbers/GUINumbersFlexibleCell.h"

#include <limits>

namespace GameFlow {

/// Keeps the picture beside a number close to it. Call RefreshCellSize after changing the text.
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
