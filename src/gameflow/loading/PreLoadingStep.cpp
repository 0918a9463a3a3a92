#include "gameflow/loading/PreLoadingStep.h"

#include "ui/framework/views/UIManager.h"
#include "ui/start/SplashLoader.h"

namespace GameFlow {

COMPONENT(PreLoadingStep)

// It closes itself when all steps are done.
Task<> PreLoadingStep::LoadStepInternal() {
    co_await UIManager::Instance().ShowView<SplashLoader>("load_game");
}

}
