#pragma once

#include "ui/menu/tanks/ScrollViewTanksController.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class HangarButtonTank;

/// The list of tanks in the hangar. Badges mark tanks that can be bought or upgraded. A swipe over the large
/// tank selects the following or previous tank that the player has.
class HangarScrollViewTanksController : public ScrollViewTanksController {
    FIELDS(HangarScrollViewTanksController, ScrollViewTanksController, hangarButtonTank)

public:
    Ref<HangarButtonTank> hangarButtonTank;

    void OnStart() override;
    void OnEnable() override;
    void UpdateViewTanks() override;
    void OnSelectTank(BaseButtonTankController& baseButton, TankType tankType) override;

protected:
    void SelectDefaultTank() override;

private:
    void TouchButtonTank(bool isSwipe, bool moveRight);
    TankType FindNextTank(bool moveRight) const;
    void UpdateNotification(TankType type) const;
};

}
