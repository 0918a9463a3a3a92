/*
 * Fades the target between two colours, through its Drawable or, if it has none, through an
 * ITweenColor. Reading and writing look for the two in the same order, so SetColor starts from the
 * colour that SetCurrentColor will change.
 */
#include "foundation/tweens/TweenColor.h"

#include "foundation/CustomDebug.h"

namespace GameFlow {

COMPONENT(TweenColor)

TweenColor& TweenColor::SetColor(SceneObject& object, Color color, float duration) {
    auto& tween = InitGO<TweenColor>(object, duration);
    tween.beginColor = tween.GetCurrentColor();
    tween.endColor = color;
    tween.Play();
    return tween;
}

Drawable* TweenColor::FindDrawable() const {
    return GetTarget().Find<Drawable>();
}

ITweenColor* TweenColor::FindTweenColor() const {
    return GetTarget().Find<ITweenColor>();
}

Color TweenColor::GetCurrentColor() const {
    if (const Drawable* const drawable = FindDrawable())
        return drawable->color;
    const ITweenColor* const other = FindTweenColor();
    return other ? other->GetColor() : Color::Hex(0x000000);
}

// Channels that are masked off keep their current value. With only alpha on, (255, 0, 0, 255) and
// a new colour of (0, 0, 0, 128) give (255, 0, 0, 128).
void TweenColor::SetCurrentColor(Color color) {
    constexpr std::array Channels = {&Color::red, &Color::green, &Color::blue, &Color::alpha};
    Color mixed = GetCurrentColor();
    for (std::size_t i = 0; i < Channels.size(); ++i)
        if (useChanelMask[i])
            mixed.*Channels[i] = color.*Channels[i];
    if (Drawable* const drawable = FindDrawable()) {
        drawable->color = mixed;
        // Works both ways, so fading in enables the drawing again. The limit is 2.55: alpha 2
        // disables, alpha 3 enables.
        if (needHandleMeshRenderer)
            drawable->SetEnabled(mixed.alpha > 0.01f * 255);
    } else if (ITweenColor* const other = FindTweenColor()) {
        other->SetColor(mixed);
    } else {
        CustomDebug::LogWarning("Wrong material!", this);
    }
    OnColorChanged();
}

void TweenColor::TweenUpdateRuntime(float factor, bool) {
    SetCurrentColor(Mix(beginColor, endColor, factor));
}

}
