/*
 * Creates a window from its template at the first request, makes it invisible and keeps it below
 * root until DestroyWidget is called. The order of root's children decides which window is in
 * front.
 */
#include "foundation/windows/WidgetPool.h"

#include "engine/ui/Canvas.h"
#include "foundation/windows/UiGeneralWidget.h"
#include "foundation/windows/WidgetsTemplatesContainer.h"

namespace GameFlow {

COMPONENT(WidgetPool)

void WidgetPool::OnCreate() {
    if (!root)
        root = GetOwner();
    if (!root->FindInParents<Canvas>())
        root->Add<Canvas>();
}

UiGeneralWidget& WidgetPool::Get(const Type& type) {
    Ref<UiGeneralWidget>& window = _cachedWindows[&type];
    if (!window) {
        window = Instantiate(WidgetsTemplatesContainer::Instance().Get(type.GetName()), *root);
        window->SetActiveWidget(false);
    }
    return *window;
}

void WidgetPool::DestroyWidget(const Type& type) {
    // Takes the entry out of the map before the window is destroyed, so Get can't return it
    // afterwards. An unknown type does nothing.
    if (const auto window = _cachedWindows.extract(&type); window && window.mapped())
        window.mapped()->GetOwner().Destroy();
}

void WidgetPool::PutOnTop(UiGeneralWidget& widget) {
    SceneObject& window = widget.GetOwner();
    // A window with another parent stays where it is, and the last child is in front already.
    // Otherwise, setting the same parent again moves it to the end.
    if (window.GetParent() == root.Get() && root->GetChildren().back().get() != &window)
        window.SetParent(*root);
}

}
