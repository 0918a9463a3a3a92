#pragma once

#include "foundation/GameFlow.h"
#include "progress/events/EventMissionsRewardInfo.h"

namespace GameFlow {

DECLARE_ENUM(TankType)

/// Shows a reward on the progress bar of an event, and gives it to the player.
class GUIMissionReward : public Component {
    FIELDS(GUIMissionReward, Component, rewardSprite)

public:
    Event<GUIMissionReward&> OnRewardCompleted;

    Ref<Sprite> rewardSprite;

    const EventMissionsRewardInfo& GetInfo() const { return _info; }
    float GetBarFillForComplete() const { return _info.barFillForComplete; }
    bool IsComplete() const { return _isComplete; }
    void SetComplete(bool isComplete) { _isComplete = isComplete; }

    virtual void Initialize(const EventMissionsRewardInfo& info);
    virtual void Complete();

protected:
    virtual void GetUniqueReward() {}  ///< Gives the player what only the final reward of an event contains.
    virtual void AfterCompleteActions() {}

private:
    void AccrueReward();

    EventMissionsRewardInfo _info;
    bool _isComplete = false;
};

/// A reward on the progress bar before the final one.
class GUIMissionIntermediateReward : public GUIMissionReward {
    FIELDS(GUIMissionIntermediateReward, GUIMissionReward, rewardText, disabledSprite, disableColor)

public:
    Ref<Text> rewardText;
    // The mark on a reward that was given, and the tint of its grey picture.
    Ref<SceneObject> disabledSprite;
    Color disableColor;

    void Initialize(const EventMissionsRewardInfo& info) override;
    void Complete() override;

protected:
    void AfterCompleteActions() override { SetSettings(false); }

private:
    void SetSettings(bool isEnabled);
};

/// The final reward of Halloween: a tank, which can be seen from the beginning.
class GUIHalloweenMissionReward : public GUIMissionReward {
    FIELDS(GUIHalloweenMissionReward, GUIMissionReward, rewardedTankType, tankAnimation, objectsTransforms,
           idleAnimationWeights)

public:
    struct TankAnimationWeights {
        FIELDS(TankAnimationWeights, void, animationName, weight)

        std::string animationName;
        int weight = 1;
    };

    TankType rewardedTankType{};
    Ref<SkeletonAnimation> tankAnimation;
    std::vector<Ref<SceneObject>> objectsTransforms;  ///< Objects that get the scale of the reward.

    /// Weights with which the next animation of the tank is chosen at random. The last one counts one less,
    /// because the sum of all weights is never drawn.
    std::vector<TankAnimationWeights> idleAnimationWeights;

    void Initialize(const EventMissionsRewardInfo& info) override;

    void OnEnable() override;

protected:
    void GetUniqueReward() override;

private:
    void PlayRandomAnimation();
};

}
