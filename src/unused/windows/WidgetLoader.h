#pragma once

#include "foundation/windows/UiGeneralWidget.h"

namespace GameFlow {

/// Makes a window before anybody asks for it, so that it opens at once.
class WidgetLoader : public Component {
    FIELDS(WidgetLoader, Component, widget)

public:
    Template<UiGeneralWidget> widget;

    void OnStart() override;
};

}
