#include "ui/tutorial/firstmatch/LevelTutorial.h"

#include "battle/BonusManager.h"
#include "battle/match/BattleFinish.h"
#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/TrajectoryDrawer.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/animation/SkeletonAnimation.h"
#include "engine/container/SignalBus.h"
#include "engine/ui/Stick.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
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
#include <numbers>

namespace GameFlow {

COMPONENT(LevelTutorial)

namespace {

constexpr float BoxHeight = 2000;      // From which the crate falls.
constexpr std::size_t WantedSlot = 1;  // Of the weapon bar.
constexpr int MostDrives = 2;          // Of the opponent.
constexpr int LastStep = 16;           // Of the reports.

float ToRadians(float degrees) {
    return degrees * std::numbers::pi_v<float> / 180;
}

}

void LevelTutorial::OnEnable() {
    Level::OnEnable();
    EventsDispatcher::Instance().OnTutorialPopupClose.Add(this, [this] { ShowBanner(); });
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
    if (_signalBus)
        _signalBus->Fire(LevelStateChangedSignal{state});
}

void LevelTutorial::OnStep() {
    Level::OnStep();
    if (_tutorialTargeting)
        CheckAim();
    if (_isChoosingWeapon)
        PointAtWeapon();
}

// The controls.

void LevelTutorial::HideControls() {
    GameWindow& window = GetWindow();
    for (SceneObject* control : {&*window.moveJoystickRoot, &window.GetFireButtonTransform(),
                                 &window.GetSelectButtonTransform(), &*window.weaponChooseTutorialAnimation})
        control->SetActive(false);
    window.SetActiveAimTutorial(false);
    window.SetActiveMoveTutorial(false);
    window.SetStateRightControlPanel(true, true);
    _tutorialTargeting = _isChoosingWeapon = false;
    ShowTargetingTutorial(false);
    if (_light)
        _light->GetOwner().SetActive(false);
    for (const Ref<SceneObject>& help : {_sign, _ring})
        if (help)
            help->SetActive(false);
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
    player.AngleOnChange(startDragRatio, startTankBarrelAngle);
    AskForAim(playerHitsInfo.front().angle);
}

void LevelTutorial::AskForAim(float angle) {
    HideControls();
    Tank& player = *GetPlayerTank();
    _wantedAngle = angle;
    _wantedRatio = GetDragRatio(angle);
    const float fastest = player.weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE;
    player.GetTrajectoryDrawer().SetTutorialTrajectory(ToRadians(angle), _wantedRatio * fastest,
                                                       _wantedRatio);
    ShowTargetingTutorial(true);
    _tutorialTargeting = true;
    _isAimed.reset();
}

void LevelTutorial::ShowTargetingTutorial(bool state) const {
    GetWindow().aimJoystickRoot->SetActive(state);
    if (Tank* player = GetPlayerTank())
        player->GetTrajectoryDrawer().SetTutorialTrajectoryActive(state);
}

float LevelTutorial::GetDragRatio(float angle) const {
    const Tank& player = *GetPlayerTank();
    const Vec2 way = (secondTeamTanks.front()->GetCenterPoint() - player.GetWeaponSpawnPoint()).GetFlat();
    const float gravity = WeaponGeneral::GRAVITY_ACCELERATION * WeaponGeneral::SCALE;
    const float seconds = std::sqrt(std::abs(2 * (way.x * std::tan(ToRadians(angle)) - way.y) / gravity));
    const float speed = way.x / (std::cos(ToRadians(angle)) * seconds);
    return std::clamp(speed / (player.weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE), 0.0f, 1.0f);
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
    HideControls();
    _isAlwaysShowButtonShoot = isAlwaysShowButtonShoot;
    ChangePlayerWeapon(weapons);
    GetWindow().GetSelectButtonTransform().SetActive(true);
    GetWindow().GetWeaponBar().weaponsBarBackButton->GetOwner().SetActive(false);
    Say(CHANGE_WEAPON_KEY);
    _isChoosingWeapon = true;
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
void LevelTutorial::PointAtWeapon() {
    const GameWindow& window = GetWindow();
    const WeaponBar& bar = window.GetWeaponBar();
    const bool isOpen = bar.IsNeedShowWeaponsBar();
    WeaponSlot& slot = *bar.WeaponSlots[WantedSlot];
    window.weaponChooseTutorialAnimation->SetActive(!isOpen);
    slot.SetActiveTutorial(isOpen);
    if (isOpen)
        Light(slot.GetOwner(), *bar.weaponsBarBackButton->GetOwner().GetParent());
    else
        Light(window.GetSelectButtonTransform(), *window.GetSelectButtonTransform().GetParent());
    if (isOpen && Time::Now() > _nextHop) {
        constexpr double Patience = 2.2;  // Seconds.
        _nextHop = Time::Now() + Patience;
        PlayOpponent("choose", "idle");  // What is coming? It hops to see it.
    }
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

// Neither ice nor an empty tank may keep the player from the crate.
void LevelTutorial::ShowMoveTutorial() {
    HideControls();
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
    SetCurrentLevelState(GetCurrentTeam() == &firstTeamTanks ? LevelState::SecondTeamTargeting
                                                             : LevelState::FirstTeamTargeting);
}

// Nobody runs out of weapons here, and no finger has to be exact.
void LevelTutorial::Fire() {
    const Team& team = *GetCurrentTeam();
    if (!IsTargeting() || !IsTeamAlive(team) || !IsTeamReady(team))
        return;
    if (&team == &firstTeamTanks && _isAimed == true)
        GetPlayerTank()->AngleOnChange(_wantedRatio, _wantedAngle);
    HideControls();
    SetCurrentLevelState(&team == &firstTeamTanks ? LevelState::FirstTeamShoot : LevelState::SecondTeamShoot);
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
