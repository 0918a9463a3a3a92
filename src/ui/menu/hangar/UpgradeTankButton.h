#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Sprite;
}

namespace GameFlow {

DECLARE_ENUM(TankType)
class NormalButton;

// The older menu has a button of the same name.
namespace GUI::Canvas::Popups::Hangar {

/// What the hangar tells about a tank: how strong it is, how many cards its next level still needs, and the
/// one thing that the player can do for it now.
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
    Ref<NormalButton> buttonOpenCardShop;  ///< Cards are missing.
    Ref<Sprite> progressSlider;
    Ref<Sprite> iconLevelTank;
    Ref<Text> textPriceBuyForCoins;
    Ref<Text> textPriceUpgrade;
    Ref<Text> textAmountCards;
    Ref<Text> textHpTank;
    Ref<SceneObject> bottomButtonVfx;  ///< The player can pay for the next level.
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
