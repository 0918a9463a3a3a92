#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "foundation/windows/WidgetType.h"

#include <map>
#include <string>
#include <vector>

namespace GameFlow {

class UiGeneralWidget;
class WidgetPool;

/// Creates the windows and popups of the game, and knows which are open:
///
///     UiManager::Instance().Get<HangarPopup>().Show("open_main_menu");
///
/// There is at most one window of each class. Windows needn't be registered. To add one, see
/// content/templates/README.md.
class UiManager : public SingletonComponent<UiManager> {
    FIELDS(UiManager, SingletonComponent<UiManager>, widgetPool)

public:
    Event<WidgetType, const std::string& /*popupName*/, const std::string& /*showReason*/> OnPopupShow;
    Event<WidgetType, const std::string& /*popupName*/, const std::string& /*showReason*/,
          const std::string& /*result*/>
        OnPopupHide;

    Ref<WidgetPool> widgetPool;

    void OnCreate() override;

    /// Creates the window if there is none. A new window is invisible until Show is called.
    template<typename T>
    T& Get() {
        return static_cast<T&>(Get(Type::Of<T>()));
    }
    UiGeneralWidget& Get(const Type& type);

    /// Takes the name of the class, for code that doesn't include it.
    UiGeneralWidget& Get(const std::string& name);

    /// Returns the window, or null if there is none.
    template<typename T>
    T* IsWidgetCreated() const {
        return static_cast<T*>(IsWidgetCreated(Type::Of<T>()));
    }
    UiGeneralWidget* IsWidgetCreated(const Type& type) const;

    UiGeneralWidget* CurrentWidget() const;  ///< The open window that was shown last, or null.
    void CloseCurrentWidget();

    /// Destroys a window at once, without hiding it first.
    template<typename T>
    void DestroyWidget() {
        if (T* widget = IsWidgetCreated<T>())
            DestroyWidget(*widget);
    }
    void DestroyWidget(UiGeneralWidget& value);

    void Clear();  ///< Forgets all windows, but doesn't destroy them.

    /// Called by the windows: puts a window on top of the stack of open windows, or removes it from there.
    void UpdateWidgetStuck(UiGeneralWidget& widget, bool active);

    /// Whether a button was pressed in the last half second, so that the current press must be ignored. Each
    /// call counts as a press itself, so call this only once for each press.
    bool IsTouchButton();

    void PopupShow(WidgetType widgetType, const std::string& popupName, const std::string& showReason);
    void PopupHide(WidgetType widgetType, const std::string& popupName, const std::string& showReason,
                   const std::string& result);

private:
    Task<> ForgetTouch();

    std::map<const Type*, Ref<UiGeneralWidget>> _createdWidgets;
    std::vector<const Type*> _widgetStack;
    bool _isTouchButton = false;
};

}
