#pragma once

#include "foundation/windows/UiGeneralWidget.h"

namespace GameFlow {

/// Creates a window before it is needed, so that it can open without a delay.
class WidgetLoader : public Component {
    FIELDS(WidgetLoader, Component, widget)

public:
    Template<UiGeneralWidget> widget;

    void OnStart() override;
};

}
