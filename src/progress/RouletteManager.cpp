/*
 * Draws the contents of chests and pays them out. Opening a chest loads its settings, works out
 * how many slots of the belt each group of rewards gets, fills the belt at random and then
 * overwrites slot winnerSlotNumber with the winner. The winner waits in CurrentForGetRewards until
 * GetReward(action) grants it, takes the chest from the stock and advances CurrentRewardIndex.
 * Cached lists of weapons and tanks that can still use cards limit the draw. They allow for cards
 * drawn but not yet taken, so they must be cleared when cards or waiting rewards change.
 */
#include "progress/RouletteManager.h"

#include "engine/device/Journal.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

#include <numeric>
#include <ranges>

namespace GameFlow {

COMPONENT(RouletteManager)

namespace {

using enum RouletteRewardType;

// Rewards on the belt of prizes. Cards for BigShot are only there if the player wins them.
const std::vector<RouletteRewardType> coinsTypes = {Coins1, Coins2, Coins3, Coins4};
const std::vector<RouletteRewardType> gemsTypes = {Gems1, Gems2};
const std::vector<RouletteRewardType> weaponsTypes = {Weapon5, Weapon10};
const std::vector<RouletteRewardType> tankTypes = {TankUpgrade1, TankUpgrade2};

/// The name in analytics reports of chests for which ChestInfo::AnalyticsName returns no name.
constexpr const char* FreeChestName = "free_chest";

}

void RouletteManager::OnEnable() {
    // The cached lists depend on how many cards the player has, so a change from any source has to
    // discard them. They are built again at the next request.
    Listen(ProgressManager::OnWeaponCardsChanged, &RouletteManager::ClearWeaponsList);
    Listen(ProgressManager::OnTankCardsCountChanged, [this](TankType) { ClearTanksList(); });
}

void RouletteManager::OpenChest(RouletteChestType type, bool isChestShown,
                                const std::function<void()>& callback) {
    Journal::Write("roulette", "OpenChest", {{"type", std::string(NameOf(type))}});
    // Drawn before CurrentForGetRewards is replaced. If the chest has no settings, CreateChest
    // throws and the earlier rewards stay as they were.
    const RouletteReward reward = CreateChest(type, callback);
    CurrentForGetRewards = {reward};
    CurrentRewardIndex = 0;
    IsChestShown = isChestShown;
    // Comes last, so that whatever reacts to it finds the reward, the index and IsChestShown
    // already set.
    OnChestDrawn();
}

void RouletteManager::OpenNewChest(RouletteChestType type, bool isChestShown,
                                   const std::function<void()>& callback) {
    // GetReward(action) takes one chest from the stock for every reward, so a chest that the
    // player didn't own is added first. A stock of 2 goes to 3 here and back to 2 when the reward
    // is taken.
    AddToStock(type);
    OpenChest(type, isChestShown, callback);
}

void RouletteManager::AddToStock(RouletteChestType type) {
    ProgressManager& progress = ProgressManager::Instance();
    const ChestsType stock = GetChestTypeFromRouletteType(type);
    progress.SetChestsCountByType(stock, progress.GetChestsCountByType(stock) + 1);
}

// The lists are cleared because the earlier rewards may contain all cards that a weapon or tank needed.
void RouletteManager::OpenChest(RouletteChestType type, int rewardCount) {
    // Draws more chests on top of one that is already open, whose winner becomes the first reward.
    // at() throws if no chest was opened before. With a rewardCount of 3, four rewards wait in the
    // end, at the indexes 0 to 3.
    const RouletteReward first = CurrentRewards.at(winnerSlotNumber);
    CurrentForGetRewards = {first};
    CurrentRewardIndex = 0;
    for (int i = 0; i < rewardCount; ++i) {
        ClearTanksAndWeaponsLists();
        // Once the waiting rewards cover all remaining upgrades, crystal chests switch to the
        // settings of CrystalFake. The type stays changed for the rest of the loop.
        if (type == RouletteChestType::Crystal && IsNoWeaponsForUpgrade() && IsNoTanksForUpgrade())
            type = RouletteChestType::CrystalFake;
        // Passes on the callback of the open chest, as CreateChest stores whatever it is given.
        // Each reward joins the list before the next chest is drawn, so its cards count in the
        // next round.
        CurrentForGetRewards.push_back(CreateChest(type, CallBackAfterScrollEnd));
    }
}

RouletteReward RouletteManager::CreateChest(RouletteChestType type, const std::function<void()>& callback) {
    // Searched before any member changes, so a missing entry leaves the present chest intact.
    const auto info = std::ranges::find(infosByType, type, &RouletteInfo::type);
    if (info == infosByType.end())
        throw std::logic_error("infosByType in RouletteManager.yaml has no entry for the chest " +
                               std::string(NameOf(type)));
    // The settings and ChestType must be set before the steps below, which read them from the
    // members.
    _currentRouletteInfo = *info;
    CallBackAfterScrollEnd = callback;
    ChestType = type;
    // The same counts fill the belt and limit the winner, so a winner chosen by weight comes from
    // a group with slots on the belt, apart from BigShot cards.
    const Elements elements = CalculateElementsCount();
    CurrentRewards = RandomRoulette(elements);
    // Replaces whatever the random filling put in this slot. The belt has to be filled first, or
    // it would overwrite the winner.
    return CurrentRewards.at(winnerSlotNumber) = GetReward(GetWinnerType(elements));
}

std::vector<RouletteReward> RouletteManager::RandomRoulette(const Elements& elements) {
    // Slots that no group fills keep a default RouletteReward. This can happen if the counts add
    // up to less than totalSlots.
    std::vector<RouletteReward> slots(totalSlots);
    std::vector<int> freeSlots(totalSlots);
    std::iota(freeSlots.begin(), freeSlots.end(), 0);
    const auto fill = [&](int count, const std::vector<RouletteRewardType>& types) {
        for (int i = 0; i < count; ++i) {
            // Picks one of the slots still free and then strikes it off, so no slot is filled
            // twice. Together the counts must not exceed totalSlots, or the free slots run out.
            const int slot = ArrayExtension::RandomObject(freeSlots);
            slots[slot] = GetReward(ArrayExtension::RandomObject(types));
            std::erase(freeSlots, slot);
        }
    };
    fill(elements.coins, coinsTypes);
    fill(elements.weapons, weaponsTypes);
    fill(elements.tanks, tankTypes);
    fill(elements.gems, gemsTypes);
    return slots;
}

// Crystal chests contain only cards, unless nothing is left to upgrade.
RouletteManager::Elements RouletteManager::CalculateElementsCount() {
    const RouletteInfo& info = _currentRouletteInfo;
    const bool hasWeapons = !IsNoWeaponsForUpgrade();
    const bool hasTanks = !IsNoTanksForUpgrade();
    Elements elements;
    if (ChestType == RouletteChestType::Crystal || ChestType == RouletteChestType::CrystalFake) {
        // Nothing can use cards, so the belt gets just the configured numbers of coins and gems.
        // In this branch coins don't fill up the rest.
        if (!hasWeapons && !hasTanks)
            return {.coins = info.rewardSlotsRatioCoins, .gems = info.rewardSlotsRatioGems};
        // With both groups, weapons get their configured slots and tanks the rest. If only weapons
        // need cards they take the whole belt, and if only tanks do, weapons get 0 and tanks
        // totalSlots.
        elements.weapons = !hasWeapons ? 0 : hasTanks ? info.rewardSlotsRatioWeapons : totalSlots;
        elements.tanks = totalSlots - elements.weapons;
    } else {
        elements.weapons = hasWeapons ? info.rewardSlotsRatioWeapons : 0;
        elements.tanks = hasTanks ? info.rewardSlotsRatioTanks : 0;
        elements.gems = info.rewardSlotsRatioGems;
        // Must come after the other three, since coins take what they leave. With 40 slots, 5 for
        // gems, 8 for tanks and 12 for weapons, coins get 15; if no tank needs cards, they get 23.
        elements.coins = totalSlots - elements.gems - elements.tanks - elements.weapons;
    }
    return elements;
}

// Random::Range never returns its upper limit, so the last reward is a little less likely than its weight.
RouletteRewardType RouletteManager::GetWinnerType(const Elements& elements) const {
    const int chestCount = ProgressManager::Instance().NumberOfResultChest;
    // The first five chests of the counted type, with counts from 0 to 4, have fixed winners.
    // Weights and belt slots play no part in them.
    if (ChestType == GetCountedChest() && chestCount <= 4)
        return GetFirstSessionWinnerType(chestCount);
    const Weights weights = GetWeights(elements);
    int total = 0;
    for (const auto& [type, weight] : weights)
        total += weight;
    // Subtracts the weights in turn until nothing is left. With weights 5, 3 and 2 the number lies
    // between 1 and 9: 7 - 5 = 2, then 2 - 3 = -1, so the second reward wins. 1 to 5 choose the
    // first, 6 to 8 the second and 9 the third.
    int left = Random::Range(1, total);
    for (const auto& [type, weight] : weights)
        if ((left -= weight) <= 0)
            return type;
    // Reached if no reward is left with a weight, for instance because all weights of the chest
    // are 0.
    return Weapon5;
}

RouletteManager::Weights RouletteManager::GetWeights(const Elements& elements) const {
    Weights weights;
    // The two lists belong together by position: weight i is for rewardsTypes[i]. When a reward is
    // added or moved, the weights of every chest must follow; at() throws if there are too few.
    for (std::size_t i = 0; i < rewardsTypes.size(); ++i) {
        const RouletteReward reward{rewardsTypes[i]};
        const bool isBigShot = reward.type == WeaponBigShot5 || reward.type == WeaponBigShot10;
        const int slots = reward.IsCoins()       ? elements.coins
                          : reward.IsGems()      ? elements.gems
                          : reward.IsTankCards() ? elements.tanks
                                                 : elements.weapons;
        const int weight = _currentRouletteInfo.weights.at(i);
        // A group without slots can't win, so weapon cards drop out when no weapon needs them.
        // BigShot is let through because its cards aren't among those that fill the belt.
        if (weight != 0 && (isBigShot || slots > 0))
            weights.emplace_back(reward.type, weight);
    }
    return weights;
}

RouletteRewardType RouletteManager::GetFirstSessionWinnerType(int chestCount) {
    // The position is the number of counted chests taken so far: 0 gives WeaponBigShot5, 1 gives
    // Coins2, 2 gives WeaponBigShot10, 3 and 4 give Coins4. The list's length has to match the
    // limit in GetWinnerType.
    const std::vector<RouletteRewardType> winners = {WeaponBigShot5, Coins2, WeaponBigShot10, Coins4, Coins4};
    return chestCount < 0 || chestCount >= int(winners.size()) ? Coins1 : winners[chestCount];
}

// If no tank or weapon can use the cards, the reward is Coins1.
RouletteReward RouletteManager::GetReward(RouletteRewardType type) {
    RouletteReward reward{type};
    // BigShot is a fixed weapon, so it isn't looked up in the list of weapons that need cards, and
    // its number of cards doesn't depend on its level.
    if (type == WeaponBigShot5 || type == WeaponBigShot10) {
        reward.weapon = ContentManager::Instance().GetWeaponByType(WeaponType::BigShot);
        reward.cardsCount =
            type == WeaponBigShot5 ? _currentRouletteInfo.weapons1 : _currentRouletteInfo.weapons2;
    } else if (reward.IsWeaponCards()) {
        // Random, so each call may choose another weapon. The number of cards depends on the
        // weapon and can be set only once one is found.
        reward.weapon = ArrayExtension::RandomObject(GetWeaponsWithAvailableUpgrade());
        if (reward.weapon)
            reward.cardsCount = GetWeaponCardsCount(*reward.weapon, type == Weapon10);
    } else if (reward.IsTankCards()) {
        reward.tank = ArrayExtension::RandomObject(GetTanksWithAvailableUpgrade());
        reward.cardsCount =
            type == TankUpgrade1 ? _currentRouletteInfo.tankCardCount1 : _currentRouletteInfo.tankCardCount2;
    } else {
        // Coins and gems leave here, since they have neither weapon nor tank and the check below
        // would turn them into Coins1.
        return reward;
    }
    return reward.weapon || reward.tank ? reward : RouletteReward{Coins1};
}

// The larger number only if isMany is true, and the weapon's present level has cost more cards than the
// smaller number and the player's cards together.
int RouletteManager::GetWeaponCardsCount(const GUIWeapon& weapon, bool isMany) const {
    const ProgressManager& progress = ProgressManager::Instance();
    // With 5 and 10 as the two numbers, a level that costs 20 cards and 12 in hand, 8 are missing;
    // 8 is more than 5, so 10 are given. With 16 in hand 4 are missing and 5 are enough.
    const int missing =
        weapon.GetWeaponUpgradeInfoByLevel(progress.GetWeaponLevel(weapon.type)).EnoughCardCount -
        progress.GetWeaponCardsCount(weapon.type);
    return isMany && missing > _currentRouletteInfo.weapons1 ? _currentRouletteInfo.weapons2
                                                             : _currentRouletteInfo.weapons1;
}

const RouletteReward* RouletteManager::GetCurrentReward() const {
    // The list is used when several chests were opened together. Otherwise the winner on the belt
    // is the reward, and null means that no chest has been drawn yet. The pointer leads into a
    // vector, so it is valid only until the next chest is drawn.
    if (CurrentForGetRewards.size() >= 2 && HasMoreRewards())
        return &CurrentForGetRewards[CurrentRewardIndex];
    return CurrentRewards.empty() ? nullptr : &CurrentRewards.at(winnerSlotNumber);
}

const std::string& RouletteManager::GetIcon(RouletteRewardType reward) const {
    switch (reward) {
        case Coins1:
            return iconCoinsPinch;
        case Coins2:
            return iconCoinsPocketful;
        case Coins3:
            return iconCoinsPile;
        case Gems1:
            return iconGems3;
        case Gems2:
            return iconGems5;
        // Coins4 has no case of its own and gets its icon here, as do the card rewards.
        default:
            return iconCoinsSafe;
    }
}

// Leaves out the rewards that the player has taken already.
int RouletteManager::CountDrawnCards(const void* receiver) const {
    // The receiver is compared by address, so a weapon and a tank can both be passed. Once the
    // index has reached the end of the list, drop leaves nothing and the sum is 0.
    int cards = 0;
    for (const RouletteReward& reward : CurrentForGetRewards | std::views::drop(CurrentRewardIndex))
        if (reward.weapon == receiver || reward.tank == receiver)
            cards += reward.cardsCount;
    return cards;
}

const std::vector<const GUIWeapon*>& RouletteManager::GetWeaponsWithAvailableUpgrade() {
    // An empty optional means that the list isn't built yet, while an empty list is a valid
    // answer: no weapon needs cards. Clearing must therefore reset the optional.
    if (_weaponsWithAvailableUpgrade)
        return *_weaponsWithAvailableUpgrade;
    const ContentManager& content = ContentManager::Instance();
    std::vector<const GUIWeapon*>& weapons = _weaponsWithAvailableUpgrade.emplace();
    for (const TankType tank : ProgressManager::Instance().GetOpenedTanks())
        for (const WeaponType type : content.WeaponTypesForTankType(tank)) {
            const GUIWeapon* weapon = content.GetWeaponByType(type);
            // Cards that were drawn but not taken count as already received. A weapon that needs
            // 10 more stays in the list while 5 are waiting and is left out once 10 are.
            if (weapon && weapon->GetEnoughCardsForRemainingUpgrade() > CountDrawnCards(weapon))
                weapons.push_back(weapon);
        }
    return weapons;
}

const std::vector<const GUITank*>& RouletteManager::GetTanksWithAvailableUpgrade() {
    if (_tanksWithAvailableUpgrade)
        return *_tanksWithAvailableUpgrade;
    std::vector<const GUITank*>& tanks = _tanksWithAvailableUpgrade.emplace();
    for (const TankType type : ProgressManager::Instance().GetOpenedTanks()) {
        const GUITank* tank = ContentManager::Instance().GetTankByType(type);
        // Follows the same rule as the weapons: only cards beyond those already waiting keep a
        // tank in the list.
        if (tank->GetEnoughCardsForRemainingUpgrade() > CountDrawnCards(tank))
            tanks.push_back(tank);
    }
    return tanks;
}

void RouletteManager::ClearTanksAndWeaponsLists() {
    ClearWeaponsList();
    ClearTanksList();
}

void RouletteManager::GetReward(const std::function<void(RouletteRewardType)>& action) {
    const RouletteReward* current = GetCurrentReward();
    if (!current)
        return;
    // Copied because the pointer leads into lists that a new chest replaces, while the reward is
    // still needed after it is granted and for the action.
    const RouletteReward reward = *current;
    const std::string text = Grant(reward);
    // Every reward taken costs one chest of the stock, which is why OpenNewChest adds one first.
    GetCurrentChest().AddChests(
        -1, ChestType == RouletteChestType::Ad ? AnalyticsKeys::CHEST_OPEN_ADS : AnalyticsKeys::CHEST_OPEN,
        AnalyticsKeys::CHEST_OPEN);
    // Advanced only after the grant. From here on the reward's cards are part of the player's
    // cards and CountDrawnCards no longer counts them as waiting.
    ++CurrentRewardIndex;
    const std::string name = GetEventActivityTypeChest();
    AnalyticsManager::Instance().SendEvent(
        AnalyticsKeys::CHEST_OPEN,
        {{"name", name.empty() ? FreeChestName : name + "_chest"}, {"reward", text}}, FirebaseAndAppmetrica);
    if (action)
        action(reward.type);
    // The count picks the fixed winners of the first chests, so it rises when a reward is taken,
    // not when the chest is drawn.
    if (ChestType == GetCountedChest())
        ProgressManager::Instance().NumberOfResultChest += 1;
    // A list built during the grant would have counted this reward both as received and as
    // waiting, because the index hadn't moved yet. The next draw therefore starts with fresh
    // lists.
    ClearTanksAndWeaponsLists();
}

// Grants the reward and returns its description for the analytics event. Whatever isn't cards is
// treated as money.
std::string RouletteManager::Grant(const RouletteReward& reward) const {
    return reward.IsTankCards()     ? GrantTankCards(reward)
           : reward.IsWeaponCards() ? GrantWeaponCards(reward)
                                    : GrantMoney(reward);
}

std::string RouletteManager::GrantMoney(const RouletteReward& reward) const {
    const int amount = GetAmount(reward.type);
    // Gems and coins differ only in the method that adds them, so both methods must keep the same
    // parameters.
    const auto add = reward.IsGems() ? &ProgressManager::AddGems : &ProgressManager::AddCoins;
    (ProgressManager::Instance().*add)(amount, GetEventActivityTypeChest(), AnalyticsManager::GetScreenName(),
                                       "roulette_reward", 0);
    return (reward.IsGems() ? "gems_" : "coins_") + std::to_string(amount);
}

std::string RouletteManager::GrantTankCards(const RouletteReward& reward) const {
    ProgressManager& progress = ProgressManager::Instance();
    // The tank can't be null here, because GetReward(type) replaces card rewards without a
    // receiver with Coins1. The same holds for the weapon in GrantWeaponCards.
    const TankType tank = reward.tank->type;
    const CardsReport report = GetCardsReport(reward);
    progress.SetTankCardsCount(tank, progress.GetTankCardsCount(tank) + reward.cardsCount, report.activity,
                               report.category, report.source);
    progress.SetTankUpgradeNotification(true, tank);
    return "tank_card_" + GetReportedName(*reward.tank) + "_" + std::to_string(reward.cardsCount);
}

std::string RouletteManager::GrantWeaponCards(const RouletteReward& reward) const {
    ProgressManager& progress = ProgressManager::Instance();
    const WeaponType weapon = reward.weapon->type;
    const CardsReport report = GetCardsReport(reward);
    progress.SetWeaponCardsCount(weapon, progress.GetWeaponCardsCount(weapon) + reward.cardsCount,
                                 report.activity, report.category, report.source);
    // The notification belongs to a tank, so the weapon is first traced to the tank that carries
    // it.
    progress.SetTankUpgradeNotification(true, ContentManager::Instance().GetTankTypeByWeaponType(weapon));
    return "weapon_card_" + GetReportedName(*reward.weapon) + "_" + std::to_string(reward.cardsCount);
}

RouletteManager::CardsReport RouletteManager::GetCardsReport(const RouletteReward& reward) const {
    // Builds the activity from the way the chest was obtained and its name, as in "/gold_chest"
    // after the slash for a chest named "gold". FreeChestName isn't put in for chests without a
    // name, unlike in the event of GetReward.
    return {GetActivityType() + "/" + GetEventActivityTypeChest() + "_chest",
            reward.IsTankCards() ? "tank_card" : "weapon_card", AnalyticsKeys::CHEST_OPEN};
}

std::string RouletteManager::GetReportedName(const GUITank& tank) const {
    return tank.GetNameTankForAnalytics();
}

std::string RouletteManager::GetReportedName(const GUIWeapon& weapon) const {
    return weapon.GetWeaponNameForAnalytics();
}

ChestInfo RouletteManager::GetCurrentChest() const {
    ChestInfo chest;
    chest.SetChestTypeFromRouletteType(
        ChestType == RouletteChestType::CrystalFake ? RouletteChestType::Crystal : ChestType);
    return chest;
}

ChestsType RouletteManager::GetChestTypeFromRouletteType(RouletteChestType type) {
    switch (type) {
        case RouletteChestType::Free:
        // Free and Ad chests share one stock, so the way back in GetRouletteTypeFromChestType
        // gives Free for both.
        case RouletteChestType::Ad:
            return ChestsType::Free;
        case RouletteChestType::Gold:
            return ChestsType::Gold;
        case RouletteChestType::Simple:
            return ChestsType::Simple;
        case RouletteChestType::Crystal:
            return ChestsType::Crystal;
        // CrystalFake has no stock of its own and gives None. GetCurrentChest turns it into
        // Crystal beforehand.
        default:
            return ChestsType::None;
    }
}

RouletteChestType RouletteManager::GetRouletteTypeFromChestType(ChestsType type) {
    switch (type) {
        case ChestsType::Simple:
            return RouletteChestType::Simple;
        case ChestsType::Gold:
            return RouletteChestType::Gold;
        case ChestsType::Crystal:
            return RouletteChestType::Crystal;
        default:
            return RouletteChestType::Free;
    }
}

std::string RouletteManager::GetEventActivityTypeChest() const {
    return ChestInfo::AnalyticsName(GetCurrentChestType());
}

std::string RouletteManager::GetActivityType() const {
    // An Ad chest is reported as a gift while the player has exactly one battle, and as an
    // advertisement at any other count.
    const bool isAd = ChestType == RouletteChestType::Ad && ProgressManager::Instance().GetBattleCount() != 1;
    return isAd ? AnalyticsKeys::AD : AnalyticsKeys::GIFT;
}

}
