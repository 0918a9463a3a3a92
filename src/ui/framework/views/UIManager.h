#pragma once

#include "foundation/SingletonComponent.h"
#include "ui/framework/views/BasePopup.h"

#include <vector>

namespace GameFlow {

/// Shows views, one of each class, and waits for them. Most windows belong to UiManager instead.
class UIManager : public SingletonComponent<UIManager> {
    FIELDS(UIManager, SingletonComponent<UIManager>)

public:
    Event<WidgetType, const std::string& /*popupName*/, const std::string& /*showReason*/> OnPopupShow;
    Event<WidgetType, const std::string& /*popupName*/, const std::string& /*showReason*/,
          const std::string& /*result*/>
        OnPopupHide;

    void OnCreate() override;

    /// Ends when the view has come in. One that is there already stays as it is.
    template<typename T>
    Task<Ref<BasePopup>> ShowView(std::string showReason) {
        return ShowView(Type::Of<T>(), std::move(showReason));
    }
    Task<Ref<BasePopup>> ShowView(const Type& type, std::string showReason);

    /// Ends when the view is gone. Does nothing if it isn't shown.
    template<typename T>
    Task<> HideView(std::string result) {
        return HideView(Type::Of<T>(), std::move(result));
    }
    Task<> HideView(const Type& type, std::string result);

    template<typename T>
    bool IsViewShown() const {
        const BasePopup* view = Find(Type::Of<T>());
        return view && view->CurrentState != BasePopup::State::Hidden;
    }

private:
    BasePopup* Find(const Type& type) const;
    BasePopup& GetViewOfType(const Type& type);

    std::vector<Ref<BasePopup>> _views;
};

}
