#pragma once

#include "ui/menu/messages/WaitingPopup.h"

namespace GameFlow {

class SimpleButton;

/// A popup that is open while the server looks for an opponent. Meanwhile a planet turns below the player's
/// tank, and a mug of tea empties and fills again.
class MatchSearchPopup : public WaitingPopup {
    FIELDS(MatchSearchPopup, WaitingPopup, cancelButtons, tank, mug, tea, secondsForTea)

public:
    /// Buttons that cancel the search. Each one also has a CloseWidgetButton, which closes the popup.
    std::vector<Ref<SimpleButton>> cancelButtons;
    Ref<SkeletonAnimation> tank;
    Ref<SceneObject> mug;
    Ref<Sprite> tea;
    float secondsForTea = 20;  ///< Seconds until the mug of tea is empty.

    using WaitingPopup::Show;
    void Show(const std::string& showReason) override;
    void OnCreate() override;

private:
    void CancelButton_OnClick();
    void DrinkTea();
};

}
