/*
 * Shows and hides a whole window by switching its canvas and its reaction to touches, while its
 * object stays active. Show and Hide also keep the window stack of UiManager up to date.
 */
#include "foundation/windows/UiGeneralWidget.h"

#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "foundation/extensions/SceneObjectExtension.h"
#include "foundation/windows/UiManager.h"

namespace GameFlow {

COMPONENT(UiGeneralWidget)

void UiGeneralWidget::OnCreate() {
    SceneObjectExtension::GetRequiredComponent(GetOwner(), canvas);
    SceneObjectExtension::GetRequiredComponent(GetOwner(), raycaster);
}

void UiGeneralWidget::Show() {
    WidgetBase::Show();
    UiManager::Instance().UpdateWidgetStuck(*this, true);
}

void UiGeneralWidget::Hide() {
    WidgetBase::Hide();
    UiManager::Instance().UpdateWidgetStuck(*this, false);
    // Comes last, because UiManager has the pool destroy the object that owns this widget.
    if (!keepCached)
        UiManager::Instance().DestroyWidget(*this);
}

void UiGeneralWidget::SetActiveWidget(bool active) {
    canvas->SetEnabled(active);
    SetStateRaycaster(active);
}

void UiGeneralWidget::SetStateRaycaster(bool active) {
    raycaster->takesTouches = active;
}

}
