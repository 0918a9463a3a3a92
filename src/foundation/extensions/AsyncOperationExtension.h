#pragma once

#include "foundation/GameFlow.h"

#include <functional>

namespace GameFlow {

/// Lets a task go on whatever becomes of the scene, and tells when it has ended.
class AsyncOperationExtension {
public:
    static Task<> StartRoutine(Task<> routine, std::function<void()> finishCallback = {});

    /// Ends what StartRoutine has returned. Then nobody is called back.
    static void StopRoutine(const Task<>& routine) { routine.Stop(); }
};

}
