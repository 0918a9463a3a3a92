#pragma once

#include "foundation/GameFlow.h"
#include "legacy/toolkit/LayoutCellInfo.h"

namespace engine {
class BoxCollider;
class Rectangle;
}

namespace GameFlow {

class GUILayoutCell;

// Things that fit themselves into the cell of a GUILayouter. Most need nothing of this: drawings, words and
// what takes touches fill their Rectangle by themselves.

/// Lets a button take touches in more or less room than its cell has, or all over another cell.
class GUICellColliderSetter : public Component, public ILayoutCellHandler {
    FIELDS(GUICellColliderSetter, Component, rePositionPlace, settedCollider, sizeMultiplier)

public:
    Ref<GUILayoutCell> rePositionPlace;  ///< The other cell, or none.
    Ref<Rectangle> settedCollider;       ///< Unless set, that of its object.
    float sizeMultiplier = 1;

    void RepositionForCell(const LayoutCellInfo& cell) override;
};

/// The same with a factor for each side.
class ColliderResizer : public Component, public ILayoutCellHandler {
    FIELDS(ColliderResizer, Component, settedCollider, xCoof, yCoof)

public:
    Ref<Rectangle> settedCollider;  ///< Unless set, that of its object.
    float xCoof = 1;
    float yCoof = 1;

    void RepositionForCell(const LayoutCellInfo& cell) override;
};

/// Makes a box that things bump into as large as its cell, or lays it over another cell.
class Collider2dSetter : public Component, public ILayoutCellHandler {
    FIELDS(Collider2dSetter, Component, rePositionPlace, settedCollider)

public:
    Ref<GUILayoutCell> rePositionPlace;  ///< The other cell, or none.
    Ref<BoxCollider> settedCollider;     ///< Unless set, that of its object.

    void RepositionForCell(const LayoutCellInfo& cell) override;
};

/// Scales a drawing or a shape that has a size of its own until it fits into the cell.
class GUIMesh : public Component, public ILayoutCellHandler {
    FIELDS(GUIMesh, Component, meshRenderer, isUniformScale)

public:
    Ref<Drawable> meshRenderer;  ///< Unless set, that of its object.
    bool isUniformScale = true;  ///< It keeps its proportions.

    void RepositionForCell(const LayoutCellInfo& cell) override;
};

/// Only a mark for designers, on a layout that changes while it is seen.
class GUILayoutUpdater : public Component {
    FIELDS(GUILayoutUpdater, Component)
};

}
