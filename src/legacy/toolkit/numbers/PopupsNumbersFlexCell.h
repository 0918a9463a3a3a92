#pragma once

#include "legacy/toolkit/numbers/GUINumbersFlexibleCell.h"

#include <limits>

namespace GameFlow {

/// The same for a price or a count of any length, which keeps the picture beside it close, whatever room that
/// has. Whoever changes the text calls RefreshCellSize.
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
