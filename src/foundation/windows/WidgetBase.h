#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Something of the interface that can be shown and hidden as a whole.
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
