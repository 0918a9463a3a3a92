#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class GUILayoutCell;
class GUILayouter;

/// Makes a cell of a GUILayouter as wide as the number in it. In a canvas, a Text in a Row does this.
class GUINumbersFlexibleCell : public Component {
    FIELDS(GUINumbersFlexibleCell, Component, textMesh, charWidth, maxTextLenght, textCell, layouter,
           generalLayouter, generalCell, additiveElements)

public:
    Ref<Text> textMesh;
    float charWidth = 21;
    float maxTextLenght = 10;  ///< The most digits for which the cell makes room.
    Ref<GUILayoutCell> textCell;
    Ref<GUILayouter> layouter;

    // The layout of generalCell, which contains the number and the elements beside it. Both may be null.
    Ref<GUILayouter> generalLayouter;
    Ref<GUILayoutCell> generalCell;
    std::vector<Ref<GUILayoutCell>> additiveElements;

    void RefreshCellSize(const std::string& text);
    void RefreshCellSize() { InitializeCellSize(); }
    void InitializeCellSize();

protected:
    virtual float GetSizeBeside() const;  ///< Width of the other elements in generalCell.
};

}
