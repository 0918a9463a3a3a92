#pragma once

#include "foundation/SingletonComponent.h"
#include "foundation/windows/views/UIStorage.h"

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
        return _storage->IsViewShown(Type::Of<T>());
    }

    /// The view of that class that was shown once and is kept from then on, or null.
    template<typename T>
    T* IsViewCached() const {
        return static_cast<T*>(_storage->IsViewCached(Type::Of<T>()));
    }

private:
    std::optional<UIStorage> _storage;
};

}
