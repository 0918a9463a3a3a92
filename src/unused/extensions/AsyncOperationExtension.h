#pragma once

#include "foundation/GameFlow.h"

#include <functional>

namespace GameFlow {

/// Runs tasks that go on even if the scene changes, and calls a function at their end.
class AsyncOperationExtension {
public:
    /// Calls routine now and in each further frame until it returns false, and then finishCallback.
    static Task<> StartRoutine(std::function<bool()> routine, std::function<void()> finishCallback = {});

    static Task<> StartRoutine(Task<> operation, std::function<void()> finishCallback = {});

    /// Stops a task of StartRoutine without calling finishCallback. Does nothing for other tasks.
    static void StopRoutine(const Task<>& routine);

private:
    inline static std::vector<Task<>> _routines;
};

}
