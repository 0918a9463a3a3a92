#pragma once

#include "engine/ui/ScrollView.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

NAMED_ENUM(ScrollDirection, int, Horizontal = 0, Vertical = 1, ByZ = 2)  // In a canvas ByZ is like Vertical.

/// A scroll view that comes to rest with an item of its content, and tells which one it is:
///
///     SpriteScrollView: {scrollDirection: Horizontal, snap: true}
///
/// Its content is its first child. An item is at rest where the first one is while nothing has moved.
class SpriteScrollView : public ScrollView {
    FIELDS(SpriteScrollView, ScrollView, scrollDirection, isInverse, isMapScroll, speedCoof, leftLimitFactor,
           rightLimitFactor, momentum, snap, snapFirstLast, pageSize, scrollSpeed, smoothTime,
           limitedMaxVelocity, maxVelocity)

public:
    // Velocities are units of the canvas in a frame.
    static constexpr float SWIPE_THRESHOLD = 0.02f;
    static constexpr float INPUT_CHANGE_APPLY_FACTOR = 0.5f;
    static constexpr float SWIPE_VELOCITY_FACTOR = 1;
    static constexpr float TIME_FACTOR_FOR_MOVE_CONTENT_INSIDE_LIMITS = 5;
    static constexpr float TIME_FACTOR_FOR_MOVE_CONTENT_OUTSIDE_LIMITS = 30;
    static constexpr float VELOCITY_FOR_END_MOVE_CONTENT_INSIDE_LIMITS = 1;
    static constexpr float VELOCITY_FOR_END_MOVE_CONTENT_OUTSIDE_LIMITS = 1;
    static constexpr float VELOCITY_FOR_END_MOVE_CONTENT_TO_ONE_OF_LIMITS = 5;

    Event<> OnContentPositionChange;
    Event<SceneObject*> OnStartSnap;     ///< Which item it goes to.
    Event<SceneObject*> OnFinishedSnap;  ///< Null after a mere touch.

    ScrollDirection scrollDirection = ScrollDirection::Vertical;
    bool isInverse = false;  ///< The content begins at its other end.
    bool isMapScroll = false;
    float speedCoof = 0;  ///< On a map: how far the content follows the finger.
    float leftLimitFactor = 1;
    float rightLimitFactor = 1;  ///< The larger, the farther it can be pulled beyond that end.
    bool momentum = true;
    bool snap = false;
    bool snapFirstLast = false;  ///< Also when it was thrown beyond an end.
    float pageSize = -1;         ///< No throw goes farther than that, if it is positive.
    float scrollSpeed = 40;
    float smoothTime = 0.1f;  ///< Seconds, for the way back from beyond an end.
    bool limitedMaxVelocity = false;
    float maxVelocity = 50;

    /// How far the content can move.
    float GetContentLength() const { return GetLongest(); }

    /// Where the content is: from minus its length to 0 if it is horizontal, else from 0 to its length.
    float GetContentOffsetValue() const;
    void SetContentOffsetValue(float offset);

    /// Glides to an item.
    void ScrollTo(SceneObject& item, float velocity = 0);
    void ResetContentPosition();

    /// Tells the listeners that somebody else has moved the content.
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

    /// The item that is at rest nearest to an offset.
    virtual SceneObject* GetChildForSnap(float destination) const;
    virtual void FireOnContentPositionChangedEvent() { OnContentPositionChange(); }

    /// Where it would come to rest.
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
    float _cachedTouchValue = 0;  // One frame older.
    float _beginContentOffsetValue = 0;
    float _fromSnapValue = 0;
    float _toSnapValue = 0;
    float _startSnapVelocity = 0;
    float _currentSnapVelocity = 0;
    Ref<SceneObject> _snapItem;
};

}
