#include "ui/menu/map/GlobalMapController.h"

#include "progress/ProgressManager.h"
#include "ui/menu/map/GlobalMap.h"
#include "ui/menu/map/GlobalMapConfigurations.h"
#include "ui/menu/map/GlobalMapView.h"

namespace GameFlow {

COMPONENT(GlobalMapController)

void GlobalMapController::OnCreate() {
    SingletonComponent::OnCreate();
    ProgressManager& progress = ProgressManager::Instance();
    progress.PreviousStoryModeLevelNumber = progress.MapLevel;
}

void GlobalMapController::Show() {
    const GlobalMapConfigurations& map = GlobalMapConfigurations::Instance();
    ProgressManager& progress = ProgressManager::Instance();
    const int level = progress.MapLevel;
    const int previous = std::exchange(progress.PreviousStoryModeLevelNumber, level);
    const bool mustMove = previous != level && level > 1;
    const bool isNewLand = mustMove && (level - 1) % map.MaxLevelsInChunk() == 0;

    Hide();
    mapObject->SetActive(true);
    const int first = GlobalMap::FirstChunkIndex();
    const int last = map.GetChunkByLevelIndex(level - 1);
    if (first == last)
        view->AddLand(first - 1, false);
    for (int index = first; index <= last; ++index)
        view->AddChunk(index, mustMove ? level - 1 : level, isNewLand && index == last);
    view->AddLand(last + 1, true);

    view->ShowCurrentLevel(level, !mustMove);
    if (mustMove) {
        _move = OpenNextLevelAsync(level, isNewLand);
        Run(*_move);
    }
}

Task<> GlobalMapController::OpenNextLevelAsync(int level, bool isNewLand) {
    view->PutTankTo(level - 1);
    if (isNewLand) {
        view->SetActiveScroll(false);
        co_await Seconds(cloudsAnimationDelay);
        view->SetActiveScroll(true);
    }
    co_await view->OpenNextLevel(level);
}

void GlobalMapController::Hide() {
    if (_move)
        _move->Stop();
    view->SetActiveScroll(true);
    view->Cleanup();
    mapObject->SetActive(false);
}

}
