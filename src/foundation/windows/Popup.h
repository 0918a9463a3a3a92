#pragma once

#include "foundation/windows/AnimatedUiGeneralWidget.h"
#include "foundation/windows/WidgetType.h"

namespace GameFlow {

/// The base of nearly all windows and popups. Analytics hears why one was opened and how it was closed:
///
///     UiManager::Instance().Get<HangarPopup>().Show("open_main_menu");
///
/// A class that overrides only one Show or Hide writes "using Popup::Show;" to keep the other.
class Popup : public AnimatedUiGeneralWidget {
    FIELDS(Popup, AnimatedUiGeneralWidget, popupName, widgetType, header)

public:
    std::string popupName;  ///< For analytics.
    WidgetType widgetType = WidgetType::Popup;
    Ref<Text> header;  ///< Unless set, "Panel/Title", if there is one.

    std::string ShowReason;
    std::string Result;

    void OnCreate() override;

    /// A new popup becomes visible a tenth of a second later, when it had time to fill itself.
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
