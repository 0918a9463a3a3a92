#pragma once

#include "foundation/GameFlow.h"
#include "progress/TankWeaponsInfo.h"
#include "progress/WeaponUpgradeInfo.h"

namespace GameFlow {

class NormalButton;

/// A weapon of the tank that the hangar shows: its stars, its cards, and a button for more of both.
class UpgradeWeaponItem : public Component {
    FIELDS(UpgradeWeaponItem, Component, buttonReadyUpgrade, buttonCantUpgrade, iconWeapon, panelWeaponLock,
           panelTankLock, iconLock, progressSlider, textNameWeapon, textAmountCards, textPriceUpgrade,
           objectLvlMax, stars, normalColor, disabledColor, starsUpgradedColor, starsNonUpgradedColor)

public:
    Ref<NormalButton> buttonReadyUpgrade;
    Ref<NormalButton> buttonCantUpgrade;  ///< Cards are missing: it leads to where they are sold.
    Ref<Sprite> iconWeapon;
    Ref<SceneObject> panelWeaponLock;  ///< The shop has no cards for it yet.
    Ref<SceneObject> panelTankLock;    ///< The player does not have the tank.
    Ref<Sprite> iconLock;              ///< The medal of the tank that brings them.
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
    void ShowNextLevel(bool isOpenTank);
    void OnClickUpgrade();
    void TryUpgrade();
    void TellWhatIsMissing() const;

    int _currentLevel = 0;
    WeaponInfo _currentWeaponInfo;
    WeaponUpgradeInfo _currentWeaponUpgradeInfo;
};

}
