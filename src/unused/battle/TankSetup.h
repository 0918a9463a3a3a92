#pragma once

#include "engine/render/DrawingName.h"
#include "progress/GUITank.h"

namespace GameFlow {

class TankEffectsSettings;

/// The data of a tank that isn't in the game's list of tanks yet. Has the same fields as GUITank, but is read
/// from a settings file:
///
///     const auto teapot = Settings::Get().Read<TankSetup>("Teapot");
struct TankSetup {
    FIELDS(TankSetup, void, tankType, tankName, tankSpriteName, tankBackgroundSpriteName,
           tankBackgroundSprite, tankBigIconSpriteName, garageTankTemplate, levelCount, tankOfferAnimation,
           tankOfferIdleAnimationName, buyType, enoughCardsForLevel, tankStoreItem)

    TankType tankType{};
    std::string tankName;  ///< The key of the tank's name in the texts.
    std::string tankSpriteName;
    std::string tankBackgroundSpriteName;
    DrawingName tankBackgroundSprite;
    std::string tankBigIconSpriteName;
    Template<SceneObject> garageTankTemplate;
    int levelCount = 0;
    /// The Skeleton that is shown when the tank is offered for sale.
    std::string tankOfferAnimation;
    std::string tankOfferIdleAnimationName;
    /// Visual effects that the tank always shows in menus, such as the candles of a magician. Not read from
    /// the file: the code that shows the tank has to set them.
    Ref<TankEffectsSettings> tankDefaultEffectsSettings;
    TankShopType buyType = TankShopType::None;
    UpgradeTable enoughCardsForLevel;
    Template<SceneObject> tankStoreItem;

    WeaponUpgradeInfo GetUpgradeInfoByLevel(int level) const {
        return FindUpgrade(enoughCardsForLevel, level);
    }
    void CreateStaticEffects(Layer layer, int orderInLayer, std::vector<Ref<SceneObject>>* tankEffects) const;
    std::string GetNameTankForAnalytics() const;
};

}
