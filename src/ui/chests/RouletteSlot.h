#pragma once

#include "foundation/windows/animations/FromToScaleAnimation.h"
#include "progress/RouletteReward.h"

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

    void InitSlot(const RouletteReward& reward);
    void DeinitSlot();  ///< The chest is over.

    /// Leaves its place empty.
    void HideSlot();
};

}
