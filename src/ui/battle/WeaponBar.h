#pragma once

#include "battle/weapons/base/WeaponType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class AdvancedAnimatedUiWidget;
class SimpleButton;
class Tank;
class WeaponSlot;

/// The button with the loaded weapon, and the bar that it opens, from which the player takes another one.
class WeaponBar : public Component {
    FIELDS(WeaponBar, Component, weaponSelectButton, weaponSelectTile, weaponIcon, weaponNameLabel,
           shootsCount, shootsCountLabel, weaponSelectNotification, weaponsBar, weaponsBarBackButton, slots)

public:
    Ref<SimpleButton> weaponSelectButton;
    Ref<Sprite> weaponSelectTile;
    Ref<Sprite> weaponIcon;
    Ref<Text> weaponNameLabel;
    Ref<SceneObject> shootsCount;
    Ref<Text> shootsCountLabel;
    Ref<SceneObject> weaponSelectNotification;
    Ref<AdvancedAnimatedUiWidget> weaponsBar;
    Ref<SimpleButton> weaponsBarBackButton;
    Ref<List> slots;

    /// Shows what the tank whose turn it is has loaded.
    void UpdateButton();

    bool IsNeedShowWeaponsBar() const { return _isOpen; }
    void SetNeedShowWeaponsBar(bool isOpen);
    void ChangeWeaponOn(Tank& tank, WeaponType type, int weaponLevel = -1);

    void OnEnable() override;
    void OnStart() override;
    void OnDisable() override;

private:
    void OpenOrClose();
    void Close() { SetNeedShowWeaponsBar(false); }
    void Tank_OnWeaponChanged(Tank&) { UpdateButton(); }
    void Choose(WeaponType type);
    void FillSlots();
    static Tank* GetTank();

    bool _isOpen = false;
};

}
