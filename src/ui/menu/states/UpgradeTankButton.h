#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class ButtonWithText;

// The hangar has a panel of the same name.
namespace GUI::Canvas {

/// The next level of the chosen tank in the older menu: its price, or how many cards there are.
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
