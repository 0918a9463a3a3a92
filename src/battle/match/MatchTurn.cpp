#include "battle/match/MatchTurn.h"

#include "battle/BattleWindow.h"
#include "battle/bots/AI.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Random.h"
#include "foundation/CustomDebug.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/CharacterManager.h"
#include "progress/ProgressManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

namespace {

void ShowFuel(const Tank& tank, bool isScaleBar) {
    if (BattleWindow* window = BattleWindow::Find())
        window->UpdateFuelProgresBarVolume(tank, isScaleBar);
}

}

// Notes whether a new session begins: with the first match that starts at least an hour after the last
// session began. The hours are counted as on a clock, so 24 hours count as none.
void MatchTurn::BeginMatch() {
    ProgressManager& progress = ProgressManager::Instance();
    const DateTime now = DateTime::Now();
    const double hours = std::floor((now - progress.LastSession) / 3600);
    _isFirstMatchBySession = std::fmod(hours, 24) > 0;
    if (_isFirstMatchBySession)
        progress.LastSession = now;
}

void MatchTurn::SetTankLayers(const Team& acting) const {
    for (const Ref<Tank>& tank : _level.tanks)
        tank->ChangeTankLayer(Layer("Tank"));
    for (const Ref<Tank>& tank : acting)
        tank->ChangeTankLayer(Layer("CurrentTank"));
}

void MatchTurn::MercifulBotsMiss(const Team& team) const {
    for (const Ref<Tank>& tank : team)
        if (tank && tank->GetAI() && MustMiss(*tank))
            tank->GetAI()->IsMustMiss = true;
}

// Whether a bot begins to miss on purpose: always in the first match of a session, and in the two battles
// after the tutorial when the player's tank is badly damaged or has less health than the bot's.
bool MatchTurn::MustMiss(const Tank& bot) const {
    if (_isFirstMatchBySession)
        return true;
    const Tank* player = _level.GetPlayerTank();
    const int battles = ProgressManager::Instance().GetBattleCount();
    if (!player || battles < 1 || battles > 2)
        return false;
    return player->GetHealthPoints() <=
               _level.minPlayerHPBeforeAINotMiss * float(player->GetMaxHealthPoints()) ||
           player->GetHealthPoints() < bot.GetHealthPoints();
}

void MatchTurn::TakeWeapon(const Team& team) const {
    for (const Ref<Tank>& tank : team)
        if (tank)
            tank->ChangeWeapon(ChooseWeapon(*tank));
}

const WeaponGeneral* MatchTurn::ChooseWeapon(const Tank& tank) const {
    const std::vector<WeaponBarInfo> weapons =
        tank.GetAI() ? tank.GetAI()->AvailableWeapons() : tank.availableWeapons;
    const CharacterManager& characters = CharacterManager::Instance();
    if (weapons.empty()) {
        if (_level.levelType != LevelType::LevelTutorial)
            CustomDebug::LogWarning("Weapon list is NULL or empty");
        return characters.WeaponByType(WeaponType::BigShot);
    }
    auto chosen = weapons.begin();
    if (tank.GetAI() && tank.GetAI()->IsMustMiss) {
        chosen = std::ranges::find(weapons, false, &WeaponBarInfo::isRare);
        if (chosen == weapons.end())
            chosen = weapons.begin() + Random::Range(0, int(weapons.size()));
    }
    const WeaponGeneral* weapon = characters.WeaponByType(chosen->type);
    if (!weapon)
        CustomDebug::LogWarning("WEAPON IS NULL");
    return weapon;
}

void MatchTurn::IncreaseTanksFuelVoulume(const Team& team) const {
    for (const Ref<Tank>& tank : team)
        if (tank && tank.Get() == _level.GetPlayerTank())
            _level.Run(IncreaseFuel(tank));
        else if (tank)
            tank->GetEngine().IncreaseGasTankVolumeForPercent(_level.gasTankVolumeIncreasePercent, true);
}

// Refills the player's fuel bit by bit. If the player starts to drive meanwhile, all of the fuel is back at
// once.
Task<> MatchTurn::IncreaseFuel(Ref<Tank> tank) const {
    const TankEngine& engine = tank->GetEngine();
    const float missing = engine.GetMaxGasTankVolume() - engine.gasTankVolume;
    if (missing <= 0)
        co_return ShowFuel(*tank, false);
    co_await Seconds(0.5);
    const int steps = _level.numberOfFuelUpdate;
    for (int i = 0; i < steps && tank; ++i) {
        const bool isMoving = tank->GetMovingState() != MovingState::None;
        tank->GetEngine().IncreaseGasTankVolumeForPercent(missing / float(steps), isMoving);
        if (isMoving)
            break;
        ShowFuel(*tank, false);
        co_await Seconds(_level.fuelInreaseTime / float(steps));
    }
    if (tank)
        ShowFuel(*tank, true);
}

}
