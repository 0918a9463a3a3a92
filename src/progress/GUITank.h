#pragma once

#include "foundation/GameFlow.h"
#include "progress/WeaponUpgradeInfo.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class TankStoreItem;

/// How a tank is obtained.
NAMED_ENUM(TankShopType, int, None = 0, Usual = 1, Premium = 2, Special = 3, Unique = 4)

/// A tank as the garage and the shop know it. A part .Listing of its template.
class GUITank : public Component {
    FIELDS(GUITank, Component, type, drawing, buyType, enoughCardsForLevel, tankBackgroundSpriteName)

public:
    TankType type{};
    std::string drawing;  ///< Its skeleton, and the end of the names of its pictures.
    TankShopType buyType = TankShopType::Usual;
    UpgradeTable enoughCardsForLevel;
    std::string tankBackgroundSpriteName = "card-yellow";  ///< Of its cards.

    std::string GetTankName() const;  ///< The key of the text.
    std::string GetTankNameLocalization() const;
    std::string GetTankDescriptionLocalization() const;
    std::string GetTankSpriteName() const { return "tank-" + drawing; }
    std::string GetTankSmallIconSpriteName() const { return "tank-" + drawing + "-small"; }
    std::string GetNameTankForAnalytics() const;

    /// The tank that the garage shows: "AbramsTank.InGarage" for Abrams.
    const SceneObject& GetGarageTankTemplate() const;

    /// Starts the TankEffectsSettings of its object, if it has any, for a window that shows it.
    void CreateStaticEffects(Layer layer, int orderInLayer, std::vector<Ref<SceneObject>>* tankEffects) const;

    /// What the player pays for it in the garage, or null.
    const TankStoreItem* GetTankStoreItem() const;
    int GetPriceInCoins() const;
    bool IsBought() const;
    bool IsOpenTank() const;  ///< The player may drive it.

    int GetMaxAvailableLevel() const { return int(enoughCardsForLevel.size()); }
    bool IsMaxLevel() const;
    int GetAllCardCount() const { return CountCards(enoughCardsForLevel); }

    /// How many cards the player still needs for all levels; below zero if there are more than that.
    int GetEnoughCardsForRemainingUpgrade() const;
    WeaponUpgradeInfo GetUpgradeInfoByLevel(int level) const {
        return FindUpgrade(enoughCardsForLevel, level);
    }
};

}
