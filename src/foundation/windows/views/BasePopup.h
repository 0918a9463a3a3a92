#pragma once

#include "foundation/GameFlow.h"
#include "foundation/windows/WidgetType.h"

namespace GameFlow {

class NormalButton;

/// The base of views: screens that are seldom seen, and can be waited for while they come and go. Their
/// templates stand in settings/UIReferencesProvider.yaml.
///
///     co_await UIManager::Instance().ShowView<GiftPopup>("story_gift");
class BasePopup : public Component {
    FIELDS(BasePopup, Component, PopupName, widgetType, keepCached, buttonClosePopup)

public:
    enum class State { Hidden, Appearing, Disappearing, Shown };
    State CurrentState = State::Hidden;

    std::string PopupName;                     ///< For analytics,
    WidgetType widgetType = WidgetType::None;  ///< which hears nothing of a view without a type.
    bool keepCached = false;                   ///< Is hidden for the next time, instead of being destroyed.
    Ref<NormalButton> buttonClosePopup;        ///< Closes it with the result "close", if there is one.

    std::string ShowReason;
    std::string Result;

    /// Comes in: plays the animation of the child "Show", if there is one.
    virtual Task<> OnShow(std::string showReason);

    /// Goes out: plays the animation of the child "Hide" to its end, if there is one.
    virtual Task<> OnHide(std::string result);

    virtual void ClosePopup();

    void OnEnable() override;
};

}
