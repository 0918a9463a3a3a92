#pragma once

#include "engine/ui/Leavable.h"
#include "ui/menu/messages/WaitingPopup.h"

namespace GameFlow {

class SimpleButton;

/// A popup that is open while the server looks for an opponent. Meanwhile a planet turns below the player's
/// tank, and a mug of tea empties and fills again.
class MatchSearchPopup : public WaitingPopup, public engine::Leavable {
    FIELDS(MatchSearchPopup, WaitingPopup, cancelButtons, tank, mug, tea, secondsForTea)

public:
    std::vector<Ref<SimpleButton>> cancelButtons;  ///< Each one also has a CloseWidgetButton.
    Ref<SkeletonAnimation> tank;
    Ref<SceneObject> mug;
    Ref<Sprite> tea;
    float secondsForTea = 20;  ///< Seconds until the mug of tea is empty.

    using WaitingPopup::Show;
    void Show(const std::string& showReason) override;
    void OnCreate() override;
    void OnBack() override;

private:
    void CancelButton_OnClick();
    void DrinkTea();
};

}
