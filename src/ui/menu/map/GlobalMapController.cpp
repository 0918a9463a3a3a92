/*
 * Decides what the map shows and whether the tank drives. Show clears the old map, adds the pieces
 * from left to right, scrolls to the next level and, if the level has changed since the last time,
 * starts a task that drives the tank there. Hide stops that task before the view gives its pieces
 * back.
 */
#include "ui/menu/map/GlobalMapController.h"

#include "engine/ui/ScrollView.h"
#include "foundation/CustomDebug.h"
#include "progress/GlobalMapConfigurations.h"
#include "progress/ProgressManager.h"
#include "ui/menu/map/GlobalMap.h"
#include "ui/menu/map/GlobalMapView.h"

namespace GameFlow {

COMPONENT(GlobalMapController)

void GlobalMapController::OnCreate() {
    SingletonComponent::OnCreate();
    ProgressManager& progress = ProgressManager::Instance();
    // With both numbers equal, ShowLevels puts the tank at its level at once instead of letting it
    // drive.
    progress.PreviousStoryModeLevelNumber = progress.MapLevel;
}

void GlobalMapController::OnEnable() {
    Listen(view->scrollRect->OnValueChanged, &GlobalMapController::OnMapScrolled);
}

void GlobalMapController::OnMapScrolled() {
    CheckElasticMovement(view->scrollRect->GetNormalizedPosition());
}

// Beyond the right end the land goes on under clouds, but beyond the left end there is nothing to see.
void GlobalMapController::CheckElasticMovement(float position) {
    view->SetActiveElasticMovement(position > disableCloudsDistance);
}

void GlobalMapController::AddChunk(int index, bool withAnimation) {
    view->AddChunk(index, ProgressManager::Instance().MapLevel, withAnimation);
}

// Errors of the map are only logged, since they must not keep the player out of the menu.
void GlobalMapController::Show() {
    try {
        ShowLevels();
    } catch (const std::exception& error) {
        CustomDebug::LogWarning(std::string("Cant show current level. Exception text: ") + error.what());
    }
}

void GlobalMapController::ShowLevels() {
    const GlobalMapConfigurations& map = GlobalMapConfigurations::Instance();
    ProgressManager& progress = ProgressManager::Instance();
    const int level = progress.MapLevel;
    // Stored before the map is built, so if building fails, the next Show doesn't try the same
    // drive again.
    const int previous = std::exchange(progress.PreviousStoryModeLevelNumber, level);
    // Level 1 has no level before it and no road, so the tank can't drive there.
    const bool mustMove = previous != level && level > 1;
    // True for the first level of a piece: with 10 levels in a piece, level 11 gives 10 % 10 = 0.
    const bool isNewLand = mustMove && (level - 1) % map.MaxLevelsInChunk() == 0;

    Hide();
    mapObject->SetActive(true);
    const int first = GlobalMap::FirstChunkIndex();
    const int last = map.GetChunkByLevelIndex(level - 1);
    // They are equal only in piece 0, so this asks for the land at index -1.
    if (first == last)
        view->AddLandBefore(first - 1);
    for (int index = first; index <= last; ++index)
        AddChunk(index, isNewLand && index == last);
    view->ChangeFogOfWar(last + 1);

    view->ShowCurrentLevel(level, !mustMove);
    if (mustMove) {
        // Kept in a member, so that Hide can stop the drive halfway.
        _move = OpenNextLevelAsync(level, isNewLand);
        Run(*_move);
    }
}

Task<> GlobalMapController::OpenNextLevelAsync(int level, bool isNewLand) {
    view->ForceMoveTankToPreviousLevel(level);
    if (isNewLand) {
        view->SetActiveScroll(false);
        co_await Seconds(cloudsAnimationDelay);
        view->SetActiveScroll(true);
    }
    // The drive goes on after Show has returned, so the handler there can't catch its errors.
    try {
        co_await view->OpenNextLevel(level);
    } catch (const std::exception& error) {
        CustomDebug::LogError(std::string("Cant open show next level. Exception text : ") + error.what());
    }
}

void GlobalMapController::Hide() {
    if (_move)
        _move->Stop();
    // A task stopped while the clouds roll off would leave scrolling disabled.
    view->SetActiveScroll(true);
    view->Cleanup();
    mapObject->SetActive(false);
}

}
