#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Sprite;
}

namespace GameFlow {

DECLARE_ENUM(TankType)
class NormalButton;

// This namespace distinguishes the class from the UpgradeTankButton of the older menu.
namespace GUI::Canvas::Popups::Hangar {

/// A panel of the hangar that shows the tank's health, and how many cards the tank needs for its next level.
/// Below that is a button for what the player can do: buy the tank, upgrade it, or get more cards.
class UpgradeTankButton : public Component {
    FIELDS(UpgradeTankButton, Component, buttonBuyTankForCoins, buttonReadyUpgrade, buttonOpenCardShop,
           progressSlider, iconLevelTank, textPriceBuyForCoins, textPriceUpgrade, textAmountCards, textHpTank,
           bottomButtonVfx, objectsToDisableOnMaxLvl, objectsToEnableOnMaxLvl, affordableLook, expensiveLook)

public:
    Event<> BuyTankClicked;
    Event<> UpgradeTankClicked;
    Event<> OpenCardShop;

    Ref<NormalButton> buttonBuyTankForCoins;
    Ref<NormalButton> buttonReadyUpgrade;
    Ref<NormalButton> buttonOpenCardShop;  ///< Visible if cards are missing.
    Ref<Sprite> progressSlider;
    Ref<Sprite> iconLevelTank;
    Ref<Text> textPriceBuyForCoins;
    Ref<Text> textPriceUpgrade;
    Ref<Text> textAmountCards;
    Ref<Text> textHpTank;
    Ref<SceneObject> bottomButtonVfx;  ///< Visible if the player can upgrade the tank now.
    std::vector<Ref<SceneObject>> objectsToDisableOnMaxLvl;
    std::vector<Ref<SceneObject>> objectsToEnableOnMaxLvl;
    std::string affordableLook = "green";
    std::string expensiveLook = "off";

    void UpdateViewPanelUpgradeTank(TankType tankType);

    void OnCreate() override;

private:
    void ShowNextLevel(TankType tankType, int level);
    void ShowWhetherAffordable(const NormalButton& button, int coins) const;

    TankType _currentTankType{};
};

}

}
