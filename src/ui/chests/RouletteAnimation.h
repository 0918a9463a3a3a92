#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/windows/animations/UiMovementAnimation.h"

namespace GameFlow {

/// Rolls the belt with the prizes of a chest until one of them stands in the middle. Somebody runs in a wheel
/// for it, as fast as the belt. Later a finger can move it.
class RouletteAnimation : public UiMovementAnimation, public Touchable {
    FIELDS(RouletteAnimation, UiMovementAnimation, slotDistance, firstSlot, runner, slotsInARound)

public:
    float slotDistance = 306;
    int firstSlot = 5;  ///< Stands in the middle at the beginning: there must be others beside it.
    Ref<SkeletonAnimation> runner;
    float slotsInARound = 3;  ///< Of the wheel.

    Event<> OnSlotPassed;  ///< Another slot has come to the middle.

    void RollTo(int slot);

    /// Is there in no time.
    void Hurry();
    static constexpr float HurrySeconds = 0.5;

    /// Shows the first slots side by side. If there are too many of them, a finger can push them.
    void ShowSlots(int count);

    void OnFrame() override;
    void OnDrag(const Touch& touch) override;

private:
    void MoveTo(float slot);
    float GetMiddleSlot() const { return -targetTransform->GetOffset().x / slotDistance; }

    float _middleSlot = 0;  // In the last frame.
    int _slotCount = 0;     // Those that a finger can push.
};

}
