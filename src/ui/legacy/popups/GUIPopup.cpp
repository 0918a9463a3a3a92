#include "ui/legacy/popups/GUIPopup.h"

#include "engine/ui/CanvasGroup.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/PopupShade.h"
#include "gameflow/GUIManager.h"

namespace GameFlow {

COMPONENT(GUIPopup)

void GUIPopup::OnCreate() {
    _group = GetOwner().Find<CanvasGroup>();
    const bool hasTweens = !tweensData.empty();
    for (const char* name : {"Shade", "Panel", "Panel/Close"}) {
        const SceneObject* part = GetOwner().FindChild(name);
        if (!part)
            continue;
        if (!touchBlocker)
            touchBlocker = part->Find<PopupShade>();
        if (!closeButton)
            closeButton = part->Find<SimpleButton>();
        if (Tweener* tween = part->Find<Tweener>(); tween && !hasTweens)
            tweensData.emplace_back().tween = tween;
    }
    if (closeButton)
        closeButton->onClick.Add(this, &GUIPopup::CloseButton_OnClick);
}

// Switches touches on again if a parent was deactivated while the popup was moving.
void GUIPopup::OnDisable() {
    if (!_isEndingHide && GUIManager::HasFoundInstance())
        SetInput(true);
}

bool GUIPopup::HasCloseButton() const {
    return closeButton && closeButton->IsActive();
}

void GUIPopup::SetActiveCloseButton(bool isActive) {
    if (closeButton)
        closeButton->GetOwner().SetActive(isActive);
}

void GUIPopup::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    SetInput(false);
    if (touchBlocker)
        touchBlocker->SetEnabled(true);
    OnShow(*this);
    const auto finish = [this, onFinished = std::move(onFinished)](GUIControl& control) {
        if (onFinished)
            onFinished(control);
        SetInput(true);
    };
    GUIControl::Show(finish, immediately, delay, callInvokes);
    // GUIControl::Show doesn't call "finish" for an inactive popup, so touches are switched on again here.
    if (!IsActive())
        SetInput(true);
}

void GUIPopup::Hide(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    SetInput(false);
    if (touchBlocker)
        touchBlocker->SetEnabled(false);
    OnHide(*this);
    const auto finish = [this, onFinished = std::move(onFinished)](GUIControl& control) {
        if (onFinished)
            onFinished(control);
        // If the popup was shown again during the animation, it stays active.
        if (IsHidden())
            EndHide();
        SetInput(true);
    };
    GUIControl::Hide(finish, immediately, delay, callInvokes);
}

void GUIPopup::EndHide() {
    _isEndingHide = true;
    GetOwner().SetActive(false);
    OnHideActivePopup(*this);
    _isEndingHide = false;
}

void GUIPopup::SetInput(bool isEnabled) {
    GUIManager::Instance().Input(*this, isEnabled);
    OnFrame();
}

// Popups of the newer interface still react to touches while GUIManager has locked them.
void GUIPopup::OnFrame() {
    if (_group)
        _group->takesTouches = GUIManager::Instance().IsInputEnabled();
}

}
