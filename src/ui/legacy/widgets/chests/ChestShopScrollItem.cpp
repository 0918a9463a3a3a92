#include "ui/legacy/widgets/chests/ChestShopScrollItem.h"

#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

COMPONENT(ChestShopScrollItem)

void ChestShopScrollItem::OnCreate() {
    getButton->onClick.Add(
        this, [this] { GetButton_OnClick(); });
}

void ChestShopScrollItem::Hide() {
    if (tweenScale)
        tweenScale->SetBeginState();
}

void ChestShopScrollItem::MoveTo(const Vec3& endPosition) {
    if (!tweenPosition)
        return;
    tweenPosition->beginPosition = GetTransform().GetPosition();
    tweenPosition->endPosition = endPosition;
    tweenPosition->ResetTween();
    tweenPosition->SetEndState();
}

}
