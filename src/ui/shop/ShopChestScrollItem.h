#pragma once

#include "engine/core/Enum.h"
#include "progress/ChestInfo.h"
#include "ui/shop/ShopScrollItem.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

DECLARE_ENUM(ChestsType)

/// An item of the shop for one type of chest. The player buys one or several for gems, and opens them here.
class ShopChestScrollItem : public ShopScrollItem {
    FIELDS(ShopChestScrollItem, ShopScrollItem, background, headerLabel, buyPanel, buyOneByGemsButton,
           buyManyByGemsButton, buyMultiplyText, openPanel, openTextMesh, openChestTextMesh, lockPanel,
           delayBetweenPurchases, affordableLook, expensiveLook, buyEffectParent, effectParent,
           chestIdleEffects)

public:
    struct ChestVfx {
        FIELDS(ChestVfx, void, type, vfxPrefab)

        ChestsType type{};
        Template<SceneObject> vfxPrefab;
    };

    Ref<Sprite> background;
    Ref<Text> headerLabel;

    // Panels to buy chests, to open them, and for a locked chest. Only one is visible.
    Ref<SceneObject> buyPanel;
    Ref<SceneObject> openPanel;
    Ref<SceneObject> lockPanel;  ///< Says that the chest is locked because nothing is left to upgrade.

    Ref<ButtonWithText> buyOneByGemsButton;
    Ref<ButtonWithText> buyManyByGemsButton;
    Ref<Text> buyMultiplyText;  ///< Number of chests that buyManyByGemsButton buys.
    Ref<Text> openTextMesh;     ///< Number of chests that the player has.
    Ref<Text> openChestTextMesh;
    Ref<Rectangle> buyEffectParent;
    Ref<SceneObject> effectParent;
    std::vector<ChestVfx> chestIdleEffects;  ///< Played while the player has chests to open.
    std::string affordableLook = "purple";
    std::string expensiveLook = "off";
    float delayBetweenPurchases = 0.5;  ///< Seconds after a purchase until the player can buy again.

    void Init(const ChestInfo& chest);
    void RefreshCountOfAvailableChests();

    bool IsEnoughGemsToByOne() const;
    bool IsEnoughGemsToByMany() const;

    void OnCreate() override;

protected:
    void GetButton_OnClick() override;
    bool HasChest() const override;

private:
    bool IsLocked() const;
    void RefreshIdleEffect(bool isShown);
    void RefreshPrices();
    void Buy(int price, int count, const ButtonWithText& otherButton);
    void PlayBuyEffect(const ButtonWithText& button);
    void BuyChest(int price, int count);

    ChestInfo _currentChest;
    Ref<SceneObject> _activeChestIdleEffect;
    Ref<SceneObject> _activeBuyChestEffect;
    bool _purchaseInProgress = false;
};

}
