#pragma once

#include "foundation/SingletonComponent.h"
#include "foundation/windows/views/UIStorage.h"

namespace GameFlow {

/// Shows views (see BasePopup), at most one of each class. Most windows belong to UiManager instead.
class UIManager : public SingletonComponent<UIManager> {
    FIELDS(UIManager, SingletonComponent<UIManager>)

public:
    Event<WidgetType, const std::string& /*popupName*/, const std::string& /*showReason*/> OnPopupShow;
    Event<WidgetType, const std::string& /*popupName*/, const std::string& /*showReason*/,
          const std::string& /*result*/>
        OnPopupHide;

    void OnCreate() override;

    /// The task ends when the view has opened. If the view is open already, only raises OnPopupShow again.
    template<typename T>
    Task<Ref<BasePopup>> ShowView(std::string showReason) {
        return ShowView(Type::Of<T>(), std::move(showReason));
    }
    Task<Ref<BasePopup>> ShowView(const Type& type, std::string showReason);

    /// The task ends when the view has closed. Does nothing if the view isn't shown.
    template<typename T>
    Task<> HideView(std::string result) {
        return HideView(Type::Of<T>(), std::move(result));
    }
    Task<> HideView(const Type& type, std::string result);

    template<typename T>
    bool IsViewShown() const {
        return _storage->IsViewShown(Type::Of<T>());
    }
    bool IsAnyViewShown() const { return _storage->IsAnyViewShown(); }

    /// Returns the view if it exists and has keepCached set, otherwise null. The view may be hidden.
    template<typename T>
    T* IsViewCached() const {
        return static_cast<T*>(_storage->IsViewCached(Type::Of<T>()));
    }

private:
    std::optional<UIStorage> _storage;
};

}
