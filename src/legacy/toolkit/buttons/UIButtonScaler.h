#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

class GUIButton;

/// Shrinks a button while it is pressed, and then lets it spring back.
class UIButtonScaler : public Component {
    FIELDS(UIButtonScaler, Component, myItem, downDuration, upDuration, downScale, upScale,
           cachedUpScaleOnAwake, downMethod, upMethod, useDownCurve, useUpCurve, downCurve, upCurve,
           useOnReleaseInsteadOfOnUp, isIgnoringTimeScale, isScaleBoxCollider)

public:
    Ref<GUIButton> myItem;  ///< If null, the GUIButton of the same object.

    // Seconds in which the button shrinks and springs back. With 0 the size changes at once.
    float downDuration = 0.1f;
    float upDuration = 0.5f;
    Vec2 downScale = {0.9f, 0.9f};
    Vec2 upScale = {1, 1};
    /// If true, upScale becomes the scale that the object has when it is created.
    bool cachedUpScaleOnAwake = true;
    Tweener::Method downMethod = Tweener::Method::Linear;
    Tweener::Method upMethod = Tweener::Method::Linear;
    bool useDownCurve = true;
    bool useUpCurve = true;
    Curve downCurve = StraightCurve;
    Curve upCurve = StraightCurve;
    /// If true, the button stays small until the finger leaves the screen, even if it slips off the button.
    bool useOnReleaseInsteadOfOnUp = false;
    bool isIgnoringTimeScale = false;
    bool isScaleBoxCollider = false;  ///< If true, the area that takes touches shrinks too.

    Vec3 GetLocalScale() const { return GetTransform().GetScale(); }
    void SetLocalScale(const Vec3& scale);

    void ButtonDown();
    void ButtonUp();

    void OnCreate() override;
    void OnEnable() override;
    void OnAfterFrame() override;

private:
    struct Way {
        Vec2 scale;
        float duration;
        Tweener::Method method;
        const Curve* curve;
    };
    void Go(const Way& way);
    Task<> Scale(Way way);
    Event<>& GetEndOfPress() const;

    // An area that takes touches in the full size of the button, even while the button is small.
    Ref<SceneObject> _boxCollider;
};

}
