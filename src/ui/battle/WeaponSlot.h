#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class SignalBus;
}

namespace GameFlow {

DECLARE_ENUM(WeaponType)
struct GUIWeapon;

/// One weapon of the bar: its picture, its name, its level and how many shots there are.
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
    Color colorEnable;   ///< Of the levels that the weapon has,
    Color colorDisable;  ///< and of those that it can get.
    Ref<SceneObject> tutorialAnimation;

    /// The level is the number of lit marks.
    virtual void Init(WeaponType type, int availableShootsCount, int levelWeapon);
    void SetActiveTutorial(bool active);  ///< The one to be taken is larger than the others.

    /// What the catalogue says of it. Null while the cell is empty.
    const GUIWeapon* GetCachedWeaponInfo() const { return _cachedWeaponInfo; }

    /// The look of a button that shows how rare a weapon is.
    static std::string GetLook(WeaponType type);

    void Construct(engine::SignalBus* signalBus) { _signalBus = signalBus; }
    void OnEnable() override;
    void OnStart() override;

private:
    void WeaponSlotButton_OnClick(Button&);

    engine::SignalBus* _signalBus = nullptr;
    const GUIWeapon* _cachedWeaponInfo = nullptr;
};

}
