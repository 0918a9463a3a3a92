#include "battle/Level.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/BattleWindow.h"
#include "battle/BonusManager.h"
#include "battle/bots/AI.h"
#include "battle/camera/CameraController.h"
#include "battle/camera/CameraDirector.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/match/MatchEnd.h"
#include "battle/match/MatchHits.h"
#include "battle/match/MatchOverlays.h"
#include "battle/match/MatchPreparation.h"
#include "battle/match/MatchReports.h"
#include "battle/match/MatchShot.h"
#include "battle/match/MatchTurn.h"
#include "battle/overlays/GUIDamageInfoOverTankController.h"
#include "battle/overlays/SharingDamageInfo.h"
#include "battle/PositiveFeedback.h"
#include "battle/PositiveFeedbackType.h"
#include "battle/tanks/Tank.h"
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
#include "foundation/kinds/WeaponType.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Level)

Level::Level()
    : _preparation(std::make_unique<MatchPreparation>(*this)),
      _turn(std::make_unique<MatchTurn>(*this)),
      _shot(std::make_unique<MatchShot>(*this)),
      _hits(std::make_unique<MatchHits>(*this)),
      _end(std::make_unique<MatchEnd>(*this)),
      _overlays(std::make_unique<MatchOverlays>(*this)),
      _reports(std::make_unique<MatchReports>(*this)) {}

Level::~Level() = default;

void Level::OnCreate() {
    _damageInfoOverTankController = Instantiate(*damageInfoOverTankControllerTemplate, GetOwner());
}

void Level::OnEnable() {
    Listen(BonusManager::OnAllBoxDropped, &Level::BonusManager_OnAllBoxDropped);
    Listen(BonusBox::OnBonusReceived, &Level::BonusBox_OnBonusReceived);
    Listen(Tank::OnHealthChanged, &Level::Tank_OnHealthChanged);
    Listen(GameManager::OnGameFocus, &Level::GameManager_OnGameFocus);
    Listen(EventsDispatcher::Instance().OnEmojiButtonPressed, &Level::GameScreen_OnEmojiButtonPressed);
    ++ProgressManager::Instance().CurrentSessionMatchesCount;

    // They follow the match by its events, so they must be there from now on.
    BonusManager::Instance();
    EffectsOnTerrainManager::Instance();
}

void Level::OnDisable() {
    _end->GetReviveOffer().Close();
    if (_positiveFeedback)
        _positiveFeedback->GetOwner().Destroy();
}

void Level::OnStart() {
    SetCurrentLevelState(LevelState::Prepare);
    cameraFollow = true;
    SetRoundNumber(1);
    Run(After(0, [this] { InitHUDWithNicknames(); }));
}

void Level::OnStep() {
    const GameState game = GameManager::Instance().GetCurrentGameState();
    if (game != GameState::Game && game != GameState::Versus)
        return;
    if (BattleWindow* window = BattleWindow::Find())
        window->CustomUpdate();
    CameraDirector& camera = CameraDirector::Instance();
    if (IsTargeting()) {
        camera.UpdateCamera(*GetCurrentTeam(), weapons, GetTankInFocus());
        EffectsOnTerrainManager::Instance().CustomUpdate(RoundActivationType::DuringRound);
    } else if (IsShooting() && IsTeamReady(*GetCurrentTeam())) {
        _shot->UpdateWeapon(Time::Delta() * weaponTimeScale);
        if (_shot->IsWeaponCanceled())
            SetCurrentLevelState(LevelState::EffectDelay);
        else if (cameraFollow)
            camera.UpdateCamera(*GetCurrentTeam(), weapons, GetFirstAlive(*GetCurrentTeam()));
    } else if (_state == LevelState::PreFinish) {
        _shot->UpdateWeapon(Time::Delta() * weaponTimeScale);
    }
    if (Tank* player = GetPlayerTank())
        player->GetTrajectoryDrawer().CustomUpdate(Time::Delta());
    CameraController::Instance().CustomUpdate(Time::Delta());
}

Tank* Level::GetTankInFocus() const {
    const Tank* player = GetPlayerTank();
    const bool isPlayers = GetCurrentTeam() == &GetPlayerTeam() && player && player->IsAlive();
    return isPlayers ? GetCurrentTank() : GetFirstAlive(*GetCurrentTeam());
}

void Level::OnFrame() {
    turnEventData.Time += Time::Delta();
    if (_isTimerActive && isTimerEnable)
        UpdateTimer(Time::Delta());
    if (_hasFocus)
        _reports->CountPlayTime(Time::Delta());
}

void Level::OnAfterFrame() {
    const CameraController& camera = CameraController::Instance();
    if (TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get())
        ground->UpdateBackground(camera.GetPosition(), camera.GetScale() / camera.GetStartCameraScale());
}

// The states.

void Level::SetCurrentLevelState(LevelState state) {
    const bool isFought = IsFirstTeamAlive() && IsSecondTeamAlive();
    const bool isHeard = isFought || state == LevelState::Prepare || state == LevelState::Finish;
    if (state == _state && (_isStateHeard || !isHeard))
        return;
    // Whatever was under way when the match was decided comes too late.
    if (_state == LevelState::PreFinish && state != LevelState::Finish)
        return;
    if (state == LevelState::Finish)
        _reports->SendMatchFinishEvent();
    if (SharingDamageInfo* damageInfo = GetMultiplayerDamageInfo();
        damageInfo && (IsShooting() || state == LevelState::PreFinish))
        damageInfo->HandleRoundDamageInfo();
    _isStateHeard = isHeard;
    if (isHeard) {
        const LevelState previous = _state;
        if (state == LevelState::BonusTime && previous != LevelState::Prepare)
            SetRoundNumber(GetRoundNumber() + 1);
        ChangeLevelStateOldNew(previous, state);
        OnLevelStateChanged(state, previous);
    }
    _state = state;
    if (GetRoundNumber() > 1 && (state == LevelState::FirstTeamTargeting || IsHotSeat()))
        CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::TurnSwitch);
    if (IsTargeting() && GetRoundNumber() == 1)
        _reports->SendMatchStartEvent();
}

void Level::GoOn(const Team& newcomers) {
    const bool isOver = _state == LevelState::PreFinish || _state == LevelState::Finish;
    if (isOver || !IsFirstTeamAlive() || !IsSecondTeamAlive())
        return;
    if (IsTargeting() && GetCurrentTeam() == &newcomers)
        _isStateHeard = false;  // It is their turn, from the beginning.
    if (!_isStateHeard)
        SetCurrentLevelState(_state);
}

void Level::SetRoundNumber(int number) {
    OnRoundChanged(number);
    if (number % 3 == 0)
        TerrainManager::Instance().currentTerrain->SpawnAnimals();
    _roundNumber = number;
}

void Level::ChangeLevelStateOldNew(LevelState previous, LevelState state) {
    _reports->SendTurnOver(previous, state);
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
    SetActiveGUIObjects(state);
}

void Level::Prepare() {
    _reports->BeginMatch();
    _isFirstMatchBySession = MatchTurn::BeginSession();
    GUIManager::InputDisable(*this);
    _preparation->CreateTerrain();
    FillListTankTypes();
    for (const Ref<Tank>& tank : tanks)
        tank->LastSelectedWeaponInfo.reset();
    Run(_overlays->UpdateTanksPositionAfterFrame());
    if (!firstTeamTanks.empty()) {
        SetCurrentTank(firstTeamTanks.front().Get());
        SetCurrentTeam(firstTeamTanks);
    }
    _overlays->SetTankLayer(firstTeamTanks, "CurrentTank");
    _overlays->SetTankLayer(secondTeamTanks, "Tank");
    LastPrepare();
}

void Level::LastPrepare() {
    _preparation->CreateCamera();
    Run(Open());
}

Task<> Level::Open() {
    co_await ReviewTanks();
    GUIManager::InputEnable(*this);
    SetCurrentLevelState(LevelState::BonusTime);
}

void Level::BeginTurn(LevelState state) {
    const bool isLeft = state == LevelState::FirstTeamTargeting;
    const Team& team = isLeft ? firstTeamTanks : secondTeamTanks;
    turnEventData.PlayerType = isLeft ? 0 : 1;
    turnEventData.Time = 0;
    turnEventData.Dmg = 0;
    turnEventData.Drop = 0;
    ++(isLeft ? turnEventData.TurnNumberFirstPlayer : turnEventData.TurnNumberSecondPlayer);
    if (isTimerEnable && levelType != LevelType::Multiplayer)
        SetTimerActive(true);
    _overlays->SetTankLayer(firstTeamTanks, isLeft ? "CurrentTank" : "Tank");
    _overlays->SetTankLayer(secondTeamTanks, isLeft ? "Tank" : "CurrentTank");
    ChangeOnTargetState(team, state);
    _turn->IncreaseTanksFuelVoulume(team);
    ResetTargetingOnTanks();
    SetCurrentTimeScale(defaultTimeScale);
}

void Level::TeamShot() {
    _hits->BeginShot();
    SetCurrentTimeScale(accelerationTimeScale);
    SetTimerActive(false);
    _shot->SetActiveWeapons();
}

void Level::EndShot() {
    const Tank* player = GetPlayerTank();
    if (IsMyShoot() && !_hits->HasMetTank() && player->lastWeaponType != WeaponType::Nuke)
        SoundManager::Instance().PlayAudioWithKey("miss");
    GUIManager::InputEnable(*this);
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
    GUIManager::SwitchAnimation([level = Ref<Level>(this)] {
        if (level)
            level->FinishActions();
    });
}

void Level::BonusManager_OnAllBoxDropped() {
    const bool isPraising = _positiveFeedback && _positiveFeedback->IsFeedbackActive();
    Run(After(isPraising ? 0.8 : 0, [this] {
        if (_state != LevelState::BonusTime)
            return;  // A revived tank has got the turn already.
        if (GetRoundNumber() == 1)
            SetCurrentLevelState(LevelState::FirstTeamTargeting);
        else
            EnableTargeting();
    }));
}

void Level::BonusBox_OnBonusReceived(const std::string& driverId, const std::vector<WeaponBarInfo>&,
                                     BonusType) {
    const Tank* tank = GetTankByID(driverId);
    if (tank && !tank->IsRightTank)
        ++turnEventData.Drop;
}

bool Level::IsTargeting() const {
    return IsTargetingState(_state);
}

bool Level::IsShooting() const {
    return IsShootingState(_state);
}

bool Level::IsMyShoot() const {
    return IsShooting() && GetCurrentTeam() == &GetPlayerTeam();
}

// The turn.

void Level::EnableTargeting() {
    const bool isLeftNext = GetCurrentTeam() != &firstTeamTanks;
    SetCurrentLevelState(GetNextTurn());
    const bool wasHurt = _hits->TakeWasPlayerHurt();
    if (!isLeftNext || !wasHurt || _wasToughNutShowed || !GetPlayerTank()->IsPlayerTankToughNut())
        return;
    _wasToughNutShowed = true;
    if (PositiveFeedback* feedback = GetCurrentPositiveFeedback())
        feedback->StartAnimationFeedback(PositiveFeedbackType::ToughNut);
}

void Level::ChangeOnTargetState(const Team& team, LevelState) {
    UpdateCurrentTank(team);
    SetCurrentTeam(team);
    TakeWeapon(team);
    cameraFollow = true;
    GUIManager::InputEnable(*this);
    windVelocity = RandomFloat(windLeftBorder, windRightBorder);
    for (const Ref<Tank>& tank : tanks)
        tank->LastHealthPoints = tank->GetHealthPoints();
}

void Level::ResetTargetingOnTanks() {
    for (const Ref<Tank>& tank : *GetCurrentTeam())
        tank->IsTargetingNow = false;
}

void Level::UpdateCurrentTank(const Team& team) {
    SetCurrentTank(team.front().Get());
    _turn->MercifulBotsMiss(team);
}

void Level::TakeWeapon(const Team& team) {
    _turn->TakeWeapon(team);
}

void Level::SetTimerActive(bool isActive) {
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
    if (!IsTargeting() || _end->GetReviveOffer().IsOpen())
        return;
    SetCurrentTimerTime(_timerTime + deltaTime);
    if (_timerTime < timerDuration)
        return;
    _hits->ApplyWaiting();
    if (!IsTeamAlive(*GetCurrentTeam()))
        return;
    if (BattleWindow* window = BattleWindow::Find())
        window->DeactiveHudOnFire();
    const Team& late = *GetCurrentTeam();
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
    _hits->ApplyWaiting();
    if (!IsTeamAlive(*GetCurrentTeam()))
        return;
    const bool isLeft = GetCurrentTeam() == &firstTeamTanks;
    SetCurrentLevelState(isLeft ? LevelState::FirstTeamShoot : LevelState::SecondTeamShoot);
    if (GetCurrentTeam() == &GetPlayerTeam())
        OnPlayerFire();
    for (const Ref<Tank>& tank : *GetCurrentTeam())
        _shot->RemoveUsedWeapon(*tank);
    if (const Tank* shooter = GetFirstAlive(*GetCurrentTeam()))
        _reports->NoteShot(*shooter);
}

void Level::AIShoot(Tank& tank, float speed, float angle) {
    _shot->AIShoot(tank, speed, angle);
}

void Level::OnDownTap() {
    _shot->OnDownTap();
}

// Hits.

void Level::ApplyHit(Tank& tank, const DamageInfo& hit, const HitCause& cause) {
    _hits->Apply(tank, hit, cause);
}

void Level::ApplyHitBeforeTargeting(Tank& tank, const DamageInfo& hit, const HitCause& cause) {
    _hits->ApplyLater(tank, hit, cause);
}

void Level::Explode(const DamageInfo& explosion, const HitCause& cause) {
    ExplodeOnTeam(firstTeamTanks, explosion, cause);
    ExplodeOnTeam(secondTeamTanks, explosion, cause);
    _hits->ExplodeOnGraves(explosion);
    if (TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get()) {
        ground->ExplodeStones(explosion);
        ground->ExplodeDestructibleObjects(explosion);
        ground->ExplodeBonusBoxes(explosion);
    }
    OnExplode(explosion);
}

void Level::ExplodeOnTeam(const Team& team, const DamageInfo& explosion, const HitCause& cause) {
    _hits->ExplodeOnTeam(team, explosion, cause);
}

void Level::Freeze(const DamageInfo& explosion, FreezeType type) {
    _hits->FreezeTeam(firstTeamTanks, explosion, type);
    _hits->FreezeTeam(secondTeamTanks, explosion, type);
}

void Level::RepairHealth(Tank& tank, const DamageInfo& repair) {
    tank.RepairHealth(int(repair.hitDamage), repair);
}

void Level::PlayBell() {
    _hits->PlayBell();
}

// Deaths and the end.

void Level::Tank_OnHealthChanged(Tank& tank, bool, float) {
    if (!tank.IsAlive() && tank.LastHealthPoints != 0)
        OnTankDeath(tank);
}

void Level::OnTankDeath(Tank& tank) {
    _end->OnTankDeath(tank);
}

bool Level::CanOfferRevive(const Tank& tank) const {
    return _end->CanOfferRevive(tank);
}

std::string Level::GetReviveVideo() const {
    return CustomAdPlacementType::RevivePopup;
}

bool Level::IsReviveOffered() const {
    return _end->GetReviveOffer().IsOpen();
}

void Level::ShowPostDeathPopup() {
    _end->ShowPostDeathPopup();
}

void Level::TankDeathFinish(Tank& tank) {
    _end->TankDeathFinish(tank);
}

void Level::ForceTankDeath(Tank& tank) {
    tank.ChangeForciblyHealthPoints(0);
}

// Nobody is to die twice of the same shot.
void Level::ReanimateTank(Tank& tank) {
    _shot->Clear();
    _end->ReanimateTank(tank);
    SetActiveGUIObjects(_state);
}

void Level::CheckOnLevelEnd(float delay) {
    _end->CheckOnLevelEnd(delay);
}

void Level::Decide(ResultScreenType result, float delay) {
    _end->Decide(result, delay);
}

void Level::FinishActions() {
    _end->FinishActions();
}

// The preparation.

void Level::FillListTankTypes() {
    _preparation->FillListTankTypes();
}

void Level::SetAvailableWeapons(Tank& tank, bool isRight, const std::vector<WeaponBarInfo>& weaponInfos) {
    const int level =
        isRight ? ContentManager::Instance().AverageWeaponLevelForTank(firstTeamTanks.front()->tankType) : -1;
    tank.SetAvailableWeapons(weaponInfos, level);
}

AI& Level::AddAi(Tank& tank) {
    tank.IsWaitAI = true;
    tank.ResetTankLevel();
    return tank.GetOwner().Add<AI>();
}

Task<> Level::ReviewTanks() {
    return _preparation->ReviewTanks();
}

Tank& Level::CreateTank(const Tank& tankTemplate, const std::string& driverId, bool isSecondTeam,
                        float xSpawnPos, bool shouldAddAi) {
    return _preparation->CreateTank(tankTemplate, driverId, isSecondTeam, xSpawnPos, shouldAddAi);
}

float Level::GetTankPosition(bool isLeftTank) const {
    return _preparation->GetTankPosition(isLeftTank);
}

PositiveFeedback* Level::GetCurrentPositiveFeedback() {
    BattleWindow* window = BattleWindow::Find();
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

void Level::InitHUDWithNicknames() const {
    _overlays->InitHUDWithNicknames();
}

void Level::SetActiveGUIObjects(LevelState state) const {
    _overlays->SetActiveGUIObjects(state);
}

void Level::GameScreen_OnEmojiButtonPressed(EmojiAnimationType type, const std::string& driverId) {
    _overlays->ShowEmoji(type, driverId);
}

void Level::GameManager_OnGameFocus(bool hasFocus) {
    _hasFocus = hasFocus;
}

// Reports.

std::string Level::GetBattleId() const {
    return _reports->GetBattleId();
}

void Level::SendLevelStartEvent() {
    _reports->SendLevelStartEvent();
}

void Level::SendUseReviveEvent(bool withGems) {
    _reports->SendUseReviveEvent(withGems);
}

void Level::SendCloseReviveEvent() {
    _reports->SendCloseReviveEvent();
}

BattleFinish Level::GetBattleFinish(const std::string& finishReason) const {
    return _reports->GetBattleFinish(finishReason);
}

void Level::SendLevelFinishEvent(const BattleFinish& finish) {
    MatchReports::SendLevelFinishEvent(finish);
}

}
