#pragma once

#include "ui/menu/settings/SettingsPopup.h"

namespace GameFlow {

class AudioSourceWrapper;

/// Shows the settings during a match, and lets the player leave it. Pauses the match, unless it is online.
class PausePopup : public SettingsPopup {
    FIELDS(PausePopup, SettingsPopup, menuButton, backButton)

public:
    Ref<SimpleButton> menuButton;  ///< Asks whether to leave the match. Hidden in the tutorial.
    Ref<SimpleButton> backButton;

    using SettingsPopup::Hide;
    using SettingsPopup::Show;
    void Show(const std::string& showReason) override;
    void Hide() override;

private:
    void PauseSounds();

    float _timeScale = 1;  // Time scale of the game before the pause.
    std::vector<Ref<AudioSourceWrapper>> _pausedSounds;
};

}
