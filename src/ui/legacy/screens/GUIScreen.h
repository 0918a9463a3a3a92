#pragma once

#include "engine/core/Enum.h"
#include "engine/ui/Leavable.h"
#include "gameflow/ScreenType.h"
#include "legacy/toolkit/GUIControl.h"

namespace GameFlow {

DECLARE_ENUM(GameState)
DECLARE_ENUM(LevelType)

/// Base of all full screens of the older interface. Analytics gets a report when a screen opens.
class GUIScreen : public GUIControl, public engine::Leavable {
    FIELDS(GUIScreen, GUIControl, type)

public:
    ScreenType type = ScreenType::None;

    bool IsOpen() const { return _isOpen; }

    // Show or hide the screen. OpenAnimationStart and the like are called when the animation starts or ends.
    void Open();
    void Close();

    /// Closes the screen and changes the state of the game: to a match, another screen or the main menu.
    void Leave(GameState state);

    void OnBack() override;

protected:
    /// Starts a match. If no tanks were chosen, takes the current tank and a random opponent.
    void Play(LevelType type);

    virtual void OpenAnimationStart() {}
    virtual void OpenAnimationEnd();
    virtual void CloseAnimationStart() {}
    virtual void CloseAnimationEnd() { _isOpen = false; }
    /// Called for the back button of the device or the Escape key, while no popup is open.
    virtual void AndroidBackButtonPressed() {}

    virtual bool SendsEventOnOpen() const { return true; }

    /// Reports that the screen was opened. If the name is empty, uses the name of the screen's type.
    virtual void SendWindowOpenEvent(const std::string& windowName);

private:
    bool _isOpen = false;
};

}
