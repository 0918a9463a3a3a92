#pragma once

#include "foundation/SingletonComponent.h"

#include <functional>
#include <memory>
#include <mutex>
#include <vector>

namespace GameFlow {

/// A call that the Scheduler will make.
struct SchedulerTask {
    std::shared_ptr<const Object> Target;  ///< Who asked for it and may cancel it; stays in memory.
    std::function<void()> Method;
    float Interval = 0;  ///< Seconds.
    bool IsNeedUnscaledDeltaTime = false;
    float Elapsed = 0;  ///< Seconds.
};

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

    /// Other threads may call this too, once there is a scheduler.
    TaskPointer CallMethodWithDelay(const Object* target, std::function<void()> selector, float delay,
                                    bool isNeedUnscaledDeltaTime = false);

    // Whatever is due in the very frame in which it is cancelled may still come.
    void UnscheduleTask(const TaskPointer& task);
    void UnscheduleAllMethodForTarget(const Object* target);

    void OnFrame() override;

private:
    void UpdateTasks();

    std::vector<TaskPointer> _schedulers;  // Stays as it is while the calls are made.
    std::vector<TaskPointer> _addList;
    std::vector<TaskPointer> _removeList;
    std::mutex _mutex;
};

}
