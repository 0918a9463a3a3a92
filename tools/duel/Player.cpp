/*
 * Plays whole online matches by itself: Play waits for the menu, then runs EnterMatch, PlayMatch
 * and ReturnToMenu for each match. Waiting goes through Frame, which handles events, advances the
 * game and keeps pace with the clock; the touch screen calls it too, after each finger event.
 * Meanwhile, handlers of game events and ReportMending print lines about shots, turns and
 * corrections to the standard output. The match can end during any frame, so a reference to the
 * level has to be tested again after waiting.
 */
#include "tools/duel/Player.h"
#include "foundation/kinds/GameState.h"

#include "battle/Level.h"
#include "battle/online/ActGate.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/device/Journal.h"
#include "engine/physics/Physics.h"
#include "engine/ui/Stick.h"
#include "foundation/windows/buttons/CloseWidgetButton.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/UiGeneralWidget.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/BasePopup.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/ProgressManager.h"
#include "tools/Folders.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/GameWindow.h"
#include "ui/menu/MainMenuWindow.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/menu/online/MatchSearchPopup.h"
#include "ui/menu/online/MultiplayerPopup.h"
#include "ui/result/ResultPopup.h"

#include <algorithm>
#include <cstdio>
#include <cstring>
#include <thread>

namespace GameFlow {

namespace {

bool Is(GameState state) {
    return GameManager::Instance().GetCurrentGameState() == state;
}

template<typename T>
T& Get() {
    return UiManager::Instance().Get<T>();
}

// Prevents popups that would cover the menu.
void PutOffQuestions() {
    ProgressManager::Instance().BattlesCountBetweenOffset = 1000;
}

/// Returns a checksum of the points that form the surface of the ground. It differs if any digit differs.
unsigned Digest(const std::vector<Vec2>& points) {
    unsigned digest = 2166136261;
    for (const Vec2 point : points)
        for (const float number : {point.x, point.y}) {
            unsigned bits = 0;
            // Copies the bits instead of rounding the number, so that a difference in the last bit
            // of one coordinate already changes the result. Even 0 and -0 count as different.
            std::memcpy(&bits, &number, sizeof bits);
            digest = (digest ^ bits) * 16777619;
        }
    return digest;
}

}

Player::Player(const PlayerOptions& options)
    : _options(options),
      _game(ContentFolder, AtlasFolder, FontFolder, {{640, 360}, {}},
            {.dataFolder = options.data, .id = "duel-" + options.name, .server = options.server}),
      _screen(_game, [this] { Frame(false); }),
      _random(options.seed) {
    // Seeds the engine's generator. The player's own decisions come from _random, which has the
    // same seed but is separate, so that Draw doesn't use up numbers of the engine.
    Random::Seed(options.seed);
    Log::onError = [](const std::string& text) { std::printf("error %s\n", text.c_str()); };
    // The list keeps the order of the enum, not the order in options.weapons. The option
    // firstWeapon is a position in this filtered list, not the value of a weapon type.
    for (const WeaponType type : ValuesOf<WeaponType>())
        if (type != WeaponType::None && CharacterManager::HasWeapon(type) &&
            (options.weapons.empty() || std::ranges::count(options.weapons, type) > 0))
            _weapons.push_back(type);
    // A negative firstWeapon means that TakeTurn leaves the weapon alone. It becomes 0 here,
    // because the index is unsigned.
    _nextWeapon = std::size_t(std::max(options.firstWeapon, 0));
    Level::OnLevelStateChanged.Add(this, &Player::Level_OnLevelStateChanged);
    // Explosions and changes of the ground are gathered in the same list, in the order in which
    // they happen. Level_OnLevelStateChanged prints it when the shot is over.
    Level::OnExplode.Add(
        this, [this](const DamageInfo& blast) { Note(blast.position.GetFlat()); });
    TerrainManager::OnTerrainChanged.Add(this, [this](Vec2 place, float) { Note(place); });

    if (options.tellsSteps)
        _game.loop.OnStepEnd.Add(this, &Player::ReportStep);

    MultiplayerManager::OnSync.Add(
        this, [this] { ReportTurn(*LevelManager::Instance().GetLevel()); });
    ActGate::OnRefused.Add(this, [](int key, ActVerdict verdict) {
        std::printf("refused key %d: %s\n", key, std::string(NameOf(verdict)).c_str());
    });

    // Starts with the data of a player who has played for a while.
    _game.device.store.SetInt("cons", 1);
    // These values have to be set before "Main" is instantiated below, so that the objects it
    // creates find them from the start.
    ProgressManager& progress = ProgressManager::Instance();
    progress.SetBattleCount(20);
    progress.IsCompletedFreeChest = true;
    progress.IsPassedFistMatchTutorial = true;
    PutOffQuestions();
    progress.IsNotificationsPurchased = true;
    Instantiate(_game.templates.Get("Main"), _game.GetRoot());
}

Player::~Player() {
    // These events don't belong to the player, and their handlers use it, so they must be removed
    // before it is gone. OnStepEnd is part of _game, which is destroyed together with the player.
    Level::OnLevelStateChanged.RemoveAll(this);
    Level::OnExplode.RemoveAll(this);
    TerrainManager::OnTerrainChanged.RemoveAll(this);
    MultiplayerManager::OnSync.RemoveAll(this);
    ActGate::OnRefused.RemoveAll(this);
}

// If the process is late, the frame is longer, as in the real game, or the clocks of both games would differ.
void Player::Frame(bool isDrawn) {
    // After a punctual frame this is about 0, and the clamp below chooses the usual pace. At speed
    // 2, a delay of 0.05 seconds asks for a frame of 0.1 seconds of game time, if LongestFrame
    // permits it. That frame moves _next by 0.05 real seconds, which makes up for the delay.
    const std::chrono::duration<double> late = std::chrono::steady_clock::now() - _next;
    // A slow game takes 1/30 of a second for each frame, but 0.2 seconds for every 50th one.
    const double pace = !_options.isSlow ? 1 / 60.0 : ++_frames % 50 == 0 ? 0.2 : 1 / 30.0;
    const double seconds = std::clamp(late.count() * _options.speed, pace, Time::LongestFrame);
    // Comes before the advance, so that a touch that was just queued already has its effect in
    // this frame.
    _game.HandleEvents();
    if (isDrawn) {
        _game.Advance(seconds);
    } else {
        _game.loop.Advance(seconds);
        _game.device.store.Commit();
    }
    ReportMending();
    const auto length = [&](double time) {
        return std::chrono::microseconds(std::int64_t(time / _options.speed * 1e6));
    };
    // Limits the backlog to one longest frame. After a longer stall the rest of the delay is
    // dropped, instead of being caught up in many long frames. If _next is already past, the sleep
    // below returns at once.
    _next = std::max(_next + length(seconds), std::chrono::steady_clock::now() - length(Time::LongestFrame));
    std::this_thread::sleep_until(_next);
}

void Player::Wait(double seconds) {
    WaitUntil([] { return false; }, seconds);
}

// Runs undrawn frames until the condition holds, and returns false if that takes too long. The
// condition is tested before the first frame, so if it is already true, no frame passes. Wait uses
// a condition that never holds, and therefore always takes the full time.
bool Player::WaitUntil(const std::function<bool()>& condition, double longest) {
    const double end = Time::RealNow() + longest;
    while (!condition()) {
        if (Time::RealNow() > end)
            return false;
        Frame(false);
    }
    return true;
}

void Player::Play() {
    if (!WaitUntil([] { return Is(GameState::Menu); }, 60))
        throw std::runtime_error("the menu does not open");
    for (int match = 0; match < _options.matches; ++match) {
        EnterMatch();
        PutOffQuestions();
        PlayMatch();
        ReturnToMenu();
    }
}

// Returns the names of the window in front and of all open views.
std::string Player::ListWindows() {
    const UiGeneralWidget* front = UiManager::Instance().CurrentWidget();
    std::string names = front ? front->GetOwner().name : "none";
    for (const BasePopup* view : _game.GetRoot().FindAllInChildren<BasePopup>())
        if (view->CurrentState != BasePopup::State::Hidden)
            names += ", " + view->GetOwner().name;
    return names;
}

void Player::EnterMatch() {
    if (!WaitUntil([] { return WebsocketsManager::Instance().IsConnecting(); }, 60 * _options.speed))
        throw std::runtime_error("the server cannot be reached");
    // Versus counts too, because an opponent may be found so quickly that the search popup is
    // never seen here.
    const auto isSearching = [] {
        const auto* search = UiManager::Instance().IsWidgetCreated<MatchSearchPopup>();
        return (search && search->IsActive()) || Is(GameState::Versus);
    };
    // Touches the menu more than once, because another window may be open, or the menu may still move.
    for (int touch = 0; touch < 20 && !isSearching(); ++touch) {
        Wait(1.5);
        Frame(true);
        const auto* choice = UiManager::Instance().IsWidgetCreated<MultiplayerPopup>();
        // While MultiplayerPopup is active, its battle button is touched, otherwise the button of
        // the main menu. A touch without effect is thus repeated after another 1.5 seconds, up to
        // 20 times.
        _screen.Tap(choice && choice->IsActive() ? *choice->buttonBattle
                                                 : *Get<MainMenuWindow>().buttonMultiplayer);
    }
    if (!WaitUntil(isSearching, 5))
        throw std::runtime_error("the search for a match does not begin. Open windows: " + ListWindows());
    if (!WaitUntil([] { return Is(GameState::Versus); }, 600))
        throw std::runtime_error("no match begins. Open windows: " + ListWindows());
}

void Player::PlayMatch() {
    Frame(false);
    const MultiplayerManager& players = MultiplayerManager::Instance();
    std::printf("match %s %d %d\n", players.CurrentMatch->id.c_str(), int(players.AmIMasterPlayer()),
                int(players.GetPlayerId() == players.AllPlayers.front().id));
    const Ref<Level> match = LevelManager::Instance().GetLevel();
    if (_options.isTough)
        for (const Ref<Tank>& tank : match->tanks) {
            tank->hpMultiplier = 30;
            tank->InitializeTank();
        }
    // The level can disappear while frames run, so the reference is tested first. The menu or the
    // result also ends the match.
    const auto isOver = [&] { return !match || Is(GameState::Menu) || Is(GameState::Result); };
    const double begin = Time::RealNow();
    // If the round limit ends this loop, the match itself is still running, and ReturnToMenu has
    // to leave it.
    while (!isOver() && match->GetRoundNumber() <= _options.longest) {
        const bool isMine = match->IsPlayerAiming() && Is(GameState::Game);
        const auto* message = UiManager::Instance().IsWidgetCreated<UniversalPopup>();
        if (message && message->IsActive())
            Read(*message);
        else if (isMine && match->GetCurrentTimerTime() > 0.7f)
            TakeTurn(*match);
        else
            Frame(false);
        if (Time::RealNow() - begin > 3600)
            throw std::runtime_error("the match does not end");
    }
    std::printf("end %d %.0f\n", int(LevelManager::Instance().LastLevelResultType), Time::RealNow() - begin);
}

// Closes the message that the connection was lost.
void Player::Read(const UniversalPopup& message) {
    Wait(1);
    Frame(true);
    _screen.Tap(*message.GetOwner().FindInChildren<CloseWidgetButton>());
}

void Player::TakeTurn(Level& match) {
    // The parameter is a plain reference and can't tell whether the level still exists. This one
    // can, so it is tested after each wait before the match is used.
    const Ref<Level> still = match;
    const int round = match.GetRoundNumber();
    Wait(Draw(0.2f, 1));
    if (Draw(0, 1) < 0.3f)
        Drive();
    // The pause and the drive take time, in which the turn or the whole match may have ended.
    if (!still || !match.IsTargeting())
        return;
    // The index grows with each turn and wraps around: with 5 weapons and firstWeapon 3, the order
    // is 3, 4, 0, 1, 2. It isn't reset between matches, so the next match continues where the last
    // one stopped.
    if (_options.firstWeapon >= 0)
        match.GetPlayerTank()->ChangeWeapon(
            CharacterManager::Instance().WeaponByType(_weapons[_nextWeapon++ % _weapons.size()]));
    Aim(match);
    _screen.Tap(*Get<GameWindow>().fireButton);
    // Waits for the touch to take effect. A new round also ends the wait, as the shot may have
    // been missed or may already be over.
    WaitUntil([&] { return !still || match.GetRoundNumber() != round || match.IsShooting(); }, 5);
    if (still && match.IsShooting() && Draw(0, 1) < 0.7f) {  // Some projectiles split when the player taps.
        Wait(Draw(0.2f, 1.2f));
        // A drag without a way sends only a press and a release, which makes it a tap on a free
        // spot instead of a button.
        _screen.Drag({320, 60}, {});
    }
}

void Player::Drive() {
    const BattleTouches& touches = *Get<GameWindow>().GetOwner().Find<BattleTouches>();
    Frame(true);
    // Pulls the stick 30 pixels to the left or right, with equal chance, and holds it there for 5
    // to 40 frames, so that the tank drives different distances.
    _screen.Drag(_screen.GetPixel(*touches.moveJoystick), {Draw(0, 1) < 0.5f ? -30.0f : 30.0f, 0},
                 int(Draw(5, 40)));
    Wait(1);
}

// Aims at 45 degrees, a little beside the opponent.
void Player::Aim(Level& match) {
    const BattleTouches& touches = *Get<GameWindow>().GetOwner().Find<BattleTouches>();
    const Tank& tank = *match.GetPlayerTank();
    const Vec2 way =
        (match.GetNearestAliveEnemy(tank.GetCenterPoint()).GetCenterPoint() - tank.GetWeaponSpawnPoint())
            .GetFlat();
    // The random offset of up to 500 units makes the shots miss at times. Close to the opponent it
    // can make this value negative; then the speed is negative too, and the clamp below gives the
    // least power, 0.2.
    const float far = std::abs(way.x) + Draw(-500, 500);
    // A shot at 45 degrees is at height x - g * x * x / (v * v) after the distance x, which is
    // solved for v here. For a distance of 1000 and a target 200 higher, v * v is g * 1000 * 1000
    // / 800, so 1250 * g. The lower limit of 1 keeps the root valid if the target lies above the
    // 45 degree line.
    const float speed = far * std::sqrt(engine::Physics::Gravity / std::max(far - way.y, 1.0f));
    const float fastest = tank.weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE;
    const float power = std::clamp(speed / std::max(fastest, 1.0f), 0.2f, 1.0f);
    const float full = touches.aimJoystickSensitivityReduction;
    // Describes the aim as a stick position: its length is the power and its direction the angle.
    // To the left, 135 degrees mirrors the 45 degrees used to the right.
    const Vec2 wanted = Vec2{power * full, 0}.GetRotated((way.x > 0 ? 45 : 135) + Draw(-5, 5));
    const Vec2 present = Vec2{tank.GetWeaponDragRatio() * full, 0}.GetRotated(tank.GetTargetBarrelAngle());
    // The stick changes the present aim instead of replacing it, so only the difference is
    // dragged. If the angle stays and the power rises from 0.5 to 0.7, the drag is 0.2 of the full
    // length. Pixels count downwards, hence the -1, and a window 360 pixels high shortens the drag
    // by 360 / 640.
    const Vec2 drag = (wanted - present) * (_game.screen.size.y / 640) * Vec2{1, -1};
    Frame(true);
    _screen.Drag(_screen.GetPixel(*touches.aimJoystick), drag, 2);
    Wait(0.2);
}

void Player::ReturnToMenu() {
    // The button works only after the coins were counted.
    for (int touch = 0; touch < 10 && Is(GameState::Result); ++touch) {
        Wait(2);
        Frame(true);
        _screen.Tap(*Get<ResultPopup>().progressNextButton);
    }
    // There may be no result to click away, for example when the player leaves after its last
    // permitted round. Then the state is set directly.
    if (!Is(GameState::Menu))
        GameManager::Instance().SetCurrentGameState(GameState::Menu);
    if (!WaitUntil([] { return Is(GameState::Menu); }, 30))
        throw std::runtime_error("the result does not lead to the menu");
}

void Player::Level_OnLevelStateChanged(LevelState state, LevelState previous) {
    const Level& match = *LevelManager::Instance().GetLevel();
    // Starts an empty list when a shot begins, so that places from before don't appear in its
    // line.
    if (IsShootingState(state))
        _places.clear();
    if (IsShootingState(previous)) {
        const Team& team = *match.GetCurrentTeam();
        std::printf("shot %d %s", match.GetRoundNumber(),
                    std::string(NameOf(team.front()->lastWeaponType)).c_str());
        for (const Vec2 place : _places)
            std::printf(" %.3f,%.3f", place.x, place.y);
        std::printf("\n");
    }
}

// Reports the start of a turn, but nothing if the player has already started to drive.
void Player::ReportTurn(const Level& match) {
    if (match.GetPlayerTank()->IsTargetingTank() &&
        match.GetPlayerTank()->GetEngine().GetCurrentTankMovingTime() > 0)
        return;
    std::printf("turn %d %u", match.GetRoundNumber(),
                Digest(TerrainManager::Instance().currentTerrain->startTerrainPoints));
    for (const Ref<Tank>& tank : match.tanks) {
        const Vec3 place = tank->GetTransform().GetWorldPosition();
        std::printf(" %d %.3f,%.3f", tank->GetHealthPoints(), place.x, place.y);
    }
    std::printf("\n");
}

// Reports each physics step of a match, to find the step in which the devices begin to differ.
void Player::ReportStep() {
    const Level* match = LevelManager::Instance().GetLevel();
    if (!match)
        return;
    std::printf("%s %d ground %u", match->IsShooting() ? "step" : "idle", match->GetRoundNumber(),
                Digest(TerrainManager::Instance().currentTerrain->startTerrainPoints));
    // Nine significant digits are enough to tell any two floats apart, so even the smallest
    // difference between the devices shows up. The lines for turns and shots are rounded to three
    // decimals instead.
    for (const Ref<WeaponGeneral>& weapon : match->GetWeapons())
        if (weapon)
            std::printf(" %s %.9g,%.9g %.9g", weapon->GetOwner().name.c_str(), weapon->GetPosition().x,
                        weapon->GetPosition().y, weapon->GetVelocityAngle());
    for (const Ref<Tank>& tank : match->tanks)
        std::printf(" tank %.9g,%.9g %.9g", tank->GetTransform().GetWorldPosition().x,
                    tank->GetTransform().GetWorldPosition().y, tank->GetTransform().GetWorldRotation());
    std::printf("\n");
}

// The journal lists how this device has corrected its state of the match to agree with the other device.
void Player::ReportMending() {
    const std::vector<std::string>& lines = Journal::GetLines();
    if (_readLines > lines.size())
        // The journal was full, so its older half was deleted. Continues with its latest line.
        _readLines = lines.size() - 1;
    // Frame calls this each time, and _readLines remembers the position, so a line isn't printed
    // twice. Only entries of the call "Sync" are reported; the others are just passed over.
    for (; _readLines < lines.size(); ++_readLines) {
        const std::string& line = lines[_readLines];
        if (line.find("\"call\":\"Sync\"") == std::string::npos)
            continue;
        std::printf("mend %s\n", line.c_str());
    }
}

}
