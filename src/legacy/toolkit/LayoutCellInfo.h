#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Rect.h"

namespace GameFlow {

/// Whether cells stand side by side or one above the other.
NAMED_ENUM(GUILayouterType, int, Horizontal = 0, Vertical = 1)

/// Where a thing sits in its cell.
NAMED_ENUM(AnchorType, int, Top = 0, Bottom = 1, Left = 2, Right = 3, Center = 4)

/// The room that a layout gives to a thing.
struct LayoutCellInfo {
    GUILayouterType type = GUILayouterType::Horizontal;  ///< Of the layout.
    AnchorType anchor = AnchorType::Center;
    engine::Rect cellRect;  ///< As GUILayoutCell::GetReceivedRect.
};

/// A component that wants to fit itself into the cell of a layout.
class ILayoutCellHandler {
public:
    virtual ~ILayoutCellHandler() = default;
    virtual void RepositionForCell(const LayoutCellInfo& cell) = 0;
};

}
