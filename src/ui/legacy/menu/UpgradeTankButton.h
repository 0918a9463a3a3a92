#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class ButtonWithText;

// This namespace tells the class from the panel of the same name in the hangar.
namespace GUI::Canvas {

/// Upgrades the selected tank in the older menu. Shows the price, or the number of cards if some are missing.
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
