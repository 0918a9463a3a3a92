#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Rect.h"

namespace GameFlow {

/// Whether the cells of a layout are side by side or one above the other.
NAMED_ENUM(GUILayouterType, int, Horizontal = 0, Vertical = 1)

/// The edge of a cell at which its content lies.
NAMED_ENUM(AnchorType, int, Top = 0, Bottom = 1, Left = 2, Right = 3, Center = 4)

/// Describes the cell of a layout to an ILayoutCellHandler.
struct LayoutCellInfo {
    GUILayouterType type = GUILayouterType::Horizontal;
    AnchorType anchor = AnchorType::Center;
    engine::Rect cellRect;  ///< The area of the cell. See GUILayoutCell::GetReceivedRect.
};

/// A component that adapts to the cell of a layout.
class ILayoutCellHandler {
public:
    virtual ~ILayoutCellHandler() = default;
    virtual void RepositionForCell(const LayoutCellInfo& cell) = 0;
};

}
