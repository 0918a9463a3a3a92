/*
 * Gives views their default opening, closing and close button. Opening and closing first store
 * their text, then look for a child with a fixed name and play its animation; only closing waits
 * for the end.
 */
#include "foundation/windows/views/BasePopup.h"

#include "engine/core/Next.h"
#include "foundation/windows/animations/CompositeAnimation.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/views/UIManager.h"

namespace GameFlow {

COMPONENT(BasePopup)

namespace {

// Null if either the child or its animation is missing, so a view can do without both.
CompositeAnimation* FindAnimation(const Component& view, const char* name) {
    const SceneObject* child = view.GetOwner().FindChild(name);
    return child ? child->Find<CompositeAnimation>() : nullptr;
}

}

Task<> BasePopup::OnShow(std::string showReason) {
    ShowReason = std::move(showReason);
    if (CompositeAnimation* animation = FindAnimation(*this, "Show"))
        animation->PlayAnimationAsync();
    co_return;
}

Task<> BasePopup::OnHide(std::string result) {
    Result = std::move(result);
    if (CompositeAnimation* animation = FindAnimation(*this, "Hide")) {
        animation->PlayAnimationAsync();
        co_await Next(animation->onCompleteCallback);
    }
}

void BasePopup::ClosePopup() {
    // Passes the view's own type, because UIManager finds views by their class.
    UIManager::Instance().HideView(GetType(), "close");
}

void BasePopup::OnEnable() {
    if (buttonClosePopup)
        Listen(buttonClosePopup->OnClickButton, &BasePopup::ClosePopup);
}

}
