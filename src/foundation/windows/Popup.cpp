/*
 * Opens and closes a popup and reports both to UiManager. The overloads that take a string store
 * it and raise the event, then call the plain versions. The first plain Show hides the widget and
 * starts a task that shows it after a short wait, while later calls show it directly.
 */
#include "foundation/windows/Popup.h"

#include "engine/Game.h"
#include "foundation/windows/UiManager.h"

namespace GameFlow {

COMPONENT(Popup)

namespace {

constexpr double SecondsToPrepare = 0.1;

}

void Popup::OnCreate() {
    AnimatedUiGeneralWidget::OnCreate();
    const SceneObject* title = GetOwner().FindChild("Panel/Title");
    if (!header && title)
        header = title->Find<Text>();
}

void Popup::Show(const std::string& showReason) {
    ShowReason = showReason;
    UiManager::Instance().PopupShow(widgetType, popupName, ShowReason);
    Show();
}

// Without CancelAll, a button below could be clicked before the popup covers it.
void Popup::Show() {
    Game::Get().fingers.CancelAll(_isInitialized ? 0 : SecondsToPrepare);
    if (_isInitialized)
        return AnimatedUiGeneralWidget::Show();
    _isInitialized = true;
    // Must come before _firstShow is assigned: SetActiveWidget stops the task held there, which
    // would cancel the delayed show.
    SetActiveWidget(false);
    _firstShow = ShowForTheFirstTime();
    Run(*_firstShow);
}

Task<> Popup::ShowForTheFirstTime() {
    co_await RealSeconds(SecondsToPrepare);
    AnimatedUiGeneralWidget::Show();
}

void Popup::Hide(const std::string& result) {
    Result = result;
    // Reported before Hide, which may destroy this popup unless keepCached is set.
    UiManager::Instance().PopupHide(widgetType, popupName, ShowReason, Result);
    Hide();
}

// A popup that isn't visible yet needs no hide animation.
void Popup::Hide() {
    if (_firstShow && !_firstShow->IsFinished())
        HideWidgetAfterAnimation();
    else
        AnimatedUiGeneralWidget::Hide();
}

void Popup::SetActiveWidget(bool active) {
    // A pending first show would otherwise make the popup visible again shortly after it was
    // hidden.
    if (_firstShow)
        _firstShow->Stop();
    AnimatedUiGeneralWidget::SetActiveWidget(active);
}

void Popup::SetHeaderText(const std::string& value) {
    header->SetText(value);
}

}
