#pragma once

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Touchable.h"
#include "foundation/windows/animations/UiMovementAnimation.h"

namespace GameFlow {

/// Rolls the belt with the prizes of a chest until the winning slot is in the middle. A runner in a wheel
/// seems to drive the belt, and runs as fast as the belt moves.
class RouletteAnimation : public UiMovementAnimation, public Touchable {
    FIELDS(RouletteAnimation, UiMovementAnimation, slotDistance, firstSlot, runner, slotsInARound, shade,
           readableSpeed)

public:
    float slotDistance = 306;
    /// Index of the slot in the middle at the start. Not 0, since there must be slots on both sides.
    int firstSlot = 5;
    Ref<SkeletonAnimation> runner;
    float slotsInARound = 3;  ///< Number of slots that pass while the wheel turns once.
    Ref<CanvasGroup> shade;   ///< Darkens the slots.
    /// Slots a second up to which the slots are in full light. The faster they roll, the darker they are.
    float readableSpeed = 1.75f;

    Event<> OnSlotPassed;  ///< Raised when the next slot has come to the middle.

    void RollTo(int slot);

    /// Shows the first slots of the belt side by side. The player can drag the belt to see the others.
    void ShowSlots(int count);

    void OnFrame() override;
    void OnDrag(const Touch& touch) override;

private:
    void MoveTo(float slot);
    void ShowSpeed(float speed);  // Takes the slots that pass in a second.
    float GetMiddleSlot() const { return -targetTransform->GetOffset().x / slotDistance; }

    float _middleSlot = 0;  // Index of the slot that was in the middle in the previous frame.
    int _slotCount = 0;     // Number of slots among which the player can drag the belt. 0 while it rolls.
};

}
