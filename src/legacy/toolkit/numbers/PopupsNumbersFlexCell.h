#pragma once

#include "legacy/toolkit/numbers/GUINumbersFlexibleCell.h"

namespace GameFlow {

/// The same for a price or a count, which keeps the picture beside it close, whatever room that has. Whoever
/// changes the text calls RefreshCellSize.
class PopupsNumbersFlexCell : public GUINumbersFlexibleCell {
    FIELDS(PopupsNumbersFlexCell, GUINumbersFlexibleCell, pictureCell)

public:
    Ref<GUILayoutCell> pictureCell;

    void OnEnable() override { RefreshCellSize(); }

protected:
    float GetSizeBeside() const override;
};

}
