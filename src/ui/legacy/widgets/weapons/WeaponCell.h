#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class SimpleButton;
class WeaponGeneral;

/// A weapon in a WeaponScroll.
class WeaponCell : public Component {
    FIELDS(WeaponCell, Component, weaponName, iconSprite, chooseButton)

public:
    Ref<Text> weaponName;
    Ref<Sprite> iconSprite;
    Ref<SimpleButton> chooseButton;

    std::function<void(WeaponCell&)> ClickCallback;
    int ListIndex = 0;

    void Init(const WeaponGeneral& weapon);

    /// Shows a text instead of the weapon's name, and sets the x coordinate of the cell to 0.
    void SetWeaponNameText(const std::string& text);

    bool CanClick() const { return _canClick; }
    const WeaponGeneral* CurrentWeapon() const { return _currentWeapon; }

    void OnCreate() override;

private:
    const WeaponGeneral* _currentWeapon = nullptr;
    bool _canClick = false;
};

}
