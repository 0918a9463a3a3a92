/*
 * Opens and closes views by their class. UIStorage finds or creates the view and runs its change
 * of state, and afterwards this class raises the matching event.
 */
#include "foundation/windows/views/UIManager.h"

#include "engine/ui/Canvas.h"

namespace GameFlow {

COMPONENT(UIManager)

// Adds a canvas whose high order draws views in front of all windows.
void UIManager::OnCreate() {
    SingletonComponent::OnCreate();
    if (!GetOwner().Find<Canvas>())
        GetOwner().Add<Canvas>().order = 1000;
    _storage.emplace(GetOwner());
}

Task<Ref<BasePopup>> UIManager::ShowView(const Type& type, std::string showReason) {
    const Ref<BasePopup> view = _storage->GetViewOfType(type);
    co_await _storage->SetViewShown(view, std::move(showReason));
    // The view may have been destroyed during the wait.
    if (view && view->widgetType != WidgetType::None)
        OnPopupShow(view->widgetType, view->PopupName, view->ShowReason);
    co_return view;
}

Task<> UIManager::HideView(const Type& type, std::string result) {
    const Ref<BasePopup> view = _storage->GetFromCache(type);
    // False means that the view was already closing or has been destroyed, so no event follows.
    if (!view || !co_await _storage->SetViewHidden(view, std::move(result)))
        co_return;
    if (view->widgetType != WidgetType::None)
        OnPopupHide(view->widgetType, view->PopupName, view->ShowReason, view->Result);
    // Comes last, because it may destroy the view whose texts the event passes on.
    _storage->ReleaseView(*view);
}

}
