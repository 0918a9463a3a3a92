#pragma once

#include "foundation/windows/animations/FromToScaleAnimation.h"
#include "progress/RouletteReward.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

class UpgradeCard;

/// A prize on the strip of a chest: a card, or coins or gems on a dark one.
class RouletteSlot : public Component {
    FIELDS(RouletteSlot, Component, cardState, currencyState, currencyIcon, currencyCountLabel,
           scaleAnimation)

public:
    Ref<UpgradeCard> cardState;
    Ref<SceneObject> currencyState;
    Ref<Sprite> currencyIcon;
    Ref<Text> currencyCountLabel;
    Ref<FromToScaleAnimation> scaleAnimation;  ///< When it has won.

    bool IsWinnerSlot = false;

    const RouletteReward& GetCurrentRewardInfo() const { return _currentReward; }
    engine::Rectangle& GetRectTransform() const;
    engine::Rectangle& GetSlotRectTransform() const { return GetRectTransform(); }

    void InitSlot(const RouletteReward& reward);
    void DeinitSlot();  ///< The chest is over.

    /// Leaves its place empty.
    void HideSlot();

private:
    RouletteReward _currentReward;
};

}
