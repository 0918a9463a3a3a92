#pragma once

#include "foundation/kinds/EmojiAnimationType.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

class GameWindow;
class Tank;

/// The older battle screen. It shows the window of today, but forgives a finger that slips as it lets go: the
/// shot keeps the aim of a moment before.
class GameScreen : public GUIScreen {
    FIELDS(GameScreen, GUIScreen, maxStretch, lagControlTime)

public:
    inline static Event<> OnMenuButtonPressed;
    inline static Event<> OnTankControl;  ///< The player aims.
    inline static Event<EmojiAnimationType, const std::string& /*driver*/> OnEmojiButtonPressed;

    float maxStretch = 720;       ///< Length of a drag at full power; the screen is 640 high.
    float lagControlTime = 0.1f;  ///< So many seconds before the finger let go.

    /// Without a match it begins one against the computer.
    using GUIScreen::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0) override;

    void OnDisable() override;

protected:
    void AndroidBackButtonPressed() override;
    bool SendsEventOnOpen() const override { return false; }

private:
    struct Aim {
        double time = 0;
        float dragRatio = 0;
        float angle = 0;
    };

    static void StartMatch();
    void Join();
    void LeaveWindow();
    static Tank* GetTank();
    void BackgroundButton_OnDown();
    void BackgroundButton_OnUp();
    void Remember(double time);
    void SendEmoji(EmojiAnimationType type);

    Ref<GameWindow> _window;
    std::vector<Aim> _aims;  // Of the present drag, and the one before it.
};

}
