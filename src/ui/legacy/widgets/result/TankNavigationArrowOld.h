#pragma once

#include "ui/battle/TankNavigationArrow.h"

namespace GameFlow {

/// An arrow that points to a tank off the screen. Arrows at the same side keep a distance.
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

    /// Sets the arrows from which this one keeps a distance. The list may contain this arrow itself.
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
