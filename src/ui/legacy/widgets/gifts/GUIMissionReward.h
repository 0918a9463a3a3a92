#pragma once

#include "foundation/GameFlow.h"
#include "progress/events/EventMissionsRewardInfo.h"

namespace GameFlow {

DECLARE_ENUM(TankType)

/// Shows a reward on the way of an event and pays it.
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
    virtual void GetUniqueReward() {}  ///< What only the last one of an event pays.
    virtual void AfterCompleteActions() {}

private:
    void AccrueReward();

    EventMissionsRewardInfo _info;
    bool _isComplete = false;
};

/// One on the way.
class GUIMissionIntermediateReward : public GUIMissionReward {
    FIELDS(GUIMissionIntermediateReward, GUIMissionReward, rewardText, disabledSprite, disableColor)

public:
    Ref<Text> rewardText;
    Ref<SceneObject> disabledSprite;  ///< It was taken.
    Color disableColor;               ///< Of its picture then, besides that it is grey.

    void Initialize(const EventMissionsRewardInfo& info) override;
    void Complete() override;

protected:
    void AfterCompleteActions() override { SetSettings(false); }

private:
    void SetSettings(bool isEnabled);
};

/// The last one of Halloween: a tank, which already waits there.
class GUIHalloweenMissionReward : public GUIMissionReward {
    FIELDS(GUIHalloweenMissionReward, GUIMissionReward, rewardedTankType, tankAnimation, idleAnimationWeights)

public:
    struct TankAnimationWeights {
        FIELDS(TankAnimationWeights, void, animationName, weight)

        std::string animationName;
        int weight = 1;
    };

    TankType rewardedTankType{};
    Ref<SkeletonAnimation> tankAnimation;

    /// How often it does what. The last one counts one less.
    std::vector<TankAnimationWeights> idleAnimationWeights;

    void OnEnable() override;
    void OnDisable() override;

protected:
    void GetUniqueReward() override;

private:
    void PlayRandomAnimation();
};

}
