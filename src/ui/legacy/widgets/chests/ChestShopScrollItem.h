#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class SimpleButton;
class TweenPosition;
class TweenScale;

/// Something on the counter of the older shop, with one button.
class ChestShopScrollItem : public Component {
    FIELDS(ChestShopScrollItem, Component, getButton, headerTextMesh, tweenScale, tweenPosition)

public:
    Ref<SimpleButton> getButton;
    Ref<Text> headerTextMesh;
    Ref<TweenScale> tweenScale;
    Ref<TweenPosition> tweenPosition;

    void Hide();
    void MoveTo(const Vec3& endPosition);

    void OnCreate() override;

protected:
    virtual void GetButton_OnClick() {}
};

}
