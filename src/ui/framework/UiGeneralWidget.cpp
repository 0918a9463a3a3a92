/*
 * Shows and hides a window and reports each change to UiManager, which also destroys the window
 * after Hide unless keepCached is set.
 */
#include "ui/framework/UiGeneralWidget.h"

#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "ui/framework/UiManager.h"

namespace GameFlow {

COMPONENT(UiGeneralWidget)

namespace {

template<typename T>
T& FindOrAdd(SceneObject& object) {
    T* found = object.Find<T>();
    return found ? *found : object.Add<T>();
}

}

void UiGeneralWidget::OnCreate() {
    // A canvas that is already set is kept; otherwise one is found on the object or added.
    if (!canvas)
        canvas = FindOrAdd<Canvas>(GetOwner());
    if (!raycaster)
        raycaster = FindOrAdd<CanvasGroup>(GetOwner());
}

void UiGeneralWidget::Show() {
    WidgetBase::Show();
    UiManager::Instance().UpdateWidgetStuck(*this, true);
}

void UiGeneralWidget::Hide() {
    WidgetBase::Hide();
    UiManager::Instance().UpdateWidgetStuck(*this, false);
    // Keep this step last, since the widget is given up here.
    if (!keepCached)
        UiManager::Instance().DestroyWidget(*this);
}

void UiGeneralWidget::SetActiveWidget(bool active) {
    // Switches drawing and touches together, without telling UiManager.
    canvas->SetEnabled(active);
    SetStateRaycaster(active);
}

void UiGeneralWidget::SetStateRaycaster(bool active) {
    raycaster->takesTouches = active;
}

}
