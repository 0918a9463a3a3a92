#pragma once

#include "foundation/GameFlow.h"

#include <functional>

namespace GameFlow {

/// When the start waits for a step: before the next one (Sync), at the end (Async) or never (Forgotten).
NAMED_ENUM(LoadingPolicy, int, Async = 0, Forgotten = 1, Sync = 2)

/// A step of the start, which runs while the player sees the splash.
class BaseLoadingStep : public Component {
    FIELDS(BaseLoadingStep, Component, stepWeight, loadingPolicy)

public:
    int stepWeight = 1;  ///< Share of this step in the progress bar, relative to the other steps.
    LoadingPolicy loadingPolicy = LoadingPolicy::Sync;

    /// Runs the step and then calls back. If the step fails, logs the error; the game starts all the same.
    Task<> LoadStep(std::function<void(const BaseLoadingStep&)> onLoaded);

protected:
    virtual Task<> LoadStepInternal() = 0;
};

}
