#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Base of windows and parts of windows that can be shown and hidden.
class WidgetBase : public Component {
    FIELDS(WidgetBase, Component)

public:
    Event<WidgetBase&> OnShow;
    Event<WidgetBase&> OnHide;

    virtual void Show();
    virtual void Hide();
    virtual void SetActiveWidget(bool active) = 0;
};

}
