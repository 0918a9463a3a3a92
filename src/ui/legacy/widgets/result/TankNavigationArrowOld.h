#pragma once

#include "ui/battle/TankNavigationArrow.h"

namespace GameFlow {

/// An arrow that points to a tank off the screen.
class TankNavigationArrowOld : public TankNavigationArrow {
    FIELDS(TankNavigationArrowOld, TankNavigationArrow, distanceLabel, clampYTopOffset, clampYBottomOffset)

public:
    inline static Event<Tank*> OnTankNavigationArrowPressed;

    /// This many units of the battle are shown as one metre.
    static constexpr float DISTSANCE_DIVISION = 20;

    Ref<Text> distanceLabel;

    // Layout pixels that stay free above and below the arrow.
    float clampYTopOffset = 50;
    float clampYBottomOffset = 50;

    /// Sets all arrows. This one keeps a distance from the last of the others, if that is at the same side.
    void SetArrows(const std::vector<TankNavigationArrowOld*>& arrows);

    bool IsTop() const { return GetTransform().GetPosition().y > 0; }

    /// Shows the distance from the middle of the screen to the tank.
    void CalculateDistance();

    /// Returns the direction from the arrow to its tank in degrees: 0 is to the right, and 90 is up.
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
