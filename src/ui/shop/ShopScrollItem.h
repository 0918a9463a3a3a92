#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class ButtonWithText;

/// The base class of the shop's items for chests.
class ShopScrollItem : public Component {
    FIELDS(ShopScrollItem, Component, getButton, chestIcon, hopPause)

public:
    Ref<ButtonWithText> getButton;
    Ref<SkeletonAnimation> chestIcon;
    float hopPause = 3;  ///< Seconds between two hops of a chest that can be opened.

    void OnCreate() override;
    void OnStart() override;

protected:
    virtual void GetButton_OnClick() {}
    virtual bool HasChest() const { return false; }

private:
    Task<> Hop();
};

}
