#pragma once

#include "foundation/GameFlow.h"
#include "legacy/toolkit/LayoutCellInfo.h"

namespace GameFlow {

/// What the size of a cell means: a length, a share of the spare room, or a share of the whole room.
NAMED_ENUM(GUILayoutCellType, int, FixedSize = 0, Flexible = 1, RelativeFixedSize = 2)

/// A child of a GUILayouter, which gives it its size and place. What is below it is laid out inside.
class GUILayoutCell : public Component {
    FIELDS(GUILayoutCell, Component, type, _sizeValue, cellContentAnchor, layoutHandlerObjects)

public:
    GUILayoutCellType type = GUILayoutCellType::FixedSize;
    AnchorType cellContentAnchor = AnchorType::Center;
    std::vector<Ref<SceneObject>> layoutHandlerObjects;  ///< Each has an ILayoutCellHandler.

    float GetSizeValue() const { return _sizeValue; }
    void SetSizeValue(float value);       ///< With Retina a length is doubled,
    void SetFixedSizeValue(float value);  ///< and here it is not.

    /// How long it is in a layout of some length, where the flexible cells share the spare room.
    float GetLength(float whole, float spare, float weights) const;

    /// Where it was put last: along the layout counted from its beginning, and across from its middle.
    const Rect& GetReceivedRect() const { return _received.cellRect; }
    GUILayouterType GetReceivedType() const { return _received.type; }

    /// Finds the handlers of the objects above, and reports objects without one.
    void InitHandlerObjects();

    /// Whoever changes the list calls this: they are found again at the next layout.
    void ResetLayoutHandlers() { _layoutHandlers.clear(); }

    /// Called by the layout.
    void Reposition(GUILayouterType layouterType, const Rect& rect);

    void OnCreate() override;

private:
    void MultiplyRetinaSize() { SetSizeValue(_sizeValue); }

    std::string _cachedName;  // That of its object, without a complaint.
    float _sizeValue = 0;
    std::vector<Ref<ILayoutCellHandler>> _layoutHandlers;
    LayoutCellInfo _received;
};

}
