#pragma once

#include "foundation/SchedulerTask.h"
#include "foundation/SingletonComponent.h"

#include <mutex>
#include <vector>

namespace GameFlow {

/// Calls functions once after some time, also while their owner is switched off:
///
///     Scheduler::Instance().CallMethodWithDelay(this, [this] { HideBanner(); }, 2);
///
/// A call without delay comes in the next frame, even while the game is paused. Owners cancel their calls in
/// OnDestroy, otherwise the calls still come. What should end with its object is rather a Task.
class Scheduler : public SingletonComponent<Scheduler> {
    FIELDS(Scheduler, SingletonComponent<Scheduler>)

public:
    using TaskPointer = std::shared_ptr<SchedulerTask>;

    /// Other threads may call this too. They hold the scheduler by a std::weak_ptr that the main thread has
    /// made, because the game may close at any moment.
    TaskPointer CallMethodWithDelay(const Object* target, Selector selector, float delay,
                                    bool isNeedUnscaledDeltaTime = false);

    /// The same, but if the call is expected already, it only waits anew.
    void ScheduleMethod(const Object* target, const Selector& selector, float pInterval = 0,
                        bool isNeedUnscaledDeltaTime = false);

    // Whatever is due in the very frame in which it is cancelled may still come.
    void UnscheduleTask(const TaskPointer& unTask);
    void UnscheduleMethod(const Object* target, const Selector& selector);
    void UnscheduleAllMethodForTarget(const Object* target);

    // A paused call keeps the time that it has waited already.
    void PauseMethod(const Object* target, const Selector& selector);
    void UnpauseMethod(const Object* target, const Selector& selector);
    void PauseAllMethodForTarget(const Object* target);
    void UnpauseAllMethodForTarget(const Object* target);

    void OnFrame() override;
    void OnDestroy() override;

private:
    void UpdateTasks();
    static void Release(const std::vector<TaskPointer>& tasks);

    /// The calls that a target still expects, or only those of a selector. The mutex must be locked.
    std::vector<TaskPointer> FindTasks(const Object* target, const Selector* selector = nullptr) const;
    void SetPaused(const Object* target, const Selector* selector, bool isPaused);

    std::vector<TaskPointer> _schedulers;  // Stays as it is while the calls are made.
    std::vector<TaskPointer> _addList;
    std::vector<TaskPointer> _removeList;
    std::mutex _mutex;
};

}
