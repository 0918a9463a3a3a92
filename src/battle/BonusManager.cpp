#include "battle/BonusManager.h"

#include "battle/Level.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/LevelSetup.h"

#include <algorithm>
#include <limits>

namespace GameFlow {

COMPONENT(BonusManager)

namespace {

constexpr float DropDepth = 240;
constexpr float UsedWidth = 1 - BonusManager::SPAWN_OFFSET_BY_TERRAIN_LENGTH_IN_PERCENT / 100.0f;
constexpr int MostTries = 50;  // Number of random places that are tried to find one away from all tanks.

Vec3 DrawPlace() {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    return {Random::Range(UsedWidth * ground.leftBorder, UsedWidth * ground.rightBorder),
            BonusManager::BONUS_SPAWN_Y, DropDepth};
}

float GetDistanceToTanks(const Vec3& place, const Level& level) {
    float shortest = std::numeric_limits<float>::max();
    for (const Ref<Tank>& tank : level.tanks)
        if (tank)
            shortest = std::min(shortest, std::abs(tank->GetTransform().GetWorldPosition().x - place.x));
    return shortest;
}

}

void BonusManager::OnEnable() {
    Listen(Level::OnLevelStateChanged, &BonusManager::Level_OnLevelStateChanged);
    Listen(GameManager::OnGameStateChanged, &BonusManager::GameManager_OnGameStateChanged);
    Listen(LevelManager::OnRestartLevel, &BonusManager::LevelManager_OnRestartLevel);
    Listen(WebsocketsManager::OnEventCall, &BonusManager::WebsocketsManager_OnEventCall);
}

// Keeps a crate of the previous match from raising OnAllBoxDropped in the new one.
void BonusManager::LevelManager_OnRestartLevel() {
    Scheduler::Instance().UnscheduleTask(EventBoxDroppedTask);
}

void BonusManager::GameManager_OnGameStateChanged(GameState, GameState state) {
    if (state != GameState::Menu)
        return;
    CounterID = 0;
    bonusBoxes.clear();
    _lostBoxes.clear();
    bonusBoxesDropped = 0;
}

// Drops the crates between two turns. The match waits for OnAllBoxDropped, which has to be raised exactly
// once, even if no crate falls.
void BonusManager::Level_OnLevelStateChanged(LevelState state, LevelState) {
    if (state != LevelState::BonusTime)
        return;
    const Level& level = *LevelManager::Instance().GetLevel();
    bool hasDropped = false;
    if (level.levelType == LevelType::StoryLevel) {
        Refill(level);
        DropStoryBoxes(level);
    } else if (level.levelType != LevelType::LevelTutorial && !MultiplayerManager::IsFollower()) {
        hasDropped = IsTimeForBox(level.GetRoundNumber());
        if (hasDropped && level.levelType == LevelType::VsAILevel)
            CreateBonusBoxForPlayerTank(level);
        else if (hasDropped)
            CreateBonusBox(FindClearPlace(level));
        Refill(level);
    }
    if (hasDropped)
        EventBoxDroppedTask = Scheduler::Instance().CallMethodWithDelay(
            this, [] { OnAllBoxDropped(); }, BONUS_BOX_DELAY);
    else
        OnAllBoxDropped();
}

void BonusManager::DropStoryBoxes(const Level& level) {
    for (const BonusLevelData& bonus : LevelManager::Instance().levelSetup->bonusData)
        if (bonus.roundNumber == level.GetRoundNumber())
            CreateBonusBox(DrawPlace());
}

// Whether it is time for a crate with a new weapon: when boxDropRoundsNumbers says so, or by chance one turn
// earlier.
bool BonusManager::IsTimeForBox(int round) {
    if (int(bonusBoxes.size()) >= maxBoxCount)
        return false;
    const bool isDue = std::ranges::any_of(boxDropRoundsNumbers, [&](int number) {
        const int period = 2 * number;
        if (period == 0)
            return false;
        const bool isEarly =
            (round + 1) % period == 0 && Random::Range(0, 100) < afterRightPlayerShotBoxSpawnProbability;
        return isEarly || (round % period == 0 && _lastDropBoxRoundNumber != round - 1);
    });
    if (isDue)
        _lastDropBoxRoundNumber = round;
    return isDue;
}

// Returns a random place for a crate, away from all tanks. If there are tanks everywhere, returns the place
// that is farthest from them.
Vec3 BonusManager::FindClearPlace(const Level& level) const {
    Vec3 best = DrawPlace();
    for (int i = 1; i < MostTries && GetDistanceToTanks(best, level) < BONUS_OFFSET_BY_TANK; ++i) {
        const Vec3 place = DrawPlace();
        if (GetDistanceToTanks(place, level) > GetDistanceToTanks(best, level))
            best = place;
    }
    return best;
}

// Drops a crate that the player can reach in one turn.
void BonusManager::CreateBonusBoxForPlayerTank(const Level& level) {
    const Tank& tank = *level.GetPlayerTank();
    const TankEngine& engine = tank.GetEngine();
    const float x = tank.GetTransform().GetWorldPosition().x;
    CreateBonusBox({Random::Range(x - engine.GetPossibleRouteLeftDestination(),
                                  x + engine.GetPossibleRouteRightDestination()),
                    BONUS_SPAWN_Y, DropDepth});
}

// Drops crates with refills for tanks that have few weapons left. In the story, only tanks of players get
// refills, and in a tournament only the player's team.
void BonusManager::Refill(const Level& level) {
    const bool isTournament = level.levelType == LevelType::LevelTournament;
    const std::size_t few = std::size_t(ContentManager::Instance().weaponCountWhenBoxFall);
    for (const Ref<Tank>& tank : isTournament ? level.firstTeamTanks : level.tanks) {
        const bool isWanted = level.levelType != LevelType::StoryLevel || !tank->IsAI();
        if (isWanted && tank->IsAlive() && tank->availableWeapons.size() <= few)
            CreateBonusBox({tank->GetTransform().GetWorldPosition().x, BONUS_SPAWN_Y, DropDepth},
                           tank->DriverID);
    }
}

BonusBox& BonusManager::CreateBonusBox(const Vec3& position, const std::string& ownerID) {
    SceneObject& root = *TerrainManager::Instance().currentTerrain->bonusesRoot;
    BonusBox& box = Instantiate(*bonusBoxTemplate, root, position);
    box.ID = CounterID++;
    box.OwnerID = ownerID;
    box.bonusType = ownerID.empty() ? BonusType::Weapon : BonusType::WeaponRegular;
    const Level& level = *LevelManager::Instance().GetLevel();
    if (level.levelType == LevelType::StoryLevel)
        FillStoryBox(box, level);
    if (level.levelType == LevelType::Multiplayer && !MultiplayerManager::IsFollower())
        WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::BonusBox, box.Describe());
    bonusBoxes.push_back(box);
    ++bonusBoxesDropped;
    OnBoxWasDropped(box.GetOwner());
    return box;
}

// Creates the crates that the other device of an online match has dropped. If a crate was destroyed on this
// device, but a tank has got it on the other device, gives the contents to the tank after all.
void BonusManager::WebsocketsManager_OnEventCall(int key, const ActMessage&, const std::string& packet) {
    if (key == int(MultiplayerEventCodes::GetBonusBox))
        HandOutLost(WebsocketsManager::ReadAct<GetBoxInfoMessage>(packet));
    else if (key == int(MultiplayerEventCodes::BonusBox))
        CreateBonusBox(WebsocketsManager::ReadAct<BoxInfoMessage>(packet));
}

void BonusManager::NoteLost(const BonusBox& box) {
    _lostBoxes.push_back(box.Describe());
}

void BonusManager::HandOutLost(const GetBoxInfoMessage& gift) {
    const auto lost = std::ranges::find(_lostBoxes, gift.ID, &BoxInfoMessage::ID);
    if (lost == _lostBoxes.end())
        return;
    const BoxInfoMessage box = *lost;
    _lostBoxes.erase(lost);
    if (std::ranges::find(bonusBoxes, gift.ID, &BonusBox::ID) == bonusBoxes.end())
        CreateBonusBox(box).GiveBonus(gift.driverID);
}

BonusBox& BonusManager::CreateBonusBox(const BoxInfoMessage& told) {
    BonusBox& box = CreateBonusBox(told.Position, told.isRegular ? told.driverID.value_or("") : "");
    box.ID = told.ID;
    return box;
}

void BonusManager::FillStoryBox(BonusBox& box, const Level& level) const {
    const auto& bonuses = LevelManager::Instance().levelSetup->bonusData;
    const auto bonus = std::ranges::find(bonuses, level.GetRoundNumber(), &BonusLevelData::roundNumber);
    if (bonus != bonuses.end()) {
        box.RewardWeaponType = bonus->weaponType;
        box.RewardWeaponLevel = bonus->levelWeapon;
        return;
    }
    const std::vector<WeaponType> weapons =
        ContentManager::Instance().WeaponTypesForTankType(level.tanks.front()->tankType);
    box.RewardWeaponType = weapons.empty() ? WeaponType::BigShot : weapons.front();
}

void BonusManager::CreateTutorialBonusBox(const Vec3& position) {
    CreateBonusBox({position.x, position.y, DropDepth});
    OnAllBoxDropped();
}

}
