#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class ButtonWithText;

// The class has a namespace of its own because the hangar has a button of the same name.
namespace GUI::Canvas {

/// Upgrades the selected tank. Shows the price of the upgrade, or the number of cards if some are missing.
class UpgradeTankButton : public Component {
    FIELDS(UpgradeTankButton, Component, upgradeReadyButton, cantUpgradeButton, progressSlider,
           _objectsToDisableOnMaxLvl, _objectsToEnableOnMaxLvl)

public:
    Ref<ButtonWithText> upgradeReadyButton;
    Ref<ButtonWithText> cantUpgradeButton;
    Ref<Sprite> progressSlider;

    void UpdateState(TankType tankType);
    void UpgradeTank();

    void OnEnable() override;

private:
    void TryUpgrade();

    std::vector<Ref<SceneObject>> _objectsToDisableOnMaxLvl;
    std::vector<Ref<SceneObject>> _objectsToEnableOnMaxLvl;
};

}

}
