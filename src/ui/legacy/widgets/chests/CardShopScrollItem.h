#pragma once

#include "progress/UpgradeCardInfo.h"

namespace GameFlow {

class SimpleButton;
class TweenScale;

/// An offer of cards for a tank or a weapon.
class CardShopScrollItem : public Component {
    FIELDS(CardShopScrollItem, Component, getButton, tweenScale, cardHeaderLabel, cardNumberTopLabel,
           coinsLabel, gemsLabel, cardTankSprite, cardWeaponSprite, claimedGO, coinsGO, gemsGO)

public:
    static constexpr const char* OPEN_PREFIX = "x";

    Ref<SimpleButton> getButton;
    Ref<TweenScale> tweenScale;
    Ref<Text> cardHeaderLabel;
    Ref<Text> cardNumberTopLabel;
    Ref<Text> coinsLabel;
    Ref<Text> gemsLabel;
    Ref<Sprite> cardTankSprite;
    Ref<Sprite> cardWeaponSprite;

    // Only one of these is visible: the sign that the cards are sold, or the price in coins or gems.
    Ref<SceneObject> claimedGO;
    Ref<SceneObject> coinsGO;
    Ref<SceneObject> gemsGO;

    void Init(const UpgradeCardInfo& info);
    void Hide();

    void OnCreate() override;

private:
    void Refresh();
    void InitItemValues();
    void ChangeCardState();
    void GetButton_OnClick();

    UpgradeCardInfo _currentInfo;
};

}
