#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class GUILayoutCell;
class GUILayouter;

/// Gives a number as much room as it has digits. On a canvas a Text in a Row does the same by itself; this is
/// for numbers in a GUILayouter.
class GUINumbersFlexibleCell : public Component {
    FIELDS(GUINumbersFlexibleCell, Component, textMesh, charWidth, maxTextLenght, textCell, layouter,
           generalLayouter, generalCell, additiveElements)

public:
    Ref<Text> textMesh;
    float charWidth = 21;
    float maxTextLenght = 10;  ///< Longer numbers get no more room.
    Ref<GUILayoutCell> textCell;
    Ref<GUILayouter> layouter;

    // The cell around the number and what stands beside it, or nothing.
    Ref<GUILayouter> generalLayouter;
    Ref<GUILayoutCell> generalCell;
    std::vector<Ref<GUILayoutCell>> additiveElements;

    void RefreshCellSize(const std::string& text);
    void RefreshCellSize() { InitializeCellSize(); }

protected:
    virtual float GetSizeBeside() const;  ///< Of what else lies in the cell around the number.

private:
    void InitializeCellSize();
};

}
