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

/// Makes the windows and popups of the game, and knows which are open:
///
///     UiManager::Instance().Get<HangarPopup>().Show("open_main_menu");
///
/// There is at most one of each class. A new window needs no registration: see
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

    /// The living window of that class. A new one stays invisible until its Show is called.
    template<typename T>
    T& Get() {
        return static_cast<T&>(Get(Type::Of<T>()));
    }
    UiGeneralWidget& Get(const Type& type);

    /// The same by the name of the class, for those who only open it.
    UiGeneralWidget& Get(const std::string& name);

    /// The window of that class if there is one, or null; never makes one.
    template<typename T>
    T* IsWidgetCreated() const {
        return static_cast<T*>(IsWidgetCreated(Type::Of<T>()));
    }
    UiGeneralWidget* IsWidgetCreated(const Type& type) const;

    /// What was shown last and is still open, or null.
    UiGeneralWidget* CurrentWidget() const;
    void CloseCurrentWidget();

    /// Takes a window away at once, without hiding it first.
    template<typename T>
    void DestroyWidget() {
        if (T* widget = IsWidgetCreated<T>())
            DestroyWidget(*widget);
    }
    void DestroyWidget(UiGeneralWidget& value);

    /// Forgets all windows, but leaves them where they are.
    void Clear();

    /// Puts a window on top of all others, or takes it off the stack. Windows call this themselves.
    void UpdateWidgetStuck(UiGeneralWidget& widget, bool active);

    /// Whether a button was pressed just now, so that this press does not count. Buttons ask once for each
    /// press: the question itself locks all of them for half a second.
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
