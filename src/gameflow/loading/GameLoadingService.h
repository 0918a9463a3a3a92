#pragma once

#include "foundation/GameFlow.h"
#include "gameflow/loading/IGameLoadingService.h"

namespace GameFlow {

class BaseLoadingStep;

/// Runs the steps of the start, and sorts their list: first those in the background, then the others in turn.
class GameLoadingService : public IGameLoadingService {
public:
    explicit GameLoadingService(std::vector<Ref<BaseLoadingStep>>& steps);

    /// Steps with the policy Forgotten don't count for the progress.
    Task<bool> LoadGame(const Subject<float>& loadingProgress) override;

    static void Log(const std::string& message);

private:
    void OnStepLoaded(const BaseLoadingStep& step, const Subject<float>& loadingProgress);

    std::vector<Ref<BaseLoadingStep>>& _steps;
    float _loadingWeight = 0;
    float _currentLoading = 0;
};

}
