/*
 * Fills a fixed set of grid items with the weapons of the selected tank. Initialize creates the
 * items and Show reuses them, so Initialize has to run first.
 */
#include "ui/legacy/menu/UpgradeTankRightPanelState.h"

#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "ui/legacy/menu/UpgradeWeaponGridItem.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {

COMPONENT(UpgradeTankRightPanelState)

void UpgradeTankRightPanelState::Initialize() {
    for (int i = 0; i < ItemCount; ++i)
        _upgradeItemsList.emplace_back(Instantiate(*upgradeWeaponGridItem, *rootObject));
}

void UpgradeTankRightPanelState::Show() {
    RightPanelState::Show();
    const std::vector<WeaponInfo>& weapons =
        ContentManager::Instance().WeaponInfosForTankType(VXWrapper::GetSelectedTank().type);
    if (weapons.empty())
        return;
    // With four weapons, items 0 to 3 are filled and items 4 and 5 are hidden. Weapons beyond
    // ItemCount get no item.
    for (std::size_t i = 0; i < _upgradeItemsList.size(); ++i) {
        _upgradeItemsList[i]->GetOwner().SetActive(i < weapons.size());
        if (i < weapons.size())
            _upgradeItemsList[i]->Initialize(weapons[i]);
    }
}

}
