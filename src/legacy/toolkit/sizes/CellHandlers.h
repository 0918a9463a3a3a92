#pragma once

#include "foundation/GameFlow.h"
#include "legacy/toolkit/LayoutCellInfo.h"

namespace engine {
class BoxCollider;
class Rectangle;
}

namespace GameFlow {

class GUILayoutCell;

// Components that adapt something to the cell of a GUILayouter: what a field names, or else what is on the
// same object. Most objects need none, since drawings, texts and touch areas fill their Rectangle anyway.

/// Makes the area that takes touches larger or smaller than the cell, or puts it over another cell.
class GUICellColliderSetter : public Component, public ILayoutCellHandler {
    FIELDS(GUICellColliderSetter, Component, rePositionPlace, settedCollider, sizeMultiplier)

public:
    Ref<GUILayoutCell> rePositionPlace;  ///< The other cell. May be null.
    Ref<Rectangle> settedCollider;
    float sizeMultiplier = 1;

    void RepositionForCell(const LayoutCellInfo& cell) override;
};

/// Sets the area that takes touches to the size of the cell, times xCoof and yCoof.
class ColliderResizer : public Component, public ILayoutCellHandler {
    FIELDS(ColliderResizer, Component, settedCollider, xCoof, yCoof)

public:
    Ref<Rectangle> settedCollider;
    float xCoof = 1;
    float yCoof = 1;

    void RepositionForCell(const LayoutCellInfo& cell) override;
};

/// Makes a BoxCollider as large as its cell, or puts it over another cell.
class Collider2dSetter : public Component, public ILayoutCellHandler {
    FIELDS(Collider2dSetter, Component, rePositionPlace, settedCollider)

public:
    Ref<GUILayoutCell> rePositionPlace;  ///< The other cell. May be null.
    Ref<BoxCollider> settedCollider;

    void RepositionForCell(const LayoutCellInfo& cell) override;
};

/// Scales a drawing or a shape until it fits into the cell.
class GUIMesh : public Component, public ILayoutCellHandler {
    FIELDS(GUIMesh, Component, meshRenderer, isUniformScale)

public:
    Ref<Drawable> meshRenderer;
    bool isUniformScale = true;  ///< If true, the drawing keeps its proportions.

    void RepositionForCell(const LayoutCellInfo& cell) override;
};

/// Does nothing. Marks a layout that changes while it is visible, for designers.
class GUILayoutUpdater : public Component {
    FIELDS(GUILayoutUpdater, Component)
};

}
