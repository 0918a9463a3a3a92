#pragma once

#include "foundation/GameFlow.h"
#include "ui/menu/map/animations/ScaleAnimation.h"
#include "ui/menu/map/animations/UIMovementAnimation.h"

#include <map>

namespace GameFlow {

class SimpleButton;

NAMED_ENUM(LevelMarkerState, int, None = 0, Completed = 1, Selected = 2, Upcoming = 3)
/// What lies next to a level: the chest that it brings, or a tick if it is completed.
NAMED_ENUM(LevelMarkerAdditionalState, int, None = 0, Reward = 1, SelectedReward = 2, Completed = 3)

/// A level on the story map: a disc with its number, and the opponent's head behind it. The next level can be
/// touched to play it.
class LevelMarker : public Component {
    FIELDS(LevelMarker, Component, buttonStateRefs, additionalStateRefs, button, showAnimation, headRises,
           headDucks)

public:
    /// The object for each state. It has a child "Number" and, except for Upcoming, a child "Head".
    std::map<LevelMarkerState, Ref<SceneObject>> buttonStateRefs;
    std::map<LevelMarkerAdditionalState, Ref<SceneObject>> additionalStateRefs;
    Ref<SimpleButton> button;
    Ref<StateAnimations::Scale::ScaleAnimation> showAnimation;

    // The opponent's head ducks when a match is being loaded, and rises if the match doesn't begin.
    Ref<StateAnimations::Move::UIMovementAnimation> headRises;
    Ref<StateAnimations::Move::UIMovementAnimation> headDucks;

    void OnCreate() override;
    void Initialization(LevelMarkerState state, LevelMarkerAdditionalState additionalState, int levelNumber);
    void ChangeState(LevelMarkerState state);
    void ChangeAdditionalState(LevelMarkerAdditionalState state);
    void DisableAdditionalStateObjects(LevelMarkerAdditionalState state);

    void HideOpponent();  ///< Hides the opponent of a completed level until the level changes its state.

private:
    void ShowOpponent(const SceneObject& face, const std::string& mood) const;
    void OnButtonClick();

    int _levelNumber = 0;
    LevelMarkerAdditionalState _additionalState = LevelMarkerAdditionalState::None;
};

}
