#pragma once

#include "ui/battle/TankNavigationArrow.h"

namespace GameFlow {

/// The arrow of the older battle screen. Those at one side keep apart.
class TankNavigationArrowOld : public TankNavigationArrow {
    FIELDS(TankNavigationArrowOld, TankNavigationArrow, distance)

public:
    inline static Event<Tank*> OnTankNavigationArrowPressed;

    float distance = 160;  ///< Between two of them.

    void SetArrows(const std::vector<TankNavigationArrowOld*>& arrows);

    void OnEnable() override;
    void OnDisable() override;
    void OnAfterFrame() override;

private:
    void Tell() { OnTankNavigationArrowPressed(GetParentTank()); }

    std::vector<Ref<TankNavigationArrowOld>> _otherArrows;
};

}
