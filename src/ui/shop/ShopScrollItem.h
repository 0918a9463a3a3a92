#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class ButtonWithText;

/// A column of the shop with something that can be opened.
class ShopScrollItem : public Component {
    FIELDS(ShopScrollItem, Component, getButton, chestIcon, hopPause)

public:
    Ref<ButtonWithText> getButton;
    Ref<SkeletonAnimation> chestIcon;
    float hopPause = 3;  ///< Seconds from one hop to the next, as long as there is a chest to open.

    void OnCreate() override;
    void OnStart() override;

protected:
    virtual void GetButton_OnClick() {}
    virtual bool HasChest() const { return false; }

private:
    Task<> Hop();
};

}
