#pragma once

#include "foundation/GameFlow.h"
#include "progress/TankWeaponsInfo.h"
#include "progress/WeaponUpgradeInfo.h"

namespace GameFlow {

class ButtonWithText;

/// A weapon of the selected tank in the older menu: its stars and cards, or the button that upgrades it.
class UpgradeWeaponGridItem : public Component {
    FIELDS(UpgradeWeaponGridItem, Component, _lockImage, _weaponImage, _weaponName, upgradeReadyButton,
           cantUpgradeButton, starsPanel, activeArrow, inactiveArrow, _normalColor, _disabledColor,
           _starsUpgradedColor, _starsNonUpgradedColor, _activeTextColor, _inactiveTextColor, progressSlider,
           activeSliderColor, inactiveSliderColor, _stars, _objectsToDisableOnMaxLvl,
           _objectsToEnableOnMaxLvl)

public:
    Ref<ButtonWithText> upgradeReadyButton;
    /// A button that opens the cards of the shop. Shown if cards are missing.
    Ref<ButtonWithText> cantUpgradeButton;
    Ref<SceneObject> starsPanel;
    Ref<SceneObject> activeArrow;
    Ref<SceneObject> inactiveArrow;
    Ref<Sprite> progressSlider;  ///< A bar that shows how many of the needed cards the player has.
    Color activeSliderColor;
    Color inactiveSliderColor;

    void Initialize(const WeaponInfo& weaponInfo);
    void UpdateState();
    void UpgradeWeapon();
    void OpenCardPopup();
    void ShowUpgradeWeaponPopup(int upgradeWeaponLevel);
    void ChangeStateGrid(bool state);

    void OnEnable() override;

private:
    void ShowNextLevel(bool isLocked);
    void SetIsMaxLevel(bool isMaxLevel);
    void TryUpgrade();

    Ref<Sprite> _lockImage;  // The medal of the level that the tank needs for this weapon.
    Ref<Sprite> _weaponImage;
    Ref<Text> _weaponName;
    Color _normalColor;
    Color _disabledColor = {128, 128, 128, 255};
    Color _starsUpgradedColor = {255, 235, 4, 255};
    Color _starsNonUpgradedColor = {0, 0, 0, 255};
    Color _activeTextColor;
    Color _inactiveTextColor;
    std::vector<Ref<Sprite>> _stars;
    std::vector<Ref<SceneObject>> _objectsToDisableOnMaxLvl;
    std::vector<Ref<SceneObject>> _objectsToEnableOnMaxLvl;

    WeaponInfo _weaponInfo;
    WeaponUpgradeInfo _upgradeInfo;
    int _level = 0;
    int _currentCardsCount = 0;
};

}
