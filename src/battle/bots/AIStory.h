#pragma once

#include "battle/bots/AI.h"

namespace GameFlow {

class LevelSetup;

/// An opponent of the story. It plays the rows of its level, shot by shot: loads the weapon, drives to where
/// a full shot would land on the player, more or less, and fires at 45 degrees.
class AIStory : public AI {
    FIELDS(AIStory, AI)

protected:
    std::vector<AIStateTransition> GetTransitions() override;
    void FindBonus() override;

private:
    const LevelSetup& GetSetup() const;
    Vec3 GetEnemyPosition() const;
    float PredictLanding();
    MovingState ChooseDirection(float wantedX, float landingX) const;
    float LimitDrive(float distance, MovingState direction) const;
    void ShowTrajectory();
    Task<> TargetingStoryMove();
    float CalculateAngleShoot(bool isEnemyLeft) const;

    int _currentStepCount = 0;       // Shots so far.
    int _randomSuccessfulValue = 0;  // From 0 to 100: whether this one succeeds.
};

}
