#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// What fingers do on the battle itself. One that begins near the tank whose turn it is aims: every drag goes
/// on from where the last one ended. One elsewhere pushes the camera, and two pinch it.
class BattleTouches : public Component, public engine::Touchable {
    FIELDS(BattleTouches, Component, aimJoystickSensitivityReduction, aimReach)

public:
    float aimJoystickSensitivityReduction = 360;  ///< Length of a drag at full power; the screen is 640 high.
    float aimReach = 0.3f;                        ///< Aiming begins so near to the tank, in screen widths.

    bool IsAiming() const { return _touchType == TouchType::Target; }

    /// With two players on one device whoever's turn it is, and otherwise the player. Null while nobody aims.
    Tank* GetAimingTank() const;

    /// Lets go of everything, because the turn is over.
    void Reset();

    void OnPress(const Touch& touch) override;
    void OnDrag(const Touch& touch) override;
    void OnRelease(const Touch& touch) override;
    void OnCancel() override { Reset(); }

private:
    enum class TouchType { None, Target, Swipe, Zoom };

    TouchType ChooseType(Vec2 position) const;
    void Aim(Vec2 step);
    float GetFingerDistance() const;
    float GetHeight() const;

    TouchType _touchType = TouchType::None;
    std::vector<Touch> _fingers;
    Vec2 _stretch;  // Of the present aim, as long as the drags that made it.
};

}
