/*
 * Fills an event's progress bar, hands out the rewards along it and lists the missions.
 * RedrawProgressBar compares the value last shown with the current currency and sets up an
 * animation; OnFrame waits out the delay, then ChangeProgress moves the bar. Rewards that the bar
 * reaches queue up in _inProgressRewards and are given one after another. The final one raises
 * OnEventCompleted and closes the popup. The last shown value is a static of EventBase, so it
 * outlasts the popup, and it is written when the animation ends.
 */
#include "ui/legacy/popups/gifts/GUIEventPopupBase.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/achievements/AchivementsManager.h"
#include "battle/EffectManager.h"
#include "engine/core/Log.h"
#include "engine/ui/Rectangle.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/tweens/TweenPosition.h"
#include "legacy/toolkit/FillHolder.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "progress/EventMissionRewardType.h"
#include "progress/events/EventBase.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/ProposalManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/legacy/widgets/gifts/EventDailyMissionOldCell.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GUIEventPopupBase)
COMPONENT(GUIHalloweenPopup)

namespace {

const EventBase& GetEvent() {
    return EventsManager::Instance().GetCurrentGameEvent();
}

}

void GUIEventPopupBase::Show() {
    GUIPopup::Show();
    AchivementsManager::Instance().SetDailyMissionPopupShouldView(false);
}

void GUIEventPopupBase::OnEnable() {
    if (!EventsManager::Instance().IsDefaultEvent()) {
        // Starts again from the saved value, so an animation cut short by closing the popup is
        // replayed at the next opening.
        _lastProgressBarValue = float(EventBase::LastCurrencyValueInProgressBar);
        RedrawProgressBar();
        FillMissions();
    }
    Listen(
        EventBase::OnEventCurrencyUpdated, [this](int) { RedrawProgressBar(); });
    Listen(EventsManager::OnEventTimerUpdated, [this](int seconds) {
        timeLeftText->SetText(ProposalManager::ConvertSecondsToStringDDHHMM(seconds));
    });
}

void GUIEventPopupBase::OnDisable() {
    GUIPopup::OnDisable();
    DestroyEffects();
}

void GUIEventPopupBase::RedrawProgressBar() {
    const float current = float(EventBase::EventCurrency);
    const float full = float(GetEvent().targetTotalCurrencyCount);
    const float stored = float(EventBase::LastCurrencyValueInProgressBar);
    // A value above the saved one comes from an animation that hasn't finished, and the bar goes
    // on from there instead of jumping back. With 100 saved and 130 shown, a currency update
    // continues from 130.
    const float shown = _lastProgressBarValue > stored ? _lastProgressBarValue : std::min(stored, full);
    _lastProgressBarValue = shown;
    progressBar->SetFillAmount(shown / full);
    UpdateProgressText(full, current);
    FillIntermediateRewards();
    // Stops a running animation first, since the early returns below must leave the bar at rest.
    _speed = 0;
    DestroyEffects();
    if (EventBase::IsEventCompleted)
        return progressBar->SetFillAmount(1);
    // Gives the rewards that the player hasn't got yet because the game was closed too early.
    if (shown >= current)
        return CheckImtermediateRewards();
    _target = std::clamp(current, 0.0f, full);
    // The bar takes fillTime seconds for any distance: from 200 to 500 in 3 seconds gives a speed
    // of 100 per second.
    _speed = (_target - shown) / fillTime;
    _delay = tweensData.empty() ? 0 : tweensData.front().tween->duration;
}

void GUIEventPopupBase::UpdateProgressText(float target, float current) const {
    progressText->SetText(std::to_string(int(current)) + "/" + std::to_string(int(target)));
}

// Shows the missions of the event. There may be new ones since the popup was last shown.
void GUIEventPopupBase::FillMissions() {
    // A mission's number is the index of its cell's root. Missions beyond the last root, and null
    // ones, are skipped.
    for (const auto& [number, mission] : AchivementsManager::Instance().currentMission) {
        if (number >= std::ssize(missionCellsRoots) || !mission)
            continue;
        auto& cell = FillHolder(*missionCellsRoots[std::size_t(number)], missionOldTemplate);
        cell.SetEventPopup(*this);
        cell.SetCell(*mission, number);
    }
}

SceneObject* GUIEventPopupBase::RewardRootByType(EventMissionRewardType type) const {
    const auto found = std::ranges::find(rewardsRoots, type, &EventMissionRewardTransform::rewardType);
    return found == rewardsRoots.end() ? nullptr : found->parent.Get();
}

void GUIEventPopupBase::FillIntermediateRewards() {
    // Redraws come through here again and again, but rewards that were made are kept with their
    // completed state, so they aren't duplicated.
    if (!_intermediateRewardsList.empty())
        return;
    const EventsManager& events = EventsManager::Instance();
    const std::vector<EventMissionsRewardInfo>& rewards = GetEvent().intermediateMissionsRewards;
    for (int i = 0; i < std::ssize(rewards); ++i) {
        const EventMissionsRewardInfo& info = rewards[std::size_t(i)];
        const Template<SceneObject> look = events.RewardTemplateByType(info.rewardType);
        SceneObject* const root = RewardRootByType(info.rewardType);
        if (!look || !root) {
            Log::Error("An event has no template or no place for a reward of type " +
                       std::string(NameOf(info.rewardType)));
            continue;
        }
        GUIMissionReward& reward = Instantiate(*look, *root).Get<GUIMissionReward>();
        // Rewards count as done in list order: with a count of 2, those at 0 and 1 are marked
        // complete and aren't given again.
        reward.SetComplete(i < EventBase::CompletedIntermediateEventsCount);
        reward.Initialize(info);
        // For a fill of 0.25 the anchors are 0.25 on the left and 0.75 on the right, the shares of
        // the bar before and after the point where the reward is due.
        if (auto* place = reward.GetOwner().Find<Rectangle>())
            place->SetAnchors({.left = info.barFillForComplete, .right = 1 - info.barFillForComplete});
        reward.OnRewardCompleted.Add(this, &GUIEventPopupBase::GUIMissionReward_OnRewardCompleted);
        _intermediateRewardsList.emplace_back(reward);
    }
}

void GUIEventPopupBase::OnFrame() {
    GUIPopup::OnFrame();
    if (_speed <= 0)
        return;
    _delay -= Time::Delta();
    if (_delay <= 0)
        ChangeProgress();
}

void GUIEventPopupBase::CreateEffect(const EffectTranstormInfo& info, Ref<SceneObject>& effect) {
    // ChangeProgress calls this in each frame, so an effect that already exists is kept.
    if (info.effectType == EffectType::None || effect)
        return;
    if (SceneObject* made = EffectManager::Instance().PlayEffectWith(info.effectType, *info.effectRoot))
        effect = *made;
}

void GUIEventPopupBase::DestroyEffect(Ref<SceneObject>& effect) {
    if (effect)
        effect->Destroy();
    effect = {};
}

void GUIEventPopupBase::DestroyEffects() {
    DestroyEffect(_effectChange);
    DestroyEffect(_effectChangeMoving);
}

// The last step ends exactly at the target, because a reward may be there.
void GUIEventPopupBase::ChangeProgress() {
    CreateEffect(effectOnChangeProgress, _effectChange);
    if (_effectChange)
        _effectChange->transform.SetScale({1.5f, 1.5f, 1});
    CreateEffect(effectOnChangeProgressMoving, _effectChangeMoving);
    _lastProgressBarValue = std::min(_lastProgressBarValue + _speed * Time::Delta(), _target);
    const float full = float(GetEvent().targetTotalCurrencyCount);
    progressBar->SetFillAmount(_lastProgressBarValue / full);
    UpdateProgressText(full, _lastProgressBarValue);
    // The position counts from the middle of the bar: at a fill of 0.75 and a width of 400, x is
    // (0.75 - 0.5) * 400 = 100.
    if (_effectChangeMoving)
        _effectChangeMoving->transform.SetPosition(
            {(progressBar->GetFillAmount() - 0.5f) * progressBar->GetOwner().Get<Rectangle>().GetSize().x,
             0});
    CheckImtermediateRewards();
    if (_lastProgressBarValue < _target)
        return;
    _speed = 0;
    DestroyEffects();
    EventBase::LastCurrencyValueInProgressBar = int(_target);
}

void GUIEventPopupBase::CheckImtermediateRewards() {
    const float fill = _lastProgressBarValue / float(GetEvent().targetTotalCurrencyCount);
    for (const auto& reward : _intermediateRewardsList) {
        if (fill < reward->GetBarFillForComplete() || reward->IsComplete())
            continue;
        // Marked before it is given, so the check in the next frame doesn't queue it again. A
        // reward that finds the queue empty starts at once; the others wait for
        // GUIMissionReward_OnRewardCompleted.
        reward->SetComplete(true);
        _inProgressRewards.push_back(reward);
        if (_inProgressRewards.size() == 1)
            reward->Complete();
    }
}

void GUIEventPopupBase::SendRewardCompleteEvent(const EventMissionsRewardInfo& info) {
    if (info.rewardType != EventMissionRewardType::Final)
        AnalyticsManager::Instance().SendEvent(GetEvent().gameEventName + "_bar_" +
                                               StringExtension::FormatNumber(info.barFillForComplete * 100) +
                                               "_percent");
}

void GUIEventPopupBase::GUIMissionReward_OnRewardCompleted(GUIMissionReward& reward) {
    SendRewardCompleteEvent(reward.GetInfo());
    // The finished reward is the one at the front, since rewards are completed in queue order.
    // While others wait, the next one starts and the check below is not reached, so the final
    // reward has to be the last in the queue.
    _inProgressRewards.pop_front();
    if (!_inProgressRewards.empty())
        return _inProgressRewards.front()->Complete();
    if (reward.GetInfo().rewardType != EventMissionRewardType::Final)
        return;
    OnEventCompleted(eventType);
    CompleteActions();
}

void GUIEventPopupBase::CompleteActions() {
    if (IsActive() && IsShown())
        Hide();
}

void GUIEventPopupBase::PlayMissionClaimEffect(TweenPosition& tween, EffectType type,
                                               std::function<void()> endAction) {
    EffectManager::Instance().PlayEffectWith(type, tween.GetOwner(), {}, tween.duration);
    const SceneObject& parent = *tween.GetOwner().GetParent();
    // The end position is relative to the parent, so the world position of the target is
    // converted. The tween's object therefore needs a parent, and effectOnChangeProgress needs a
    // root.
    tween.endPosition =
        parent.transform.FromWorld(effectOnChangeProgress.effectRoot->transform.GetWorldPosition());
    tween.Restart(0, {this, [endAction = std::move(endAction)](ITweener&) {
                          if (endAction)
                              endAction();
                      }});
}

void GUIHalloweenPopup::Show() {
    GUIEventPopupBase::Show();
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::QuestsOpen);
}

// CompleteActions closes the popup through this override too, so the ad is also requested after
// the final reward.
void GUIHalloweenPopup::Hide() {
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::QuestsClose);
    GUIEventPopupBase::Hide();
}

}
