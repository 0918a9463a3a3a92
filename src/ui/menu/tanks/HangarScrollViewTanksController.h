#pragma once

#include "ui/menu/tanks/ScrollViewTanksController.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class HangarButtonTank;

/// The tanks of the hangar. Badges tell where there is something to do, and a swipe over the large tank leads
/// to the next one that the player has.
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
    void UpdateNotification(TankType type, bool state) const;
};

}
