#pragma once

#include "ui/legacy/menu/RightPanelState.h"

namespace GameFlow {

class UpgradeWeaponGridItem;

/// Lets the player upgrade the selected tank and its weapons in the older menu.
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
