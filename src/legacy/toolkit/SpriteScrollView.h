#pragma once

#include "engine/ui/ScrollView.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// The direction in which a view scrolls. ByZ has the same effect as Vertical.
NAMED_ENUM(ScrollDirection, int, Horizontal = 0, Vertical = 1, ByZ = 2)

/// A scroll view that can snap to an item of its content, and reports which one:
///
///     SpriteScrollView: {scrollDirection: Horizontal, snap: true}
///
/// The content is the first child. After snapping, the item is where the first item was at the beginning.
class SpriteScrollView : public ScrollView {
    FIELDS(SpriteScrollView, ScrollView, scrollDirection, isInverse, isMapScroll, speedCoof, leftLimitFactor,
           rightLimitFactor, momentum, snap, snapFirstLast, pageSize, scrollSpeed, smoothTime,
           limitedMaxVelocity, maxVelocity)

public:
    // Velocities are in units of the view per frame, except for the last one, which is in units a second. In
    // a frame of t seconds, gliding content loses the share t * TIME_FACTOR of its velocity.
    static constexpr float SWIPE_THRESHOLD = 0.02f;
    static constexpr float INPUT_CHANGE_APPLY_FACTOR = 0.5f;
    static constexpr float SWIPE_VELOCITY_FACTOR = 1;
    static constexpr float TIME_FACTOR_FOR_MOVE_CONTENT_INSIDE_LIMITS = 5;
    static constexpr float TIME_FACTOR_FOR_MOVE_CONTENT_OUTSIDE_LIMITS = 30;
    static constexpr float VELOCITY_FOR_END_MOVE_CONTENT_INSIDE_LIMITS = 1;
    static constexpr float VELOCITY_FOR_END_MOVE_CONTENT_OUTSIDE_LIMITS = 1;
    static constexpr float VELOCITY_FOR_END_MOVE_CONTENT_TO_ONE_OF_LIMITS = 5;

    Event<> OnContentPositionChange;
    Event<SceneObject*> OnStartSnap;  ///< Raised with the item to which the view moves.
    /// Raised with the item at which the view has stopped, or with null after a touch without movement.
    Event<SceneObject*> OnFinishedSnap;

    ScrollDirection scrollDirection = ScrollDirection::Vertical;
    bool isInverse = false;  ///< If true, the content begins at its other end, with the last child.
    bool isMapScroll = false;
    /// If isMapScroll is true, the content moves this many units for each unit of the finger.
    float speedCoof = 0;
    /// How far the content can be pulled beyond each end. Larger numbers mean farther.
    float leftLimitFactor = 1;
    float rightLimitFactor = 1;
    bool momentum = true;
    bool snap = false;
    bool snapFirstLast = false;  ///< If true, the view also snaps after a swipe beyond an end.
    float pageSize = -1;         ///< With snap: if positive, a swipe glides about this far at most.
    float scrollSpeed = 40;
    float smoothTime = 0.1f;  ///< The content returns from beyond an end in a few times this many seconds.
    bool limitedMaxVelocity = false;
    float maxVelocity = 50;

    float GetContentLength() const { return GetLongest(); }  ///< How far the content can move.

    /// From -GetContentLength() to 0 if the view is horizontal, else from 0 to GetContentLength().
    float GetContentOffsetValue() const;
    void SetContentOffsetValue(float offset);

    /// Moves the content to an item. Despite its name, a larger velocity makes this slower, and with 0 the
    /// content jumps. Not called.
    void ScrollTo(SceneObject& item, float velocity = 0);
    void ResetContentPosition();

    /// Raises OnContentPositionChange. Must be called after other code has moved the content.
    void ContentPositionChangedManually() { FireOnContentPositionChangedEvent(); }
    void Stop();

    bool IsBackgroundBtnEnabled() const { return _takesTouches; }
    void SetBackgroundBtnEnabled(bool isEnabled) { _takesTouches = isEnabled; }

    void OnCreate() override;
    void OnFrame() override;
    void OnPress(const Touch& touch) override { Down(touch); }
    void OnDrag(const Touch& touch) override { _touchValue = GetTouchValue(touch); }
    void OnRelease(const Touch&) override { Up(); }
    void OnCancel() override { Up(); }

protected:
    virtual void Down(const Touch& touch);
    virtual void Up();

    /// Returns the item at which the view would stop if the content were at this offset.
    virtual SceneObject* GetChildForSnap(float destination) const;
    virtual void FireOnContentPositionChangedEvent() { OnContentPositionChange(); }

    /// Returns the offset at which a swipe with this velocity would end.
    float CalculateDestinationValue(float velocity, float min, float max) const;

private:
    struct Limits {
        float min, max;
        float Clamp(float value) const { return std::clamp(value, min, max); }
        bool Contains(float value) const { return value >= min && value <= max; }
    };

    Limits GetLimits() const;
    float GetAxis(Vec2 place) const;
    float GetTouchValue(const Touch& touch) const;
    float GetOffsetOf(const SceneObject& item) const;
    void AddChangeInputValue();
    void StartSnap(SceneObject& item, float velocity);
    void MoveFreely();
    void MoveToLimit();
    void MoveToSnapItem();

    bool _takesTouches = true;
    bool _isDown = false;
    bool _isInProgress = false;
    bool _isSnap = false;
    float _swipeVelocity = 0;
    float _snapToLimitsVelocity = 0;
    float _startTouchValue = 0;
    float _touchValue = 0;
    float _previousTouchValue = 0;
    float _cachedTouchValue = 0;  // Position of the touch two frames ago.
    float _beginContentOffsetValue = 0;
    float _fromSnapValue = 0;
    float _toSnapValue = 0;
    float _startSnapVelocity = 0;
    float _currentSnapVelocity = 0;
    Ref<SceneObject> _snapItem;
};

}
