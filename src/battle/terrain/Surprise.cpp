/*
 * Counts moments of one kind and plays an animation at every so many of them. The level events
 * lead to Count, Count to Play, and the Completed notice hides the skeleton again. _isPlaying
 * links these steps: while it is set, moments are neither counted nor answered.
 */
#include "battle/terrain/Surprise.h"

#include "battle/Level.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/LevelState.h"
#include "gameflow/LevelManager.h"

namespace GameFlow {

COMPONENT(Surprise)

void Surprise::OnCreate() {
    SetShown(false);
    show->OnNotice.Add(this, &Surprise::Show_OnNotice);
}

void Surprise::OnEnable() {
    Listen(Level::OnLevelStateChanged, &Surprise::Level_OnLevelStateChanged);
    Listen(Level::OnExplode, &Surprise::Level_OnExplode);
    Listen(Level::OnTankDeathEvent, &Surprise::Level_OnTankDeath);
}

void Surprise::Level_OnLevelStateChanged(LevelState state, LevelState previous) {
    if (IsTargetingState(state))
        Count(SurpriseMoment::Turn);
    else if (IsShootingState(state))
        Count(SurpriseMoment::Shot);
    // Looks at the state that ends, because the shot has to be over before its report can tell how
    // good it was.
    if (IsShootingState(previous) &&
        LevelManager::Instance().GetLevel()->GetReports().turnEventData.PerfectShoot)
        Count(SurpriseMoment::PerfectShot);
}

void Surprise::Level_OnExplode(const DamageInfo&) {
    Count(SurpriseMoment::Blast);
}

void Surprise::Level_OnTankDeath(Tank&) {
    const Level& level = *LevelManager::Instance().GetLevel();
    // Further deaths after a team is wiped out count again.
    if (!level.IsFirstTeamAlive() || !level.IsSecondTeamAlive())
        Count(SurpriseMoment::End);
}

void Surprise::Count(SurpriseMoment happened) {
    // The order matters, since _moments grows only if both earlier tests pass. every must not be
    // 0.
    if (happened == moment && !_isPlaying && ++_moments % every == 0)
        Play();
}

void Surprise::Play() {
    // Set before the delay, so that moments during the wait don't start a second animation.
    if (std::exchange(_isPlaying, true))
        return;
    Run(After(delay, [this] {
        SetShown(true);
        show->GetSkeleton().Play(acts[_nextAct++ % acts.size()], {.mix = 0});
    }));
}

void Surprise::Show_OnNotice(const Notice& notice) {
    if (notice.kind == Notice::Event)
        SoundManager::Instance().PlayAudioWithKey(notice.event);
    // With isLast, _isPlaying stays true, which blocks every later start.
    if (notice.kind != Notice::Completed || isLast)
        return;
    _isPlaying = false;
    SetShown(false);
}

void Surprise::SetShown(bool isShown) const {
    show->GetOwner().SetActive(isShown);
    if (stillLife)
        stillLife->SetActive(!isShown);
}

}
