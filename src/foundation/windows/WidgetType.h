#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What analytics calls a screen. Popups without a type are not reported.
NAMED_ENUM(WidgetType, int, None = 0, Window = 1, Popup = 2)

/// One place in a list that says which screens lie above others.
struct WidgetTypeOrderPair {
    WidgetType type = WidgetType::None;
    WidgetType GetType() const { return type; }
};

}
