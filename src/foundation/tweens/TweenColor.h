#pragma once

#include "foundation/tweens/ITweenColor.h"
#include "foundation/tweens/Tweener.h"

#include <array>

namespace engine {
class Drawable;
}

namespace GameFlow {

/// Changes the colour of a picture or text. Often only alpha changes, to fade it in or out.
class TweenColor : public Tweener {
    FIELDS(TweenColor, Tweener, beginColor, endColor, useChanelMask, target, needHandleMeshRenderer)

public:
    Color beginColor = {255, 255, 255, 0};
    Color endColor;
    /// The colour channels that change: red, green, blue and alpha.
    std::array<bool, 4> useChanelMask = {true, true, true, true};
    Ref<SceneObject> target;              ///< The object to colour. If null, the object of the tween.
    bool needHandleMeshRenderer = false;  ///< If true, disables a drawing that has become transparent.

    Event<> OnColorChanged;

    /// Changes the colour of an object from its current one. The duration is in seconds.
    static TweenColor& SetColor(SceneObject& object, Color color, float duration);

    SceneObject& GetTarget() const { return target ? *target : GetOwner(); }
    std::string TargetName() const override { return GetTarget().name; }

    Color GetCurrentColor() const;  ///< Opaque black if the target has no colour.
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
