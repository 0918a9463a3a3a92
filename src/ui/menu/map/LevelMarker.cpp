/*
 * Shows one level of the map by switching on the object for its state and, next to it, the one for
 * its additional state. The markers are reused for other levels, so every change also switches off
 * what the earlier state showed. Initialization sets the number first, because the opponent, the
 * chest and the text all depend on it. The head also follows the global events for loading a
 * match.
 */
#include "ui/menu/map/LevelMarker.h"

#include "foundation/EventsDispatcher.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "progress/GlobalMapConfigurations.h"
#include "progress/GUITank.h"
#include "ui/menu/MainMenuWindow.h"
#include "ui/menu/map/GlobalMap.h"

namespace GameFlow {

COMPONENT(LevelMarker)

void LevelMarker::OnCreate() {
    button->onClick.Add(this, &LevelMarker::OnButtonClick);
    EventsDispatcher& events = EventsDispatcher::Instance();
    // Each marker listens for itself, so the heads duck together, whichever level is played.
    events.OnStartLoadGame.Add(
        this, [this] { headDucks->PlayAnimationAsync(); });
    events.OnCancelLoadGame.Add(this, [this] { headRises->PlayAnimationAsync(); });
}

void LevelMarker::Initialization(LevelMarkerState state, LevelMarkerAdditionalState additionalState,
                                 int levelNumber) {
    _levelNumber = levelNumber;
    ChangeState(state);
    ChangeAdditionalState(additionalState);
    showAnimation->PlayAnimationAsync();
    headRises->PlayAnimationAsync();
}

void LevelMarker::ChangeState(LevelMarkerState state) {
    for (const auto& [other, face] : buttonStateRefs)
        face->SetActive(other == state);
    // at() throws if the state has no object, so None can be used only if the map has an entry for
    // it.
    const SceneObject& face = *buttonStateRefs.at(state);
    face.FindChild("Number")->Get<Text>().SetText(std::to_string(_levelNumber));
    // The face for Upcoming has no child "Head", which ShowOpponent would look for.
    if (state != LevelMarkerState::Upcoming)
        ShowOpponent(face, state == LevelMarkerState::Completed ? "-beaten" : "");
}

void LevelMarker::ChangeAdditionalState(LevelMarkerAdditionalState state) {
    using enum LevelMarkerAdditionalState;
    // Stores the new state and hides the object of the old one, before the new object is shown.
    // The order matters if both are the same: the object must end up visible.
    DisableAdditionalStateObjects(std::exchange(_additionalState, state));
    // A state without an object, as None may be, just shows nothing.
    if (const auto found = additionalStateRefs.find(state); found != additionalStateRefs.end())
        found->second->SetActive(true);
    if (state == Reward || state == SelectedReward)
        additionalStateRefs.at(state)->Get<Sprite>().SetDrawing(
            "chest-" + StringExtension::ToLower(NameOf(
                           GlobalMapConfigurations::Instance().GetChestTypeByLevelNumber(_levelNumber))));
    // Hides the number of a level with a chest, because the chest would cover it.
    buttonStateRefs.at(LevelMarkerState::Upcoming)->FindChild("Number")->SetActive(state != Reward);
}

void LevelMarker::DisableAdditionalStateObjects(LevelMarkerAdditionalState state) {
    if (const auto found = additionalStateRefs.find(state); found != additionalStateRefs.end())
        found->second->SetActive(false);
}

// After the end of the story, the next level shows a placeholder, and completed levels show no opponent.
void LevelMarker::ShowOpponent(const SceneObject& face, const std::string& mood) const {
    const GUITank* opponent = GlobalMap::GetOpponent(_levelNumber);
    SceneObject& head = *face.FindChild("Head");
    head.SetActive(opponent || mood.empty());
    // The head may have been switched off just above, so the search must include inactive objects.
    head.GetInChildren<Sprite>(Inactive::Include)
        .SetDrawing(opponent ? "map-head-" + opponent->drawing + mood : "map-head-anybody");
}

void LevelMarker::HideOpponent() {
    // Only the face for Completed changes. ShowOpponent decides again about the head when the
    // marker is next initialized.
    buttonStateRefs.at(LevelMarkerState::Completed)->FindChild("Head")->SetActive(false);
}

void LevelMarker::OnButtonClick() {
    // The level number isn't passed on, so a click starts the next match and doesn't choose a
    // level.
    UiManager::Instance().Get<MainMenuWindow>().StartNormalGame();
}

}
