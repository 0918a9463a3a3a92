#include "ui/tutorial/firstmatch/LevelTutorial.h"

#include "battle/BonusManager.h"
#include "battle/match/MatchReports.h"
#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/TrajectoryDrawer.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/animation/SkeletonAnimation.h"
#include "engine/container/SignalBus.h"
#include "engine/core/Angle.h"
#include "engine/ui/Stick.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/CustomDebug.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/Signals.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "tutorial/LessonLight.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/WeaponBar.h"
#include "ui/battle/WeaponSlot.h"
#include "ui/tutorial/firstmatch/LessonHand.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(LevelTutorial)

namespace {

constexpr float BoxHeight = 2000;      // From which the crate falls.
constexpr std::size_t WantedSlot = 1;  // Of the weapon bar.
constexpr double SecondsToOpenBar = 0.4;
constexpr double SecondsBetweenHops = 2.2;
constexpr int MostDrives = 2;  // Of the opponent.
constexpr int LastStep = 16;   // Of the reports.

}

void LevelTutorial::OnEnable() {
    Level::OnEnable();
    EventsDispatcher::Instance().OnTutorialPopupClose.Add(this, [this] { ShowBanner(); });
    TankEngine::OnMovingStateChanged.Add(this, &LevelTutorial::TankEngine_OnMovingStateChanged);
    WeaponBar::OnToggled.Add(this, &LevelTutorial::WeaponSelectOpen);
}

void LevelTutorial::OnStart() {
    Level::OnStart();
    GameWindow& window = GetWindow();
    _sign = Instantiate(*signPrefab, window.GetDamageLayout());
    _light = Instantiate(*lightPrefab, window.GetDamageLayout());
    _fireHand = Instantiate(*fireHandPrefab, window.GetFireButtonTransform());
    _ring = Instantiate(*ringPrefab, GetPlayerTank()->GetOwner());
    HideControls();
}

void LevelTutorial::OnDisable() {
    Level::OnDisable();
    if (EventsDispatcher* events = EventsDispatcher::InstanceIfExist())
        events->OnTutorialPopupClose.RemoveAll(this);
    TankEngine::OnMovingStateChanged.RemoveAll(this);
    WeaponBar::OnToggled.RemoveAll(this);
    for (const Ref<SceneObject>& help : {_sign, _fireHand})
        if (help)
            help->Destroy();
    if (_light)
        _light->GetOwner().Destroy();
}

GameWindow& LevelTutorial::GetWindow() {
    return UiManager::Instance().Get<GameWindow>();
}

void LevelTutorial::FillListTankTypes() {
    LevelManager& session = LevelManager::Instance();
    session.currentSessionTankTypeLeftPlayer = TankType::Abrams;
    session.currentSessionTankTypeRightPlayer = TankType::Koalitsia;
    ProgressManager::Instance().StoryModeTank = int(TankType::Abrams);
    Level::FillListTankTypes();
}

// Each part asks for what it needs in the new state.
void LevelTutorial::ChangeLevelStateOldNew(LevelState previous, LevelState state) {
    Level::ChangeLevelStateOldNew(previous, state);
    _tutorialTargeting = false;
    if (state == LevelState::Prepare)
        _isDisableTankControl = true;
    if (state == LevelState::SecondTeamTargeting &&
        _currentTutorialState == TutorialState::_03_FirstTutorialPlayerShoot)
        SetCurrentTutorialState(TutorialState::_04_FirstTutorialAIShoot);
    if (_signalBus)
        _signalBus->Fire(LevelStateChangedSignal{state});
}

void LevelTutorial::OnStep() {
    Level::OnStep();
    if (_tutorialTargeting)
        CheckAim();
}

// The controls.

bool LevelTutorial::IsDisableTankControl() const {
    return _isDisableTankControl || _currentTutorialState == TutorialState::_07_SecondTutorialPopup;
}

bool LevelTutorial::IsDisableWeaponControl() const {
    return _currentTutorialState == TutorialState::_08_SecondTutorialTargeting ||
           _currentTutorialState == TutorialState::_07_SecondTutorialPopup;
}

void LevelTutorial::SetCurrentTutorialState(TutorialState state) {
    CustomDebug::LogError("Tutorial state: " + std::string(NameOf(state)));
    _currentTutorialState = state;
}

// The crate is right.
void LevelTutorial::TankEngine_OnMovingStateChanged(Tank& tank, MovingState state) const {
    if (_currentTutorialState == TutorialState::_08_SecondTutorialTargeting && state == MovingState::MoveLeft)
        tank.ForceStop();
}

void LevelTutorial::HideControls() {
    GameWindow& window = GetWindow();
    for (SceneObject* control : {&*window.moveJoystickRoot, &window.GetFireButtonTransform(),
                                 &window.GetSelectButtonTransform(), &*window.weaponChooseTutorialAnimation})
        control->SetActive(false);
    window.SetActiveAimTutorial(false);
    window.SetActiveMoveTutorial(false);
    SetActiveRightPanel(true);
    _tutorialTargeting = _isChoosingWeapon = false;
    StopPointing();
    ShowTargetingTutorial(false);
    DestroyLights();
    for (const Ref<SceneObject>& help : {_sign, _ring})
        if (help)
            help->SetActive(false);
}

void LevelTutorial::SetActiveRightPanel(bool isActive) const {
    GetWindow().SetStateRightControlPanel(isActive, isActive);
}

void LevelTutorial::DestroyLights() const {
    if (_light)
        _light->GetOwner().SetActive(false);
}

// The light lies on the ground, below all else there.
void LevelTutorial::Light(SceneObject& control, SceneObject& ground) const {
    _light->GetOwner().SetParent(ground, 0);
    _light->ShineBehind(control);
}

void LevelTutorial::Say(const char* key) {
    if (!_sign)
        return;
    _sign->SetActive(true);
    _sign->FindChild("Words")->Find<Text>()->SetText(key);
}

// Aiming.

void LevelTutorial::TutorialTargeting() {
    Tank& player = *GetPlayerTank();
    player.ChangeWeapon(CharacterManager::Instance().WeaponByType(playerHitsInfo.front().weaponType));
    SetAim(startTankBarrelAngle, startDragRatio);
    AskForAim(playerHitsInfo.front().angle);
}

void LevelTutorial::AskForAim(float angle) {
    HideControls();
    SetTutorial(angle, GetDragRatio(angle));
    ShowTargetingTutorial(true);
    _tutorialTargeting = true;
    _isAimed.reset();
}

void LevelTutorial::SetAim(float angle, float ratio) const {
    GetPlayerTank()->AngleOnChange(ratio, angle);
}

void LevelTutorial::SetTutorial(float angle, float ratio) {
    _wantedAngle = angle;
    _wantedRatio = ratio;
    Tank& player = *GetPlayerTank();
    const float fastest = player.weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE;
    player.GetTrajectoryDrawer().SetTutorialTrajectory(ToRadians(angle), ratio * fastest, ratio);
}

void LevelTutorial::ShowTargetingTutorial(bool state) const {
    GetWindow().aimJoystickRoot->SetActive(state);
    if (Tank* player = GetPlayerTank())
        player->GetTrajectoryDrawer().SetTutorialTrajectoryActive(state);
}

float LevelTutorial::GetDragRatio(float angle) const {
    const Tank& player = *GetPlayerTank();
    const float speed =
        GetSpeed(player.GetWeaponSpawnPoint(), secondTeamTanks.front()->GetCenterPoint(), angle);
    return std::clamp(speed / (player.weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE), 0.0f, 1.0f);
}

float LevelTutorial::GetSpeed(const Vec3& start, const Vec3& target, float angle) {
    const Vec2 way = (target - start).GetFlat();
    const float gravity = WeaponGeneral::GRAVITY_ACCELERATION * WeaponGeneral::SCALE;
    const float seconds = std::sqrt(std::abs(2 * (way.x * std::tan(ToRadians(angle)) - way.y) / gravity));
    return way.x / (std::cos(ToRadians(angle)) * seconds);
}

void LevelTutorial::CheckAim() {
    const bool isAimed = GetPlayerTank()->GetTrajectoryDrawer().IsAimEqualTutorial();
    PointAtDots();
    if (_isAimed == isAimed)
        return;
    _isAimed = isAimed;
    SceneObject& fire = GetWindow().GetFireButtonTransform();
    _ring->SetActive(!isAimed);
    _fireHand->SetActive(isAimed);
    _light->GetOwner().SetActive(isAimed);
    if (isAimed)
        Light(fire, *fire.GetParent());
    Say(isAimed ? FIRE_KEY : ADJUST_YOUR_AIM_KEY);
    GetWindow().EnableFireButtons(isAimed || _isAlwaysShowButtonShoot);
    GetWindow().SetActiveAimTutorial(!isAimed && !_isAlwaysShowButtonShoot);
}

// A hand leads from the player's dots to the yellow ones.
void LevelTutorial::PointAtDots() const {
    constexpr float Seconds = 0.35f;  // Of the flight.
    const TrajectoryDrawer& dots = GetPlayerTank()->GetTrajectoryDrawer();
    const SceneObject& hint = *GetWindow().controlWeaponTutorialAnimation;
    const Vec2 from = WorldSpaceUiBase::CalculatePositionFromGameToGUI(hint, dots.GetPoint(Seconds));
    const Vec2 to = WorldSpaceUiBase::CalculatePositionFromGameToGUI(hint, dots.GetTutorialPoint(Seconds));
    hint.Find<LessonHand>()->Lead(from, to);
}

// Choosing a weapon.

void LevelTutorial::ShowWeaponChooseTutorial(const std::vector<ShortWeaponInfo>& weapons,
                                             bool isAlwaysShowButtonShoot) {
    ShowSecondWeaponChooseTutorial();
    _isAlwaysShowButtonShoot = isAlwaysShowButtonShoot;
    ChangePlayerWeapon(weapons);
    WeaponBar& bar = GetWindow().GetWeaponBar();
    bar.weaponsBarBackButton->GetOwner().SetActive(false);
    _isChoosingWeapon = true;
    WeaponSelectOpen(bar.IsNeedShowWeaponsBar());
}

void LevelTutorial::ShowSecondWeaponChooseTutorial() {
    HideControls();
    GetWindow().GetSelectButtonTransform().SetActive(true);
    Say(CHANGE_WEAPON_KEY);
}

void LevelTutorial::ChangePlayerWeapon(const std::vector<ShortWeaponInfo>& weapons) const {
    Tank& player = *GetPlayerTank();
    player.availableWeapons.clear();
    player.weaponTypes.clear();
    for (const ShortWeaponInfo& weapon : weapons)
        player.SetAvailableWeapons({WeaponBarInfo(weapon.type, weapon.level)}, -1);
    player.newWeaponTypes = {weapons[WantedSlot].type};
    GetWindow().GetWeaponBar().InitializeWeaponSlots(player.availableWeapons);
}

// Whoever closes the bar again is led back to it.
void LevelTutorial::WeaponSelectOpen(bool isOpen) {
    if (!_isChoosingWeapon)
        return;
    StopPointing();
    const GameWindow& window = GetWindow();
    window.weaponChooseTutorialAnimation->SetActive(!isOpen);
    if (isOpen)
        return Run(_pointing.Add(PointAtWeapon()));
    window.GetWeaponBar().WeaponSlots[WantedSlot]->SetActiveTutorial(false);
    Light(window.GetSelectButtonTransform(), *window.GetSelectButtonTransform().GetParent());
}

// The opponent wonders what is coming, and hops to see it.
Task<> LevelTutorial::PointAtWeapon() {
    DestroyLights();
    co_await Seconds(SecondsToOpenBar);
    const WeaponBar& bar = GetWindow().GetWeaponBar();
    WeaponSlot& slot = *bar.WeaponSlots[WantedSlot];
    slot.SetActiveTutorial(true);
    Light(slot.GetOwner(), *bar.weaponsBarBackButton->GetOwner().GetParent());
    while (true) {
        PlayOpponent("choose", "idle");
        co_await Seconds(SecondsBetweenHops);
    }
}

void LevelTutorial::StopPointing() {
    _pointing.Cancel();
    _pointing = {};
}

void LevelTutorial::PlayOpponent(const char* animation, const char* next) const {
    Skeleton& body = secondTeamTanks.front()->GetOwner().FindInChildren<SkeletonAnimation>()->GetSkeleton();
    body.Play(animation);
    body.Queue(next, {.loop = true});
}

// The weapon itself is loaded in this frame.
void LevelTutorial::PrepareToShot() {
    WeaponBar& bar = GetWindow().GetWeaponBar();
    bar.SetNeedShowWeaponsBar(false);
    bar.weaponsBarBackButton->GetOwner().SetActive(true);
    bar.WeaponSlots[WantedSlot]->SetActiveTutorial(false);
    HideControls();
    PlayOpponent("defeat", "defeat");  // It has seen what is coming, and puts on its plaster.
    _shotCount = std::min(_shotCount + 1, int(playerHitsInfo.size()) - 1);
    Run(After(0, [this] { AskForAim(playerHitsInfo[std::size_t(_shotCount)].angle); }));
}

void LevelTutorial::ActivateFullHUD() {
    _isAlwaysShowButtonShoot = true;
    const TutorialDamageInfo& last = playerHitsInfo.back();
    GetPlayerTank()->ChangeWeapon(CharacterManager::Instance().WeaponByType(last.weaponType));
    AskForAim(last.angle);
}

// Driving.

void LevelTutorial::DropBox() {
    const Vec3 place = GetPlayerTank()->GetTransform().GetWorldPosition();
    BonusManager& bonuses = BonusManager::Instance();
    bonuses.CreateTutorialBonusBox(place + Vec3{boxDistance, BoxHeight, 0});
    Instantiate(*boxArrowPrefab, bonuses.bonusBoxes.back()->GetOwner());
}

void LevelTutorial::ChangeMoveTutorialState(bool isActive) {
    if (!isActive)
        return GetWindow().EnableFireButtons(false);
    GetPlayerTank()->SetReadyForShot(false);
    SetCurrentTeam(firstTeamTanks);
}

// Whatever the opponent does, it is the player's turn.
void LevelTutorial::PrepareBeforeMoving() {
    ChangeMoveTutorialState(true);
    SetCurrentLevelState(LevelState::FirstTeamTargeting);
    if (_signalBus)
        _signalBus->Fire(LevelStateChangedSignal{GetCurrentLevelState()});
}

// Neither ice nor an empty tank may keep the player from the crate.
void LevelTutorial::ShowMoveTutorial() {
    HideControls();
    _isDisableTankControl = false;
    Tank& player = *GetPlayerTank();
    player.UnFreeze(FreezeType::CantMove);
    player.UnFreeze(FreezeType::DecreaseSpeed);
    player.GetEngine().isNeedReduceFuel = false;
    GetWindow().moveJoystickRoot->SetActive(true);
    GetWindow().SetActiveMoveTutorial(true);
    SceneObject& stick = GetWindow().GetTouches().moveJoystick->GetOwner();
    Light(stick, *stick.GetParent());
    Say(PICK_UP_CRATE_KEY);
}

// The turns.

void LevelTutorial::EnableTargeting() {
    SetCurrentLevelState(GetNextTurn());
}

// Nobody runs out of weapons here, and no finger has to be exact.
void LevelTutorial::Fire() {
    const Team& team = *GetCurrentTeam();
    if (!IsTargeting() || !IsTeamAlive(team) || !IsTeamReady(team))
        return;
    if (&team == &firstTeamTanks && _isAimed == true)
        SetAim(_wantedAngle, _wantedRatio);
    HideControls();
    SetCurrentLevelState(&team == &firstTeamTanks ? LevelState::FirstTeamShoot : LevelState::SecondTeamShoot);
    if (IsMyShoot())
        MatchReports(*this).NoteShot(*GetPlayerTank());
}

void LevelTutorial::AiShot(WeaponType weaponType) {
    Run(PlayOpponentTurn(weaponType));
}

Task<> LevelTutorial::PlayOpponentTurn(WeaponType weaponType) {
    const Ref<Tank> opponent = secondTeamTanks.front();
    co_await Seconds(firstAITargetingBeforMovingDelay);
    if (firstAITargetingMovingState != MovingState::None && _moveTankCount++ < MostDrives) {
        opponent->SetMovingState(firstAITargetingMovingState);
        co_await Seconds(firstAITargetingMovingDuration);
        opponent->SetMovingState(MovingState::None);
    }
    co_await Seconds(firstAITargetingDelay);
    opponent->ChangeWeapon(CharacterManager::Instance().WeaponByType(weaponType));
    opponent->AngleOnChange(firstAIShootRatio, firstAIShootAngle);
    opponent->SetReadyForShot(true);
    Fire();
}

// A shot takes its share in all, however much of that the touch has taken before the blast.
void LevelTutorial::ExplodeOnTeam(const Team& team, const DamageInfo& explosion, const HitCause& cause) {
    Tank& opponent = *secondTeamTanks.front();
    const float distance = (opponent.GetTransform().GetWorldPosition() - explosion.position).GetLength();
    if (&team != &secondTeamTanks || !opponent.IsAlive() || distance >= explosion.radius)
        return Level::ExplodeOnTeam(team, explosion, cause);
    const auto info =
        std::ranges::find(playerHitsInfo, explosion.weaponType, &TutorialDamageInfo::weaponType);
    const int share =
        info == playerHitsInfo.end() ? 0 : opponent.GetMaxHealthPoints() * info->damagePercent / 100;
    const int rest = opponent.GetHealthPoints() - (opponent.LastHealthPoints - share);
    if (rest <= 0)
        return;
    DamageInfo hit = explosion;
    hit.hitDamage = float(rest);
    ApplyHit(opponent, hit, cause);
}

void LevelTutorial::SendFinishTutorialEvent() const {
    SendLevelFinishEvent(GetBattleFinish("leave"));
    AnalyticsManager::Instance().SendTutorialEvent(LastStep);
}

// The lesson is the first level of the map, and none of the story.
void LevelTutorial::FinishActions() {
    SendFinishTutorialEvent();
    if (resultType != ResultScreenType::Win) {
        SoundManager::Instance().PlayAudioWithKey("defeat");
        return LevelManager::Instance().StartTutorial();
    }
    ProgressManager& progress = ProgressManager::Instance();
    progress.IsPassedFistMatchTutorial = true;
    progress.MapLevel += 1;
    Level::FinishActions();
}

}
