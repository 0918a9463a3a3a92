#pragma once

#include "ui/menu/tanks/BaseButtonTankController.h"

namespace GameFlow {

/// A button for a tank in FriendBattleScrollViewTanksController. Marks show which player has chosen it.
class FriendButtonTankController : public BaseButtonTankController {
    FIELDS(FriendButtonTankController, BaseButtonTankController, panelFirstTank, panelSecondTank,
           panelDoubleTank)

public:
    Ref<SceneObject> panelFirstTank;
    Ref<SceneObject> panelSecondTank;
    Ref<SceneObject> panelDoubleTank;  ///< Both players have chosen this tank.

    void Initialize(const std::string& sprite, bool isOpenTank) override { ShowTank(sprite, isOpenTank); }
    void UpdateViewFirstTank(bool isShown) { panelFirstTank->SetActive(isShown); }
    void UpdateViewSecondTank(bool isShown) { panelSecondTank->SetActive(isShown); }
    void UpdateViewDoubleTank(bool isShown) { panelDoubleTank->SetActive(isShown); }
};

}
