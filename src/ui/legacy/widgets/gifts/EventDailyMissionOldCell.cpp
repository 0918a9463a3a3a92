/*
 * Adds a chain of flying pieces to the claim of a mission. Each piece is started by the callback
 * of the one before. SetEventPopup has to be called before a claim, since the popup is used
 * without a check.
 */
#include "ui/legacy/widgets/gifts/EventDailyMissionOldCell.h"

#include "foundation/tweens/TweenPosition.h"
#include "ui/legacy/popups/gifts/GUIEventPopupBase.h"

namespace GameFlow {

COMPONENT(EventDailyMissionOldCell)

void EventDailyMissionOldCell::SetEventPopup(GUIEventPopupBase& popup) {
    _eventPopup = popup;
}

// The player gets the whole reward before the first piece flies.
void EventDailyMissionOldCell::UniqueClaimSequence() {
    DailyMissionOldCell::UniqueClaimSequence();
    CreateTweener(0);
}

void EventDailyMissionOldCell::CreateTweener(int count) {
    SceneObject& flight = _eventPopup->GetOwner().AddChild(CLAIM_TWEENER_NAME);
    auto& tween = flight.Add<TweenPosition>();
    // The flight is a child of the popup, so the start is converted from world coordinates to the
    // popup's.
    tween.beginPosition =
        _eventPopup->GetTransform().FromWorld(rewardSprite->GetTransform().GetWorldPosition());
    tween.duration = currencyFlightTime;
    _eventPopup->PlayMissionClaimEffect(tween, claimEffect, [this, count, &flight] {
        flight.Destroy();
        // Counts from 0: with 10 pieces, the calls run from 0 to 9. The first piece flies whatever
        // the number is.
        if (count + 1 < currencyCoinsCount)
            CreateTweener(count + 1);
    });
}

}
