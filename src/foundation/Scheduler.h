#pragma once

#include "foundation/SchedulerTask.h"
#include "foundation/SingletonComponent.h"

#include <mutex>
#include <vector>

namespace GameFlow {

/// Calls a function once after some seconds, even if its owner is disabled by then:
///
///     Scheduler::Instance().CallMethodWithDelay(this, [this] { HideBanner(); }, 2);
///
/// A call without delay comes in the next frame, even while the game is paused. Owners must cancel their
/// calls in OnDestroy, otherwise they still come. To wait only while an object exists, use a Task.
class Scheduler : public SingletonComponent<Scheduler> {
    FIELDS(Scheduler, SingletonComponent<Scheduler>)

public:
    using TaskPointer = std::shared_ptr<SchedulerTask>;

    /// May be called from any thread. Other threads must hold the scheduler by a std::weak_ptr that was made
    /// on the main thread, because the game may close at any moment.
    TaskPointer CallMethodWithDelay(const Object* target, Selector selector, float delay,
                                    bool isNeedUnscaledDeltaTime = false);

    /// Like CallMethodWithDelay. But if the same call is waiting already, its time starts again, with the new
    /// interval in seconds.
    void ScheduleMethod(const Object* target, const Selector& selector, float pInterval = 0,
                        bool isNeedUnscaledDeltaTime = false);

    // A call that is cancelled in the very frame in which it is due may still come.
    void UnscheduleTask(const TaskPointer& unTask);
    void UnscheduleMethod(const Object* target, const Selector& selector);
    void UnscheduleAllMethodForTarget(const Object* target);

    // A paused call keeps the time that it has already waited.
    void PauseMethod(const Object* target, const Selector& selector);
    void UnpauseMethod(const Object* target, const Selector& selector);
    void PauseAllMethodForTarget(const Object* target);
    void UnpauseAllMethodForTarget(const Object* target);

    void OnFrame() override;
    void OnDestroy() override;

private:
    void UpdateTasks();
    static void Release(const std::vector<TaskPointer>& tasks);

    /// Returns the waiting calls of a target, or only those of one method. The mutex must be locked.
    std::vector<TaskPointer> FindTasks(const Object* target, const Selector* selector = nullptr) const;
    void SetPaused(const Object* target, const Selector* selector, bool isPaused);

    std::vector<TaskPointer> _schedulers;  // OnFrame loops over it, so changes wait in the next two lists.
    std::vector<TaskPointer> _addList;
    std::vector<TaskPointer> _removeList;
    std::mutex _mutex;
};

}
