/*
 * Fills the hangar's panel for one tank and passes the clicks on its buttons to subscribers as
 * events. UpdateViewPanelUpgradeTank is the way in: it remembers the tank, shows its medal and
 * health, and hands over to ShowNextLevel unless the tank is at its maximum level. The remembered
 * tank also decides which changes of the card counts refresh the panel. Buying and upgrading are
 * left to the subscribers of the events.
 */
#include "ui/menu/hangar/UpgradeTankButton.h"

#include "battle/tanks/Tank.h"
#include "engine/ui/Button.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow::GUI::Canvas::Popups::Hangar {

COMPONENT(UpgradeTankButton)

void UpgradeTankButton::OnCreate() {
    buttonBuyTankForCoins->OnClickButton.Add(
        this, [this] { BuyTankClicked(); });
    buttonReadyUpgrade->OnClickButton.Add(
        this, [this] { UpgradeTankClicked(); });
    buttonOpenCardShop->OnClickButton.Add(
        this, [this] { OpenCardShop(); });
    // The event reports any type of tank, so a change for a tank that is not on display is
    // ignored.
    ProgressManager::OnTankCardsCountChanged.Add(this, [this](TankType type) {
        if (type == _currentTankType)
            UpdateViewPanelUpgradeTank(type);
    });
}

void UpgradeTankButton::UpdateViewPanelUpgradeTank(TankType tankType) {
    _currentTankType = tankType;
    const int level = ProgressManager::Instance().GetTankLevel(tankType);
    const bool isMaxLevel = ContentManager::Instance().GetTankByType(tankType)->IsMaxLevel();
    for (const auto& object : objectsToDisableOnMaxLvl)
        object->SetActive(!isMaxLevel);
    for (const auto& object : objectsToEnableOnMaxLvl)
        object->SetActive(isMaxLevel);

    iconLevelTank->SetDrawing(ContentManager::Instance().GetRankIconByLevel(level));
    const auto& health = CharacterManager::Instance().TankByType(tankType)->healthPointsByLevel;
    // The level is the index, held at the last entry: with 6 entries, level 7 reads entry 5. The
    // list needs at least one entry, since size() - 1 wraps around at zero.
    textHpTank->SetText("HP " + std::to_string(health[std::min(std::size_t(level), health.size() - 1)]));
    if (!isMaxLevel)
        ShowNextLevel(tankType, level);
}

// A grey button can still be pressed, and then opens the popup that tells how to get more coins.
void UpgradeTankButton::ShowWhetherAffordable(const NormalButton& button, int coins) const {
    button.GetOwner().Get<Button>().SetLook(ProgressManager::Instance().Coins >= coins ? affordableLook
                                                                                       : expensiveLook);
}

void UpgradeTankButton::ShowNextLevel(TankType tankType, int level) {
    const GUITank& tank = *ContentManager::Instance().GetTankByType(tankType);
    const WeaponUpgradeInfo next = tank.GetUpgradeInfoByLevel(level + 1);
    const int cards = ProgressManager::Instance().GetTankCardsCount(tankType);
    const bool isOpen = tank.IsOpenTank();
    const bool hasCards = cards >= next.EnoughCardCount;

    progressSlider->SetShare(GetCardsShare(cards, next.EnoughCardCount));
    // At most one of the three buttons is visible. An owned tank with 30 of 50 cards gets the card
    // shop, and with 50 of 50 the upgrade. A tank that is not owned gets the buy button, or none
    // if its buyType is not Usual.
    buttonBuyTankForCoins->GetOwner().SetActive(!isOpen && tank.buyType == TankShopType::Usual);
    buttonOpenCardShop->GetOwner().SetActive(isOpen && !hasCards);
    buttonReadyUpgrade->GetOwner().SetActive(isOpen && hasCards);
    // The effect needs the coins too, while the button needs only the cards. With all the cards
    // but 100 of 200 coins, the button appears in expensiveLook without the effect.
    bottomButtonVfx->SetActive(isOpen && hasCards && ProgressManager::Instance().Coins >= next.EnoughMoney);
    ShowWhetherAffordable(*buttonBuyTankForCoins, tank.GetPriceInCoins());
    ShowWhetherAffordable(*buttonReadyUpgrade, next.EnoughMoney);

    textPriceBuyForCoins->SetText(LocalizationManager::FormatAmount(tank.GetPriceInCoins()));
    textPriceUpgrade->SetText(LocalizationManager::FormatAmount(next.EnoughMoney));
    textAmountCards->SetText(FormatCards(cards, next.EnoughCardCount));
}

}
