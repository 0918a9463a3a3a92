/*
 * Keeps one view of each class in _views and takes it through Hidden, Appearing, Shown and
 * Disappearing. ShowView finds or creates the view, activates it and waits for OnShow. HideView
 * waits for OnHide, then deactivates the view and destroys it unless it is kept cached. The view
 * may vanish during either wait, so its Ref is checked again afterwards.
 */
#include "ui/framework/views/UIManager.h"

#include "engine/Game.h"
#include "engine/ui/Canvas.h"

namespace GameFlow {

COMPONENT(UIManager)

// Views lie above all windows.
void UIManager::OnCreate() {
    SingletonComponent::OnCreate();
    if (!GetOwner().Find<Canvas>())
        GetOwner().Add<Canvas>().order = 1000;
}

// Matches the exact class, so a view of a derived class isn't found. Refs to destroyed views are
// skipped.
BasePopup* UIManager::Find(const Type& type) const {
    for (const auto& view : _views)
        if (view && &view->GetType() == &type)
            return view.Get();
    return nullptr;
}

BasePopup& UIManager::GetViewOfType(const Type& type) {
    if (BasePopup* view = Find(type))
        return *view;
    // Find only skips dead entries; they are removed here, before a new one is added.
    std::erase(_views, nullptr);
    const std::string name(type.GetName());
    const SceneObject& original = Game::Get().templates.Get(name);
    BasePopup* view = Instantiate(original, GetOwner()).Find<BasePopup>();
    if (!view || &view->GetType() != &type)
        throw std::logic_error("The template " + name + " lacks the component of that name");
    view->GetOwner().SetActive(false);
    _views.emplace_back(view);
    return *view;
}

Task<Ref<BasePopup>> UIManager::ShowView(const Type& type, std::string showReason) {
    const Ref<BasePopup> view = GetViewOfType(type);
    if (view->CurrentState == BasePopup::State::Hidden) {
        view->CurrentState = BasePopup::State::Appearing;
        view->GetOwner().SetActive(true);
        co_await view->OnShow(std::move(showReason));
        // A HideView during the wait has already changed the state, which must not go back to
        // Shown.
        if (view && view->CurrentState == BasePopup::State::Appearing)
            view->CurrentState = BasePopup::State::Shown;
    }
    // Also reached when the view was there already, so listeners hear of such requests too.
    if (view && view->widgetType != WidgetType::None)
        OnPopupShow(view->widgetType, view->PopupName, view->ShowReason);
    co_return view;
}

Task<> UIManager::HideView(const Type& type, std::string result) {
    const Ref<BasePopup> view = Find(type);
    if (!view || view->CurrentState == BasePopup::State::Hidden ||
        view->CurrentState == BasePopup::State::Disappearing)
        co_return;
    view->CurrentState = BasePopup::State::Disappearing;
    co_await view->OnHide(std::move(result));
    if (!view)
        co_return;
    view->CurrentState = BasePopup::State::Hidden;
    view->GetOwner().SetActive(false);
    // Sent before the view can be destroyed, because the arguments are read from it.
    if (view->widgetType != WidgetType::None)
        OnPopupHide(view->widgetType, view->PopupName, view->ShowReason, view->Result);
    if (!view->keepCached) {
        std::erase(_views, view);
        view->GetOwner().Destroy();
    }
}

}
