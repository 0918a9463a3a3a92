/*
 * Connects an item's button to the virtual GetButton_OnClick and drives its texts, tweens and idle
 * effect. A class that overrides OnCreate has to call this one too, or taps on getButton won't
 * reach its GetButton_OnClick.
 */
#include "ui/legacy/widgets/chests/ChestShopScrollItem.h"

#include "battle/EffectManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "ui/legacy/widgets/ChestAnimation.h"

namespace GameFlow {

COMPONENT(ChestShopScrollItem)

void ChestShopScrollItem::OnCreate() {
    getButton->onClick.Add(
        this, [this] { GetButton_OnClick(); });
}

void ChestShopScrollItem::OnStart() {
    headerTextMesh->SetText(headerText);
    getButtonTextMesh->SetText(getButtonText);
}

void ChestShopScrollItem::SwitchIdleEffect(EffectType type, const ChestAnimation& chest) {
    // While an effect is held, another call with a type neither adds a second effect nor swaps the
    // first, so callers can repeat the call at each refresh.
    if (type != EffectType::None && !_activeChestIdleEffect)
        _activeChestIdleEffect = EffectManager::Instance().PlayEffectWith(type, *chest.effectTransform);
    else if (type == EffectType::None && _activeChestIdleEffect)
        _activeChestIdleEffect->Destroy();
}

void ChestShopScrollItem::ShowOpenButton(bool isShown) {
    // Read before SetActive, so that the tween plays only when the button appears. Going from 3
    // chests to 2 doesn't replay it.
    const bool wasShown = openLayouter->IsActiveSelf();
    openLayouter->SetActive(isShown);
    if (isShown && !wasShown && openButtonTweenScale)
        openButtonTweenScale->Restart();
}

void ChestShopScrollItem::Hide() {
    if (tweenScale)
        tweenScale->SetBeginState();
}

void ChestShopScrollItem::MoveTo(const Vec3& endPosition) {
    if (!tweenPosition)
        return;
    // The move begins where the item stands now. Both ends must be set before the tween is reset.
    tweenPosition->beginPosition = GetTransform().GetPosition();
    tweenPosition->endPosition = endPosition;
    tweenPosition->ResetTween();
    tweenPosition->SetEndState();
}

}
