#pragma once

#include "foundation/SingletonComponent.h"
#include "progress/ChestInfo.h"
#include "progress/RouletteInfo.h"

#include <functional>
#include <optional>

namespace GameFlow {

/// Chooses the contents of chests at random, and gives them to the player:
///
///     RouletteManager::Instance().OpenChest(RouletteChestType::Gold, true, [this] { Refresh(); });
///     RouletteManager::Instance().OpenNewChest(RouletteChestType::Simple, true);
///
/// OpenChest opens a chest that the player has, OpenNewChest one that the player gets at this moment. Both
/// chests stay in the stock until the reward is taken, so they aren't lost if the game ends before.
class RouletteManager : public SingletonComponent<RouletteManager> {
    FIELDS(RouletteManager, SingletonComponent<RouletteManager>, totalSlots, winnerSlotNumber, iconCoinsPinch,
           iconCoinsPocketful, iconCoinsPile, iconCoinsSafe, iconGems3, iconGems5, rewardsTypes, infosByType)

public:
    inline static Event<> OnChestDrawn;  ///< Raised when the contents of a chest can be shown.

    int totalSlots = 30;
    int winnerSlotNumber = 25;

    // Names of the drawings for coins and gems, from the smallest amount to the largest.
    std::string iconCoinsPinch;
    std::string iconCoinsPocketful;
    std::string iconCoinsPile;
    std::string iconCoinsSafe;
    std::string iconGems3;
    std::string iconGems5;

    /// The rewards that RouletteInfo::weights refers to, in the same order.
    std::vector<RouletteRewardType> rewardsTypes;
    std::vector<RouletteInfo> infosByType;

    /// Opens a chest. Calls back when the player has taken all rewards.
    void OpenChest(RouletteChestType type, bool isChestShown, const std::function<void()>& callback = {});
    void OpenNewChest(RouletteChestType type, bool isChestShown, const std::function<void()>& callback = {});

    /// Needed for chests that open a little later, so that the player keeps them if the game ends before.
    static void AddToStock(RouletteChestType type);

    /// Opens more chests of the same type at once. Their rewards follow the reward of the first chest.
    void OpenChest(RouletteChestType type, int rewardCount);

    /// Gives the player the current reward, takes its chest out of the stock, and moves to the next reward.
    void GetReward(const std::function<void(RouletteRewardType)>& action = {});

    // The chest that was opened most recently, and its rewards.
    RouletteChestType ChestType = RouletteChestType::Free;
    /// If false, the rolling belt with the prizes appears at once, without the chest.
    bool IsChestShown = true;
    /// The prizes on the belt. Slot winnerSlotNumber contains the reward that the player wins.
    std::vector<RouletteReward> CurrentRewards;
    std::vector<RouletteReward> CurrentForGetRewards;
    int CurrentRewardIndex = 0;  ///< Index in CurrentForGetRewards of the reward that the player takes next.
    std::function<void()> CallBackAfterScrollEnd;

    /// Returns the reward that the player takes next, or null before the first chest was opened.
    const RouletteReward* GetCurrentReward() const;
    bool HasMoreRewards() const { return CurrentRewardIndex < int(CurrentForGetRewards.size()); }
    int GetAmount(RouletteRewardType reward) const { return _currentRouletteInfo.GetAmount(reward); }
    const std::string& GetIcon(RouletteRewardType reward) const;  ///< For coins and gems.

    // Weapons and tanks that need more cards than the player has, including those in the latest chests. Both
    // lists are kept until they are cleared, which is necessary when the player has got a new tank.
    const std::vector<const GUIWeapon*>& GetWeaponsWithAvailableUpgrade();
    const std::vector<const GUITank*>& GetTanksWithAvailableUpgrade();
    bool IsNoWeaponsForUpgrade() { return GetWeaponsWithAvailableUpgrade().empty(); }
    bool IsNoTanksForUpgrade() { return GetTanksWithAvailableUpgrade().empty(); }

    void ClearTanksAndWeaponsLists();
    void ClearWeaponsList() { _weaponsWithAvailableUpgrade.reset(); }
    void ClearTanksList() { _tanksWithAvailableUpgrade.reset(); }

    ChestsType GetCurrentChestType() const { return GetChestTypeFromRouletteType(ChestType); }
    static ChestsType GetChestTypeFromRouletteType(RouletteChestType type);
    static RouletteChestType GetRouletteTypeFromChestType(ChestsType type);

    /// Returns the latest chest with only its type set. CrystalFake counts as a crystal chest.
    ChestInfo GetCurrentChest() const;

    /// The fixed reward of one of the player's first five free chests, counted from 0. Later ones are random.
    static RouletteRewardType GetFirstSessionWinnerType(int chestCount);

    // Names for analytics: the kind of the chest, and whether it was a gift or for an advertisement.
    std::string GetEventActivityTypeChest() const;
    std::string GetActivityType() const;

    void OnEnable() override;

protected:
    /// Texts for the analytics report when the player gets cards from a chest.
    struct CardsReport {
        std::string activity;
        std::string category;
        std::string source;
    };

    // Functions that RouletteManagerOld overrides.
    virtual CardsReport GetCardsReport(const RouletteReward& reward) const;
    /// Returns the type of chest whose first rewards are fixed instead of random.
    virtual RouletteChestType GetCountedChest() const { return RouletteChestType::Free; }
    virtual std::string GetReportedName(const GUITank& tank) const;
    virtual std::string GetReportedName(const GUIWeapon& weapon) const;

private:
    /// The number of slots on the belt that show each group of rewards.
    struct Elements {
        int coins = 0;
        int weapons = 0;
        int tanks = 0;
        int gems = 0;
    };
    using Weights = std::vector<std::pair<RouletteRewardType, int>>;

    RouletteReward CreateChest(RouletteChestType type, const std::function<void()>& callback);
    std::vector<RouletteReward> RandomRoulette(const Elements& elements);
    Elements CalculateElementsCount();
    RouletteRewardType GetWinnerType(const Elements& elements) const;
    Weights GetWeights(const Elements& elements) const;
    RouletteReward GetReward(RouletteRewardType type);
    int GetWeaponCardsCount(const GUIWeapon& weapon, bool isMany) const;
    int CountDrawnCards(const void* receiver) const;

    std::string Grant(const RouletteReward& reward) const;
    std::string GrantMoney(const RouletteReward& reward) const;
    std::string GrantTankCards(const RouletteReward& reward) const;
    std::string GrantWeaponCards(const RouletteReward& reward) const;

    RouletteInfo _currentRouletteInfo;
    std::optional<std::vector<const GUIWeapon*>> _weaponsWithAvailableUpgrade;
    std::optional<std::vector<const GUITank*>> _tanksWithAvailableUpgrade;
};

}
