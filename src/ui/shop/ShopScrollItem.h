#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class ButtonWithText;

/// A column of the shop with something that can be opened.
class ShopScrollItem : public Component {
    FIELDS(ShopScrollItem, Component, getButton)

public:
    Ref<ButtonWithText> getButton;

    void OnCreate() override;

protected:
    virtual void GetButton_OnClick() {}
};

}
