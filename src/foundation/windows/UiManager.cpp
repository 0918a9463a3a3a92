/*
 * Keeps the windows in a map by type, and the open ones in a stack of types whose last entry is
 * the current window. Get fills the map from the pool, and windows call UpdateWidgetStuck when
 * they are shown or hidden. The stack holds types instead of windows, so CurrentWidget looks its
 * last entry up in the map.
 */
#include "foundation/windows/UiManager.h"

#include "foundation/windows/UiGeneralWidget.h"
#include "foundation/windows/WidgetPool.h"
#include "foundation/windows/WidgetsTemplatesContainer.h"

#include <utility>

namespace GameFlow {

COMPONENT(UiManager)

void UiManager::OnCreate() {
    SingletonComponent::OnCreate();
    if (!widgetPool)
        widgetPool = GetOwner().AddChild("Widgets").Add<WidgetPool>();
}

UiGeneralWidget& UiManager::Get(const Type& type) {
    // A null entry, such as the one that operator[] adds for a new type, is filled from the pool.
    Ref<UiGeneralWidget>& widget = _createdWidgets[&type];
    if (!widget)
        widget = widgetPool->Get(type);
    return *widget;
}

// Reads the type from the template, so a name without a template throws std::out_of_range.
UiGeneralWidget& UiManager::Get(const std::string& name) {
    return Get(WidgetsTemplatesContainer::Instance().Get(name).GetType());
}

UiGeneralWidget* UiManager::IsWidgetCreated(const Type& type) const {
    const auto found = _createdWidgets.find(&type);
    return found == _createdWidgets.end() ? nullptr : found->second.Get();
}

UiGeneralWidget* UiManager::CurrentWidget() const {
    return _widgetStack.empty() ? nullptr : IsWidgetCreated(*_widgetStack.back());
}

void UiManager::CloseCurrentWidget() {
    if (UiGeneralWidget* widget = CurrentWidget())
        widget->Hide();
}

void UiManager::DestroyWidget(UiGeneralWidget& value) {
    const Type& type = value.GetType();
    // A window that isn't in the map, for example after Clear, is left alone in the stack and the
    // pool too.
    if (!_createdWidgets.erase(&type))
        return;
    std::erase(_widgetStack, &type);
    widgetPool->DestroyWidget(type);
}

// The pool keeps its own entries, so a later Get can return the same window again.
void UiManager::Clear() {
    _widgetStack.clear();
    _createdWidgets.clear();
}

void UiManager::UpdateWidgetStuck(UiGeneralWidget& widget, bool active) {
    const Type& type = widget.GetType();
    // Erasing first keeps a type from being in the stack twice: if A and B are open, showing A
    // again gives B, A.
    std::erase(_widgetStack, &type);
    if (!active)
        return;
    _widgetStack.push_back(&type);
    widgetPool->PutOnTop(widget);
}

bool UiManager::IsTouchButton() {
    Run(ForgetTouch());
    // Returns the old flag while setting it: a first press gets false, and a second one 0.3
    // seconds later gets true.
    return std::exchange(_isTouchButton, true);
}

Task<> UiManager::ForgetTouch() {
    co_await RealSeconds(0.5);
    _isTouchButton = false;
}

void UiManager::PopupShow(WidgetType widgetType, const std::string& popupName,
                          const std::string& showReason) {
    OnPopupShow(widgetType, popupName, showReason);
}

void UiManager::PopupHide(WidgetType widgetType, const std::string& popupName, const std::string& showReason,
                          const std::string& result) {
    OnPopupHide(widgetType, popupName, showReason, result);
}

}
