#pragma once

#include "battle/bots/AI.h"

namespace GameFlow {

class LevelSetup;

/// An opponent of the story. It plays the rows of its level, shot by shot: loads the weapon, drives nearer or
/// farther away, and fires at 45 degrees.
class AIStory : public AI {
    FIELDS(AIStory, AI)

protected:
    Agent::Transitions GetTransitions() override;
    void FindBonus() override;

private:
    const LevelSetup& GetSetup() const;
    float CalculatePerfectShootPosition();
    MovingState ChooseDirection(float wantedX, float landingX) const;
    float CheckMoveEnemyToLevelBorder(float distance, MovingState direction) const;
    void ShowTrajectory();
    Task<> TargetingStoryMove();
    float CalculateAngleShoot();
    float CalculateSpeedShoot(const Vec3& target, float angle) const;

    int _currentStepCount = 0;       // Shots so far.
    int _randomSuccessfulValue = 0;  // Whether this one succeeds.
};

}
