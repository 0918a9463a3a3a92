#pragma once

#include "foundation/GameFlow.h"
#include "progress/TankWeaponsInfo.h"
#include "progress/WeaponUpgradeInfo.h"

namespace GameFlow {

class NormalButton;

/// A row of the hangar for one of the tank's weapons: its stars, its cards, and a button that upgrades it.
class UpgradeWeaponItem : public Component {
    FIELDS(UpgradeWeaponItem, Component, buttonReadyUpgrade, buttonCantUpgrade, iconWeapon, panelWeaponLock,
           panelTankLock, iconLock, progressSlider, textNameWeapon, textAmountCards, textPriceUpgrade,
           objectLvlMax, stars, normalColor, disabledColor, starsUpgradedColor, starsNonUpgradedColor)

public:
    Ref<NormalButton> buttonReadyUpgrade;
    Ref<NormalButton> buttonCantUpgrade;  ///< Opens the cards of the shop. Visible if cards are missing.
    Ref<Sprite> iconWeapon;
    /// A note with the level that the tank needs before the shop has cards for this weapon.
    Ref<SceneObject> panelWeaponLock;
    Ref<SceneObject> panelTankLock;  ///< A padlock that is visible if the player does not have the tank.
    Ref<Sprite> iconLock;            ///< The medal of the level that the tank needs for this weapon.
    Ref<Sprite> progressSlider;
    Ref<Text> textNameWeapon;
    Ref<Text> textAmountCards;
    Ref<Text> textPriceUpgrade;
    Ref<SceneObject> objectLvlMax;
    std::vector<Ref<Sprite>> stars;
    Color normalColor;
    Color disabledColor;
    Color starsUpgradedColor;
    Color starsNonUpgradedColor;

    void Initialize(const WeaponInfo& weaponInfo);
    const WeaponInfo& GetWeaponInfo() const { return _currentWeaponInfo; }

    void OnCreate() override;

private:
    void UpdateView();
    void ShowNextLevel(bool isOpenTank, bool isMaxLevel);
    void OnClickUpgrade();
    void TryUpgrade();
    void OpenShopForUpgrade() const;

    int _currentLevel = 0;
    WeaponInfo _currentWeaponInfo;
    WeaponUpgradeInfo _currentWeaponUpgradeInfo;
};

}
