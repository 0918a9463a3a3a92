#pragma once

#include "foundation/tweens/ITweenColor.h"
#include "foundation/tweens/Tweener.h"

#include <array>

namespace engine {
class Drawable;
}

namespace GameFlow {

/// Gives the drawing or words of its object, or of another one, a new colour. Often it only lets them fade.
class TweenColor : public Tweener {
    FIELDS(TweenColor, Tweener, beginColor, endColor, useChanelMask, target, needHandleMeshRenderer)

public:
    Color beginColor = {255, 255, 255, 0};
    Color endColor;
    std::array<bool, 4> useChanelMask = {true, true, true, true};  ///< Changes red, green, blue, alpha.
    Ref<SceneObject> target;
    bool needHandleMeshRenderer = false;  ///< Hides what has faded.

    Event<> OnColorChanged;

    /// Colours an object from the colour it has.
    static TweenColor& SetColor(SceneObject& object, Color color, float duration);

    SceneObject& GetTarget() const { return target ? *target : GetOwner(); }
    std::string TargetName() const override { return GetTarget().name; }

    /// Opaque black if there is nothing to colour.
    Color GetCurrentColor() const;
    void SetCurrentColor(Color color);
    bool IsReferenceSetUp() const { return FindDrawable() || FindTweenColor(); }
    bool IsOnlyAlphaTween() const { return useChanelMask == std::array{false, false, false, true}; }

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;

private:
    Drawable* FindDrawable() const;
    ITweenColor* FindTweenColor() const;
};

}
