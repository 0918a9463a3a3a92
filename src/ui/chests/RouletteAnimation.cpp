/*
 * Moves the belt by the offset of targetTransform: RollTo plays the inherited movement, while
 * ShowSlots rests the belt for dragging. OnFrame derives speed and passed slots from the offset
 * itself.
 */
#include "ui/chests/RouletteAnimation.h"

#include "engine/core/Time.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(RouletteAnimation)

void RouletteAnimation::MoveTo(float slot) {
    targetTransform->SetOffset({-slotDistance * slot, 0});
    _middleSlot = slot;
}

void RouletteAnimation::RollTo(int slot) {
    _slotCount = 0;
    MoveTo(float(firstSlot));
    startedPosition = targetTransform->GetOffset();
    targetPosition = {-slotDistance * float(slot), 0};
    PlayAnimationAsync();
}

void RouletteAnimation::ShowSlots(int count) {
    constexpr int CountInView = 5;
    Stop();
    _slotCount = count;
    // Centres the slots in view: 3 slots give a middle of 1, 4 give 1.5, and 5 or more give 2.
    MoveTo(float(std::min(count, CountInView) - 1) / 2);
}

void RouletteAnimation::OnFrame() {
    const float slot = GetMiddleSlot();
    if (Time::RealDelta() > 0)
        ShowSpeed((slot - _middleSlot) / Time::RealDelta());
    if (std::lround(slot) > std::lround(_middleSlot))
        OnSlotPassed();
    _middleSlot = slot;
}

// Light and dark slots that rush by in full light would flash, which can cause seizures.
void RouletteAnimation::ShowSpeed(float speed) {
    constexpr float Darkest = 0.4f;
    if (speed != 0)
        runner->speed = speed / slotsInARound;
    // At twice readableSpeed the share is 0.5. Its square, 0.25, is below Darkest, so the shade
    // stops at an alpha of 0.6.
    const float share = _slotCount == 0 && speed > readableSpeed ? readableSpeed / speed : 1;
    shade->alpha = 1 - std::max(share * share, Darkest);
}

void RouletteAnimation::OnDrag(const Touch& touch) {
    if (_slotCount > 0)
        MoveTo(std::clamp(GetMiddleSlot() - touch.step.x / slotDistance, 0.0f, float(_slotCount - 1)));
}

}
