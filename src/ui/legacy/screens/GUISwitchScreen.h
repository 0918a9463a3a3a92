#pragma once

#include "foundation/GameFlow.h"

#include <functional>

namespace GameFlow {

class GUIControl;

/// A curtain that closes while one screen replaces another. It blocks touches until it is open again.
class GUISwitchScreen : public Component {
    FIELDS(GUISwitchScreen, Component, swicthAnimation)

public:
    using Callback = std::function<void()>;

    Ref<GUIControl> swicthAnimation;

    bool IsClosing() const { return _isClosing; }
    void SetClosing(bool isClosing);

    // Call back at once if there is nothing to do.
    void Close(const Callback& callback = {}, bool immediately = false);
    void Open(const Callback& callback = {}, bool immediately = false);

    void OnCreate() override;

private:
    void CloseAnimation(const Callback& callback);
    void CloseAnimationImmediately(const Callback& callback);
    void OpenAnimation(const Callback& callback);
    void OpenAnimationImmediately(const Callback& callback);
    void GameManager_OnGameLoaded();

    bool _isClosing = false;
    bool _wasOpened = false;  // False until the curtain closes for the first time, which makes no sound.
};

}
