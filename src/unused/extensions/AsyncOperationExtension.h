#pragma once

#include "foundation/GameFlow.h"

#include <functional>

namespace GameFlow {

/// Lets something go on whatever becomes of the scene, and tells when it has ended.
class AsyncOperationExtension {
public:
    /// Calls a function in each frame, from this one on, until it returns false.
    static Task<> StartRoutine(std::function<bool()> routine, std::function<void()> finishCallback = {});

    /// Waits for something that goes on by itself.
    static Task<> StartRoutine(Task<> operation, std::function<void()> finishCallback = {});

    /// Ends what StartRoutine has returned. Then nobody is called back.
    static void StopRoutine(const Task<>& routine) { routine.Stop(); }
};

}
