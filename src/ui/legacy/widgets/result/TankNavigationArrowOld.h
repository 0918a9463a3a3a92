#pragma once

#include "ui/battle/TankNavigationArrow.h"

namespace GameFlow {

/// The arrow of the older battle screen. Those at one side keep apart.
class TankNavigationArrowOld : public TankNavigationArrow {
    FIELDS(TankNavigationArrowOld, TankNavigationArrow, distanceLabel, clampYTopOffset, clampYBottomOffset)

public:
    inline static Event<Tank*> OnTankNavigationArrowPressed;

    static constexpr float DISTSANCE_DIVISION = 20;  ///< Units of the battle that are called a metre.

    Ref<Text> distanceLabel;

    // Layout pixels that it keeps free above and below itself.
    float clampYTopOffset = 50;
    float clampYBottomOffset = 50;

    /// Those of the whole screen.
    void SetArrows(const std::vector<TankNavigationArrowOld*>& arrows);

    bool IsTop() const { return GetTransform().GetPosition().y > 0; }

    /// Writes how far its tank is from the middle of the screen.
    void CalculateDistance();

    /// Where its tank is, in degrees: 0 is to the right and 90 above.
    float CalculateAngleFromArrowToTank() const;

    void OnEnable() override;

protected:
    void CheckPosition() override;

private:
    void Tell() { OnTankNavigationArrowPressed(GetParentTank()); }
    float KeepApart(float height) const;

    std::vector<Ref<TankNavigationArrowOld>> _otherArrows;
};

}
