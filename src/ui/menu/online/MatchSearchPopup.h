#pragma once

#include "ui/menu/messages/WaitingPopup.h"

namespace GameFlow {

class SimpleButton;

/// Shows that the server looks for an opponent, and for a moment whom it has found. A planet turns below the
/// player's tank, and there is a mug of tea for those who wait long.
class MatchSearchPopup : public WaitingPopup {
    FIELDS(MatchSearchPopup, WaitingPopup, cancelButtons, searching, tank, mug, tea, secondsForTea, found,
           foundPlanet, ownTank, opponentTank, opponentName, animationFound)

public:
    std::vector<Ref<SimpleButton>> cancelButtons;  ///< They close the popup by themselves.

    // While it looks.
    Ref<SceneObject> searching;
    Ref<SkeletonAnimation> tank;
    Ref<SceneObject> mug;
    Ref<Sprite> tea;
    float secondsForTea = 20;

    // What takes its place when there is somebody.
    Ref<SceneObject> found;
    Ref<SceneObject> foundPlanet;
    Ref<SkeletonAnimation> ownTank;
    Ref<SkeletonAnimation> opponentTank;
    Ref<Text> opponentName;
    Ref<CompositeAnimation> animationFound;  ///< Instead of the usual way out.

    using WaitingPopup::Hide;
    using WaitingPopup::Show;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;
    void OnCreate() override;

private:
    void CancelButton_OnClick();
    void DrinkTea();
    void ShowOpponent();
};

}
