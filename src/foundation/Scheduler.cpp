#include "foundation/Scheduler.h"

#include "engine/core/Time.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Scheduler)

Scheduler::TaskPointer Scheduler::CallMethodWithDelay(const Object* target, std::function<void()> selector,
                                                      float delay, bool isNeedUnscaledDeltaTime) {
    const auto task = std::make_shared<SchedulerTask>(
        SchedulerTask{target->shared_from_this(), std::move(selector), delay, isNeedUnscaledDeltaTime});
    const std::lock_guard lock(_mutex);
    _addList.push_back(task);
    return task;
}

void Scheduler::UnscheduleTask(const TaskPointer& task) {
    const std::lock_guard lock(_mutex);
    _removeList.push_back(task);
}

void Scheduler::UnscheduleAllMethodForTarget(const Object* target) {
    const std::lock_guard lock(_mutex);
    for (const auto* tasks : {&_schedulers, &_addList})
        std::copy_if(tasks->begin(), tasks->end(), std::back_inserter(_removeList),
                     [&](const TaskPointer& task) { return task->Target.get() == target; });
}

// An error ends this frame's calls; the others come in the next one.
void Scheduler::OnFrame() {
    UpdateTasks();
    for (const TaskPointer& task : _schedulers) {
        task->Elapsed += task->IsNeedUnscaledDeltaTime ? Time::RealDelta() : Time::Delta();
        if (task->Elapsed < task->Interval)
            continue;
        UnscheduleTask(task);
        task->Method();
    }
}

void Scheduler::UpdateTasks() {
    std::vector<TaskPointer> removed;  // Ends after the lock: the last reference to a target may call back.
    const std::lock_guard lock(_mutex);
    _schedulers.insert(_schedulers.end(), _addList.begin(), _addList.end());
    _addList.clear();
    removed.swap(_removeList);
    std::erase_if(_schedulers,
                  [&](const TaskPointer& task) { return std::ranges::find(removed, task) != removed.end(); });
}

}
