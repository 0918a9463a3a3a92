#pragma once

#include "engine/core/Enum.h"
#include "engine/ui/Leavable.h"
#include "gameflow/ScreenType.h"
#include "legacy/toolkit/GUIControl.h"

namespace GameFlow {

DECLARE_ENUM(GameState)
DECLARE_ENUM(LevelType)

/// The base of all full screens of the older interface. Analytics hears when one has opened.
class GUIScreen : public GUIControl, public engine::Leavable {
    FIELDS(GUIScreen, GUIControl, type)

public:
    ScreenType type = ScreenType::None;

    bool IsOpen() const { return _isOpen; }

    // Shows or hides it, with all that belongs to that.
    void Open();
    void Close();

    /// Makes room for what the game does next: a match, another screen or the menu of today.
    void Leave(GameState state);

    void OnBack() override;

protected:
    /// Makes room for a match. Whoever has chosen no tank drives his own, and meets any other.
    void Play(LevelType type);

    virtual void OpenAnimationStart() {}
    virtual void OpenAnimationEnd();
    virtual void CloseAnimationStart() {}
    virtual void CloseAnimationEnd() { _isOpen = false; }
    virtual void AndroidBackButtonPressed() {}  ///< Or a key, while nothing lies in front.

    virtual bool SendsEventOnOpen() const { return true; }

    /// Without a name it is that of its type.
    virtual void SendWindowOpenEvent(const std::string& windowName);

private:
    bool _isOpen = false;
};

}
