#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class SimpleButton;

/// The base class of components that open the popup of a currency when its counter is clicked.
class CurrencyControllerBase : public Component {
    FIELDS(CurrencyControllerBase, Component, button)

public:
    Ref<SimpleButton> button;  ///< The counter's button. If not set, the button of the same object is used.

    void OnCreate() override;
    virtual void ShowPopup() {}
};

}
