#pragma once

#include "foundation/GameFlow.h"
#include "progress/WeaponUpgradeInfo.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class TankStoreItem;

/// The way in which a tank is sold. A Usual tank is bought for coins. A Unique one is left out of the lists
/// of tanks.
NAMED_ENUM(TankShopType, int, None = 0, Usual = 1, Premium = 2, Special = 3, Unique = 4)

/// A tank as the garage and the shop list it. It is in the tank's template, under ".Listing".
class GUITank : public Component {
    FIELDS(GUITank, Component, type, drawing, buyType, enoughCardsForLevel, tankBackgroundSpriteName)

public:
    TankType type{};
    /// Name of the tank's animation. The names of the tank's pictures contain it, too.
    std::string drawing;
    TankShopType buyType = TankShopType::Usual;
    UpgradeTable enoughCardsForLevel;
    std::string tankBackgroundSpriteName = "card-yellow";  ///< The background picture on cards for this tank.

    std::string GetTankName() const;  ///< Returns the key of the tank's translated name.
    std::string GetTankNameLocalization() const;
    std::string GetTankDescriptionLocalization() const;
    std::string GetTankSpriteName() const { return "tank-" + drawing; }
    std::string GetTankSmallIconSpriteName() const { return "tank-" + drawing + "-small"; }
    std::string GetNameTankForAnalytics() const;

    /// Returns the template that the garage shows: "AbramsTank.InGarage" for Abrams.
    const SceneObject& GetGarageTankTemplate() const;

    /// Creates the visual effects that the tank always has in menus, such as candles. Does nothing if the
    /// tank has no TankEffectsSettings.
    void CreateStaticEffects(Layer layer, int orderInLayer, std::vector<Ref<SceneObject>>* tankEffects) const;

    /// Returns the shop item with the price of the tank, or null if the garage doesn't sell it.
    const TankStoreItem* GetTankStoreItem() const;
    int GetPriceInCoins() const;
    bool IsBought() const;
    bool IsOpenTank() const;  ///< Whether the player can use the tank.

    int GetMaxAvailableLevel() const { return int(enoughCardsForLevel.size()); }
    bool IsMaxLevel() const;
    int GetAllCardCount() const { return CountCards(enoughCardsForLevel); }

    /// Returns how many more cards the player needs for all levels of the tank. Negative if the player has
    /// too many.
    int GetEnoughCardsForRemainingUpgrade() const;
    WeaponUpgradeInfo GetUpgradeInfoByLevel(int level) const {
        return FindUpgrade(enoughCardsForLevel, level);
    }
};

}
