/*
 * Moves the content of a scroll view along one axis with the finger, then lets it glide, return to
 * its limits or snap to an item. Touch handlers only store values and flags; OnFrame does the
 * moving, and a held finger takes precedence over a snap, a snap over gliding, and gliding over
 * the return to a limit. Positions are offsets in which 0 is the beginning of the content,
 * negative when horizontal and positive when vertical. The movements here all go through
 * SetContentOffsetValue, which also reports the change.
 */
#include "legacy/toolkit/SpriteScrollView.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(SpriteScrollView)

void SpriteScrollView::OnCreate() {
    isHorizontal = scrollDirection == ScrollDirection::Horizontal;
}

SpriteScrollView::Limits SpriteScrollView::GetLimits() const {
    return isHorizontal ? Limits{-GetContentLength(), 0} : Limits{0, GetContentLength()};
}

// With a length of 300 and a scroll of 100, a horizontal view has the offset -100, or -200 if
// isInverse is true. SetContentOffsetValue reverses exactly this calculation, so the two must
// change together.
float SpriteScrollView::GetContentOffsetValue() const {
    const float way = isInverse ? GetContentLength() - GetScroll() : GetScroll();
    return isHorizontal ? -way : way;
}

void SpriteScrollView::SetContentOffsetValue(float offset) {
    const float way = isHorizontal ? -offset : offset;
    Move(isInverse ? GetContentLength() - way : way);
    FireOnContentPositionChangedEvent();
}

float SpriteScrollView::GetAxis(Vec2 place) const {
    return (isHorizontal ? place.x : place.y) * (isInverse ? -1 : 1);
}

// Converts the position of a touch to the units of the view, which may be scaled.
float SpriteScrollView::GetTouchValue(const Touch& touch) const {
    return GetAxis(GetTransform().FromWorld(Vec3::From(touch.position)).GetFlat());
}

// Returns how far the content has to move to show an item. The first item has the offset 0.
float SpriteScrollView::GetOffsetOf(const SceneObject& item) const {
    // isInverse also flips the sign in GetAxis, so offsets count from the last child but stay
    // within the same limits. In a horizontal view, an item 200 to the right of the first has the
    // offset -200.
    const auto& items = GetContent()->GetOwner().GetChildren();
    const SceneObject& first = isInverse ? *items.back() : *items.front();
    const auto getPlace = [this](const SceneObject& object) {
        return GetAxis(object.transform.GetPosition().GetFlat() +
                       object.Get<Rectangle>().GetArea().GetCenter());
    };
    return getPlace(first) - getPlace(item);
}

SceneObject* SpriteScrollView::GetChildForSnap(float destination) const {
    if (!GetContent())
        return nullptr;
    SceneObject* nearest = nullptr;
    float distance = 0;
    for (const auto& child : GetContent()->GetOwner().GetChildren()) {
        // GetOffsetOf needs the Rectangle. Of two items equally near, the earlier child wins.
        if (!child->IsActiveSelf() || !child->Find<Rectangle>())
            continue;
        const float childDistance = std::abs(GetOffsetOf(*child) - destination);
        if (!nearest || childDistance < distance) {
            nearest = child.get();
            distance = childDistance;
        }
    }
    return nearest;
}

void SpriteScrollView::Down(const Touch& touch) {
    if (GetContentLength() <= 1 || !_takesTouches)
        return;
    // Equal values give the first frame a velocity of 0 instead of a jump from the previous touch.
    _touchValue = _startTouchValue = _previousTouchValue = _cachedTouchValue = GetTouchValue(touch);
    _beginContentOffsetValue = GetContentOffsetValue();
    Stop();
    // Has to follow Stop, which clears this flag.
    _isDown = true;
}

void SpriteScrollView::Stop() {
    _swipeVelocity = _snapToLimitsVelocity = 0;
    _isDown = _isInProgress = _isSnap = false;
}

void SpriteScrollView::Up() {
    // Ignores a release whose press was refused by Down or ended by Stop or ScrollTo.
    if (!std::exchange(_isDown, false))
        return;
    _isInProgress = true;
    _swipeVelocity *= SWIPE_VELOCITY_FACTOR;
    if (std::abs(_touchValue - _startTouchValue) <= SwipeThreshold()) {
        _snapItem = GetChildForSnap(0);
        OnFinishedSnap(nullptr);
    } else if (snap) {
        const Limits limits = GetLimits();
        // The snap replaces the glide but aims for the place where the glide would have ended. A
        // destination outside the limits means a swipe beyond an end; without snapFirstLast the
        // content then glides on and returns by MoveToLimit.
        const float destination = CalculateDestinationValue(_swipeVelocity, limits.min, limits.max);
        SceneObject* item = GetChildForSnap(destination);
        if (item && limits.Contains(destination))
            StartSnap(*item, _swipeVelocity);
        else if (item && snapFirstLast)
            StartSnap(*item, destination - limits.Clamp(destination));
    }
}

void SpriteScrollView::ScrollTo(SceneObject& item, float velocity) {
    // OnFrame would otherwise keep following the finger, and its release could replace this snap.
    _isDown = false;
    StartSnap(item, velocity);
}

void SpriteScrollView::StartSnap(SceneObject& item, float velocity) {
    _snapItem = item;
    _isSnap = true;
    _fromSnapValue = GetContentOffsetValue();
    // Items near the end may be unable to reach the place of the first one, so the target stops at
    // the limit.
    _toSnapValue = GetLimits().Clamp(GetOffsetOf(item));
    // At least 1, because MoveToSnapItem divides by the start velocity.
    _startSnapVelocity = _currentSnapVelocity = std::max(std::abs(velocity), 1.0f);
    OnStartSnap(_snapItem.Get());
}

void SpriteScrollView::ResetContentPosition() {
    Stop();
    SetContentOffsetValue(0);
}

void SpriteScrollView::OnFrame() {
    if (_isDown)
        AddChangeInputValue();
    else if (_isSnap)
        MoveToSnapItem();
    else if (_isInProgress && (GetLimits().Contains(GetContentOffsetValue()) || _swipeVelocity != 0))
        MoveFreely();
    // The content can also be beyond its limits because it has become shorter.
    else if (!GetLimits().Contains(GetContentOffsetValue()))
        MoveToLimit();
}

// The content follows the finger with a small delay, and moves less beyond its ends.
void SpriteScrollView::AddChangeInputValue() {
    if (momentum) {
        _swipeVelocity = _touchValue - _previousTouchValue;
        // A single frame without movement doesn't end a swipe. If the touch was at 10, 14 and 14
        // in three frames, the velocity is still 4; after another still frame it is 0.
        if (_swipeVelocity == 0)
            _swipeVelocity = _touchValue - _cachedTouchValue;
        if (limitedMaxVelocity)
            _swipeVelocity = std::clamp(_swipeVelocity, -maxVelocity, maxVelocity);
    }
    _cachedTouchValue = std::exchange(_previousTouchValue, _touchValue);
    const float way = (_touchValue - _startTouchValue) * (isMapScroll ? speedCoof : 1);
    if (std::abs(way) <= SWIPE_THRESHOLD)
        return;
    _isInProgress = true;
    float offset =
        std::lerp(GetContentOffsetValue(), _beginContentOffsetValue + way, INPUT_CHANGE_APPLY_FACTOR);
    const Limits limits = GetLimits();
    if (const float excess = offset - limits.Clamp(offset); excess != 0) {
        // With a factor of 1, half of the excess is taken away in each frame. If the finger pulls
        // 80 beyond a limit at 0, the offset becomes 20, then 25, then 26.25, and settles near
        // 26.7. A factor of 2 takes away only a quarter.
        offset -= 0.5f * excess / (excess < 0 ? leftLimitFactor : rightLimitFactor);
        _swipeVelocity = 0;
    }
    SetContentOffsetValue(offset);
}

void SpriteScrollView::MoveFreely() {
    const float seconds = Time::RealDelta();
    const bool isInside = GetLimits().Contains(GetContentOffsetValue());
    SetContentOffsetValue(GetContentOffsetValue() + _swipeVelocity * seconds * scrollSpeed);
    // With a velocity of 10, a frame of 0.025 seconds and a scrollSpeed of 40, the content moves
    // 10, and the velocity drops to 8.75 inside the limits or 2.5 outside. The cap of 1 keeps a
    // long frame from reversing the direction.
    _swipeVelocity *= 1 - std::min(seconds * (isInside ? TIME_FACTOR_FOR_MOVE_CONTENT_INSIDE_LIMITS
                                                       : TIME_FACTOR_FOR_MOVE_CONTENT_OUTSIDE_LIMITS),
                                   1.0f);
    if (std::abs(_swipeVelocity) >= (isInside ? VELOCITY_FOR_END_MOVE_CONTENT_INSIDE_LIMITS
                                              : VELOCITY_FOR_END_MOVE_CONTENT_OUTSIDE_LIMITS))
        return;
    _swipeVelocity = 0;
    _isInProgress = !isInside;
}

// Like a damped spring that doesn't overshoot.
void SpriteScrollView::MoveToLimit() {
    const float seconds = Time::RealDelta();
    const float offset = GetContentOffsetValue();
    const float limit = GetLimits().Clamp(offset);
    // At 10 beyond a limit, at rest, with a smoothTime of 0.1 and a frame of 0.02 seconds, rate is
    // 20, pull is 4 and about 9.4 remain. The exponential keeps long frames stable.
    const float rate = 2 / smoothTime;
    const float fading = std::exp(-rate * seconds);
    const float pull = (_snapToLimitsVelocity + rate * (offset - limit)) * seconds;
    _snapToLimitsVelocity = (_snapToLimitsVelocity - rate * pull) * fading;
    const float next = limit + (offset - limit + pull) * fading;
    const bool isAtRest = std::abs(_snapToLimitsVelocity) < VELOCITY_FOR_END_MOVE_CONTENT_TO_ONE_OF_LIMITS;
    SetContentOffsetValue(isAtRest ? limit : next);
    if (!isAtRest)
        return;
    Stop();
    if (snap)
        OnFinishedSnap(_snapItem.Get());
}

void SpriteScrollView::MoveToSnapItem() {
    _currentSnapVelocity *=
        1 - std::min(Time::RealDelta() * TIME_FACTOR_FOR_MOVE_CONTENT_INSIDE_LIMITS, 1.0f);
    const bool isAtRest = _currentSnapVelocity < VELOCITY_FOR_END_MOVE_CONTENT_INSIDE_LIMITS;
    // The velocity serves as a clock: falling from 20 to 5 means that 0.75 of the way is done. A
    // higher start takes longer to fall below the end velocity, at which the rest is skipped.
    const float share = isAtRest ? 1 : 1 - _currentSnapVelocity / _startSnapVelocity;
    SetContentOffsetValue(std::lerp(_fromSnapValue, _toSnapValue, share));
    if (!isAtRest)
        return;
    // Comes before the event, so that a listener can start another movement without having it
    // cancelled here.
    Stop();
    OnFinishedSnap(_snapItem.Get());
}

float SpriteScrollView::CalculateDestinationValue(float velocity, float min, float max) const {
    // Repeats the steps of MoveFreely with the length of the current frame. A length of 0 would
    // never reduce the velocity, and the loop wouldn't end.
    const float seconds = std::max(Time::RealDelta(), 0.001f);
    const float begin = GetContentOffsetValue();
    float offset = begin;
    // Checked before each step, so the result can lie one step beyond a limit, which Up relies on
    // to recognize a swipe past an end. The page is measured from the offset at the press.
    while (std::abs(velocity) >= VELOCITY_FOR_END_MOVE_CONTENT_INSIDE_LIMITS && offset >= min &&
           offset <= max && (pageSize <= 0 || std::abs(offset - _beginContentOffsetValue) <= pageSize)) {
        offset += velocity * seconds * scrollSpeed;
        velocity *= 1 - std::min(seconds * TIME_FACTOR_FOR_MOVE_CONTENT_INSIDE_LIMITS, 1.0f);
    }
    return offset;
}

}
