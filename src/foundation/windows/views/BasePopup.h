#pragma once

#include "foundation/GameFlow.h"
#include "foundation/windows/WidgetType.h"

namespace GameFlow {

class NormalButton;

/// Base of views. A view is like a window, but code can wait until it has opened or closed. The templates of
/// views are listed in content/settings/UIReferencesProvider.yaml.
///
///     co_await UIManager::Instance().ShowView<GiftPopup>("story_gift");
class BasePopup : public Component {
    FIELDS(BasePopup, Component, PopupName, widgetType, keepCached, buttonClosePopup)

public:
    enum class State { Hidden, Appearing, Disappearing, Shown };
    State CurrentState = State::Hidden;

    std::string PopupName;  ///< The view's name in analytics reports.
    WidgetType widgetType = WidgetType::None;
    /// If true, the view isn't destroyed when it closes, but used again the next time.
    bool keepCached = false;
    /// A button that closes the view with the result "close". May be null.
    Ref<NormalButton> buttonClosePopup;

    std::string ShowReason;
    std::string Result;

    /// Starts the animation of the child "Show", if there is one, and doesn't wait for its end. The view
    /// counts as open when the returned task has ended, so an override can wait for an animation.
    virtual Task<> OnShow(std::string showReason);

    /// Plays the animation of the child "Hide", if there is one, and waits for its end.
    virtual Task<> OnHide(std::string result);

    virtual void ClosePopup();

    void OnEnable() override;
};

}
