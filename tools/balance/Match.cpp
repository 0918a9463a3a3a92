/*
 * Plays one match in place of a person. The constructor sets the player's progress and starts the
 * match, and Play then advances the game in small steps, notices when a turn begins and lets
 * TakeTurn act once in each turn of the player. During Play, time passes only through Advance,
 * which keeps _seconds in step with the game. Hits are reported by an event, while the damage of a
 * turn is the difference in health between two turn starts. The destructor ends the match, so that
 * the same game can play another.
 */
#include "tools/balance/Match.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/kinds/WeaponType.h"

#include "battle/AchivementInfo.h"
#include "battle/BonusBox.h"
#include "battle/BonusManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "devtools/DebugMatch.h"
#include "engine/core/Random.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "tools/player/Hand.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace balance {

constexpr double DriveChance = 0.1;
constexpr double AimSeconds = 8;
constexpr double StepSeconds = 0.1;
constexpr double LongestMatch = 1200;
// With --pace, frames are this many times shorter, so that the measured times are more exact.
constexpr int FinerFrames = 6;

// Both random generators are seeded from the seed and the level, so that their draws repeat for
// the same match. The unsigned product may wrap around, which is well defined. In the class, _cup
// must stay declared before _level, because members are initialized in that order and _level reads
// _cup.
Match::Match(engine::Game& game, const Options& options, int level, int seed)
    : _game(game),
      _options(options),
      _random(unsigned(seed) * 2654435761u + unsigned(level)),
      _cup(options.isCup ? &Cups[level - 1] : nullptr),
      _level(_cup ? _cup->level : level) {
    // In a tournament this is its number, not the story level in _level, because the tables look
    // records up by it.
    _record.level = level;
    engine::Random::Seed(std::uint64_t(seed) * 100 + std::uint64_t(level));
    PreparePlayer();
    TerrainManager::Instance().SetCurrentBackgroundType(
        StoryManager::Instance().DrawBackground(DebugMatch::ChooseLevel(int(_level))));
    if (_cup) {
        LevelManager::Instance().CurrentChoosedTournament =
            LevelManager::Instance().tournamentInfo.at(std::size_t(level - 1));
        _match = DebugMatch::Start(LevelType::LevelTournament, _cup->tanks[0].type, _cup->tanks[1].type);
    } else {
        _match = DebugMatch::Start(LevelType::StoryLevel, options.tank);
    }
    // The handler captures this object and is registered under its address, so a Match must stay
    // in place until its destructor removes the handler.
    Level::OnApplyHit.Add(this, [this](const AchivementInfo& hit) { NoteHit(hit); });
    // Runs the loop without letting time pass, so that _seconds still starts at 0.
    Advance(0);
}

Match::~Match() {
    // Comes first, so that nothing that happens while the match ends can call NoteHit on an object
    // in destruction.
    Level::OnApplyHit.RemoveAll(this);
    DebugMatch::End();
    _game.loop.Advance(StepSeconds);
}

Record Match::Play() {
    // Read before MakeImmortal, so that the record keeps the ordinary health.
    _record.playerHealth = GetPlayer().GetHealthPoints();
    if (_options.isWish)
        MakeImmortal();
    LevelState before = LevelState::None;
    while (!IsOver() && _seconds < LongestMatch) {
        const LevelState state = _match->GetCurrentLevelState();
        // A turn begins when the state changes to one of targeting. Because "before" is set ahead
        // of TakeTurn, a change during the player's turn is still noticed in the next pass.
        if (state != before && _match->IsTargeting())
            BeginTurn(state);
        before = state;
        if (state == LevelState::FirstTeamTargeting && !_hasFired)
            TakeTurn();
        Advance(StepSeconds);
        // In the story, a match is decided as soon as one side is destroyed, and the time until
        // the result appears doesn't count. A tournament goes on with further opponents, so its
        // time is taken after the loop.
        if (_record.seconds == 0 && !_cup && !(GetPlayer().IsAlive() && GetBot().IsAlive()))
            _record.seconds = float(_seconds);
    }
    // The last turn has no following turn that would record its damage.
    NoteLosses();
    if (_cup)
        _record.seconds = float(_seconds);
    // A match that was stopped by LongestMatch isn't over and so counts as not won, whatever the
    // last result says.
    _record.isWon = IsOver() && LevelManager::Instance().LastLevelResultType == ResultScreenType::Win;
    _record.healthLeft = float(GetPlayer().GetHealthPoints()) / float(_record.playerHealth);
    return _record;
}

// Looked up anew at each call, so that a tank added to the team during the match is used at once.
// The team must not be empty.
Tank& Match::GetPlayer() const {
    return *_match->firstTeamTanks.back();
}

// Returns the opponent that the player has to destroy next.
Tank& Match::GetBot() const {
    // If all opponents are destroyed, returns the last one, so that callers can still read its
    // health.
    const Team& bots = _match->secondTeamTanks;
    const auto bot = std::ranges::find_if(bots, &Tank::IsAlive);
    return bot == bots.end() ? *bots.back() : **bot;
}

void Match::PreparePlayer() {
    ProgressManager& progress = ProgressManager::Instance();
    progress.SetBattleCount(int(std::lround(At(Players, _level, &Player::battles))));
    if (!_cup)
        return PrepareTank(_options.tank, At(Players, _level, &Player::tankLevel),
                           At(Players, _level, &Player::weaponLevel),
                           At(Players, _level, &Player::bigShotLevel));
    // A tournament gives one weapon level for each tank, which also serves as the level of its big
    // shot.
    for (const Cup::Tank& tank : _cup->tanks)
        PrepareTank(tank.type, tank.level, tank.weaponLevel, tank.weaponLevel);
}

void Match::PrepareTank(TankType tank, double tankLevel, double weaponLevel, double bigShotLevel) {
    ProgressManager& progress = ProgressManager::Instance();
    progress.SetTankInfo(tank, DrawLevel(tankLevel), 0);
    // The level is drawn for each weapon separately, so weapons of one tank can differ by a level.
    for (const WeaponType weapon : ContentManager::Instance().WeaponTypesForTankType(tank))
        progress.SetWeaponInfo(weapon, DrawLevel(weapon == WeaponType::BigShot ? bigShotLevel : weaponLevel),
                               0);
}

// Adds --ahead to an average level, and rounds it at random: for 2.3, three of ten players have level 3.
int Match::DrawLevel(double level) {
    // The conversion cuts off the fraction: 2.3 with a draw of 0.5 gives 2, with 0.75 it gives 3.
    // A whole number stays as it is, because a draw is below 1.
    return int(level + _options.ahead + Draw());
}

// Keeps both tanks alive. Wish later calculates how the match would have ended with any other health.
void Match::MakeImmortal() {
    // Has to happen before the first call of NoteLosses, which would otherwise record the jump in
    // health as negative damage.
    GetPlayer().hpMultiplier = 1000;
    GetPlayer().InitializeTank();
    GetBot().maxHealthAiStoryMode = 100000;
    GetBot().InitializeTank();
}

void Match::Advance(double seconds) {
    // With --pace, a step of 0.1 seconds becomes 6 frames of a sixtieth of a second. The time
    // added to _seconds is the same either way.
    const int frames = _options.isPace ? FinerFrames : 1;
    for (int i = 0; i < frames; ++i)
        _game.loop.Advance(seconds / frames);
    _seconds += seconds;
}

// Besides the result screen, some modes end earlier: a tournament at PreFinish, --wish once all
// recorded turns are full, and --pace in the story as soon as the match is decided.
bool Match::IsOver() const {
    if (_cup && _match->GetCurrentLevelState() == LevelState::PreFinish)
        return true;
    return GameManager::Instance().GetCurrentGameState() == GameState::Result ||
           (_options.isWish && _record.turnCount >= MostTurns) || (_options.isPace && _record.seconds > 0);
}

void Match::BeginTurn(LevelState state) {
    NoteLosses();
    _hasFired = false;
    _wasBotHurt = false;
    // The flag for the player is cleared only when the bot's turn begins. Damage that goes on into
    // the player's next turn thus belongs to the same hit, and botHits is compared with the number
    // of the bot's turns.
    if (state == LevelState::SecondTeamTargeting) {
        ++_record.botShots;
        _wasPlayerHurt = false;
    }
}

void Match::NoteLosses() {
    const int player = GetPlayer().GetHealthPoints(), bot = GetBot().GetHealthPoints();
    // The first call only stores the health to compare with. Each later one closes the turn that
    // has just ended: if the player had 300 points and now has 220, toPlayer is 80. Regained
    // health gives a negative number.
    if (_hasBegun && _record.turnCount < MostTurns) {
        _record.turns[_record.turnCount].toPlayer = short(_playerHealth - player);
        _record.turns[_record.turnCount].toBot = short(_botHealth - bot);
        ++_record.turnCount;
    }
    _hasBegun = true;
    _playerHealth = player;
    _botHealth = bot;
}

void Match::NoteHit(const AchivementInfo& hit) {
    // Hits without damage and those on the shooter's own tank don't count.
    if (hit.damageHealthPoints <= 0 || hit.damageInfo.ownerTank.Get() == hit.damagedTank.Get())
        return;
    // The exchange sets the flag and returns its old value, so a shot with five projectiles that
    // all hit adds 1, not 5.
    if (hit.damagedTank.Get() == &GetPlayer())
        _record.botHits += !std::exchange(_wasPlayerHurt, true);
    else
        _record.hits += !std::exchange(_wasBotHurt, true);
}

void Match::TakeTurn() {
    // Set even if no shot follows, so that Play doesn't start the same turn again.
    _hasFired = true;
    if (_options.isPace)
        ChooseAnyWeapon();
    else if (_cup)
        ChooseHarmfulWeapon();
    // One half of the time for aiming passes before the tank moves and the other half before it
    // fires. The turn can end during both, so each later action asks CanAct again.
    Wait(AimSeconds / 2);
    if (!_cup) {
        FetchCrate();
        LoadFromCrate();
    }
    if (Draw() < DriveChance)
        Drive(Draw() < 0.5 ? MovingState::MoveRight : MovingState::MoveLeft);
    std::optional<float> angle = FindAngle();
    // Without a possible aim, drives towards the opponent up to twice. If that doesn't help, the
    // player fires nevertheless, and GetAim gets an empty angle.
    for (int tries = 0; tries < 2 && !angle && CanAct(); ++tries) {
        Drive(Hand(GetPlayer(), GetBot()).IsOpponentRight() ? MovingState::MoveRight : MovingState::MoveLeft);
        angle = FindAngle();
    }
    Wait(AimSeconds / 2);
    if (!CanAct())
        return;
    // The miss is normally distributed around 0, so about two of three shots miss by less than the
    // deviation given here. GetMissFactor gets the number of earlier shots, because the counter is
    // raised only afterwards.
    const double factor = _options.miss * Hand::GetMissFactor(_record.shots);
    const double miss = std::normal_distribution<>(0, factor * At(Players, _level, &Player::miss))(_random);
    ++_record.shots;
    Fire(angle, float(miss));
    // Play waits for this method to return, so the game has to be advanced here while the
    // projectiles fly.
    while (_match->IsShooting() && !IsOver()) {
        TapOverBot();
        Advance(StepSeconds);
    }
}

// Loads a random weapon into the player's tank, because the duration of a shot depends on the weapon.
void Match::ChooseAnyWeapon() {
    // A draw is below 1, so the index stays in range: with 4 weapons, 0.99 gives 3. If the bar is
    // empty, the loaded weapon stays.
    const std::vector<WeaponBarInfo>& bar = GetPlayer().availableWeapons;
    if (!bar.empty())
        GetPlayer().ChangeWeapon(
            CharacterManager::Instance().WeaponByType(bar[std::size_t(Draw() * double(bar.size()))].type));
}

// Loads a weapon that was in a crate, if the player has one.
void Match::LoadFromCrate() {
    const std::vector<WeaponBarInfo>& bar = GetPlayer().availableWeapons;
    const auto weapon = std::ranges::find_if(bar, [&](const WeaponBarInfo& entry) {
        return std::ranges::count(GetPlayer().newWeaponTypes, entry.type) > 0;
    });
    // The turn may have ended on the way to the crate.
    if (weapon != bar.end() && CanAct())
        GetPlayer().ChangeWeapon(CharacterManager::Instance().WeaponByType(weapon->type));
}

// If the loaded weapon does no damage, loads another one, because tournaments let players choose.
void Match::ChooseHarmfulWeapon() {
    constexpr std::array Harmless = {WeaponType::RepairZone, WeaponType::SmokeScreen,
                                     WeaponType::DefensiveProtocol, WeaponType::ShieldBarrier};
    // The limit ends the search if the tank has nothing but harmless weapons. If half of them are
    // harmless, ten draws in a row fail only once in about a thousand cases.
    for (int tries = 0;
         tries < 10 && std::ranges::count(Harmless, GetPlayer().weapons.front()->weaponType) > 0; ++tries)
        ChooseAnyWeapon();
}

bool Match::CanAct() const {
    return _match->GetCurrentLevelState() == LevelState::FirstTeamTargeting && GetPlayer().IsAlive();
}

void Match::Wait(double seconds) {
    // Stops early when the turn ends, and can last up to one step longer than asked.
    for (double end = _seconds + seconds; _seconds < end && CanAct();)
        Advance(StepSeconds);
}

void Match::Drive(MovingState direction) {
    if (!CanAct())
        return;
    GetPlayer().SetMovingState(direction);
    // Drives for 0.5 to 1.5 seconds.
    Wait(0.5 + Draw());
    Brake();
}

// Waits up to 2 seconds for the tank to stand, because an aim found while it still rolls would be
// for another place.
void Match::Brake() {
    if (GetPlayer().GetMovingState() != MovingState::None)
        GetPlayer().SetMovingState(MovingState::Braking);
    for (int i = 0; i < 20 && GetPlayer().GetMovingState() != MovingState::None; ++i)
        Wait(StepSeconds);
}

// Drives to the nearest crate if the fuel is enough for that.
void Match::FetchCrate() {
    const TankEngine& engine = GetPlayer().GetEngine();
    const float left = engine.GetPossibleRouteLeftDestination();
    const float right = engine.GetPossibleRouteRightDestination();
    Ref<BonusBox> nearest;
    // Starts with the longer reach, so that any crate within reach can be nearer. With 300 to the
    // left and 500 to the right, a crate at -400 is skipped, one at 450 is taken, and one at -200
    // then replaces it.
    float way = std::max(left, right);
    for (const Ref<BonusBox>& box : BonusManager::Instance().bonusBoxes) {
        if (!box)
            continue;
        const float there =
            box->GetTransform().GetWorldPosition().x - GetPlayer().GetTransform().GetWorldPosition().x;
        if (there > -left && there < right && std::abs(there) < std::abs(way)) {
            nearest = box;
            way = there;
        }
    }
    if (!nearest || !CanAct())
        return;
    GetPlayer().SetMovingState(way > 0 ? MovingState::MoveRight : MovingState::MoveLeft);
    // Drives for at most 6 seconds, and stops earlier when the reference to the crate becomes
    // empty.
    for (int i = 0; i < 60 && nearest && CanAct(); ++i)
        Wait(StepSeconds);
    Brake();
}

std::optional<float> Match::FindAngle() const {
    return CanAct() ? Hand(GetPlayer(), GetBot()).FindAngle() : std::nullopt;
}

void Match::Fire(std::optional<float> angle, float miss) {
    Tank& tank = GetPlayer();
    const Hand::Aim aim = Hand(tank, GetBot()).GetAim(angle, miss);
    // Power and angle must be set before the match is told to fire.
    tank.AngleOnChange(aim.power, aim.angle);
    tank.SetReadyForShot(true);
    _match->Fire();
}

// Taps when a projectile is above the opponent, for weapons that need a tap.
void Match::TapOverBot() {
    // Returns after the first projectile within 400 to either side, so there is at most one tap in
    // a step.
    for (const Ref<WeaponGeneral>& weapon : _match->GetWeapons())
        if (weapon && std::abs(weapon->GetPosition().x - GetBot().GetCenterPoint().x) < 400)
            return _match->OnDownTap();
}

}
