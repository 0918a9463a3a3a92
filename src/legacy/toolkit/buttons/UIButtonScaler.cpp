#include "legacy/toolkit/buttons/UIButtonScaler.h"

#include "engine/ui/Rectangle.h"
#include "legacy/toolkit/GUIButton.h"
#include "legacy/toolkit/sizes/SizeSetters.h"

namespace GameFlow {

COMPONENT(UIButtonScaler)

namespace {

/// Takes touches for a button, which is the parent of this component's object.
class ButtonCollider : public Component, public Touchable {
    FIELDS(ButtonCollider, Component)

public:
    void OnPress(const Touch& touch) override {
        Tell([&](Touchable& button) { button.OnPress(touch); });
    }
    void OnDrag(const Touch& touch) override {
        Tell([&](Touchable& button) { button.OnDrag(touch); });
    }
    void OnRelease(const Touch& touch) override {
        Tell([&](Touchable& button) { button.OnRelease(touch); });
    }
    void OnCancel() override {
        Tell([](Touchable& button) { button.OnCancel(); });
    }

private:
    void Tell(const std::function<void(Touchable&)>& action) const {
        // Copies the list of components first, because the action can switch off or destroy some of them.
        std::vector<Ref<Touchable>> found;
        for (const auto& component : GetOwner().GetParent()->GetComponents())
            if (auto* touchable = component->As<Touchable>(); touchable && component->IsActive())
                found.emplace_back(touchable);
        for (const auto& touchable : found)
            if (touchable)
                action(*touchable);
    }
};
COMPONENT(ButtonCollider)

}

void UIButtonScaler::OnCreate() {
    if (!myItem)
        myItem = GetOwner().Find<GUIButton>();
    if (!cachedUpScaleOnAwake)
        return;
    if (auto* setter = GetOwner().Find<ScaleSetter>())
        setter->Init();
    upScale = GetTransform().GetScale().GetFlat();
}

Event<>& UIButtonScaler::GetEndOfPress() const {
    return useOnReleaseInsteadOfOnUp ? myItem->onRelease : myItem->onUp;
}

void UIButtonScaler::OnEnable() {
    Listen(myItem->onDown, &UIButtonScaler::ButtonDown);
    Listen(GetEndOfPress(), &UIButtonScaler::ButtonUp);
    Go({upScale, 0, {}, nullptr});
}

// The area that takes touches is the first child, so that other objects on the button get them first.
void UIButtonScaler::OnAfterFrame() {
    if (isScaleBoxCollider)
        return;
    if (!_boxCollider) {
        _boxCollider = GetOwner().AddChild("BoxCollider");
        _boxCollider->Add<ButtonCollider>();
        myItem->touchArea = _boxCollider->Add<Rectangle>();
        _boxCollider->SetParent(GetOwner(), 0);
    }
    const float scale = std::abs(GetLocalScale().x);
    const float inverse = scale > 0 ? 1 / scale : 1;
    _boxCollider->transform.SetScale({inverse, inverse, 1});
}

void UIButtonScaler::SetLocalScale(const Vec3& scale) {
    GetTransform().SetScale(scale);
}

void UIButtonScaler::ButtonDown() {
    Go({downScale, downDuration, downMethod, useDownCurve ? &downCurve : nullptr});
}

void UIButtonScaler::ButtonUp() {
    Go({upScale, upDuration, upMethod, useUpCurve ? &upCurve : nullptr});
}

void UIButtonScaler::Go(const Way& way) {
    StopTasks();
    Run(Scale(way));
}

// Starts from the current scale, so that a button that springs back can be pressed again without a jump.
Task<> UIButtonScaler::Scale(Way way) {
    const Vec2 from = GetLocalScale().GetFlat();
    for (float time = 0; time < way.duration;
         time += isIgnoringTimeScale ? Time::RealDelta() : Time::Delta()) {
        const float share = Tweener::Ease(way.method, time / way.duration, true);
        SetLocalScale(Vec3::From(Mix(from, way.scale, way.curve ? way.curve->At(share) : share), 1));
        co_await NextFrame();
    }
    SetLocalScale(Vec3::From(way.scale, 1));
}

}
