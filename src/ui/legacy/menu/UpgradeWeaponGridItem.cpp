/*
 * Shows the level, cards and upgrade price of one weapon, and upgrades it. Initialize stores the
 * weapon, and UpdateState copies its level, card count and next upgrade into fields that
 * ShowNextLevel and TryUpgrade read. Events about cards and tank upgrades repeat UpdateState to
 * refresh those fields. An upgrade runs in the callback of an interstitial and ends in the upgrade
 * popup, the coin popup or the shop.
 */
#include "ui/legacy/menu/UpgradeWeaponGridItem.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/ButtonWithText.h"
#include "foundation/windows/UiManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/menu/currency/SoftCurrencyShopPopup.h"
#include "ui/menu/hangar/UpgradeWeaponPopup.h"
#include "ui/menu/VXWrapper.h"
#include "ui/shop/ShopWindow.h"

namespace GameFlow {

COMPONENT(UpgradeWeaponGridItem)

void UpgradeWeaponGridItem::OnEnable() {
    Listen(upgradeReadyButton->onClick, &UpgradeWeaponGridItem::UpgradeWeapon);
    Listen(cantUpgradeButton->onClick, &UpgradeWeaponGridItem::OpenCardPopup);
    Listen(ProgressManager::OnWeaponCardsChanged, &UpgradeWeaponGridItem::UpdateState);
    // A higher tank level can unlock this weapon, so the lock is worked out again. The lambda
    // drops the event's argument, which UpdateState does not take.
    Listen(ProgressManager::OnTankUpgraded, [this](int) { UpdateState(); });
}

void UpgradeWeaponGridItem::Initialize(const WeaponInfo& weaponInfo) {
    // UpdateState can only turn the look of the highest level on. It is cleared here so that an
    // item reused for another weapon does not keep it.
    SetIsMaxLevel(false);
    _weaponInfo = weaponInfo;
    UpdateState();
}

void UpgradeWeaponGridItem::SetIsMaxLevel(bool isMaxLevel) {
    for (const auto& object : _objectsToDisableOnMaxLvl)
        object->SetActive(!isMaxLevel);
    for (const auto& object : _objectsToEnableOnMaxLvl)
        object->SetActive(isMaxLevel);
}

void UpgradeWeaponGridItem::UpdateState() {
    const ContentManager& content = ContentManager::Instance();
    const ProgressManager& progress = ProgressManager::Instance();
    const GUIWeapon* weapon = content.GetWeaponByType(_weaponInfo.weaponType);
    // Without a known weapon the item keeps its present look and fields.
    if (!weapon)
        return;
    // With minTankLevel 3, a tank of level 2 keeps the weapon locked and a tank of level 3 unlocks
    // it.
    const bool isLocked = progress.GetTankLevel(VXWrapper::GetSelectedTank().type) < _weaponInfo.minTankLevel;
    _level = progress.GetWeaponLevel(_weaponInfo.weaponType);
    _currentCardsCount = progress.GetWeaponCardsCount(_weaponInfo.weaponType);
    _upgradeInfo = weapon->GetWeaponUpgradeInfoByLevel(_level + 1);
    _weaponImage->SetDrawing(content.GetWeaponSpriteByType(_weaponInfo.weaponType));
    _weaponName->SetText(weapon->GetWeaponNameLocalization());
    // Level 1 lights no star, because the first upgrade earns the first one. At level 3 the stars
    // with index 0 and 1 are lit.
    for (int i = 0; i < int(_stars.size()); ++i)
        _stars[i]->color = i + 1 < _level ? _starsUpgradedColor : _starsNonUpgradedColor;
    ChangeStateGrid(!isLocked);
    ShowNextLevel(isLocked);
    // Runs after ShowNextLevel, so that for an object switched by both, the setting for the
    // highest level wins.
    if (_level >= 6)
        SetIsMaxLevel(true);
}

// There are three outcomes. If 10 cards are needed, an unlocked weapon with 10 shows only
// upgradeReadyButton, while one with 4 shows cantUpgradeButton, the bar and the stars. A locked
// weapon shows the bar and the stars but neither button, however many cards there are.
void UpgradeWeaponGridItem::ShowNextLevel(bool isLocked) {
    const int needed = _upgradeInfo.EnoughCardCount;
    const bool isReady = _currentCardsCount >= needed && !isLocked;
    progressSlider->SetShare(GetCardsShare(_currentCardsCount, needed));
    upgradeReadyButton->SetText(LocalizationManager::FormatAmount(_upgradeInfo.EnoughMoney));
    cantUpgradeButton->SetText(FormatCards(_currentCardsCount, needed));
    upgradeReadyButton->GetOwner().SetActive(isReady);
    cantUpgradeButton->GetOwner().SetActive(!isReady && !isLocked);
    progressSlider->GetOwner().SetActive(!isReady);
    starsPanel->SetActive(!isReady);
}

void UpgradeWeaponGridItem::ChangeStateGrid(bool state) {
    const Color& words = state ? _activeTextColor : _inactiveTextColor;
    _weaponName->color = words;
    upgradeReadyButton->SetTextColor(words);
    cantUpgradeButton->SetTextColor(words);
    progressSlider->color = state ? activeSliderColor : inactiveSliderColor;
    _weaponImage->color = state ? _normalColor : _disabledColor;
    activeArrow->SetActive(state);
    inactiveArrow->SetActive(!state);
    _lockImage->GetOwner().SetActive(!state);
    // The medal is needed only while the lock is visible, so its drawing is left alone for an
    // unlocked weapon.
    if (!state)
        _lockImage->SetDrawing(ContentManager::Instance().GetRankIconByLevel(_weaponInfo.minTankLevel));
}

void UpgradeWeaponGridItem::UpgradeWeapon() {
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::TankUpgrade,
                                                          [item = Ref<UpgradeWeaponGridItem>(this)](auto) {
                                                              // The item may be gone when the callback runs, so
                                                              // the Ref is checked before use.
                                                              if (item)
                                                                  item->TryUpgrade();
                                                          });
    UpdateState();
}

void UpgradeWeaponGridItem::TryUpgrade() {
    ProgressManager& progress = ProgressManager::Instance();
    // Coins are checked before the upgrade is tried, so a refusal further down is treated as a
    // lack of cards.
    if (progress.Coins < _upgradeInfo.EnoughMoney)
        return UiManager::Instance().Get<SoftCurrencyShopPopup>().Show("popup");
    // Taken before the upgrade, because an event raised during it can run UpdateState and change
    // _level. From level 2 the popup gets 3, even if _level is already 3 by then.
    const int newLevel = _level + 1;
    if (progress.UpgradeWeapon(_weaponInfo.weaponType))
        return ShowUpgradeWeaponPopup(newLevel);
    SoundManager::Instance().PlayAudioWithKey("NOT_ENOUGH_CARD_FOR_UPGRADE");
    UiManager::Instance().Get<ShopWindow>().Show();
}

void UpgradeWeaponGridItem::OpenCardPopup() {
    UiManager::Instance().Get<ShopWindow>().ShowCardsWindow();
}

void UpgradeWeaponGridItem::ShowUpgradeWeaponPopup(int upgradeWeaponLevel) {
    UpgradeWeaponPopup& popup = UiManager::Instance().Get<UpgradeWeaponPopup>();
    popup.UpgradeLevel = upgradeWeaponLevel;
    popup.UpgradeLevelType = UpgradeLevelType::UpgradeWeapon;
    popup.WeaponType = _weaponInfo.weaponType;
    popup.Show("upgrade_weapon");
}

}
