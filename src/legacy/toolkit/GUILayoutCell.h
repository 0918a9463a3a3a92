#pragma once

#include "foundation/GameFlow.h"
#include "legacy/toolkit/LayoutCellInfo.h"

namespace GameFlow {

/// A cell's size is a length, a weight by which flexible cells share the rest, or a share of the whole
/// length.
NAMED_ENUM(GUILayoutCellType, int, FixedSize = 0, Flexible = 1, RelativeFixedSize = 2)

/// A child of a GUILayouter, which sets its size and place.
class GUILayoutCell : public Component {
    FIELDS(GUILayoutCell, Component, type, _sizeValue, cellContentAnchor, layoutHandlerObjects)

public:
    GUILayoutCellType type = GUILayoutCellType::FixedSize;
    AnchorType cellContentAnchor = AnchorType::Center;
    /// Objects that adapt to the cell. Each needs an ILayoutCellHandler.
    std::vector<Ref<SceneObject>> layoutHandlerObjects;

    float GetSizeValue() const { return _sizeValue; }
    /// Doubles a FixedSize length if Retina::isOn is set, for drawings of double size.
    void SetSizeValue(float value);
    void SetFixedSizeValue(float value);  ///< Sets exactly this value.

    /// Needs the length of the layout, the rest for flexible cells, and the sum of their weights.
    float GetLength(float whole, float spare, float weights) const;

    /// The area that the layout last gave to the cell. In a horizontal layout, x is measured from its
    /// beginning and y from its middle; in a vertical one, the other way round.
    const Rect& GetReceivedRect() const { return _received.cellRect; }
    GUILayouterType GetReceivedType() const { return _received.type; }

    /// Finds the ILayoutCellHandlers of layoutHandlerObjects. If an object has none, logs a warning and adds
    /// "(NOT_FOUND_HANDLERS)" to the name of the cell.
    void InitHandlerObjects();

    /// The next layout finds the handlers again. Must be called after layoutHandlerObjects has changed.
    void ResetLayoutHandlers() { _layoutHandlers.clear(); }

    /// Sets the area of the cell. Called by the layout.
    void Reposition(GUILayouterType layouterType, const Rect& rect);

    void OnCreate() override;

private:
    void MultiplyRetinaSize() { SetSizeValue(_sizeValue); }

    std::string _cachedName;  // Without "(NOT_FOUND_HANDLERS)".
    float _sizeValue = 0;
    std::vector<Ref<ILayoutCellHandler>> _layoutHandlers;
    LayoutCellInfo _received;
};

}
