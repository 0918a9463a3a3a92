/*
 * A command line tool that fires weapons in a debug match and either draws a sheet of pictures or
 * prints a table of damage. Run reads the options, opens the window and the game, and calls Draw
 * or Sweep for each weapon and level. Both use Shot, which builds a new match, fires, and moves
 * the game on in fixed steps while it listens to the events of Level. The same seed gives the same
 * match, so Draw can fire a shot once to learn its times, and again to take pictures at them.
 */
#include "battle/AchivementInfo.h"
#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/VisualDamageForSettings.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "devtools/DebugMatch.h"
#include "engine/core/Angle.h"
#include "engine/core/Random.h"
#include "engine/Game.h"
#include "engine/physics/Physics.h"
#include "engine/render/Window.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "tools/Folders.h"
#include "tools/Tool.h"

#include <algorithm>
#include <cmath>
#include <cstdio>

using namespace GameFlow;

namespace {

constexpr const char* Help =
    R"(Fires weapons in a match and draws several moments of each shot: shots a.png BigShot Bazooka
    --level 3    draws only this level (default: the levels 1, 3 and 6, a row for each)
    --angle 60   the angle of the shot in degrees (default: 45)
    --miss -300  the distance from the opponent to the target, in units; negative is in front of the opponent
    --width 2600 the width of the pictures, in units
    --hills 250  the height of the hills (default: 0, which is a flat ground)
    --wind 400   the wind to the right in units a second (default: 0; in the game at most 400)
    --flight 1   draws the flight, and not the explosion
    --slow 2     shows twice as much time after the first explosion
    --muzzle 1   shows the tank that fires
    --tank Maco  the tank that fires (default: Abrams)
    --reach 1    shows how far each explosion reaches, and up to where it does its full damage
    --sweep 1    fires each weapon with many aims, and prints the damage of each shot
    --trace 1    prints the positions of all projectiles, and their hits
)";

struct Options {
    std::string picture;
    std::vector<WeaponType> weapons;
    std::vector<int> levels = {1, 3, 6};
    float angle = 45;
    float miss = 0;
    float width = 2600;
    float hills = 0;
    float wind = 0;
    float slow = 1;
    std::uint64_t luck = 1;  ///< The seed of the match. With the option --sweep, each shot has another seed.
    TankType tank = TankType::Abrams;
    bool isFlightShown = false;
    bool isMuzzleSeen = false;
    bool isReachShown = false;
    bool isTraced = false;
    bool isSweep = false;
};

// Words without dashes are the picture if they end with ".png", and names of weapons otherwise. If
// an option is given twice, the last one counts. A level replaces the whole default list and isn't
// added to it.
Options ReadOptions(const Words& words) {
    Options options;
    for (std::size_t i = 0; i < words.size(); ++i) {
        const std::string& word = words[i];
        if (word == "--level")
            options.levels = {ReadValue<int>(words, i)};
        else if (word == "--angle")
            options.angle = ReadValue<float>(words, i);
        else if (word == "--miss")
            options.miss = ReadValue<float>(words, i);
        else if (word == "--width")
            options.width = ReadValue<float>(words, i);
        else if (word == "--hills")
            options.hills = ReadValue<float>(words, i);
        else if (word == "--wind")
            options.wind = ReadValue<float>(words, i);
        else if (word == "--flight")
            options.isFlightShown = ReadValue<int>(words, i) != 0;
        else if (word == "--slow")
            options.slow = ReadValue<float>(words, i);
        else if (word == "--muzzle")
            options.isMuzzleSeen = ReadValue<int>(words, i) != 0;
        else if (word == "--tank")
            options.tank = ReadValue<TankType>(words, i);
        else if (word == "--reach")
            options.isReachShown = ReadValue<int>(words, i) != 0;
        else if (word == "--sweep")
            options.isSweep = ReadValue<int>(words, i) != 0;
        else if (word == "--trace")
            options.isTraced = ReadValue<int>(words, i) != 0;
        else if (word.starts_with("--"))
            throw WrongWords();
        else if (word.ends_with(".png"))
            options.picture = word;
        else
            options.weapons.push_back(ToValue<WeaponType>(word));
    }
    return options;
}

// Length of a step in seconds. Draw, PlayUntil and the printed times are exact only to this step.
constexpr double Frame = 0.02;
constexpr int CellWidth = 312;
constexpr int CellHeight = 190;
// Seconds after the first explosion, multiplied by --slow. They must rise, because a shot can only
// be played forwards. Five moments and the picture of the flight make six columns, so a sheet is
// 1872 wide.
constexpr double AfterBlast[] = {0.04, 0.3, 0.7, 1.3, 2.2};
// Pictures for each weapon: normally one of the flight, and one for each moment after the explosion.
constexpr int Columns = 1 + int(std::size(AfterBlast));

/// Fires a weapon at a tank, and plays the shot until a given moment or to its end.
class Shot {
public:
    // Adds handlers under its own address, which the destructor removes. They hold this object, so
    // it must stay where it is while it listens. A hit counts as a blast at the centre of the
    // opponent, so weapons that hit without exploding also get a time.
    Shot(Game& game, const Options& options, WeaponType weapon, int level)
        : _game(game), _options(options), _weapon(weapon), _level(level) {
        Level::OnExplode.Add(this, [this](const DamageInfo& blast) {
            Note(blast.position);
            if (_options.isReachShown)
                ShowReach(blast);
        });
        Level::OnApplyHit.Add(this, [this](const AchivementInfo& hit) {
            Note(GetEnemy().GetCenterPoint());
            if (_options.isTraced)
                std::printf("%.2f hit %d\n", _time, hit.damageHealthPoints);
        });
    }
    ~Shot() {
        Level::OnExplode.RemoveAll(this);
        Level::OnApplyHit.RemoveAll(this);
    }

    // The seed comes before Prepare, so that the building of the match is repeatable too. The tank
    // may be taken only after Prepare, which replaces the whole match.
    void Fire() {
        Random::Seed(_options.luck);
        Prepare();
        Tank& tank = *GetMatch().firstTeamTanks.front();
        tank.ChangeWeapon(CharacterManager::Instance().WeaponByType(_weapon), _level);
        // The opponent stands to the right, so a negative miss puts the target in front of it.
        const Vec2 way =
            (GetEnemy().GetTransform().GetWorldPosition() - tank.GetWeaponSpawnPoint()).GetFlat() +
            Vec2{_options.miss, 0};
        const float slope = std::tan(ToRadians(_options.angle));
        // How far the target lies below the straight line of the barrel, which is how far gravity
        // must pull the projectile on its way. The speed follows from that fall: for a level
        // target 4500 away at 45 degrees, the fall is 4500 and the speed is the root of 4500 times
        // the gravity. The minimum of 1 keeps the root and the division defined when the target
        // lies on this line or above it.
        const float height = std::max(way.x * slope - way.y, 1.0f);
        const float speed = way.x * std::sqrt(1 + slope * slope) * std::sqrt(Physics::Gravity / (2 * height));
        tank.AngleOnChange(speed / (tank.weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE),
                           _options.angle);
        tank.SetReadyForShot(true);
        GetMatch().Fire();
        _time = 0;
        // Taken before the first step, so GetDamage compares with the health before the hit.
        _health = GetEnemy().GetHealthPoints();
    }

    /// Plays until a moment of the shot, and draws only that moment.
    void PlayUntil(double time) {
        while (_time < time)
            Step(_time + Frame >= time);
    }

    /// Plays until the shot is over, but at most for a minute.
    void PlayToEnd() {
        // The limit of a minute ends shots whose projectiles never come to rest.
        while (GetMatch().IsShooting() && _time < 60)
            Step(false);
    }

    double GetTime() const { return _time; }
    // Negative if nothing has exploded or hit so far.
    double GetFirstBlast() const { return _firstBlast; }
    int GetDamage() const { return _health - GetEnemy().GetHealthPoints(); }

private:
    static Level& GetMatch() { return *LevelManager::Instance().GetLevel(); }
    static Tank& GetEnemy() { return *GetMatch().secondTeamTanks.front(); }

    // The positions of both tanks. Behind the opponent there is room for projectiles that roll on.
    static constexpr float Places[] = {-3000, 1500};

    // The sine is 0 at the opponent, so the ground there stays at 2000 for any height of the
    // hills. With hills of 250, the tank that fires stands at about 1897.
    float GetGround(float x) const { return 2000 + _options.hills * std::sin((x - Places[1]) / 500); }

    // Sets the camera again before each step, with its own following turned off and its limits so
    // wide that they don't hold it back. The steps that are not drawn only advance the loop, which
    // saves the drawing.
    void Step(bool isDrawn) {
        CameraController& camera = CameraController::Instance();
        GetMatch().cameraFollow = false;
        camera.SetStartCameraSettings(
            {.minScale = 1, .minY = -1e5f, .maxY = 1e5f, .minX = -1e5f, .maxX = 1e5f});
        camera.StopTweens();
        camera.ForceSetCameraZoom(480 / _options.width);
        camera.SetPosition(GetPlace());
        if (isDrawn)
            _game.Advance(Frame);
        else
            _game.loop.Advance(Frame);
        _time += Frame;
        if (_options.isTraced)
            Trace();
    }

    // Replaces the match by a new one, runs it until the first team may aim, and then shapes the
    // ground and places the tanks. The ground comes before the tanks, because their heights follow
    // from it.
    void Prepare() {
        DebugMatch::End();
        _game.loop.Advance(Frame);
        DebugMatch::Start(LevelType::OneVsOneLevel, _options.tank, TankType::AbramsEnemy);
        GameManager::Instance().SetCurrentGameState(GameState::Game);
        _game.loop.Advance(0);
        while (GetMatch().GetCurrentLevelState() != LevelState::FirstTeamTargeting)
            _game.loop.Advance(0.1);
        TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
        // Works on a copy, which UpdateTerrain then applies.
        std::vector<Vec2> points = ground.startTerrainPoints;
        // Changes only the points from 1 to the surface count. The first point and those after the
        // surface keep their places, so the list must be longer than the count.
        for (int i = 1; i <= ground.GetSurfaceCount(); ++i)
            points[std::size_t(i)].y = GetGround(points[std::size_t(i)].x);
        TerrainManager::Instance().UpdateTerrain(points);
        for (std::size_t i = 0; i < 2; ++i) {
            Transform& tank = GetMatch().tanks[i]->GetTransform();
            tank.SetPosition({Places[i], GetGround(Places[i]) + 10, 0});
            // Body undoes this rotation, so the tank stands upright.
            tank.SetWorldRotation(180);
        }
        GetMatch().windVelocity = _options.wind;
        _game.loop.Advance(Frame);  // Tells the physics engine where the tanks are now.
    }

    // Keeps only the first event. The handlers already listen while Prepare runs the match, and
    // IsShooting leaves out whatever happens there.
    void Note(const Vec3& place) {
        if (_firstBlast < 0 && GetMatch().IsShooting()) {
            _firstBlast = _time;
            _blast = place;
        }
    }

    // Walks away from the centre in steps of 10 until the force falls below 1, so the inner circle
    // is up to 10 units too wide. If the full force ends at 35, the loop stops at 40.
    void ShowReach(const DamageInfo& blast) const {
        float full = 0;
        while (full < blast.radius &&
               WeaponDamage::AddExplodeForce(blast.position + Vec3{full, 0, 0}, blast) >= 1)
            full += 10;
        const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
        Instantiate(_game.templates.Get("DamageCircles"), *ground.effectsRoot, blast.position)
            .Find<VisualDamageForSettings>()
            ->SetDamageCircles(blast.radius, full);
    }

    void Trace() const {
        // The list may hold references to projectiles that are gone, and these are skipped.
        for (const Ref<WeaponGeneral>& weapon : GetMatch().GetWeapons())
            if (weapon)
                std::printf("%.2f %s %d at %.0f %.0f, %.0f degrees\n", _time,
                            std::string(weapon->GetType().GetName()).c_str(), weapon->DivideNumber,
                            weapon->GetPosition().x, weapon->GetPosition().y, weapon->GetWeaponAngle());
    }

    // Returns the position that the picture shows: first that of the projectile, and then that of its effect.
    Vec2 GetPlace() const {
        if (_options.isMuzzleSeen)
            return GetMatch().firstTeamTanks.front()->GetWeaponSpawnPoint().GetFlat();
        // Halfway between the blast and the opponent, so that both are in the picture if they are
        // near enough. With a width of 2600, the middle of the picture is 442 above the level
        // ground, which leaves most of the room for the explosion.
        if (_firstBlast >= 0)
            return Vec2{(_blast.x + GetEnemy().GetTransform().GetWorldPosition().x) / 2,
                        2000 + _options.width * 0.17f};
        // Takes the first projectile that the camera may follow. If there is none, the camera
        // stays where it is.
        for (const Ref<WeaponGeneral>& weapon : GetMatch().GetWeapons())
            if (weapon && !weapon->mustNotCameraFollow)
                return weapon->GetPosition().GetFlat();
        return CameraController::Instance().GetPosition();
    }

    Game& _game;
    // Only a reference, so the options must outlive the shot and stay unchanged while it runs.
    const Options& _options;
    WeaponType _weapon;
    int _level;
    double _time = 0;
    double _firstBlast = -1;
    Vec3 _blast;
    int _health = 0;
};

// The aims that the option --sweep tries. Players who know a weapon aim short or far, flat or high.
constexpr float Angles[] = {20, 45, 70};
constexpr float Misses[] = {-1200, -800, -400, -150, 0, 150, 500, 1000};

// The widths must fit those in Sweep: 18 for the name, a space and one digit for the level make
// 20, and each damage takes 5. The eight distances of an angle therefore fill 40.
void DescribeSweep() {
    std::printf("Damage for each angle, and each distance from the opponent to the target:\n%-20s", "");
    for (const float angle : Angles)
        std::printf("%-*s |", int(5 * std::size(Misses)), (std::to_string(int(angle)) + " degrees").c_str());
    std::printf("\n%-20s", "");
    for (std::size_t i = 0; i < std::size(Angles); ++i) {
        for (const float miss : Misses)
            std::printf("%5.0f", miss);
        std::printf(" |");
    }
    std::puts("");
}

// Takes the options by value, because it changes them for each shot. Every weapon and level starts
// from the same copy, so the same aim gets the same seed for all of them and the rows can be
// compared.
void Sweep(Game& game, Options options, WeaponType weapon, int level) {
    std::printf("%-18s %d", std::string(NameOf(weapon)).c_str(), level);
    int sum = 0;
    for (const float angle : Angles) {
        options.angle = angle;
        for (const float miss : Misses) {
            options.miss = miss;
            ++options.luck;
            Shot shot(game, options, weapon, level);
            shot.Fire();
            shot.PlayToEnd();
            std::printf("%5d", shot.GetDamage());
            sum += shot.GetDamage();
        }
        std::printf(" |");
    }
    // 24 is three angles times eight distances, and must change together with Angles and Misses.
    std::printf(" %.1f on average\n", sum / 24.0);
    // Shows each row as soon as it is done, even if the output goes to a file or a pipe.
    std::fflush(stdout);
}

// Draws the projectile in flight and its explosion at several moments. With --flight, only the flight.
void Draw(Game& game, const Options& options, WeaponType weapon, int level, const engine::Window& window,
          Pixels& sheet, int top) {
    // Played without drawing, to learn when the first explosion comes and when the shot ends.
    Shot first(game, options, weapon, level);
    first.Fire();
    first.PlayToEnd();
    std::printf("%-18s %d %3d damage, first explosion after %.1f s, end after %.1f s\n",
                std::string(NameOf(weapon)).c_str(), level, first.GetDamage(), first.GetFirstBlast(),
                first.GetTime());
    if (options.picture.empty())
        return;
    Shot second(game, options, weapon, level);
    second.Fire();
    // A shot that never explodes or hits is shown over its whole length.
    const double flight = first.GetFirstBlast() < 0 ? first.GetTime() : first.GetFirstBlast();
    // With the tank that fires in view, the moments count from the firing and not from the
    // explosion.
    const double blast = options.isMuzzleSeen ? 0 : flight;
    for (int i = 0; i < Columns; ++i) {
        // With --flight, a flight of 3 seconds is shown at 0.25, 0.75 and so on up to 2.75.
        // Otherwise an explosion after 2 seconds gives pictures at 1.2, 2.04, 2.3, 2.7, 3.3 and
        // 4.2.
        second.PlayUntil(options.isFlightShown ? flight * (i + 0.5) / Columns
                         : i == 0              ? blast * 0.6
                                               : blast + AfterBlast[i - 1] * options.slow);
        sheet.Paste(window.Capture(), i * CellWidth, top);
    }
}

int Run(const Words& words) {
    const Options options = ReadOptions(words);
    if (options.weapons.empty())
        throw WrongWords();
    // Comes before the game, which needs the size of the window in pixels.
    engine::Window window("Shots", CellWidth, CellHeight);
    Game game(ContentFolder, AtlasFolder, FontFolder, {window.GetPixelSize(), {}});
    const int rows = int(options.weapons.size() * options.levels.size());
    Pixels sheet{CellWidth * Columns, CellHeight * rows, {}};
    // Four bytes for each pixel. The cast comes first, so the product is computed in std::size_t
    // and can't overflow an int.
    sheet.data.resize(std::size_t(sheet.width) * sheet.height * 4);

    int top = 0;
    if (options.isSweep)
        DescribeSweep();
    for (const WeaponType weapon : options.weapons)
        for (const int level : options.levels) {
            if (options.isSweep)
                Sweep(game, options, weapon, level);
            else
                Draw(game, options, weapon, level, window, sheet, top);
            // Each pair of a weapon and a level has its own row, in the order of the command line.
            top += CellHeight;
        }
    if (!options.picture.empty() && !options.isSweep)
        sheet.Save(options.picture);
    return 0;
}

}

int main(int count, char* arguments[]) {
    return RunTool(count, arguments, Help, Run);
}
