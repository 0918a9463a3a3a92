/*
 * Numbers the phases of a match and groups the team phases, so that callers can ask about
 * targeting or shooting without naming a team.
 */
#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The state of a match, such as aiming or shooting.
NAMED_ENUM(LevelState, int, None = 0, Prepare = 1, ShowingDamage = 2, FirstTeamTargeting = 3,
           FirstTeamShoot = 4, SecondTeamTargeting = 5, SecondTeamShoot = 6, EffectDelay = 7, BonusTime = 8,
           WaitSync = 9, MasterWaitAllCancelRound = 10, WaitMasterApprove = 11, PreFinish = 12, Finish = 13)

constexpr bool IsTargetingState(LevelState state) {
    return state == LevelState::FirstTeamTargeting || state == LevelState::SecondTeamTargeting;
}
// True for values 4 and 6; EffectDelay and ShowingDamage do not count as shooting.
constexpr bool IsShootingState(LevelState state) {
    return state == LevelState::FirstTeamShoot || state == LevelState::SecondTeamShoot;
}

}
