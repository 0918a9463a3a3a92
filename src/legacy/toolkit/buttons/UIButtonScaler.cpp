#include "legacy/toolkit/buttons/UIButtonScaler.h"

#include "foundation/tweens/TweenScale.h"
#include "legacy/toolkit/GUIButton.h"
#include "legacy/toolkit/sizes/SizeSetters.h"

namespace GameFlow {

COMPONENT(UIButtonScaler)

void UIButtonScaler::OnCreate() {
    if (!myItem)
        myItem = GetOwner().Find<GUIButton>();
    if (!cachedUpScaleOnAwake)
        return;
    if (auto* setter = GetOwner().Find<ScaleSetter>())
        setter->Init();
    upScale = GetTransform().GetScale().GetFlat();
}

void UIButtonScaler::OnEnable() {
    myItem->onDown.Add(this, &UIButtonScaler::ButtonDown);
    myItem->onUp.Add(this, &UIButtonScaler::ButtonUp);
    Go({upScale, 0, {}, nullptr});
}

void UIButtonScaler::OnDisable() {
    if (!myItem)
        return;
    myItem->onDown.RemoveAll(this);
    myItem->onUp.RemoveAll(this);
}

void UIButtonScaler::ButtonDown() {
    Go({downScale, downDuration, downMethod, useDownCurve ? &downCurve : nullptr});
}

void UIButtonScaler::ButtonUp() {
    Go({upScale, upDuration, upMethod, useUpCurve ? &upCurve : nullptr});
}

// Either way begins with the scale that the button has.
void UIButtonScaler::Go(const Way& way) {
    TweenScale& tween = TweenScale::SetScale(GetOwner(), way.scale, way.duration);
    tween.method = way.method;
    tween.useCurve = way.curve;
    if (way.curve)
        tween.animationCurve = *way.curve;
    tween.ignoreTimeScale = isIgnoringTimeScale;
    if (way.duration <= 0)
        tween.SetEndStateImmediately();
}

}
