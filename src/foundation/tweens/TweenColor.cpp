#include "foundation/tweens/TweenColor.h"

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

Color TweenColor::GetCurrentColor() const {
    const Drawable* const drawable = FindDrawable();
    return drawable ? drawable->color : Color::Hex(0x000000);
}

void TweenColor::SetCurrentColor(Color color) {
    if (Drawable* const drawable = FindDrawable()) {
        constexpr std::array Channels = {&Color::red, &Color::green, &Color::blue, &Color::alpha};
        for (std::size_t i = 0; i < Channels.size(); ++i)
            if (useChanelMask[i])
                drawable->color.*Channels[i] = color.*Channels[i];
        if (needHandleMeshRenderer)
            drawable->SetEnabled(drawable->color.alpha > 0.01f * 255);
    }
    OnColorChanged();
}

void TweenColor::TweenUpdateRuntime(float factor, bool) {
    SetCurrentColor(Mix(beginColor, endColor, factor));
}

}
