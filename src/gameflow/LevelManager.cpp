/*
 * Swaps the match and the garage as the state of the game changes. The menus fill in the public
 * fields, then CreateLevel picks the template for currentLevelType and raises OnRestartLevel.
 * ShowBackground does the reverse: it destroys the match, brings back the garage and forgets the
 * weapons. The list of weapons is filled at its first use and emptied when the state Game ends, so
 * each match starts with current levels.
 */
#include "gameflow/LevelManager.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/Saved.h"
#include "foundation/Scheduler.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "online/AccountManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(LevelManager)

void LevelManager::OnEnable() {
    Listen(GameManager::OnGameStateChanged, &LevelManager::GameManager_OnGameStateChanged);
}

void LevelManager::OnDestroy() {
    // The delayed restart in StartTutorial uses this object, so it must not run after its
    // destruction.
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

// An existing match goes on. Only the tutorial is created anew, since it starts again after a defeat.
void LevelManager::CreateLevel() {
    if (currentLevelType == LevelType::LevelTutorial)
        DestroyLevel();
    // DestroyLevel leaves _level set but marks it as leaving, so a new match can be created in the
    // same frame. Without the mark, the old one would be taken for a running match. If no template
    // has the chosen type, _level stays null, yet OnRestartLevel is still raised.
    if (!_level || _isLevelLeaving) {
        _level = nullptr;
        _isLevelLeaving = false;
        for (const Template<Level>& level : levelTemplates)
            if (level->levelType == currentLevelType)
                _level = Instantiate(*level, GetOwner());
    }
    OnRestartLevel();
}

// After a defeat, the match starts again while the curtain covers the screen.
void LevelManager::StartTutorial() {
    GameManager& game = GameManager::Instance();
    currentLevelType = LevelType::LevelTutorial;
    // At the first start, the change of the state leads to the creation of the match. After a
    // defeat the state may still be Versus, and setting it again would raise no event, so the code
    // below creates the match itself.
    if (game.GetCurrentGameState() != GameState::Versus)
        return game.SetCurrentGameState(GameState::Versus);
    constexpr float SecondsUntilCovered = 0.2;
    GUIManager::SwitchAnimation();
    Scheduler::Instance().CallMethodWithDelay(
        this,
        [this] {
            HideBackground();
            CreateLevel();
        },
        SecondsUntilCovered);
}

const TournamentInfo& LevelManager::GetTournament(int number) const {
    const auto found = std::ranges::find(tournamentInfo, number, &TournamentInfo::number);
    // Falls back to the first tournament, so the list must not be empty.
    return found == tournamentInfo.end() ? tournamentInfo.front() : *found;
}

void LevelManager::ResetTournaments(int number) {
    ProgressManager& progress = ProgressManager::Instance();
    // An unknown number is ignored. The fallback of GetTournament would reset the first tournament
    // instead.
    if (std::ranges::find(tournamentInfo, number, &TournamentInfo::number) == tournamentInfo.end())
        return;
    progress.SetLastDateTournament({}, number);
    progress.ClearUsedTank(number);
}

TankType LevelManager::GetCurrentTankType() const {
    const ContentManager& content = ContentManager::Instance();
    // The first tank is the default while nothing is saved. It is read in each call, so the
    // catalogue must never be empty. GetChosenTank has the last word on the saved type.
    return content.GetChosenTank(Saved(CURRENT_TANK_TYPE_KEY, content.allTanks.front()->type).Get());
}

void LevelManager::SetCurrentTankType(TankType type) {
    CustomPlayerPrefs::SetEnumValue(CURRENT_TANK_TYPE_KEY, type);
}

const std::vector<AccountInfoWeapon>& LevelManager::GetWeaponInfos() {
    // Both the function and the list it returns may be missing. Callers get a reference to the
    // list itself, whose contents SetWeaponInfos replaces.
    if (const auto* debugWeapons = FindDebugWeapons ? FindDebugWeapons() : nullptr)
        return *debugWeapons;
    // An empty list means that it hasn't been read yet, which is why SetWeaponInfos({}) is enough
    // to have it read anew.
    if (_weaponInfos.empty()) {
        const ProgressManager& progress = ProgressManager::Instance();
        const auto& account = AccountManager::Instance().GetUser().weapons;
        for (const WeaponType type : progress.GetOpenedWeapons()) {
            AccountInfoWeapon& weapon = _weaponInfos.emplace_back();
            weapon.type = type;
            // The level from the progress holds unless the account lists the same weapon. With
            // level 3 in the progress and 5 in the account, the result is 5; if the account
            // doesn't list it, it stays 3.
            weapon.level = progress.GetWeaponLevel(type);
            if (!account)
                continue;
            const auto listed = std::ranges::find(*account, type, &AccountInfoWeapon::type);
            if (listed != account->end())
                weapon.level = listed->level;
        }
    }
    return _weaponInfos;
}

void LevelManager::SetWeaponInfos(std::vector<AccountInfoWeapon> weapons) {
    auto* debugWeapons = FindDebugWeapons ? FindDebugWeapons() : nullptr;
    (debugWeapons ? *debugWeapons : _weaponInfos) = std::move(weapons);
}

std::vector<WeaponType> LevelManager::GetWeaponTypes() {
    std::vector<WeaponType> types;
    for (const AccountInfoWeapon& weapon : GetWeaponInfos())
        types.push_back(weapon.type);
    return types;
}

int LevelManager::GetLevelWeaponByType(WeaponType type) {
    const std::vector<AccountInfoWeapon>& weapons = GetWeaponInfos();
    const auto weapon = std::ranges::find(weapons, type, &AccountInfoWeapon::type);
    return weapon == weapons.end() ? -1 : weapon->level;
}

int LevelManager::GetGeneralWaveCountInTournament() const {
    return int(CurrentChoosedTournament.tournamentWaveInfo.size());
}

int LevelManager::GetCurrentWaveNumber() const {
    return _level ? _level->GetCurrentWave() : 0;
}

Level* LevelManager::GetLevel() const {
    return _level.Get();
}

Tank* LevelManager::GetShownTank() const {
    const Level* level = GetLevel();
    return level ? level->GetCurrentTank() : nullptr;
}

// Until the end of the frame _level stays set, because tanks and windows still use their match.
void LevelManager::DestroyLevel() {
    if (!_level)
        return;
    // Destroys the whole object that carries the Level, not just this component.
    _level->GetOwner().Destroy();
    _isLevelLeaving = true;
}

SceneObject* LevelManager::GetGarageBackground() {
    if (!_garageBackground && garageBackgroundTemplate)
        _garageBackground = Instantiate(*garageBackgroundTemplate, GetOwner());
    return _garageBackground.Get();
}

void LevelManager::HideBackground() {
    // The garage is destroyed rather than hidden, so GetGarageBackground has to create it again
    // later.
    if (_garageBackground)
        _garageBackground->Destroy();
}

void LevelManager::ShowBackground() {
    DestroyLevel();
    GetGarageBackground();
    SetWeaponInfos({});
    currentSessionWeaponLeftPlayer.clear();
    currentSessionWeaponRightPlayer.clear();
}

void LevelManager::GameManager_OnGameStateChanged(GameState previous, GameState current) {
    // Result to Menu brings back the garage. Game to Result, and also Game to Menu, only forgets
    // the weapons here.
    if (previous != GameState::Game && current == GameState::Menu)
        ShowBackground();
    else if (previous == GameState::Game)
        SetWeaponInfos({});
    const bool isMatchOver = current == GameState::Result || current == GameState::Menu;
    // The tutorial stays chosen, so Is1x1State, for instance, still returns true after it.
    if (isMatchOver && currentLevelType != LevelType::LevelTutorial)
        currentLevelType = LevelType::None;
}

bool LevelManager::Is1x1State() const {
    switch (currentLevelType) {
        case LevelType::OneVsOneLevel:
        case LevelType::VsAILevel:
        case LevelType::LevelTutorial:
        case LevelType::StoryLevel:
            return true;
        case LevelType::Multiplayer:
            // Only this type depends on the teams: 1 and 1 tanks give true, 2 and 2 give false. It
            // needs an existing match, while the other types can be asked about before it is
            // created.
            return _level->firstTeamTanks.size() == 1 && _level->secondTeamTanks.size() == 1;
        default:
            return false;
    }
}

bool LevelManager::IsTargetingStateForPlayerTank() const {
    // A tank that isn't in the first team is taken to be in the second, so then only
    // SecondTeamTargeting gives true. Needs an existing match.
    const bool isLeft = std::ranges::find(_level->firstTeamTanks, Ref(_level->GetCurrentTank())) !=
                        _level->firstTeamTanks.end();
    return _level->GetCurrentLevelState() ==
           (isLeft ? LevelState::FirstTeamTargeting : LevelState::SecondTeamTargeting);
}

bool LevelManager::ShouldViewWeaponIconSequence() const {
    return ProgressManager::Instance().GetInGameAbTestData().isEnableFlyWeaponCardsOnStartMatch;
}

}
