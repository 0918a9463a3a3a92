#pragma once

#include "battle/BattleWindow.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class WeaponBarInfo;
class WeaponSlot;

/// The older battle screen, as the match and the tutorial use it.
class IGameScreen : public BattleWindow {
public:
    // The controls. Functions that end in "Cell" return the area of a control.
    virtual SceneObject& GetControlWeaponStickCell() const = 0;
    virtual SceneObject& GetControlTankStickCell() const = 0;
    virtual SceneObject& GetFireButtonCell() const = 0;
    virtual SceneObject& GetWeaponChooseCell() const = 0;
    virtual const std::vector<Ref<WeaponSlot>>& GetWeaponSlots() const = 0;
    virtual SceneObject& GetControlWeaponStickTransform() const = 0;
    virtual SceneObject& GetControlTankStickTransform() const = 0;
    virtual SceneObject& GetFireButtonTransform() const = 0;
    virtual SceneObject& GetWeaponChooseTransform() const = 0;
    virtual SceneObject& GetFuelTransform() const = 0;
    virtual SceneObject& GetSelectButtonTransform() const = 0;

    // The hints for the first match.
    virtual SceneObject& GetControlTankTutorialAnimation() const = 0;
    virtual SceneObject& GetControlWeaponTutorialAnimation() const = 0;
    virtual SceneObject& GetWeaponChooseTutorialAnimation() const = 0;

    virtual bool IsPlayerTankVisible() const = 0;
    virtual void SetPlayerTankVisible(bool isVisible) = 0;
    virtual void Show() = 0;

    /// A second clock below the clock of the match. It shows only what SetTimerFillAmount sets.
    virtual void SetTimerActive(bool isActive) = 0;
    virtual void SetTimerFillAmount(float fillAmount, int currentTime) = 0;

    virtual void SetNeedShowWeaponsBar(bool isOpen) = 0;
    virtual void InitializeWeaponSlots(const std::vector<WeaponBarInfo>& weapons) = 0;
    virtual void ChangeWeaponOn(Tank& tank, WeaponType weaponType, int weaponLevel) = 0;
    virtual void SetWeaponIcon(const std::string& drawing) = 0;

    /// Shows or hides the fire button.
    virtual void EnableFireButtons(bool isEnable) = 0;
    /// Despite its name, locks the fire button if isEnable is true. The button stays visible.
    virtual void EnableDisabledFireButtons(bool isEnable) = 0;
    virtual void EnableMenuButtons(bool isEnable) = 0;
};

}
