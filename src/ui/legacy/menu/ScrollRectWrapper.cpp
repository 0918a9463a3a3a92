/*
 * Makes a scroll view come to rest with an item in the middle. Init hands over the items,
 * FirstInit turns their places into scroll offsets, and until then neither Refresh nor OnFrame
 * uses those offsets. Afterwards each scroll change updates how visible the items are, while
 * OnFrame steers the view to the offset of _targetId. That target comes from the buttons, from a
 * caller, or from the item nearest to where a swipe slows down.
 */
#include "ui/legacy/menu/ScrollRectWrapper.h"

#include "engine/core/Time.h"
#include "engine/ui/Rectangle.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "ui/legacy/menu/IScrollItem.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(ScrollRectWrapper)

void ScrollRectWrapper::OnEnable() {
    Listen(leftButton->onClick, &ScrollRectWrapper::MoveLeft);
    Listen(rightButton->onClick, &ScrollRectWrapper::MoveRight);
    Listen(rect->OnValueChanged, &ScrollRectWrapper::Refresh);
    endHandler->Initialize([this] { _isDragging = true; },
                           [this] {
                               _isDragging = false;
                               _waitingToStop = true;
                           });
}

void ScrollRectWrapper::Init(std::vector<IScrollItem*> items) {
    _scrollItems = std::move(items);
    _scrollItemOffsets.clear();
    // Keeps Refresh and OnFrame away from the offsets until FirstInit has measured the new items.
    _positionsCalculated = false;
    Run(FirstInit());
}

// Measures the positions of the items, after the layout has placed them.
Task<> ScrollRectWrapper::FirstInit() {
    co_await NextFrame();
    co_await NextFrame();
    const float half = rect->GetOwner().Get<Rectangle>().GetSize().x / 2;
    for (const IScrollItem* item : _scrollItems) {
        const SceneObject& object = item->Rect().GetOwner();
        const float start = object.GetParent()->Get<Rectangle>().GetArea().x;
        // An item at 900 in a parent that starts at 100, with half = 400 and no additional offset,
        // gets 900 - 100 - 400 = 400.
        _scrollItemOffsets.push_back(object.transform.GetPosition().x - start - half + additionalOffset);
    }
    _positionsCalculated = true;
    UpdateVisibilityStates();
}

void ScrollRectWrapper::Refresh() {
    if (_positionsCalculated)
        UpdateVisibilityStates();
}

void ScrollRectWrapper::UpdateVisibilityStates() {
    const float half = rect->GetOwner().Get<Rectangle>().GetSize().x / 2;
    int closest = 0;
    float best = 0;
    for (std::size_t i = 0; i < _scrollItems.size(); ++i) {
        // Capped at half, so that visibility ends at 0. With half = 400, an item 100 away gets
        // 0.75 and one 900 away gets 0.
        const float distance = std::min(std::abs(_scrollItemOffsets[i] - rect->GetScroll()), half);
        const float visibility = half > 0 ? 1 - distance / half : 0;
        _scrollItems[i]->SetVisibilityState(visibility);
        if (visibility <= best)
            continue;
        best = visibility;
        closest = int(i) + 1;
    }
    if (std::exchange(_lastClosest, closest) == closest)
        return;
    OnChangeIndexTank(closest);
    SoundManager::Instance().PlayAudioWithKey("SCROLL_POSITION_CLICK");
}

void ScrollRectWrapper::SetTargetId(int id) {
    if (std::exchange(_targetId, id) != id)
        TargetIdChanged(id);
}

void ScrollRectWrapper::MoveBy(int step) {
    const int next = _targetId + step;
    if (_isDragging || next < 0 || next >= int(_scrollItems.size()))
        return;
    // Otherwise OnFrame could replace the button's target with the nearest item.
    _waitingToStop = false;
    SetTargetId(next);
    // A step back after a step forward would else look to MoveTowards as if the goal had been
    // passed.
    _oldVelocity = 0;
}

void ScrollRectWrapper::InstantScrollToId(int id) {
    // Unlike SetTargetId, this doesn't raise TargetIdChanged. The jump waits for OnFrame, so it
    // may be requested before the offsets are measured.
    _targetId = id;
    _pendingInstantScroll = true;
}

void ScrollRectWrapper::SetNearestIdAsTarget(float position) {
    const auto nearest = std::ranges::min_element(
        _scrollItemOffsets, {}, [position](float offset) { return std::abs(offset - position); });
    SetTargetId(int(nearest - _scrollItemOffsets.begin()));
}

void ScrollRectWrapper::OnFrame() {
    // Updated even during a drag, so that way is the movement of one frame and not of the whole
    // drag.
    const float position = rect->GetScroll();
    const float way = position - std::exchange(_lastPosition, position);
    if (_isDragging || !_positionsCalculated || _scrollItems.empty())
        return;
    const float goal = _scrollItemOffsets.at(_targetId);
    if (std::exchange(_pendingInstantScroll, false) || std::abs(goal - position) <= snapDistance) {
        if (position != goal)
            rect->SetScroll(goal);
        return;
    }
    const float seconds = Time::RealDelta();
    if (std::abs(way) > snapSpeed * seconds)
        return;
    if (std::exchange(_waitingToStop, false)) {
        SetNearestIdAsTarget(position);
        _oldVelocity = way;
        return;
    }
    MoveTowards(goal, (goal < position ? -1 : 1) * snapSpeed * seconds);
}

void ScrollRectWrapper::MoveTowards(float goal, float step) {
    // A step against the previous one means that the goal lies behind. With goal 300 and steps of
    // 25, the view goes from 290 to 315, and is then put on 300 instead of swinging around it.
    const bool hasPassed = _oldVelocity != 0 && (_oldVelocity < 0) != (step < 0);
    _oldVelocity = hasPassed ? 0 : step;
    rect->SetScroll(hasPassed ? goal : rect->GetScroll() + step);
}

}
