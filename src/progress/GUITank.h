#pragma once

#include "foundation/GameFlow.h"
#include "progress/WeaponUpgradeInfo.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class TankStoreItem;

/// How a tank is sold. Usual tanks cost coins. Every player has the Premium and Special tanks. Unique tanks
/// are left out of the lists of tanks.
NAMED_ENUM(TankShopType, int, None = 0, Usual = 1, Premium = 2, Special = 3, Unique = 4)

/// A tank as the garage and the shop list it. It is in the tank's template, under ".Listing".
class GUITank : public Component {
    FIELDS(GUITank, Component, type, drawing, buyType, enoughCardsForLevel, tankBackgroundSpriteName)

public:
    TankType type{};
    std::string drawing;  ///< Name of the animation, and part of the names of the pictures.
    TankShopType buyType = TankShopType::Usual;
    UpgradeTable enoughCardsForLevel;
    std::string tankBackgroundSpriteName = "card-yellow";

    std::string GetTankName() const;  ///< Returns the key of the tank's translated name.
    std::string GetTankNameLocalization() const;
    std::string GetTankDescriptionLocalization() const;
    std::string GetTankSpriteName() const { return "tank-" + drawing; }
    std::string GetTankSmallIconSpriteName() const { return "tank-" + drawing + "-small"; }
    std::string GetNameTankForAnalytics() const;

    /// Returns the template that the garage shows: "AbramsTank.InGarage" for Abrams.
    const SceneObject& GetGarageTankTemplate() const;

    /// Creates the effects that a tank with TankEffectsSettings always has in menus, such as candles.
    void CreateStaticEffects(Layer layer, int orderInLayer, std::vector<Ref<SceneObject>>* tankEffects) const;

    /// Returns the shop item with the price of the tank, or null if the garage doesn't sell it.
    const TankStoreItem* GetTankStoreItem() const;
    int GetPriceInCoins() const;
    bool IsBought() const;
    bool IsOpenTank() const;  ///< Whether the player can use the tank.

    int GetMaxAvailableLevel() const { return int(enoughCardsForLevel.size()); }
    bool IsMaxLevel() const;
    int GetAllCardCount() const { return CountCards(enoughCardsForLevel); }

    /// Number of cards that the player still needs for all levels. Negative if there are too many.
    int GetEnoughCardsForRemainingUpgrade() const;
    WeaponUpgradeInfo GetUpgradeInfoByLevel(int level) const {
        return FindUpgrade(enoughCardsForLevel, level);
    }
};

}
