#pragma once

#include "foundation/Selector.h"

#include <memory>

namespace engine {
class Object;
}

namespace GameFlow {

/// A call that the Scheduler will make. If the target or the method is null, the call never comes.
class SchedulerTask : public std::enable_shared_from_this<SchedulerTask> {
public:
    /// The object that the call belongs to, and by which it can be cancelled. The task keeps it in memory.
    std::shared_ptr<const engine::Object> Target;
    Selector Method;
    float Interval;  ///< Seconds until the call.
    float Elapsed = 0;
    bool AutoRemove;  ///< If true, the call comes only once.
    bool Paused = false;
    bool IsNeedUnscaledDeltaTime;  ///< If true, the call also comes while the game is paused.

    SchedulerTask(const engine::Object* target, Selector method, float interval, bool isNeedUnscaledDeltaTime,
                  bool autoRemove = true);

    /// Adds the seconds since the previous frame to the time waited, and makes the call if it is due.
    void CustomUpdate(float deltaTime);

    float GetRemainingTime() const;

    /// Drops the target and the method. Otherwise a target that holds its own task would never be freed.
    void Release();
};

}
