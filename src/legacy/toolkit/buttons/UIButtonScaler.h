#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

class GUIButton;

/// Lets a button shrink while it is pressed and spring back afterwards. Needs no more than a GUIButton on the
/// same object.
class UIButtonScaler : public Component {
    FIELDS(UIButtonScaler, Component, myItem, downDuration, upDuration, downScale, upScale,
           cachedUpScaleOnAwake, downMethod, upMethod, useDownCurve, useUpCurve, downCurve, upCurve,
           useOnReleaseInsteadOfOnUp, isIgnoringTimeScale, isScaleBoxCollider)

public:
    Ref<GUIButton> myItem;  ///< Unless set, that of its object.

    // Seconds; at 0 it jumps.
    float downDuration = 0.1f;
    float upDuration = 0.5f;
    Vec2 downScale = {0.9f, 0.9f};
    Vec2 upScale = {1, 1};
    bool cachedUpScaleOnAwake = true;  ///< The scale that the object has when it is created is the upper one.
    Tweener::Method downMethod = Tweener::Method::Linear;
    Tweener::Method upMethod = Tweener::Method::Linear;
    bool useDownCurve = true;
    bool useUpCurve = true;
    Curve downCurve = StraightCurve;
    Curve upCurve = StraightCurve;
    bool useOnReleaseInsteadOfOnUp = false;  ///< It stays small while the finger has only slipped off.
    bool isIgnoringTimeScale = false;
    bool isScaleBoxCollider = false;  ///< Where it takes touches shrinks too.

    Vec3 GetLocalScale() const { return GetTransform().GetScale(); }
    void SetLocalScale(const Vec3& scale);

    void ButtonDown();
    void ButtonUp();

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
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

    Ref<SceneObject> _boxCollider;  // As large as the button was made, however small it is at the moment.
};

}
