/*
 * Counts the time of one call and makes it when due. The Scheduler feeds it the frame times and
 * releases it after its removal.
 */
#include "foundation/SchedulerTask.h"

#include "foundation/Scheduler.h"

#include <algorithm>

namespace GameFlow {

SchedulerTask::SchedulerTask(const engine::Object* target, Selector method, float interval,
                             bool isNeedUnscaledDeltaTime, bool autoRemove)
    : Target(target ? target->shared_from_this() : nullptr),
      Method(std::move(method)),
      Interval(interval),
      AutoRemove(autoRemove),
      IsNeedUnscaledDeltaTime(isNeedUnscaledDeltaTime) {}

void SchedulerTask::CustomUpdate(float deltaTime) {
    if (!Target || !Method || Paused)
        return;
    Elapsed += deltaTime;
    if (Elapsed < Interval)
        return;
    Elapsed -= Interval;
    // Comes before the call, so that the method can schedule itself anew, and isn't repeated if it
    // throws.
    if (AutoRemove)
        Scheduler::Instance().UnscheduleTask(shared_from_this());
    Method();
}

void SchedulerTask::Release() {
    Target = nullptr;
    Method = nullptr;
}

float SchedulerTask::GetRemainingTime() const {
    // The upper limit is at least 0, because std::clamp needs ordered limits even for a negative
    // interval.
    return std::clamp(Interval - Elapsed, 0.0f, std::max(Interval, 0.0f));
}

}
