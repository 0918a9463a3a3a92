#pragma once

#include "ui/menu/settings/SettingsPopup.h"

namespace GameFlow {

class AudioSourceWrapper;

/// The settings in a match, and the way out of it. Against bots and friends on the same device the match
/// stands still meanwhile.
class PausePopup : public SettingsPopup {
    FIELDS(PausePopup, SettingsPopup, menuButton, backButton)

public:
    Ref<SimpleButton> menuButton;  ///< Leaves the match, if the player is sure. Not in the tutorial.
    Ref<SimpleButton> backButton;

    using SettingsPopup::Hide;
    using SettingsPopup::Show;
    void Show(const std::string& showReason) override;
    void Hide() override;

private:
    void PauseSounds();

    float _timeScale = 1;  // Of the match.
    std::vector<Ref<AudioSourceWrapper>> _pausedSounds;
};

}
