#pragma once

#include "ui/menu/messages/WaitingPopup.h"

namespace GameFlow {

class SimpleButton;

/// A popup that is open while the server looks for an opponent. Meanwhile a planet turns below the player's
/// tank, and a mug of tea empties and fills again. When there is an opponent, the popup shows both tanks for
/// a moment.
class MatchSearchPopup : public WaitingPopup {
    FIELDS(MatchSearchPopup, WaitingPopup, cancelButtons, searching, tank, mug, tea, secondsForTea, found,
           foundPlanet, ownTank, opponentTank, opponentName, animationFound)

public:
    /// Buttons that cancel the search. Each one also has a CloseWidgetButton, which closes the popup.
    std::vector<Ref<SimpleButton>> cancelButtons;

    // Parts that are visible during the search.
    Ref<SceneObject> searching;
    Ref<SkeletonAnimation> tank;
    Ref<SceneObject> mug;
    Ref<Sprite> tea;
    float secondsForTea = 20;  ///< Seconds until the mug of tea is empty.

    // Parts that are visible when an opponent was found.
    Ref<SceneObject> found;
    Ref<SceneObject> foundPlanet;
    Ref<SkeletonAnimation> ownTank;
    Ref<SkeletonAnimation> opponentTank;
    Ref<Text> opponentName;
    /// The animation that closes the popup when an opponent was found, instead of the usual animation.
    Ref<CompositeAnimation> animationFound;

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
