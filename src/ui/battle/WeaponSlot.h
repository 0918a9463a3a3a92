#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class SignalBus;
}

namespace GameFlow {

DECLARE_ENUM(WeaponType)
struct GUIWeapon;

/// A weapon in the weapon bar: its picture, name, level and number of shots.
class WeaponSlot : public Component {
    FIELDS(WeaponSlot, Component, weaponSlotButton, weaponIconSprite, weaponNameLabel, weaponLevelSprites,
           shootsCountBackground, newWeaponNotification, shootsCountLabel, colorEnable, colorDisable,
           tutorialAnimation)

public:
    Ref<Button> weaponSlotButton;
    Ref<Sprite> weaponIconSprite;
    Ref<Text> weaponNameLabel;
    std::vector<Ref<Sprite>> weaponLevelSprites;
    Ref<SceneObject> shootsCountBackground;
    Ref<SceneObject> newWeaponNotification;
    Ref<Text> shootsCountLabel;
    // Colours of the marks for upgrades that the weapon has, and for those that it lacks.
    Color colorEnable;
    Color colorDisable;
    Ref<SceneObject> tutorialAnimation;

    /// Shows a weapon with its number of shots. levelWeapon is the number of lit marks: the level minus 1.
    virtual void Init(WeaponType type, int availableShootsCount, int levelWeapon);
    /// Makes the slot larger and marks it, when the tutorial asks the player to choose its weapon.
    void SetActiveTutorial(bool active);

    const GUIWeapon* GetCachedWeaponInfo() const { return _cachedWeaponInfo; }  ///< Null in an empty slot.

    static std::string GetLook(WeaponType type);  ///< Colour of the button: how rare the weapon is.

    void Construct(engine::SignalBus* signalBus) { _signalBus = signalBus; }
    void OnEnable() override;
    void OnStart() override;

private:
    void WeaponSlotButton_OnClick(Button&);

    engine::SignalBus* _signalBus = nullptr;
    const GUIWeapon* _cachedWeaponInfo = nullptr;
};

}
