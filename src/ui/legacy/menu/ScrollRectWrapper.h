#pragma once

#include "engine/ui/ScrollView.h"
#include "foundation/GameFlow.h"
#include "ui/legacy/menu/ScrollRectEndHandler.h"

namespace GameFlow {

class IScrollItem;
class SimpleButton;

/// Lets a scroll view stop with an item in the middle, and tells each item how far it is from there.
class ScrollRectWrapper : public Component {
    FIELDS(ScrollRectWrapper, Component, leftButton, rightButton, rect, endHandler, additionalOffset,
           snapSpeed, snapDistance)

public:
    /// Passes the number of the item that is closest to the middle, from 1, or 0 if no item is in view.
    Event<int> OnChangeIndexTank;
    /// Raised when the view is going to stop at another item. The parameter is its index.
    Event<int> TargetIdChanged;

    Ref<SimpleButton> leftButton;
    Ref<SimpleButton> rightButton;
    Ref<ScrollView> rect;
    Ref<ScrollRectEndHandler> endHandler;
    float additionalOffset = 0;
    /// Units a second. After a faster swipe, the view first glides until it is as slow as this.
    float snapSpeed = 1500;
    float snapDistance = 6;

    void Init(std::vector<IScrollItem*> items);
    void InstantScrollToId(int id);
    void Refresh();
    void MoveLeft() { MoveBy(-1); }
    void MoveRight() { MoveBy(1); }

    int GetTargetId() const { return _targetId; }
    void SetTargetId(int id);
    bool IsDragging() const { return _isDragging; }

    void OnEnable() override;
    void OnFrame() override;

private:
    Task<> FirstInit();
    void UpdateVisibilityStates();
    void SetNearestIdAsTarget(float position);
    void MoveBy(int step);
    void MoveTowards(float goal, float step);

    std::vector<IScrollItem*> _scrollItems;
    // For each item: how far the view has to scroll to have it in the middle.
    std::vector<float> _scrollItemOffsets;
    int _targetId = 0;
    int _lastClosest = 0;
    bool _positionsCalculated = false;
    bool _isDragging = false;
    bool _waitingToStop = false;
    bool _pendingInstantScroll = false;
    float _oldVelocity = 0;  // How far the view has moved towards the target item in the latest frame.
    float _lastPosition = 0;
};

}
