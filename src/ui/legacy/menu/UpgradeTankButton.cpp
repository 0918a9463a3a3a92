/*
 * Keeps the upgrade controls in step with the selected tank, and runs its upgrade. OnEnable
 * subscribes to both buttons and to card changes, then draws the first state. Both buttons lead to
 * UpgradeTank, which requests an interstitial and leaves the real work to TryUpgrade in the
 * callback. From there the player reaches the upgrade popup, the cards of the shop or the coin
 * popup.
 */
#include "ui/legacy/menu/UpgradeTankButton.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/ButtonWithText.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/menu/currency/SoftCurrencyShopPopup.h"
#include "ui/menu/garage/GarageBackground.h"
#include "ui/menu/garage/GarageTank.h"
#include "ui/menu/hangar/UpgradeWeaponPopup.h"
#include "ui/menu/VXWrapper.h"
#include "ui/shop/ShopWindow.h"

namespace GameFlow::GUI::Canvas {

COMPONENT(UpgradeTankButton)

void UpgradeTankButton::OnEnable() {
    Listen(upgradeReadyButton->onClick, &UpgradeTankButton::UpgradeTank);
    Listen(cantUpgradeButton->onClick, &UpgradeTankButton::UpgradeTank);
    Listen(ProgressManager::OnTankCardsCountChanged, &UpgradeTankButton::UpdateState);
    UpdateState(VXWrapper::GetSelectedTank().type);
}

void UpgradeTankButton::UpdateState(TankType tankType) {
    const GUITank& tank = VXWrapper::GetSelectedTank();
    // The event reports any tank whose cards changed, but the controls show only the selected one,
    // so other types are ignored.
    if (tank.type != tankType)
        return;
    const int level = ProgressManager::Instance().GetTankLevel(tankType);
    // Level 6 is the last one here. At level 5 the first list is still active; at level 6 it is
    // hidden, the second list appears, and the method returns before it asks for the data of level
    // 7.
    for (const auto& object : _objectsToDisableOnMaxLvl)
        object->SetActive(level < 6);
    for (const auto& object : _objectsToEnableOnMaxLvl)
        object->SetActive(level > 5);
    if (level > 5)
        return;
    const WeaponUpgradeInfo next = tank.GetUpgradeInfoByLevel(level + 1);
    const int cards = ProgressManager::Instance().GetTankCardsCount(tankType);
    progressSlider->SetShare(GetCardsShare(cards, next.EnoughCardCount));
    upgradeReadyButton->SetText(LocalizationManager::FormatAmount(next.EnoughMoney));
    cantUpgradeButton->SetText(FormatCards(cards, next.EnoughCardCount));
    // Exactly one of the two buttons is active: if 10 cards are needed, 9 show cantUpgradeButton
    // and 10 show upgradeReadyButton. Coins play no part here; TryUpgrade deals with a lack of
    // them.
    upgradeReadyButton->GetOwner().SetActive(cards >= next.EnoughCardCount);
    cantUpgradeButton->GetOwner().SetActive(cards < next.EnoughCardCount);
}

void UpgradeTankButton::UpgradeTank() {
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::TankUpgrade,
                                                          [button = Ref<UpgradeTankButton>(this)](auto) {
                                                              // The button may be gone when the callback runs, so
                                                              // the Ref is checked before use.
                                                              if (button)
                                                                  button->TryUpgrade();
                                                          });
    UpdateState(VXWrapper::GetSelectedTank().type);
}

void UpgradeTankButton::TryUpgrade() {
    ProgressManager& progress = ProgressManager::Instance();
    const GUITank& tank = VXWrapper::GetSelectedTank();
    const WeaponUpgradeInfo next = tank.GetUpgradeInfoByLevel(progress.GetTankLevel(tank.type) + 1);
    if (progress.UpgradeTank(tank.type)) {
        LevelManager::Instance()
            .GetGarageBackground()
            ->Get<GarageBackground>()
            .GetGarageTank()
            .StopAnimation();
        UpgradeWeaponPopup& popup = UiManager::Instance().Get<UpgradeWeaponPopup>();
        popup.TankType = tank.type;
        popup.UpgradeLevelType = UpgradeLevelType::UpgradeTank;
        popup.UpgradeLevel = progress.GetTankLevel(tank.type) + 1;
        popup.Show("upgrade_weapon");
    } else if (progress.GetTankCardsCount(tank.type) < next.EnoughCardCount) {
        SoundManager::Instance().PlayAudioWithKey("NOT_ENOUGH_CARD_FOR_UPGRADE");
        UiManager::Instance().Get<ShopWindow>().ShowCardsWindow();
    } else if (progress.Coins < next.EnoughMoney) {
        UiManager::Instance().Get<SoftCurrencyShopPopup>().Show("popup");
    }
}

}
