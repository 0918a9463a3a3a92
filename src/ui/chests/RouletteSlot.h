#pragma once

#include "foundation/windows/animations/FromToScaleAnimation.h"
#include "progress/RouletteReward.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

class UpgradeCard;

/// A slot on the belt of RoulettePopup with a prize: a card, or coins or gems.
class RouletteSlot : public Component {
    FIELDS(RouletteSlot, Component, cardState, currencyState, currencyIcon, currencyCountLabel,
           scaleAnimation)

public:
    Ref<UpgradeCard> cardState;
    Ref<SceneObject> currencyState;
    Ref<Sprite> currencyIcon;
    Ref<Text> currencyCountLabel;
    Ref<FromToScaleAnimation> scaleAnimation;  ///< Makes the slot grow if its prize is won.

    bool IsWinnerSlot = false;

    const RouletteReward& GetCurrentRewardInfo() const { return _currentReward; }
    engine::Rectangle& GetRectTransform() const;
    engine::Rectangle& GetSlotRectTransform() const { return GetRectTransform(); }

    void InitSlot(const RouletteReward& reward);
    void DeinitSlot();  ///< Resets the slot when the chest is closed.

    void HideSlot();  ///< Hides the prize, but keeps the empty slot on the belt.

private:
    RouletteReward _currentReward;
};

}
