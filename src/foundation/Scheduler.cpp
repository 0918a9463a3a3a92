/*
 * Keeps delayed calls and makes them from OnFrame. New calls go to _addList and cancelled ones to
 * _removeList. UpdateTasks applies both to _schedulers at the start of the next frame, so a
 * running call can schedule or cancel others without disturbing the loop. The mutex guards changes
 * to the lists, but isn't held while a method runs or a task is released, because either may call
 * the scheduler again.
 */
#include "foundation/Scheduler.h"

#include "engine/core/Time.h"
#include "foundation/CustomDebug.h"
#include "foundation/extensions/StringExtension.h"

#include <algorithm>
#include <utility>

namespace GameFlow {

COMPONENT(Scheduler)

Scheduler::TaskPointer Scheduler::CallMethodWithDelay(const Object* target, Selector selector, float delay,
                                                      bool isNeedUnscaledDeltaTime) {
    const auto task =
        std::make_shared<SchedulerTask>(target, std::move(selector), delay, isNeedUnscaledDeltaTime);
    const std::lock_guard lock(_mutex);
    _addList.push_back(task);
    return task;
}

// Restarts the matching calls if there are any, otherwise adds a new one. A lambda with captures
// matches nothing, so scheduling it twice makes two calls.
void Scheduler::ScheduleMethod(const Object* target, const Selector& selector, float pInterval,
                               bool isNeedUnscaledDeltaTime) {
    {
        const std::lock_guard lock(_mutex);
        const std::vector<TaskPointer> tasks = FindTasks(target, &selector);
        for (const TaskPointer& task : tasks) {
            CustomDebug::Log("Scheduler: update interval for method " +
                             (target ? target->GetDescription() : "of nobody") +
                             " from: " + StringExtension::FormatNumber(task->Interval) +
                             " to: " + StringExtension::FormatNumber(pInterval));
            task->Interval = pInterval;
            // Without this, a call that has waited 3 of 5 seconds would come at once when its new
            // interval is 2.
            task->Elapsed = 0;
        }
        if (!tasks.empty())
            return;
    }
    // The block above has released the lock by now. CallMethodWithDelay locks the same mutex,
    // which can't be locked twice by one thread.
    CallMethodWithDelay(target, selector, pInterval, isNeedUnscaledDeltaTime);
}

// Only notes the wish. The task stays in its list until UpdateTasks runs. A null pointer does no
// harm: it matches no task, and Release skips it.
void Scheduler::UnscheduleTask(const TaskPointer& unTask) {
    const std::lock_guard lock(_mutex);
    _removeList.push_back(unTask);
}

void Scheduler::UnscheduleMethod(const Object* target, const Selector& selector) {
    const std::lock_guard lock(_mutex);
    std::ranges::move(FindTasks(target, &selector), std::back_inserter(_removeList));
}

void Scheduler::UnscheduleAllMethodForTarget(const Object* target) {
    const std::lock_guard lock(_mutex);
    std::ranges::move(FindTasks(target), std::back_inserter(_removeList));
}

void Scheduler::PauseMethod(const Object* target, const Selector& selector) {
    SetPaused(target, &selector, true);
}

void Scheduler::UnpauseMethod(const Object* target, const Selector& selector) {
    SetPaused(target, &selector, false);
}

void Scheduler::PauseAllMethodForTarget(const Object* target) {
    SetPaused(target, nullptr, true);
}

void Scheduler::UnpauseAllMethodForTarget(const Object* target) {
    SetPaused(target, nullptr, false);
}

void Scheduler::SetPaused(const Object* target, const Selector* selector, bool isPaused) {
    const std::lock_guard lock(_mutex);
    for (const TaskPointer& task : FindTasks(target, selector))
        task->Paused = isPaused;
}

// Looks through the running and the new calls, so a call can be paused or cancelled before its
// first frame. Calls in _removeList are left out. A method can therefore schedule itself again
// while it runs: its old task isn't found, and a new one is added.
std::vector<Scheduler::TaskPointer> Scheduler::FindTasks(const Object* target,
                                                         const Selector* selector) const {
    std::vector<TaskPointer> found;
    for (const auto* tasks : {&_schedulers, &_addList})
        std::ranges::copy_if(*tasks, std::back_inserter(found), [&](const TaskPointer& task) {
            return task->Target.get() == target && (!selector || task->Method == *selector) &&
                   std::ranges::find(_removeList, task) == _removeList.end();
        });
    return found;
}

// If a call throws, the remaining ones come in the next frame.
void Scheduler::OnFrame() {
    UpdateTasks();
    for (const TaskPointer& task : _schedulers)
        task->CustomUpdate(task->IsNeedUnscaledDeltaTime ? Time::RealDelta() : Time::Delta());
}

void Scheduler::UpdateTasks() {
    std::vector<TaskPointer> removed;
    {
        const std::lock_guard lock(_mutex);
        // Adding comes before removing, so that a call scheduled and cancelled between two frames
        // is taken out before it can run.
        _schedulers.insert(_schedulers.end(), _addList.begin(), _addList.end());
        _addList.clear();
        // The swap keeps the removed tasks alive beyond the lock, so that their targets are let go
        // in Release and not in here.
        removed.swap(_removeList);
        std::erase_if(_schedulers, [&](const TaskPointer& task) {
            return std::ranges::find(removed, task) != removed.end();
        });
    }
    Release(removed);
}

// The lock is needed: a service on another thread may schedule a call at this moment.
void Scheduler::OnDestroy() {
    std::vector<TaskPointer> removed;
    {
        const std::lock_guard lock(_mutex);
        // A task can be in two lists, for example when it is cancelled but not yet removed.
        // Releasing it twice does no harm, as Release only sets pointers to null.
        for (auto* tasks : {&_schedulers, &_addList, &_removeList})
            std::ranges::move(std::exchange(*tasks, {}), std::back_inserter(removed));
    }
    Release(removed);
}

// Must be called without the lock: this may destroy a target whose destructor calls the scheduler.
void Scheduler::Release(const std::vector<TaskPointer>& tasks) {
    for (const TaskPointer& task : tasks)
        if (task)
            task->Release();
}

}
