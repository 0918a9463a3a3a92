/*
 * Keeps the created views in one list and moves them through the states Hidden, Appearing, Shown
 * and Disappearing. A view that is destroyed elsewhere leaves a null entry behind, which lookups
 * skip. Opening and closing suspend while the view's own task runs, so they check afterwards that
 * the view still exists.
 */
#include "foundation/windows/views/UIStorage.h"

#include "foundation/windows/views/UIReferencesProvider.h"

#include <algorithm>

namespace GameFlow {

BasePopup* UIStorage::GetFromCache(const Type& type) const {
    // Compares the exact type: a view of a derived class isn't found under its base class.
    for (const auto& view : _views)
        if (view && &view->GetType() == &type)
            return view.Get();
    return nullptr;
}

BasePopup& UIStorage::GetViewOfType(const Type& type) {
    if (BasePopup* view = GetFromCache(type))
        return *view;
    std::erase(_views, nullptr);
    const SceneObject& original = UIReferencesProvider::Instance().GetReference(type);
    BasePopup* view = Instantiate(original, *_instantiationParent).Find<BasePopup>();
    if (!view || &view->GetType() != &type)
        throw std::logic_error("The template " + original.name + " has no component " + type.GetFullName());
    // Stays inactive until SetViewShown, which matches the initial state Hidden.
    view->GetOwner().SetActive(false);
    _views.emplace_back(view);
    return *view;
}

bool UIStorage::IsViewShown(const Type& type) const {
    const BasePopup* view = GetFromCache(type);
    return view && view->CurrentState != BasePopup::State::Hidden;
}

bool UIStorage::IsAnyViewShown() const {
    return std::ranges::any_of(
        _views,
        [](const Ref<BasePopup>& view) { return view && view->CurrentState != BasePopup::State::Hidden; });
}

BasePopup* UIStorage::IsViewCached(const Type& type) const {
    BasePopup* view = GetFromCache(type);
    return view && view->keepCached ? view : nullptr;
}

Task<> UIStorage::SetViewShown(Ref<BasePopup> view, std::string showReason) {
    if (view->CurrentState != BasePopup::State::Hidden)
        co_return;
    view->CurrentState = BasePopup::State::Appearing;
    view->GetOwner().SetActive(true);
    co_await view->OnShow(std::move(showReason));
    // If the view began to close during the wait, its state is no longer Appearing and must not be
    // overwritten with Shown.
    if (view && view->CurrentState == BasePopup::State::Appearing)
        view->CurrentState = BasePopup::State::Shown;
}

Task<bool> UIStorage::SetViewHidden(Ref<BasePopup> view, std::string result) {
    if (view->CurrentState == BasePopup::State::Hidden ||
        view->CurrentState == BasePopup::State::Disappearing)
        co_return false;
    // Set before the wait, so that a second call in the meantime returns false and OnHide runs
    // once.
    view->CurrentState = BasePopup::State::Disappearing;
    co_await view->OnHide(std::move(result));
    if (!view)
        co_return false;
    view->CurrentState = BasePopup::State::Hidden;
    view->GetOwner().SetActive(false);
    co_return true;
}

void UIStorage::ReleaseView(BasePopup& view) {
    if (view.keepCached)
        return;
    // Leaves the list first, so that the next request for this class creates a new view.
    std::erase(_views, Ref(view));
    view.GetOwner().Destroy();
}

}
