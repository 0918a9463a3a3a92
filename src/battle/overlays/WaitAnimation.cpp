/*
 * Lets the scheduler switch its object on after a delay, and plays the animation while it is
 * enabled.
 */
#include "battle/overlays/WaitAnimation.h"

#include "foundation/Scheduler.h"

namespace GameFlow {

COMPONENT(WaitAnimation)

void WaitAnimation::OnEnable() {
    animation->PlayAnimationAsync();
}

void WaitAnimation::OnDisable() {
    animation->Stop();
}

// The scheduled call captures this component, so it must not outlive it. Without a scheduler there
// is nothing to cancel.
void WaitAnimation::OnDestroy() {
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

void WaitAnimation::Hide() {
    Scheduler::Instance().UnscheduleAllMethodForTarget(this);
    GetOwner().SetActive(false);
}

void WaitAnimation::ShowWithDelay(float delay) {
    Scheduler::Instance().CallMethodWithDelay(
        this, [this] { GetOwner().SetActive(true); }, delay);
}

}
