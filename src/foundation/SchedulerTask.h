#pragma once

#include "foundation/Selector.h"

#include <memory>

namespace engine {
class Object;
}

namespace GameFlow {

/// A call that the Scheduler will make. Without a target or a method it never comes.
class SchedulerTask : public std::enable_shared_from_this<SchedulerTask> {
public:
    std::shared_ptr<const engine::Object> Target;  ///< Who asked for it and may cancel it; stays in memory.
    Selector Method;
    float Interval;  ///< Seconds.
    float Elapsed = 0;
    bool AutoRemove;  ///< Whether it comes only once.
    bool Paused = false;
    bool IsNeedUnscaledDeltaTime;  ///< Whether it also comes while the game is paused.

    SchedulerTask(const engine::Object* target, Selector method, float interval, bool isNeedUnscaledDeltaTime,
                  bool autoRemove = true);

    /// Makes the call if it is due after so many more seconds.
    void CustomUpdate(float deltaTime);

    float GetRemainingTime() const;

    /// Forgets whom to call. A target that holds its own call would otherwise stay in memory for ever.
    void Release();
};

}
