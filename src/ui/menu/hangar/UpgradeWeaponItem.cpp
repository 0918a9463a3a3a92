/*
 * Shows the state of one weapon in its row and carries out its upgrade. Initialize stores the
 * weapon, and UpdateView reads its level and the price of the next one into fields that the click
 * handlers use later. A click on either button goes through an ad request to TryUpgrade, which
 * opens the celebration popup, or leads to a shop if the upgrade is refused.
 */
#include "ui/menu/hangar/UpgradeWeaponItem.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "engine/ui/Button.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/UiManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/menu/currency/SoftCurrencyShopPopup.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/hangar/UpgradeWeaponPopup.h"

namespace GameFlow {

COMPONENT(UpgradeWeaponItem)

void UpgradeWeaponItem::OnCreate() {
    buttonReadyUpgrade->OnClickButton.Add(this, &UpgradeWeaponItem::OnClickUpgrade);
    buttonCantUpgrade->OnClickButton.Add(this, &UpgradeWeaponItem::OnClickUpgrade);
    // Which weapon was upgraded does not matter here: the look of the button depends on the coins,
    // which all rows share.
    ProgressManager::OnWeaponUpgraded.Add(this, [this](int) { UpdateView(); });
}

void UpgradeWeaponItem::Initialize(const WeaponInfo& weaponInfo) {
    _currentWeaponInfo = weaponInfo;
    UpdateView();
}

void UpgradeWeaponItem::UpdateView() {
    const ContentManager& content = ContentManager::Instance();
    const ProgressManager& progress = ProgressManager::Instance();
    const WeaponType type = _currentWeaponInfo.weaponType;
    const GUIWeapon* weapon = content.GetWeaponByType(type);
    // A type without a weapon in the content manager leaves the row as it was.
    if (!weapon)
        return;
    const TankType tank = content.GetTankTypeByWeaponType(type);
    const bool isOpenTank = content.GetTankByType(tank)->IsOpenTank();
    const bool isLockedByLevel = progress.GetTankLevel(tank) < _currentWeaponInfo.minTankLevel;
    _currentLevel = progress.GetWeaponLevel(type);
    _currentWeaponUpgradeInfo = weapon->GetWeaponUpgradeInfoByLevel(_currentLevel + 1);

    panelTankLock->SetActive(!isOpenTank);
    // The padlock takes precedence, so the two panels are never visible together. An owned tank of
    // level 2 shows the note for a weapon with a minTankLevel of 4.
    panelWeaponLock->SetActive(isLockedByLevel && isOpenTank);
    if (isLockedByLevel)
        iconLock->SetDrawing(content.GetRankIconByLevel(_currentWeaponInfo.minTankLevel));
    iconWeapon->SetDrawing(content.GetWeaponSpriteByType(type));
    iconWeapon->color = isLockedByLevel ? disabledColor : normalColor;
    textNameWeapon->SetText(weapon->GetWeaponNameLocalization());
    // The first level has no star, so a weapon of level 3 lights stars 0 and 1, and one of level 1
    // lights none.
    for (int i = 0; i < int(stars.size()); ++i)
        stars[i]->color = i + 1 < _currentLevel ? starsUpgradedColor : starsNonUpgradedColor;
    ShowNextLevel(isOpenTank, weapon->IsMaxLevel());
}

void UpgradeWeaponItem::ShowNextLevel(bool isOpenTank, bool isMaxLevel) {
    const int cards = ProgressManager::Instance().GetWeaponCardsCount(_currentWeaponInfo.weaponType);
    const int needed = _currentWeaponUpgradeInfo.EnoughCardCount;
    progressSlider->SetShare(GetCardsShare(cards, needed));
    progressSlider->SetDrawing(GetCardsBar(cards >= needed));
    textPriceUpgrade->SetText(LocalizationManager::FormatAmount(_currentWeaponUpgradeInfo.EnoughMoney));
    textAmountCards->SetText(isOpenTank ? FormatCards(cards, needed) : " ");
    // Missing coins change only the look of this button, so that a click can still lead to the
    // coin shop. The two buttons exclude each other: 12 of 20 cards shows buttonCantUpgrade, 20 of
    // 20 shows this one if the tank is owned, and the maximum level hides both.
    buttonReadyUpgrade->GetOwner().SetActive(isOpenTank && !isMaxLevel && cards >= needed);
    buttonReadyUpgrade->GetOwner().Get<Button>().SetLook(
        ProgressManager::Instance().Coins >= _currentWeaponUpgradeInfo.EnoughMoney ? "green" : "off");
    buttonCantUpgrade->GetOwner().SetActive(!isMaxLevel && cards < needed);
    objectLvlMax->SetActive(isMaxLevel);
}

void UpgradeWeaponItem::OnClickUpgrade() {
    // The callback holds a Ref and tests it, because the row may be gone by the time it is called.
    // It ignores its argument, so the upgrade is tried whatever the ad reports.
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::TankUpgrade,
                                                          [item = Ref<UpgradeWeaponItem>(this)](auto) {
                                                              if (item)
                                                                  item->TryUpgrade();
                                                          });
    UpdateView();
}

void UpgradeWeaponItem::TryUpgrade() {
    if (!ProgressManager::Instance().UpgradeWeapon(_currentWeaponInfo.weaponType))
        return OpenShopForUpgrade();
    UpgradeWeaponPopup& popup = UiManager::Instance().Get<UpgradeWeaponPopup>();
    // The popup expects the new level. _currentLevel holds it once UpdateView has run after the
    // upgrade, which is the job of the OnWeaponUpgraded handler. The fields must be set before
    // Show, which reads them.
    popup.UpgradeLevel = _currentLevel;
    popup.UpgradeLevelType = UpgradeLevelType::UpgradeWeapon;
    popup.WeaponType = _currentWeaponInfo.weaponType;
    popup.Show();
    UpdateView();
}

void UpgradeWeaponItem::OpenShopForUpgrade() const {
    const ProgressManager& progress = ProgressManager::Instance();
    SoundManager::Instance().PlayAudioWithKey("NOT_ENOUGH_CARD_FOR_UPGRADE");
    const int cards = progress.GetWeaponCardsCount(_currentWeaponInfo.weaponType);
    // Cards are checked before coins, so a player who lacks both is sent to the card shop first.
    if (cards < _currentWeaponUpgradeInfo.EnoughCardCount)
        HangarPopup::OnOpenCardShop();
    else if (progress.Coins < _currentWeaponUpgradeInfo.EnoughMoney)
        UiManager::Instance().Get<SoftCurrencyShopPopup>().Show("popup");
}

}
