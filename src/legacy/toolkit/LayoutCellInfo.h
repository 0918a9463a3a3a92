#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Rect.h"

namespace GameFlow {

NAMED_ENUM(GUILayouterType, int, Horizontal = 0, Vertical = 1)

/// The edge of a cell at which its content lies.
NAMED_ENUM(AnchorType, int, Top = 0, Bottom = 1, Left = 2, Right = 3, Center = 4)

/// Describes the cell of a layout to an ILayoutCellHandler.
struct LayoutCellInfo {
    GUILayouterType type = GUILayouterType::Horizontal;
    AnchorType anchor = AnchorType::Center;
    engine::Rect cellRect;  ///< See GUILayoutCell::GetReceivedRect.
};

/// A component that adapts to the cell of a layout.
class ILayoutCellHandler {
public:
    virtual ~ILayoutCellHandler() = default;
    virtual void RepositionForCell(const LayoutCellInfo& cell) = 0;
};

}
