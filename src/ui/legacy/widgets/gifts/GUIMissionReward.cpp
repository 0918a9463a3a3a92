/*
 * Gives the rewards of an event's progress bar and shows their state. Complete hands the reward
 * over at once, and only after a delay updates the looks and raises OnRewardCompleted. Derived
 * classes hook in through Initialize, AfterCompleteActions and GetUniqueReward, the last of which
 * is reached for rewards of type Final.
 */
#include "ui/legacy/widgets/gifts/GUIMissionReward.h"

#include "battle/EffectManager.h"
#include "engine/core/Random.h"
#include "foundation/kinds/EffectType.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/EventMissionRewardType.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/TankStoreItem.h"

namespace GameFlow {

COMPONENT(GUIMissionReward)
COMPONENT(GUIMissionIntermediateReward)
COMPONENT(GUIHalloweenMissionReward)

void GUIMissionReward::Initialize(const EventMissionsRewardInfo& info) {
    // Stored before the check, because Complete needs the info even when there is no sprite.
    _info = info;
    if (!rewardSprite)
        return;
    rewardSprite->GetTransform().SetScale({info.spriteScale, info.spriteScale, 1});
    if (!info.spriteName.empty())
        rewardSprite->SetDrawing(info.spriteName);
}

void GUIMissionReward::Complete() {
    _isComplete = true;
    if (_info.claimEffectType != EffectType::None)
        EffectManager::Instance().PlayEffectWith(_info.claimEffectType,
                                                 rewardSprite ? rewardSprite->GetOwner() : GetOwner(), {}, 2);
    // Not delayed, so the player has the reward even if this object is destroyed before the delay
    // is over. In that case OnRewardCompleted isn't raised.
    AccrueReward();
    After(_info.delayAfterClaim, [this] {
        if (IsDestroyed())
            return;
        AfterCompleteActions();
        OnRewardCompleted(*this);
    });
}

void GUIMissionReward::AccrueReward() {
    ProgressManager& progress = ProgressManager::Instance();
    switch (_info.rewardType) {
        case EventMissionRewardType::Coins:
            return progress.AddCoins(_info.rewardValue, "mission", "daily", "mission_reward");
        case EventMissionRewardType::Gems:
            return progress.AddGems(_info.rewardValue, "mission", "daily", "mission_reward");
        case EventMissionRewardType::GoldChest:
            // Adds one Crystal chest, whatever rewardValue says.
            return progress.AddChestsCountByType(ChestsType::Crystal, 1, "mission", "chest", "daily_mission");
        case EventMissionRewardType::Final:
            return GetUniqueReward();
        case EventMissionRewardType::None:
            return;
    }
}

void GUIMissionIntermediateReward::Initialize(const EventMissionsRewardInfo& info) {
    GUIMissionReward::Initialize(info);
    rewardText->GetOwner().SetActive(!info.isShowOnlySprite);
    rewardText->SetText(std::to_string(info.rewardValue));
    // SetComplete only stores a flag, so it has to be called before Initialize for a reward that
    // was given earlier to appear grey.
    SetSettings(!IsComplete());
}

void GUIMissionIntermediateReward::Complete() {
    // The event learns of the step before the base class gives the reward.
    EventsManager::Instance().GetCurrentGameEvent().CompleteIntermediateEvent();
    GUIMissionReward::Complete();
}

void GUIMissionIntermediateReward::SetSettings(bool isEnabled) {
    disabledSprite->SetActive(!isEnabled);
    rewardSprite->isGrey = !isEnabled;
    rewardSprite->color = isEnabled ? Color() : disableColor;
}

void GUIHalloweenMissionReward::Initialize(const EventMissionsRewardInfo& info) {
    GUIMissionReward::Initialize(info);
    for (const auto& object : objectsTransforms)
        object->transform.SetScale({info.spriteScale, info.spriteScale, 1});
}

void GUIHalloweenMissionReward::OnEnable() {
    // Each finished animation starts the next one, which keeps the tank moving. The call below
    // starts the first.
    Listen(tankAnimation->OnNotice, [this](const Notice& notice) {
        if (notice.kind == Notice::Completed)
            PlayRandomAnimation();
    });
    PlayRandomAnimation();
}

void GUIHalloweenMissionReward::PlayRandomAnimation() {
    int total = 0;
    for (const TankAnimationWeights& idle : idleAnimationWeights)
        total += idle.weight;
    // With a total of 1 there is nothing to draw, and 1 picks the entry that has the weight.
    int drawn = total > 1 ? Random::Range(1, total) : 1;
    for (const TankAnimationWeights& idle : idleAnimationWeights)
        if ((drawn -= idle.weight) <= 0) {
            tankAnimation->GetSkeleton().Play(idle.animationName);
            return;
        }
}

void GUIHalloweenMissionReward::GetUniqueReward() {
    // The tank is given by marking its store item as bought.
    ContentManager::Instance().GetTankByType(rewardedTankType)->GetTankStoreItem()->SetBought(true);
}

}
