#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class SimpleButton;

/// Makes a counter open the popup of its currency.
class CurrencyControllerBase : public Component {
    FIELDS(CurrencyControllerBase, Component, button)

public:
    Ref<SimpleButton> button;  ///< Unless set, that of its own object.

    void OnCreate() override;
    virtual void ShowPopup() {}
};

}
