/*
 * Runs a match from the first look at the ground to the result screen. Changes of state go through
 * SetCurrentLevelState, which filters the request, has ChangeLevelStateOldNew do the work, raises
 * OnLevelStateChanged and stores the new state last, so code that runs inside a change still reads
 * the old state. The requests come from OnStep when the projectiles are done, from the aiming
 * timer in OnFrame, from Fire, from events and from delayed tasks. A change of health leads
 * through Tank_OnHealthChanged and OnTankDeath to TankDeathFinish and CheckOnLevelEnd, and an open
 * revive offer holds back the end of the match on that path.
 */
#include "battle/Level.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/BattleWindow.h"
#include "battle/BonusManager.h"
#include "battle/bots/AI.h"
#include "battle/camera/CameraController.h"
#include "battle/camera/CameraDirector.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/overlays/EmojiSkeletonAnimation.h"
#include "battle/overlays/GUIDamageInfoOverTankController.h"
#include "battle/overlays/SharingDamageInfo.h"
#include "battle/overlays/TankInfo.h"
#include "battle/PositiveFeedback.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/TrajectoryDrawer.h"
#include "battle/WeaponOnTerrainType.h"
#include "foundation/audio/AudioKeys.h"
#include "foundation/audio/AudioManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/pool/PoolManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Level)

void Level::OnCreate() {
    _damageInfoOverTankController = Instantiate(*damageInfoOverTankControllerTemplate, GetOwner());
}

void Level::OnEnable() {
    Listen(BonusManager::OnAllBoxDropped, &Level::BonusManager_OnAllBoxDropped);
    Listen(BonusBox::OnBonusReceived, &Level::BonusBox_OnBonusReceived);
    Listen(Tank::OnHealthChanged, &Level::Tank_OnHealthChanged);
    Listen(GameManager::OnGameFocus, &Level::GameManager_OnGameFocus);
    Listen(GameManager::OnGamePause, &Level::FinishInBackground);
    Listen(EventsDispatcher::Instance().OnEmojiButtonPressed, &Level::GameScreen_OnEmojiButtonPressed);
    ++ProgressManager::Instance().CurrentSessionMatchesCount;

    // Creates the managers of crates and patches now, because they have to receive all events of the match.
    BonusManager::Instance();
    EffectsOnTerrainManager::Instance();
}

void Level::OnDisable() {
    _reviveOffer.Close();
    // The feedback was created inside the layout of the battle window, not under the level, so it
    // has to be destroyed explicitly.
    if (_positiveFeedback)
        _positiveFeedback->GetOwner().Destroy();
}

void Level::OnStart() {
    // Has to come first: entering Prepare creates the ground, which SetRoundNumber may use.
    SetCurrentLevelState(LevelState::Prepare);
    cameraFollow = true;
    SetRoundNumber(1);
    Run(After(0, [this] { _overlays.InitHUDWithNicknames(); }));
}

void Level::OnStep() {
    const GameState game = GameManager::Instance().GetCurrentGameState();
    if (game != GameState::Game && game != GameState::Versus)
        return;
    if (BattleWindow* window = BattleWindow::Find())
        window->CustomUpdate();
    CameraDirector& camera = CameraDirector::Instance();
    // The three branches exclude each other. Patches and mines act on tanks only while a team
    // aims, and projectiles move only during a shot or after the match has been decided.
    if (IsTargeting()) {
        camera.UpdateCamera(*GetCurrentTeam(), _shot.weapons, GetTankInFocus());
        EffectsOnTerrainManager::Instance().CustomUpdate(RoundActivationType::DuringRound);
    } else if (IsShooting() && IsTeamReady(*GetCurrentTeam())) {
        // With a weaponTimeScale of 1.3, a step of 0.02 seconds moves the projectiles by 0.026
        // seconds.
        _shot.UpdateWeapon(Time::Delta() * weaponTimeScale);
        // If a hit in this step has already decided the match, the state is PreFinish by now, and
        // SetCurrentLevelState ignores the request for EffectDelay.
        if (_shot.IsWeaponCanceled())
            SetCurrentLevelState(LevelState::EffectDelay);
        else if (cameraFollow)
            camera.UpdateCamera(*GetCurrentTeam(), _shot.weapons, GetFirstAlive(*GetCurrentTeam()));
    } else if (_state == LevelState::PreFinish) {
        // Projectiles that are still in the air when the match is decided go on flying until
        // Finish, but the camera no longer follows them from here.
        _shot.UpdateWeapon(Time::Delta() * weaponTimeScale);
    }
    if (Tank* player = GetPlayerTank())
        player->GetTrajectoryDrawer().CustomUpdate(Time::Delta());
    CameraController::Instance().CustomUpdate(Time::Delta());
}

Tank* Level::GetTankInFocus() const {
    const Tank* player = GetPlayerTank();
    const bool isPlayers = GetCurrentTeam() == &GetPlayerTeam() && player && player->IsAlive();
    // The selected tank counts only in the player's own turn and while the player's tank lives.
    // Otherwise the camera gets the first living tank of the team, which may be null if there is
    // none.
    return isPlayers ? GetCurrentTank() : GetFirstAlive(*GetCurrentTeam());
}

void Level::OnFrame() {
    _reports.turnEventData.Time += Time::Delta();
    if (_isTimerActive && isTimerEnable)
        UpdateTimer(Time::Delta());
    if (_hasFocus)
        _reports.CountPlayTime(Time::Delta());
}

void Level::OnAfterFrame() {
    const CameraController& camera = CameraController::Instance();
    // The second argument is the zoom relative to the start of the match: 1 at the starting scale,
    // 2 if the camera's scale has doubled.
    if (TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get())
        ground->UpdateBackground(camera.GetPosition(), camera.GetScale() / camera.GetStartCameraScale());
}

void Level::SetCurrentLevelState(LevelState state) {
    // A state is heard if it does its work and raises the event. While a team has no living tank,
    // other states are only stored. Prepare and Finish are exempt: after the last tank of a team
    // dies, PreFinish is stored silently, but Finish still has to run its actions.
    const bool isFought = IsFirstTeamAlive() && IsSecondTeamAlive();
    const bool isHeard = isFought || state == LevelState::Prepare || state == LevelState::Finish;
    // Repeating the current state is allowed in one case: it was stored silently before and can be
    // heard now. GoOn relies on this to catch up on a state that was skipped.
    if (state == _state && (_isStateHeard || !isHeard))
        return;
    // Once the match is decided, changes of the state that were scheduled earlier have no effect.
    if (_state == LevelState::PreFinish && state != LevelState::Finish)
        return;
    if (state == LevelState::Finish)
        _reports.SendMatchFinishEvent();
    // IsShooting still reads the old state here, so this closes the damage table when a shot ends
    // or the match is decided.
    if (SharingDamageInfo* damageInfo = GetMultiplayerDamageInfo();
        damageInfo && (IsShooting() || state == LevelState::PreFinish))
        damageInfo->HandleRoundDamageInfo();
    _isStateHeard = isHeard;
    if (isHeard) {
        const LevelState previous = _state;
        // The first BonusTime follows Prepare and keeps round 1. The next one, after the first
        // team's shot, makes it round 2, so the number counts the turns of both teams and not
        // pairs of turns.
        if (state == LevelState::BonusTime && previous != LevelState::Prepare)
            SetRoundNumber(GetRoundNumber() + 1);
        ChangeLevelStateOldNew(previous, state);
        OnLevelStateChanged(state, previous);
    }
    // From here on, IsTargeting and the other queries see the new state. The two checks below
    // depend on that.
    _state = state;
    if (GetRoundNumber() > 1 && (state == LevelState::FirstTeamTargeting || IsHotSeat()))
        CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::TurnSwitch);
    if (IsTargeting() && GetRoundNumber() == 1)
        _reports.SendMatchStartEvent();
}

void Level::GoOn(const Team& newcomers) {
    const bool isOver = _state == LevelState::PreFinish || _state == LevelState::Finish;
    if (isOver || !IsFirstTeamAlive() || !IsSecondTeamAlive())
        return;
    if (IsTargeting() && GetCurrentTeam() == &newcomers)
        _isStateHeard = false;  // Restarts the turn, so that the tanks that have just arrived can aim.
    // Clearing the flag above makes SetCurrentLevelState accept the state that is already set. If
    // the state was heard and another team is playing, nothing has to be repeated.
    if (!_isStateHeard)
        SetCurrentLevelState(_state);
}

void Level::SetRoundNumber(int number) {
    // The event is raised before the number is stored, so handlers must use the number they are
    // passed: GetRoundNumber still returns the previous one.
    OnRoundChanged(number);
    // Animals appear in rounds 3, 6, 9 and so on. The ground must exist by then.
    if (number % 3 == 0)
        TerrainManager::Instance().currentTerrain->SpawnAnimals();
    _roundNumber = number;
}

void Level::ChangeLevelStateOldNew(LevelState previous, LevelState state) {
    _reports.SendTurnOver(previous, state);
    switch (state) {
        case LevelState::Prepare:
            Prepare();
            break;
        case LevelState::FirstTeamTargeting:
        case LevelState::SecondTeamTargeting:
            BeginTurn(state);
            break;
        case LevelState::FirstTeamShoot:
        case LevelState::SecondTeamShoot:
            TeamShot();
            break;
        case LevelState::EffectDelay:
            EndShot();
            break;
        case LevelState::ShowingDamage:
            _damageInfoOverTankController->ShowRoundDamageInfoOnTank(tanks);
            break;
        case LevelState::Finish:
            Finish();
            break;
        default:
            break;
    }
    // Comes after the work of the state, so the overlays are set for the current team and tank
    // that BeginTurn has just chosen.
    _overlays.SetActiveGUIObjects(state);
}

void Level::Prepare() {
    _reports.BeginMatch();
    _turn.BeginMatch();
    // Input stays off until Open has shown the teams, and is switched on again there.
    GUIManager::InputDisable(*this);
    _preparation.CreateTerrain();
    FillListTankTypes();
    for (const Ref<Tank>& tank : tanks)
        tank->LastSelectedWeaponInfo.reset();
    Run(_preparation.UpdateTanksPositionAfterFrame());
    // Makes the first team current before any turn has begun, because other methods dereference
    // GetCurrentTeam without checking it.
    if (!firstTeamTanks.empty()) {
        SetCurrentTank(firstTeamTanks.front().Get());
        SetCurrentTeam(firstTeamTanks);
    }
    _turn.SetTankLayers(firstTeamTanks);
    LastPrepare();
}

void Level::LastPrepare() {
    _preparation.CreateCamera();
    Run(Open());
}

Task<> Level::Open() {
    co_await ReviewTanks();
    GUIManager::InputEnable(*this);
    // May run only after the change to Prepare has returned. That change stores Prepare as its
    // last act and would overwrite BonusTime.
    SetCurrentLevelState(LevelState::BonusTime);
}

void Level::BeginTurn(LevelState state) {
    const bool isLeft = state == LevelState::FirstTeamTargeting;
    const Team& team = isLeft ? firstTeamTanks : secondTeamTanks;
    _reports.BeginTurn(isLeft);
    // An online match doesn't start its timer here.
    if (isTimerEnable && levelType != LevelType::Multiplayer)
        SetTimerActive(true);
    _turn.SetTankLayers(team);
    // Has to precede ResetTargetingOnTanks, which works on the current team, and that team is set
    // in here.
    ChangeOnTargetState(team, state);
    _turn.IncreaseTanksFuelVoulume(team);
    ResetTargetingOnTanks();
    SetCurrentTimeScale(defaultTimeScale);
}

void Level::TeamShot() {
    _hits.BeginShot();
    SetCurrentTimeScale(accelerationTimeScale);
    // Also sets the time back to 0, so the next turn starts counting from the beginning.
    SetTimerActive(false);
    _shot.SetActiveWeapons(windVelocity);
}

void Level::EndShot() {
    const Tank* player = GetPlayerTank();
    // IsMyShoot is still true here although the shot is over, because the state EffectDelay is
    // stored only after this method returns. If it were stored earlier, the sound of a miss would
    // never play.
    if (IsMyShoot() && !_hits.HasMetTank() && player->lastWeaponType != WeaponType::Nuke)
        SoundManager::Instance().PlayAudioWithKey("miss");
    GUIManager::InputEnable(*this);
    // The state is checked again after the delay, because in the meantime the match may have been
    // decided or a revival may have begun a turn.
    Run(After(effectViewDelay, [this] {
        if (_state == LevelState::EffectDelay)
            SetCurrentLevelState(LevelState::BonusTime);
    }));
}

void Level::Finish() {
    LevelManager::Instance().LastLevelType = levelType;
    if (const Tank* player = GetPlayerTank())
        ProgressManager::Instance().RemoveNewPlayedWeapon(player->playedWeapons);
    GUIManager::InputEnable(*this);
    // While the game is paused, the result is saved within this call instead of after the screen
    // animation.
    if (GameManager::Instance().IsGamePaused())
        return FinishActions();
    // The level may be gone when the animation calls back, so the callback holds a Ref and checks
    // it.
    GUIManager::SwitchAnimation([level = Ref<Level>(this)] {
        if (level)
            level->FinishActions();
    });
}

// A victory is saved only when the match finishes, and the device may end the game in the background. An
// online match goes on, because one of the devices ends it for both.
void Level::FinishInBackground(bool isPaused) {
    const bool isWon = _state == LevelState::PreFinish && resultType == ResultScreenType::Win;
    // Skips the rest of the delay set by Decide. When the delayed task later asks for Finish too,
    // SetCurrentLevelState finds the same state already heard and returns, so the match doesn't
    // finish twice.
    if (isPaused && isWon && levelType != LevelType::Multiplayer)
        SetCurrentLevelState(LevelState::Finish);
}

void Level::BonusManager_OnAllBoxDropped() {
    const bool isPraising = _positiveFeedback && _positiveFeedback->IsFeedbackActive();
    // Waits 0.8 seconds if praise is on the screen, so that the next turn doesn't begin over it.
    Run(After(isPraising ? 0.8 : 0, [this] {
        if (_state != LevelState::BonusTime)
            return;  // The player has revived a tank in the meantime, which has already begun a turn.
        // In round 1 the first team is already the current one since Prepare. EnableTargeting
        // would pass the turn on to the second team.
        if (GetRoundNumber() == 1)
            SetCurrentLevelState(LevelState::FirstTeamTargeting);
        else
            EnableTargeting();
    }));
}

void Level::BonusBox_OnBonusReceived(const std::string& driverId, const std::vector<WeaponBarInfo>&,
                                     BonusType) {
    const Tank* tank = GetTankByID(driverId);
    // Counts crates of the left team only. The driver may be unknown, in which case the tank is
    // null.
    if (tank && !tank->IsRightTank)
        ++_reports.turnEventData.Drop;
}

bool Level::IsTargeting() const {
    return IsTargetingState(_state);
}

bool Level::IsShooting() const {
    return IsShootingState(_state);
}

bool Level::IsMyShoot() const {
    // Teams are compared by address. SetCurrentTeam must therefore get firstTeamTanks or
    // secondTeamTanks itself and not a copy.
    return IsShooting() && GetCurrentTeam() == &GetPlayerTeam();
}

void Level::EnableTargeting() {
    // Read before the change of state, because that change makes the other team current.
    const bool isLeftNext = GetCurrentTeam() != &firstTeamTanks;
    SetCurrentLevelState(GetNextTurn());
    _hits.PraiseToughNut(isLeftNext);
}

void Level::ChangeOnTargetState(const Team& team, LevelState) {
    UpdateCurrentTank(team);
    SetCurrentTeam(team);
    // Before TakeWeapon, because a LuckyShot draws random numbers too. The two devices of an online match may
    // load different weapons here, but need the same wind.
    windVelocity = RandomFloat(windLeftBorder, windRightBorder);
    TakeWeapon(team);
    cameraFollow = true;
    GUIManager::InputEnable(*this);
    // Remembers the health at the start of the turn. Tank_OnHealthChanged uses it to tell a new
    // death from a tank that was already dead.
    for (const Ref<Tank>& tank : tanks)
        tank->LastHealthPoints = tank->GetHealthPoints();
}

void Level::ResetTargetingOnTanks() {
    for (const Ref<Tank>& tank : *GetCurrentTeam())
        tank->IsTargetingNow = false;
}

void Level::UpdateCurrentTank(const Team& team) {
    SetCurrentTank(team.front().Get());
    _turn.MercifulBotsMiss(team);
}

void Level::SetTimerActive(bool isActive) {
    // Only stopping resets the time. Starting a timer that is already running, as when GoOn
    // restarts a turn, leaves the elapsed seconds as they are.
    if (!isActive)
        SetCurrentTimerTime(0);
    _isTimerActive = isActive;
}

void Level::SetCurrentTimerTime(float seconds) {
    if (seconds == _timerTime)
        return;
    _timerTime = seconds;
    OnTimerChanged(seconds);
}

void Level::UpdateTimer(float deltaTime) {
    // The time stands still while the player decides about a revival.
    if (!IsTargeting() || _reviveOffer.IsOpen())
        return;
    SetCurrentTimerTime(_timerTime + deltaTime);
    if (_timerTime < timerDuration)
        return;
    // Hits that still wait for the camera have to land before the turn passes on. They may kill
    // the team, and then the death handling decides what comes next.
    _hits.ApplyWaiting();
    if (!IsTeamAlive(*GetCurrentTeam()))
        return;
    if (BattleWindow* window = BattleWindow::Find())
        window->DeactiveHudOnFire();
    // Keeps the team whose time is over, because ForcedShoot makes the other team current. Its
    // tanks must lose the ready mark below, or they would count as ready in their next turn.
    const Team& late = *GetCurrentTeam();
    // Must come before ForcedShoot, which can begin the next turn and start its timer. Stopping
    // the timer afterwards would stop that of the new turn.
    SetTimerActive(false);
    ForcedTargeting();
    ForcedShoot();
    for (const Ref<Tank>& tank : late)
        tank->SetReadyForShot(false);
}

void Level::ForcedTargeting() {
    for (const Ref<Tank>& tank : *GetCurrentTeam())
        tank->SetReadyForShot(true);
}

void Level::ForcedShoot() {
    // Goes straight to the other team's turn without BonusTime, so no round is counted. The check
    // passes only because ForcedTargeting has marked the tanks as ready.
    if (IsTeamReadyToFire())
        SetCurrentLevelState(GetNextTurn());
}

void Level::OnDragWeapon(float dragRatio, float angle) {
    Tank* tank = GetCurrentTank();
    if (tank && IsTargeting())
        tank->AngleOnChange(dragRatio, angle);
}

bool Level::IsTeamReadyToFire() const {
    return !IsShooting() && _state != LevelState::Prepare && IsTeamAlive(*GetCurrentTeam()) &&
           IsTeamReady(*GetCurrentTeam());
}

void Level::Fire() {
    if (!IsTeamReadyToFire())
        return;
    // A player can fire before the waiting hits have been shown. They are applied now, and if they
    // kill the team, there is no shot.
    _hits.ApplyWaiting();
    if (!IsTeamAlive(*GetCurrentTeam()))
        return;
    const bool isLeft = GetCurrentTeam() == &firstTeamTanks;
    SetCurrentLevelState(isLeft ? LevelState::FirstTeamShoot : LevelState::SecondTeamShoot);
    // Raised after the change of state, so handlers already see the match as shooting.
    if (GetCurrentTeam() == &GetPlayerTeam())
        OnPlayerFire();
    // The weapons are taken away only now, because the change of state above has launched them
    // through TeamShot.
    for (const Ref<Tank>& tank : *GetCurrentTeam())
        _shot.RemoveUsedWeapon(*tank);
    if (const Tank* shooter = GetFirstAlive(*GetCurrentTeam()))
        _reports.NoteShot(*shooter);
}

void Level::OnDownTap() {
    if (IsShooting())
        _shot.OnDownTap();
}

void Level::Explode(const DamageInfo& explosion, const HitCause& cause) {
    ExplodeOnTeam(firstTeamTanks, explosion, cause);
    ExplodeOnTeam(secondTeamTanks, explosion, cause);
    _hits.ExplodeOnGraves(graves, explosion);
    if (TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get()) {
        ground->ExplodeStones(explosion);
        ground->ExplodeDestructibleObjects(explosion);
        ground->ExplodeBonusBoxes(explosion);
    }
    // Comes last, so handlers find the tanks and the ground as the explosion has left them.
    OnExplode(explosion);
}

void Level::Freeze(const DamageInfo& explosion, FreezeType type) {
    _hits.FreezeTeam(firstTeamTanks, explosion, type);
    _hits.FreezeTeam(secondTeamTanks, explosion, type);
}

void Level::RepairHealth(Tank& tank, const DamageInfo& repair) {
    // For a repair, hitDamage holds the health to add. Fractions are cut off: 12.9 adds 12.
    tank.RepairHealth(int(repair.hitDamage), repair);
}

void Level::Tank_OnHealthChanged(Tank& tank, bool, float) {
    // A tank that was dead when the turn began has LastHealthPoints 0, so further changes to it
    // don't report another death.
    if (!tank.IsAlive() && tank.LastHealthPoints != 0)
        OnTankDeath(tank);
}

std::string Level::GetReviveVideo() const {
    return CustomAdPlacementType::RevivePopup;
}

void Level::ForceTankDeath(Tank& tank) {
    tank.ChangeForciblyHealthPoints(0);
}

void Level::OnTankDeath(Tank& tank) {
    if (_reviveOffer.IsOpen() && &tank == GetPlayerTank())
        return;  // The death isn't final while the player decides whether to revive the tank.
    if (!CanOfferRevive(tank))
        return TankDeathFinish(tank);
    // The tank isn't entered in _deadTanks here. After a revival, its next death is therefore
    // handled like a first one, and CanOfferRevive then refuses a second offer.
    _reviveOffer.Open();
    GUIManager::InputDisable(*this);
    Run(After(saveMeViewDelay, [this] { ShowPostDeathPopup(); }));
}

// Only once in a match, only against bots, and not if the match is already decided.
bool Level::CanOfferRevive(const Tank& tank) const {
    const bool isAgainstBots = levelType == LevelType::StoryLevel || levelType == LevelType::VsAILevel;
    return &tank == GetPlayerTank() && isAgainstBots && !_reviveOffer.WasMade() &&
           _state != LevelState::PreFinish;
}

void Level::ShowPostDeathPopup() {
    // Input is switched on even if the offer has been closed during the delay. Otherwise it would
    // stay off after OnTankDeath.
    GUIManager::InputEnable(*this);
    if (_reviveOffer.IsOpen())
        _reviveOffer.Show();
}

// Shows the death of a tank, and ends the match if it was the last one of its team. Handles each death once:
// a tank whose health is forced to 0 is reported here twice.
void Level::TankDeathFinish(Tank& tank) {
    // The open offer is checked before the insertion, so a death that isn't final yet leaves no
    // entry that would suppress the final one.
    const bool isAsked = _reviveOffer.IsOpen() && &tank == GetPlayerTank();
    if (isAsked || !_deadTanks.insert(tank).second)
        return;
    OnApplyHitBeforeTargeting();
    // A tank that dies during Prepare gets no effects and no event, but the check for the end of
    // the match still runs.
    if (_state != LevelState::Prepare) {
        if (TankInfo* label = tank.GetOverlays().GetTankInfo())
            label->BackHealthBarApplyDamage();
        tank.StartShake();
        Run(After(tankDeathViewDelay, [this, dead = Ref<Tank>(tank)] {
            if (dead)
                Run(dead->PlayDeathEffect());
        }));
        OnTankDeathEvent(tank);
    }
    // Comes after the event, so its handlers still see the state in which the tank died.
    CheckOnLevelEnd(showFinishDelay);
}

void Level::ReanimateTank(Tank& tank) {
    // Removes all projectiles. Otherwise the shot that has killed the tank could kill it again.
    _shot.Clear();
    // Cuts off fractions: of 1005 points, 301.5 becomes 301. Has to happen before EnableTargeting,
    // because SetCurrentLevelState starts no turn while a team has no living tank.
    tank.SetHealthPoints(int(float(tank.GetMaxHealthPoints()) * TANK_REANIMATE_PERCENT));
    // Puts the tank onto the ground, because TankThrow::Land does so only for living tanks.
    tank.GetEngine().PutOnGround();

    // A tank that has died in its own turn, for example on a patch, has its full time to aim again.
    const bool isOwnTurn = GetCurrentTeam() == &GetPlayerTeam() && tank.IsTargetingTank();
    // In the tank's own turn the state stays and only the time restarts. Otherwise the other team
    // gets the turn, unless it has no living tank to play it.
    if (isOwnTurn)
        SetCurrentTimerTime(0);
    else if (IsSecondTeamAlive())
        EnableTargeting();
    // During a shot, the projectiles move only while all living tanks of the firing team are marked as ready
    // to fire. Without the mark, a tank that is revived during its own team's shot would stop them.
    tank.SetReadyForShot(IsShooting());
    const Team& opponents = &GetPlayerTeam() == &firstTeamTanks ? secondTeamTanks : firstTeamTanks;
    // After a revival, the bots of the other team miss on purpose.
    for (const Ref<Tank>& opponent : opponents)
        if (opponent && opponent->GetAI())
            opponent->GetAI()->IsMustMiss = true;
    OnReanimateTank();
    // Needed because a revival in the tank's own turn changes no state, so nothing else has
    // updated the overlays.
    _overlays.SetActiveGUIObjects(_state);
}

void Level::CheckOnLevelEnd(float delay) {
    if (_reviveOffer.IsOpen() || (IsFirstTeamAlive() && IsSecondTeamAlive()))
        return;
    const ResultScreenType result = IsHotSeat() ? GetResultTypeForOneVSOneLevel() : GetResultType();
    // The first decision stands, with the hot seat as the exception. Without this check, each
    // further death would schedule another Finish and count another round.
    if (_state != LevelState::PreFinish) {
        Decide(result, delay);
        SetRoundNumber(GetRoundNumber() + 1);
    } else if (IsHotSeat()) {
        // If both tanks die shortly after each other, the second death may change the winner.
        SetResult(result);
    }
}

void Level::Decide(ResultScreenType result, float delay) {
    // Set before the change of state, so whatever reacts to PreFinish can already read the result.
    SetResult(result);
    SetCurrentLevelState(LevelState::PreFinish);
    Run(After(delay, [this] { SetCurrentLevelState(LevelState::Finish); }));
}

void Level::SetResult(ResultScreenType result) {
    resultType = LevelManager::Instance().LastLevelResultType = result;
}

ResultScreenType Level::GetResultType() const {
    // If both teams are dead, this is a defeat.
    return IsTeamAlive(GetPlayerTeam()) ? ResultScreenType::Win : ResultScreenType::Defeat;
}

// If both tanks die in the same shot, the player who fired it wins.
ResultScreenType Level::GetResultTypeForOneVSOneLevel() const {
    // With two players on one device, Win means that the left one has won. If only the right tank
    // lives, the two values differ and IsFirstTeamAlive gives false, so the result is Defeat.
    const bool isLeftBetter =
        IsFirstTeamAlive() == IsSecondTeamAlive() ? GetCurrentTeam() == &firstTeamTanks : IsFirstTeamAlive();
    return isLeftBetter ? ResultScreenType::Win : ResultScreenType::Defeat;
}

void Level::FinishActions() {
    const bool isWon = resultType == ResultScreenType::Win;
    // Progress is updated before the game state changes, because that change leads to the result
    // screen.
    ProgressManager::Instance().BattleFinish(levelType, isWon);
    // Cleans the pools before the result window opens, because the garage in that window takes visual effects
    // from the pools.
    PoolManager::Instance().CleanObjectPools();
    // A lost tournament returns to the menu instead of showing the result screen.
    const bool isTournamentLost = levelType == LevelType::LevelTournament && !isWon;
    GameManager::Instance().SetCurrentGameState(isTournamentLost ? GameState::Menu : GameState::Result);
    SoundManager::Instance().PlayAudioWithKey(isWon ? "victory" : "defeat");
}

void Level::SetAvailableWeapons(Tank& tank, bool isRight, const std::vector<WeaponBarInfo>& weaponInfos) {
    // The weapons of right tanks get the average level for the first left tank, so the first team
    // must not be empty when a right tank is equipped.
    const int level =
        isRight ? ContentManager::Instance().AverageWeaponLevelForTank(firstTeamTanks.front()->tankType) : -1;
    tank.SetAvailableWeapons(weaponInfos, level);
}

AI& Level::AddAi(Tank& tank) {
    tank.IsWaitAI = true;
    tank.ResetTankLevel();
    return tank.GetOwner().Add<AI>();
}

PositiveFeedback* Level::GetCurrentPositiveFeedback() {
    BattleWindow* window = BattleWindow::Find();
    // Created on first use, since it needs the layout of the window. Later calls return the same
    // object.
    if (window && !_positiveFeedback)
        _positiveFeedback = Instantiate(*positiveFeedbackTemplate, window->GetDamageLayout());
    return _positiveFeedback.Get();
}

SharingDamageInfo* Level::GetMultiplayerDamageInfo() const {
    const BattleWindow* window = BattleWindow::Find();
    return window ? window->GetSharingDamageInfo() : nullptr;
}

float Level::GetAiPositionError() const {
    return GetCurrentTank()->IsAITankRageMode() ? aiATLPositionError : aiPositionError;
}

float Level::GetAiAngleError() const {
    return GetCurrentTank()->IsAITankRageMode() ? aiATLAngleError : aiAngleError;
}

void Level::SetCurrentTimeScale(float scale) const {
    if (isNeedChangeTimeScale)
        Time::SetScale(scale);
}

void Level::ShowBanner() const {
    if (IsBannerAvaliable())
        CustomAdvertisingManager::Instance().ShowBanner();
}

void Level::GameScreen_OnEmojiButtonPressed(EmojiAnimationType type, const std::string& driverId) {
    const Tank* tank = GetTankByID(driverId);
    // An unknown driver or a tank without an emoji overlay gives null, and the press is ignored.
    if (EmojiSkeletonAnimation* emoji = tank ? tank->GetOverlays().GetTankEmoji() : nullptr)
        emoji->EmojiButtonPressed(type, driverId);
}

void Level::GameManager_OnGameFocus(bool hasFocus) {
    // Without focus, OnFrame stops counting the play time, but the aiming timer goes on with each
    // frame.
    _hasFocus = hasFocus;
}

void Level::SendUseReviveEvent(bool withGems) {
    AnalyticsManager::Instance().SendEvent(
        AnalyticsKeys::REVIVE_USED,
        {{AnalyticsKeys::ParametersKeys::ReviveType, withGems ? "gems" : "video"}});
}

void Level::SendCloseReviveEvent() {
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::REVIVE_DECLINE);
}

}
