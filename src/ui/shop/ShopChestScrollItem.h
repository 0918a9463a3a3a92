#pragma once

#include "progress/ChestInfo.h"
#include "ui/shop/ShopScrollItem.h"

namespace GameFlow {

/// A kind of chest on the counter of the shop: one or several for gems, until the player has some to open.
class ShopChestScrollItem : public ShopScrollItem {
    FIELDS(ShopChestScrollItem, ShopScrollItem, background, headerLabel, chestIcon, buyPanel,
           buyOneByGemsButton, buyManyByGemsButton, buyMultiplyText, openPanel, openTextMesh, lockPanel,
           delayBetweenPurchases, affordableLook, expensiveLook)

public:
    Ref<Sprite> background;
    Ref<Text> headerLabel;
    Ref<SkeletonAnimation> chestIcon;

    // One of these is shown.
    Ref<SceneObject> buyPanel;
    Ref<SceneObject> openPanel;
    Ref<SceneObject> lockPanel;  ///< There is nothing left to upgrade.

    Ref<ButtonWithText> buyOneByGemsButton;
    Ref<ButtonWithText> buyManyByGemsButton;
    Ref<Text> buyMultiplyText;  ///< How many these are.
    Ref<Text> openTextMesh;     ///< How many the player has.
    std::string affordableLook = "purple";
    std::string expensiveLook = "off";
    float delayBetweenPurchases = 0.5;  ///< Seconds.

    void Init(const ChestInfo& chest);
    void RefreshCountOfAvailableChests();

    bool IsEnoughGemsToByOne() const;
    bool IsEnoughGemsToByMany() const;

    void OnCreate() override;
    void OnDestroy() override;

protected:
    void GetButton_OnClick() override;

private:
    bool IsLocked() const;
    void RefreshPrices();
    void Buy(int price, int count);
    void BuyChest(int price, int count);

    ChestInfo _currentChest;
    bool _purchaseInProgress = false;
};

}
