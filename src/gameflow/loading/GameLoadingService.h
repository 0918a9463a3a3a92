#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class BaseLoadingStep;

/// Runs the steps of the start: first all that nobody waits for, then the others one after another.
class GameLoadingService {
public:
    explicit GameLoadingService(std::vector<Ref<BaseLoadingStep>>& steps);

    /// From 0 to 1, whenever a step is done. Forgotten steps don't count.
    Event<float> OnLoadingProgress;

    /// Ends when the progress has reached 1.
    Task<> LoadGame();

private:
    void OnStepLoaded(const BaseLoadingStep& step);

    std::vector<Ref<BaseLoadingStep>> _steps;
    float _loadingWeight = 0;
    float _currentLoading = 0;
};

}
