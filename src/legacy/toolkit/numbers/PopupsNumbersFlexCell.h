#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class GUILayoutCell;
class GUILayouter;

/// Gives a price or a count as much room as it has digits, and keeps the picture beside it close. Whoever
/// changes the text calls RefreshCellSize.
class PopupsNumbersFlexCell : public Component {
    FIELDS(PopupsNumbersFlexCell, Component, textMesh, charWidth, cell, layouter, pictureCell, generalCell,
           generalLayouter)

public:
    Ref<Text> textMesh;
    float charWidth = 21;
    Ref<GUILayoutCell> cell;
    Ref<GUILayouter> layouter;
    Ref<GUILayoutCell> pictureCell;

    // What is around both, or nothing.
    Ref<GUILayoutCell> generalCell;
    Ref<GUILayouter> generalLayouter;

    void RefreshCellSize();

    void OnEnable() override { RefreshCellSize(); }
};

}
