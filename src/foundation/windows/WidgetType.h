#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The type of a window in analytics reports. Popups of type None aren't reported.
NAMED_ENUM(WidgetType, int, None = 0, Window = 1, Popup = 2)

/// Never created.
struct WidgetTypeOrderPair {
    WidgetType type = WidgetType::None;
    WidgetType GetType() const { return type; }
};

}
