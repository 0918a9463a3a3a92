#pragma once

#include "engine/render/DrawingName.h"
#include "progress/GUITank.h"

namespace GameFlow {

class TankEffectsSettings;

/// What a GUITank tells about a tank, as a file of settings, for a tank that is not in the catalogue yet:
///
///     const auto teapot = Settings::Get().Read<TankSetup>("Teapot");
struct TankSetup {
    FIELDS(TankSetup, void, tankType, tankName, tankSpriteName, tankBackgroundSpriteName,
           tankBackgroundSprite, tankBigIconSpriteName, garageTankTemplate, levelCount, tankOfferAnimation,
           tankOfferIdleAnimationName, buyType, enoughCardsForLevel, tankStoreItem)

    TankType tankType{};
    std::string tankName;  ///< The key of the text.
    std::string tankSpriteName;
    std::string tankBackgroundSpriteName;
    DrawingName tankBackgroundSprite;
    std::string tankBigIconSpriteName;
    Template<SceneObject> garageTankTemplate;
    int levelCount = 0;
    std::string tankOfferAnimation;  ///< A skeleton.
    std::string tankOfferIdleAnimationName;
    Ref<TankEffectsSettings> tankDefaultEffectsSettings;  ///< Whoever shows the tank sets them.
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
