#pragma once

#include "ui/menu/states/RightPanelState.h"

namespace GameFlow {

class UpgradeWeaponGridItem;

/// Where the older menu makes the chosen tank and its weapons stronger.
class UpgradeTankRightPanelState : public RightPanelState {
    FIELDS(UpgradeTankRightPanelState, RightPanelState, upgradeWeaponGridItem)

public:
    static constexpr int ItemCount = 6;

    Template<UpgradeWeaponGridItem> upgradeWeaponGridItem;

    void Initialize() override;
    void Show() override;

private:
    std::vector<Ref<UpgradeWeaponGridItem>> _upgradeItemsList;
};

}
