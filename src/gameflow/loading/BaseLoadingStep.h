#pragma once

#include "foundation/GameFlow.h"

#include <functional>

namespace GameFlow {

/// Whether the start of the game waits for a step: not at all, only at the end, or before the next one
/// begins.
NAMED_ENUM(LoadingPolicy, int, Async = 0, Forgotten = 1, Sync = 2)

/// Something that is done while the player looks at the splash.
class BaseLoadingStep : public Component {
    FIELDS(BaseLoadingStep, Component, stepWeight, loadingPolicy)

public:
    int stepWeight = 1;  ///< Its share of the progress bar.
    LoadingPolicy loadingPolicy = LoadingPolicy::Sync;

    /// Calls back when it is done. If it fails, the log says so and the game starts all the same.
    Task<> LoadStep(std::function<void(const BaseLoadingStep&)> onLoaded);

protected:
    virtual Task<> LoadStepInternal() = 0;
};

}
