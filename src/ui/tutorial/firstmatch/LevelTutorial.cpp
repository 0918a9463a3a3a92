/*
 * Runs a scripted match in which the player learns to aim, fire, change weapons and drive, against
 * an opponent whose turns are planned. Calls from outside start the steps, and
 * LevelStateChangedSignal tells listeners how far the match has come. In between, OnStep compares
 * the player's aim with the planned trajectory, which switches the hints and the fire buttons.
 * playerHitsInfo ties aim and result together: its angles give the yellow dots, and its
 * percentages the damage. The first tank of the second team serves as the opponent, so that team
 * must not be empty.
 */
#include "ui/tutorial/firstmatch/LevelTutorial.h"

#include "battle/BonusManager.h"
#include "battle/camera/CameraController.h"
#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/PositiveFeedback.h"
#include "battle/PositiveFeedbackType.h"
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/TrajectoryDrawer.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/animation/SkeletonAnimation.h"
#include "engine/container/SignalBus.h"
#include "engine/core/Angle.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/CustomDebug.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/LocalizationManager.h"
#include "foundation/pool/PoolManager.h"
#include "foundation/Signals.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "tutorial/TutorialLight.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/WeaponBar.h"
#include "ui/battle/WeaponSlot.h"
#include "ui/tutorial/firstmatch/TutorialHand.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(LevelTutorial)

namespace {

constexpr Vec2 FirstStretch = {100, 0};  // The aim from which the first drag begins.
constexpr std::size_t WantedSlot = 1;  // Index in the weapon bar of the weapon that the player has to choose.
constexpr double SecondsToOpenBar = 0.4;
constexpr double SecondsBetweenHops = 2.2;
constexpr int MostDrives = 2;  // Number of turns in which the opponent drives.
constexpr int LastStep = 16;   // Number of the tutorial's last step for analytics.

// Adds a light behind a control. As the first child object of its parent, the light lies behind all others.
SceneObject& Light(const TutorialLight& original, SceneObject& control, SceneObject& parent) {
    TutorialLight& light = Instantiate(original, parent);
    light.GetOwner().SetParent(parent, 0);
    light.ShineBehind(control);
    return light.GetOwner();
}

// A hidden control also gets the size 0, since TutorPopup activates controls that the tutorial still hides.
void ShowControl(SceneObject& control, bool isShown) {
    control.transform.SetScale(isShown ? Vec3{1, 1, 1} : Vec3{});
    control.SetActive(isShown);
}

// Accepts an empty reference, so callers can name objects that were never made, such as the weapon
// lights when the match ends early.
void Remove(const Ref<SceneObject>& help) {
    if (help)
        help->Destroy();
}

}

void LevelTutorial::OnEnable() {
    Level::OnEnable();
    Listen(EventsDispatcher::Instance().OnTutorialPopupClose, [this] { ShowBanner(); });
    Listen(TankEngine::OnMovingStateChanged, &LevelTutorial::TankEngine_OnMovingStateChanged);
    Listen(BonusManager::OnBoxWasDropped, &LevelTutorial::BonusManager_OnBoxWasDropped);
}

void LevelTutorial::OnStart() {
    Level::OnStart();
    GameWindow& window = GetWindow();
    window.SetActiveInner(false);
    SceneObject& fire = window.GetFireButtonTransform();
    _fireLightEffect = Light(*fireLightLink, fire, *fire.GetParent());
    // The light stays hidden until ShowAimHint finds that the aim fits.
    _fireLightEffect->SetActive(false);
    _fireHand = Instantiate(*fireHandPrefab, fire);
}

void LevelTutorial::OnDisable() {
    Level::OnDisable();
    // These objects hang in the game window and not under the match, so the match has to remove
    // them itself.
    for (const Ref<SceneObject>& help :
         {_fireLightEffect, _fireHand, _weaponChooseLightEffect, _weaponNukeLightEffect})
        Remove(help);
}

GameWindow& LevelTutorial::GetWindow() {
    return UiManager::Instance().Get<GameWindow>();
}

void LevelTutorial::FillListTankTypes() {
    // Overwrites both tank types of the session and the stored story tank before the base method
    // runs, so each tutorial match has the same pair.
    LevelManager& session = LevelManager::Instance();
    session.currentSessionTankTypeLeftPlayer = TankType::Abrams;
    session.currentSessionTankTypeRightPlayer = TankType::Koalitsia;
    ProgressManager::Instance().StoryModeTank = int(TankType::Abrams);
    Level::FillListTankTypes();
}

// The camera is closer than in other matches, but can zoom out just as far.
Task<> LevelTutorial::ReviewTanks() {
    CameraController& camera = CameraController::Instance();
    LevelCameraSettings settings = camera.GetLevelSettings();
    // The range grows by as much as minScale shrinks, so their sum, the farthest zoom, stays the
    // same. For example, a minScale of 14 with a range of 6 becomes 10 with a range of 10, and
    // both add up to 20. This has to come before minScale is overwritten.
    settings.scaleRangeOnBounce += settings.minScale - viewScale;
    settings.minScale = viewScale;
    settings.tankOnScreenPositionY = viewHeight;

    // No tanks fall from the sky in this match, so the camera rises only as far as it still shows the ground.
    const float maxY = std::exchange(settings.maxY, settings.minY);
    camera.SetStartCameraSettings(settings);
    _preparation.Rise();
    co_await Seconds(MatchPreparation::RiseSeconds);
    // The old limit returns only after the wait, since it would let the camera rise too far if it
    // came back during the rise.
    settings.maxY = maxY;
    camera.SetStartCameraSettings(settings);

    // The player's team comes last, so the review ends there.
    for (const Team* team : {&secondTeamTanks, &firstTeamTanks}) {
        _preparation.LookAt(*team);
        co_await Seconds(startTankReviewSlideDuration);
    }
}

void LevelTutorial::ChangeLevelStateOldNew(LevelState previous, LevelState state) {
    Level::ChangeLevelStateOldNew(previous, state);
    // Fired after the base method, but before the lines below set _tutorialTargeting and lock the
    // controls.
    if (_signalBus)
        _signalBus->Fire(LevelStateChangedSignal{state});
    GameWindow& window = GetWindow();
    // The aim is checked only in the player's own turn, and neither while the weapon hint is
    // showing nor during the drive to the crate. PrepareToShot, which comes in the middle of a
    // turn, switches the check on itself.
    _tutorialTargeting = state == LevelState::FirstTeamTargeting &&
                         !window.weaponChooseTutorialAnimation->IsActiveSelf() && !_moveTutorialActive;
    // The match begins with driving and weapon choice locked. ShowMoveTutorial and
    // ShowWeaponChooseTutorial bring the controls back one at a time.
    if (state == LevelState::Prepare) {
        _isDisableTankControl = true;
        ShowControl(*window.moveJoystickRoot, false);
        ShowControl(window.GetSelectButtonTransform(), false);
        window.IsPlayerTankVisible = true;
        CustomPlayerPrefs::SetString(BATTLE_ID, GetBattleId(), true);
    }
    // Moves on only from the state of the first shot, so later turns of the opponent leave the
    // tutorial state alone.
    if (state == LevelState::SecondTeamTargeting &&
        _currentTutorialState == TutorialState::_03_FirstTutorialPlayerShoot)
        SetCurrentTutorialState(TutorialState::_04_FirstTutorialAIShoot);
}

void LevelTutorial::OnStep() {
    Level::OnStep();
    Tank* player = GetPlayerTank();
    if (!player)
        return;
    if (_tutorialTargeting)
        CheckAim();
    // A drive to the left is ended at each step, while other movements go on.
    if (player->GetMovingState() == MovingState::MoveLeft)
        player->SetMovingState(MovingState::None);
}

// The flag is set in the Prepare state and cleared by ShowMoveTutorial. While the second popup is
// open, the tank is locked whatever the flag says.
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

// Does nothing, since the game never sets this state. OnStep stops the tank if the player drives to the left.
void LevelTutorial::TankEngine_OnMovingStateChanged(Tank& tank, MovingState state) const {
    if (_currentTutorialState == TutorialState::_08_SecondTutorialTargeting && state == MovingState::MoveLeft)
        tank.ForceStop();
}

void LevelTutorial::HideControls() const {
    GameWindow& window = GetWindow();
    ShowTargetingTutorial(false);
    window.EnableFireButtons(false);
    ShowControl(*window.moveJoystickRoot, false);
    ShowControl(window.GetSelectButtonTransform(), false);
}

void LevelTutorial::SetActiveRightPanel(bool isActive) const {
    GetWindow().SetStateRightControlPanel(isActive, isActive);
    // The light is a neighbour of the fire button and not its child, so it is hidden separately.
    // When the panel is shown, the light is left to ShowAimHint.
    if (_fireLightEffect && !isActive)
        _fireLightEffect->SetActive(false);
}

void LevelTutorial::DestroyLights() const {
    for (const Ref<SceneObject>& help : {_fireLightEffect, _fireHand, _targetStickLightEffect})
        Remove(help);
}

void LevelTutorial::Say(const char* key) {
    // Without a current banner the text is dropped and not kept for later.
    if (PositiveFeedback* banner = GetCurrentPositiveFeedback())
        banner->StartCustomFeedback(PositiveFeedbackType::Custom,
                                    LocalizationManager::LocalizedStringOrSource(key), false);
}

// Sets up the first shot. The weapon has to be changed first, because GetDragRatio and SetTutorial
// use the top speed of the loaded weapon. The player's own aim starts from startTankBarrelAngle,
// while the yellow dots take entry 0 of playerHitsInfo, which therefore must exist. That is also
// why _shotCount begins at 1.
void LevelTutorial::TutorialTargeting() {
    Tank& player = *GetPlayerTank();
    Say(ADJUST_YOUR_AIM_KEY);
    player.ChangeWeapon(CharacterManager::Instance().WeaponByType(WeaponType::BigShot));
    SetAim(startTankBarrelAngle, startDragRatio);
    const float angle = playerHitsInfo.front().angle;
    SetTutorial(angle, GetDragRatio(angle));
    player.GetTrajectoryDrawer().lastStretchVector = FirstStretch;
    // The ring also marks the first shot: ShowAimHint does nothing without it.
    _targetStickLightEffect = Instantiate(*targetStickLightLink, player.GetOwner());
}

void LevelTutorial::SetAim(float angle, float ratio) const {
    // AngleOnChange takes the ratio first, the reverse of this method's order. Both are floats, so
    // a mix-up would still build.
    GetPlayerTank()->AngleOnChange(ratio, angle);
}

void LevelTutorial::SetTutorial(float angle, float ratio) const {
    Tank& player = *GetPlayerTank();
    // This is the speed at full drag, so a ratio of 0.5 stands for half of it. GetDragRatio
    // divides by the same product, and the two have to stay in step.
    const float fastest = player.weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE;
    player.GetTrajectoryDrawer().SetTutorialTrajectory(ToRadians(angle), ratio * fastest, ratio);
}

void LevelTutorial::ShowTargetingTutorial(bool state) const {
    // The stick belongs to the window and is switched even if there is no player's tank; the dots
    // belong to the tank.
    ShowControl(*GetWindow().aimJoystickRoot, state);
    if (Tank* player = GetPlayerTank())
        player->GetTrajectoryDrawer().SetTutorialTrajectoryActive(state);
}

float LevelTutorial::GetDragRatio(float angle) const {
    const Tank& player = *GetPlayerTank();
    const float speed =
        GetSpeed(player.GetWeaponSpawnPoint(), secondTeamTanks.front()->GetCenterPoint(), angle);
    // With a top speed of 16, a needed speed of 12 gives 0.75. A needed speed of 20 would give
    // 1.25 and is cut to 1, so the dots then show the strongest shot, which falls short of the
    // target.
    return std::clamp(speed / (player.weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE), 0.0f, 1.0f);
}

// Solves the flight without drag. From y = x * tan(a) - g * t * t / 2 follows the time t, and from
// x = v * cos(a) * t the speed v. For x = 10, y = 0, 45 degrees and a gravity of 20, t is 1 and v
// is about 14.1. For a target to the left with an angle above 90 degrees, way.x and the cosine are
// both negative, so the speed stays positive. The target must not lie on the line of the barrel,
// where t would be 0.
float LevelTutorial::GetSpeed(const Vec3& start, const Vec3& target, float angle) {
    const Vec2 way = (target - start).GetFlat();
    const float gravity = WeaponGeneral::GRAVITY_ACCELERATION * WeaponGeneral::SCALE;
    const float seconds = std::sqrt(std::abs(2 * (way.x * std::tan(ToRadians(angle)) - way.y) / gravity));
    return way.x / (std::cos(ToRadians(angle)) * seconds);
}

void LevelTutorial::CheckAim() {
    const bool isAimed = GetPlayerTank()->GetTrajectoryDrawer().IsAimEqualTutorial();
    // Updated at each check and not only on a change, because the hand has to follow the aim while
    // the player drags.
    ShowAimHint(!isAimed);
    // Goes on only when the result differs from the last one, so the banner doesn't start again at
    // each step. _isFireActive begins as true, so a wrong aim at the first check already counts as
    // a change.
    if (std::exchange(_isFireActive, isAimed) == isAimed)
        return;
    Say(isAimed ? FIRE_KEY : ADJUST_YOUR_AIM_KEY);
    // With _isAlwaysShowButtonShoot a wrong aim changes only the text, and the buttons stay
    // enabled.
    GetWindow().EnableFireButtons(isAimed || _isAlwaysShowButtonShoot);
}

// Only the first shot has this hint.
void LevelTutorial::ShowAimHint(bool isShown) const {
    if (!_targetStickLightEffect)
        return;
    _targetStickLightEffect->SetActive(isShown);
    _fireLightEffect->SetActive(!isShown);
    GetWindow().SetActiveAimTutorial(isShown);
    PointAtDots();
}

// Shows a hand that leads from the dots of the player's aim to the yellow dots.
void LevelTutorial::PointAtDots() const {
    constexpr float Seconds = 0.35f;  // Of the flight, from the shot to the dots at which the hand points.
    // Both curves are read at the same moment of the flight, so the way of the hand gets shorter
    // as the aim nears the yellow dots.
    const TrajectoryDrawer& dots = GetPlayerTank()->GetTrajectoryDrawer();
    const SceneObject& hint = *GetWindow().controlWeaponTutorialAnimation;
    const Vec2 from = WorldSpaceUiBase::CalculatePositionFromGameToGUI(hint, dots.GetPoint(Seconds));
    const Vec2 to = WorldSpaceUiBase::CalculatePositionFromGameToGUI(hint, dots.GetTutorialPoint(Seconds));
    hint.Get<TutorialHand>().Lead(from, to);
}

void LevelTutorial::ShowWeaponChooseTutorial(const std::vector<ShortWeaponInfo>& weapons,
                                             bool isAlwaysShowButtonShoot) {
    GameWindow& window = GetWindow();
    _isAlwaysShowButtonShoot = isAlwaysShowButtonShoot;
    // Without this button the player can't go back from the weapon bar before choosing.
    // PrepareToShot shows it again.
    window.GetWeaponBar().weaponsBarBackButton->GetOwner().SetActive(false);
    // Stops CheckAim, which would otherwise replace the banner's text and switch the fire buttons
    // during the choice.
    _tutorialTargeting = false;
    // Also hides the button that opens the weapon bar, so it has to come before that button is
    // shown below.
    HideControls();
    Say(CHANGE_WEAPON_KEY);
    SceneObject& button = window.GetSelectButtonTransform();
    ShowControl(button, true);
    _weaponChooseLightEffect = Light(*weaponChooseLightLink, button, *button.GetParent());
    window.weaponChooseTutorialAnimation->SetActive(true);
    ChangePlayerWeapon(weapons);
    _isFireActive = true;
}

// Clears away what belonged to the drive: the joystick, its hint and the arrow on the crate.
// Unlike ShowWeaponChooseTutorial, it leaves the player's weapons as they are and adds no light.
void LevelTutorial::ShowSecondWeaponChooseTutorial() {
    GameWindow& window = GetWindow();
    window.EnableFireButtons(false);
    window.SetActiveMoveTutorial(false);
    Say(CHANGE_WEAPON_KEY);
    ShowControl(*window.moveJoystickRoot, false);
    ShowControl(window.GetSelectButtonTransform(), true);
    Remove(_boxArrow);
}

void LevelTutorial::ChangePlayerWeapon(const std::vector<ShortWeaponInfo>& weapons) const {
    Tank& player = *GetPlayerTank();
    player.availableWeapons.clear();
    player.weaponTypes.clear();
    for (const ShortWeaponInfo& weapon : weapons)
        player.SetAvailableWeapons({WeaponBarInfo(weapon.type, weapon.level)}, -1);
    player.newWeaponTypes = {WeaponType::Nuke};
    // The slots are built last, from the finished list. PointAtWeapon later marks the slot with
    // index 1, so the order of the weapons passed in matters.
    GetWindow().GetWeaponBar().InitializeWeaponSlots(player.availableWeapons);
}

void LevelTutorial::WeaponSelectOpen() {
    Remove(_weaponChooseLightEffect);
    GetWindow().weaponChooseTutorialAnimation->SetActive(false);
    // Ends an earlier run first, so that opening the bar again doesn't leave two lights and two
    // loops.
    StopPointing();
    Run(_pointing.Add(PointAtWeapon()));
}

// While the player chooses, the opponent hops now and then, as if to look at the weapon.
Task<> LevelTutorial::PointAtWeapon() {
    co_await Seconds(SecondsToOpenBar);
    const GameWindow& window = GetWindow();
    WeaponSlot& slot = *window.GetWeaponBar().WeaponSlots[WantedSlot];
    slot.SetActiveTutorial(true);
    _weaponNukeLightEffect = Light(*weaponNukeLightLink, slot.GetOwner(), window.GetWeaponChooseTransform());
    // The loop has no end of its own; StopPointing cancels it through _pointing.
    while (true) {
        PlayOpponent("choose", "idle");
        co_await Seconds(SecondsBetweenHops);
    }
}

void LevelTutorial::StopPointing() {
    _pointing.Cancel();
    // The cancelled token is replaced, so the next run of PointAtWeapon gets a fresh one.
    _pointing = {};
    Remove(_weaponNukeLightEffect);
}

void LevelTutorial::PlayOpponent(const char* animation, const char* next) const {
    Skeleton& body = secondTeamTanks.front()->GetOwner().GetInChildren<SkeletonAnimation>().GetSkeleton();
    body.Play(animation);
    // The queued animation loops until the next call, so "choose" is followed by "idle" for as
    // long as nothing else is played.
    body.Queue(next, {.loop = true});
}

// The weapon is loaded later in this frame, so its yellow dots are calculated in the next frame.
void LevelTutorial::PrepareToShot() {
    GameWindow& window = GetWindow();
    WeaponBar& bar = window.GetWeaponBar();
    _tutorialTargeting = true;
    bar.SetNeedShowWeaponsBar(false);
    bar.weaponsBarBackButton->GetOwner().SetActive(true);
    StopPointing();
    bar.WeaponSlots[WantedSlot]->SetActiveTutorial(false);
    HideControls();
    GetPlayerTank()->GetTrajectoryDrawer().ResetDotColors();
    // HideControls has just hidden the stick together with the dots. The stick returns now, the
    // dots only in the next frame.
    ShowControl(*window.aimJoystickRoot, true);
    // The opponent looks defeated before the shot, as if it knew how strong the chosen weapon is.
    PlayOpponent("defeat", "defeat");
    Run(After(0, [this] {
        // Takes the next planned angle and stays at the last one when the list runs out: with
        // three entries, successive calls use the indices 1, 2, 2 and so on. The list needs at
        // least one entry, since size() - 1 is unsigned.
        const float angle = playerHitsInfo[std::min(_shotCount++, playerHitsInfo.size() - 1)].angle;
        SetTutorial(angle, GetDragRatio(angle));
        ShowTargetingTutorial(true);
        // If the aim already matches, the next step has to show the fire button.
        _isFireActive = !GetPlayerTank()->GetTrajectoryDrawer().IsAimEqualTutorial();
    }));
}

// From here on CheckAim may still ask for a better aim, but no longer disables the fire buttons.
void LevelTutorial::ActivateFullHUD() {
    GameWindow& window = GetWindow();
    _isAlwaysShowButtonShoot = true;
    window.EnableFireButtons(true);
    SetActiveRightPanel(true);
    window.ChangeWeaponOn(*GetPlayerTank(), WeaponType::Nuke, -1);
    ShowControl(*window.moveJoystickRoot, false);
    ShowTargetingTutorial(true);
}

void LevelTutorial::BonusManager_OnBoxWasDropped(SceneObject& box) {
    // The arrow hangs on the crate and moves with it.
    _boxArrow = Instantiate(*boxArrowPrefab, box);
}

void LevelTutorial::ChangeMoveTutorialState(bool isActive) {
    // While this is set, the start of the player's turn doesn't switch on the aim check, so it has
    // to be set before the state changes.
    _moveTutorialActive = isActive;
    // Ending the drive only disables the fire buttons; the current team stays as it is.
    if (!isActive)
        return GetWindow().EnableFireButtons(false);
    GetPlayerTank()->SetReadyForShot(false);
    SetCurrentTeam(firstTeamTanks);
}

// Begins the player's turn, whatever the opponent is doing.
void LevelTutorial::PrepareBeforeMoving() {
    GetPlayerTank()->SetReadyForShot(false);
    SetCurrentTeam(firstTeamTanks);
    SetCurrentLevelState(LevelState::FirstTeamTargeting);
    // Fired here as well, so listeners hear of the turn whether or not the call above counted as a
    // change. They may therefore get the same state twice.
    if (_signalBus)
        _signalBus->Fire(LevelStateChangedSignal{GetCurrentLevelState()});
}

void LevelTutorial::ShowMoveTutorial() {
    GameWindow& window = GetWindow();
    Say(PICK_UP_CRATE_KEY);
    // If the opponent's ice has rolled to the tank, it would never thaw, because this turn has no end.
    GetPlayerTank()->UnFreeze(FreezeType::CantMove);
    window.SetActiveInner(true);
    _isDisableTankControl = false;
    ShowControl(window.GetSelectButtonTransform(), false);
    ShowControl(*window.moveJoystickRoot, true);
    window.SetActiveMoveTutorial(true);
    window.SetActiveAimTutorial(false);
    _isFireActive = true;
}

void LevelTutorial::EnableTargeting() {
    SetCurrentLevelState(GetNextTurn());
}

// Unlike Level::Fire, this doesn't use up weapons.
void LevelTutorial::Fire() {
    SetActiveRightPanel(false);
    // Has to come before IsTeamReady is asked, or the player's team would not count as ready for
    // this shot.
    GetPlayerTank()->SetReadyForShot(true);
    // Serves both sides: PlayOpponentTurn calls Fire() too, and the current team decides which
    // shooting state follows. If one of the conditions fails, the state stays as it is.
    if (!IsShooting() && GetCurrentLevelState() != LevelState::Prepare && IsTeamReady(*GetCurrentTeam()))
        SetCurrentLevelState(GetCurrentTeam() == &firstTeamTanks ? LevelState::FirstTeamShoot
                                                                 : LevelState::SecondTeamShoot);
    if (PositiveFeedback* banner = GetCurrentPositiveFeedback())
        banner->StopFeedback();
    if (IsMyShoot())
        _reports.NoteShot(*GetPlayerTank());
}

void LevelTutorial::AiShot(WeaponType weaponType) {
    if (_targetStickLightEffect)
        _targetStickLightEffect->SetActive(false);
    secondTeamTanks.front()->ChangeWeapon(CharacterManager::Instance().WeaponByType(weaponType));
    ShowTargetingTutorial(false);
    // The turn runs on by itself, so AiShot returns before the opponent has fired.
    Run(PlayOpponentTurn());
}

// With the default delays of 1 second each, the shot comes after 3 seconds in the first two turns,
// and after 2 seconds in later ones, which leave out the drive.
Task<> LevelTutorial::PlayOpponentTurn() {
    const Ref<Tank> opponent = secondTeamTanks.front();
    co_await Seconds(firstAITargetingBeforMovingDelay);
    if (_moveTankCount < MostDrives) {
        opponent->SetMovingState(firstAITargetingMovingState);
        co_await Seconds(firstAITargetingMovingDuration);
        opponent->SetMovingState(MovingState::None);
        ++_moveTankCount;
    }
    co_await Seconds(firstAITargetingDelay);
    opponent->AngleOnChange(firstAIShootRatio, firstAIShootAngle);
    opponent->SetReadyForShot(true);
    // The second team has to be current before Fire(), which would otherwise start the player's
    // shot.
    SetCurrentTeam(secondTeamTanks);
    Fire();
}

// An explosion takes a fixed share of the opponent's health, which depends only on the weapon.
void LevelTutorial::ExplodeOnTeam(const Team& team, const DamageInfo& explosion, const HitCause& cause) {
    Tank& opponent = *secondTeamTanks.front();
    const float distance = (opponent.GetTransform().GetWorldPosition() - explosion.position).GetLength();
    // Other teams, a dead opponent and explosions too far away follow the usual rules of Level.
    // Inside the radius the distance no longer affects the damage.
    if (&team != &secondTeamTanks || !opponent.IsAlive() || distance >= explosion.radius)
        return Level::ExplodeOnTeam(team, explosion, cause);
    const auto info =
        std::ranges::find(playerHitsInfo, explosion.weaponType, &TutorialDamageInfo::weaponType);
    // A weapon that isn't planned gives 0 percent, but the hit is still applied. If a weapon is
    // listed more than once, its first entry counts.
    const int percent = info == playerHitsInfo.end() ? 0 : info->damagePercent;
    // Multiplies before dividing, since these are integers: 33 percent of 250 is 8250 / 100 = 82,
    // while dividing first would give 66.
    const int share = opponent.GetMaxHealthPoints() * percent / 100;
    DamageInfo hit = explosion;
    hit.hitDamage = float(share);
    ApplyHit(opponent, hit, cause);
}

void LevelTutorial::SendFinishTutorialEvent() const {
    SendLevelFinishEvent(GetBattleFinish("leave"));
    AnalyticsManager::Instance().SendTutorialEvent(LastStep);
}

// The first level of the map isn't one of the story: a victory raises MapLevel, but not MainStoryLevel.
void LevelTutorial::FinishActions() {
    // Sent whatever the result, so a player who loses and begins again reports the last step more
    // than once.
    SendFinishTutorialEvent();
    const bool isWon = resultType == ResultScreenType::Win;
    if (isWon) {
        ProgressManager& progress = ProgressManager::Instance();
        progress.BattleFinish(levelType, true);
        // FirstMatchTutorialController sets this too, but only after its last part has ended. Here
        // the victory alone is enough.
        progress.IsPassedFistMatchTutorial = true;
        progress.MapLevel += 1;
    }
    // The player's tank may have died shortly after the opponent. The steps of the tutorial run only until
    // the first victory, so a second match would never end.
    if (isWon || IsFirstTeamAlive()) {
        // The garage in the window of the result takes lights from the pools, so these are cleaned before.
        PoolManager::Instance().CleanObjectPools();
        GameManager::Instance().SetCurrentGameState(GameState::Result);
    } else {
        // Reached only without a victory and with the player's whole team destroyed. The tutorial
        // isn't marked as passed here, so its steps can run again.
        LevelManager::Instance().StartTutorial();
    }
    SoundManager::Instance().PlayAudioWithKey(isWon ? "victory" : "defeat");
}

}
