#pragma once

#include "foundation/windows/AnimatedUiGeneralWidget.h"
#include "foundation/windows/WidgetType.h"

namespace GameFlow {

/// Base of nearly all windows and popups. Reports why a popup was opened, and how it was closed:
///
///     UiManager::Instance().Get<HangarPopup>().Show("open_main_menu");
///
/// A class that overrides only one of the two Show or Hide functions must write "using Popup::Show;" or
/// "using Popup::Hide;" to keep the other.
class Popup : public AnimatedUiGeneralWidget {
    FIELDS(Popup, AnimatedUiGeneralWidget, popupName, widgetType, header)

public:
    std::string popupName;  ///< The popup's name in analytics reports.
    WidgetType widgetType = WidgetType::Popup;
    Ref<Text> header;  ///< The title. If null, the text of the child "Panel/Title", if any.

    std::string ShowReason;
    std::string Result;

    void OnCreate() override;

    /// The first time, the popup appears after 0.1 seconds, so that it can fill its texts and lists.
    void Show() override;
    virtual void Show(const std::string& showReason);

    void Hide() override;
    virtual void Hide(const std::string& result);

    void SetActiveWidget(bool active) override;
    void SetHeaderText(const std::string& value);

private:
    Task<> ShowForTheFirstTime();

    bool _isInitialized = false;
    std::optional<Task<>> _firstShow;
};

}
