#pragma once

#include "foundation/SingletonComponent.h"
#include "progress/ChestInfo.h"
#include "progress/RouletteInfo.h"

#include <functional>
#include <optional>

namespace GameFlow {

/// Decides what is in a chest, and gives it to the player:
///
///     RouletteManager::Instance().OpenChest(RouletteChestType::Gold, true, [this] { Refresh(); });
///     RouletteManager::Instance().OpenNewChest(RouletteChestType::Simple, true);
///
/// The first opens a chest that the player owns, the second one that the player has got this very moment.
/// Either leaves the stock when its prize is taken, so that whoever ends the game before that still has the
/// chest.
class RouletteManager : public SingletonComponent<RouletteManager> {
    FIELDS(RouletteManager, SingletonComponent<RouletteManager>, totalSlots, winnerSlotNumber, iconCoinsPinch,
           iconCoinsPocketful, iconCoinsPile, iconCoinsSafe, iconGems3, iconGems5, rewardsTypes, infosByType)

public:
    /// A chest was drawn and wants to be seen.
    inline static Event<> OnChestDrawn;

    int totalSlots = 30;
    int winnerSlotNumber = 25;

    // Drawings, from little to much.
    std::string iconCoinsPinch;
    std::string iconCoinsPocketful;
    std::string iconCoinsPile;
    std::string iconCoinsSafe;
    std::string iconGems3;
    std::string iconGems5;

    std::vector<RouletteRewardType> rewardsTypes;  ///< The columns of all weights.
    std::vector<RouletteInfo> infosByType;

    /// Calls back when the player has taken everything.
    void OpenChest(RouletteChestType type, bool isChestShown, const std::function<void()>& callback = {});
    void OpenNewChest(RouletteChestType type, bool isChestShown, const std::function<void()>& callback = {});

    /// For chests that open a little later: so they are the player's even if the game ends before.
    static void AddToStock(RouletteChestType type);

    /// So many more of that kind. All their prizes wait together, first the one that was drawn before.
    void OpenChest(RouletteChestType type, int rewardCount);

    /// Gives the current prize to the player and takes its chest out of the stock. The next prize is current
    /// then.
    void GetReward(const std::function<void(RouletteRewardType)>& action = {});

    // What was drawn last.
    RouletteChestType ChestType = RouletteChestType::Free;
    bool IsChestShown = true;  ///< Or only the strip, because the player has seen it opening.
    std::vector<RouletteReward> CurrentRewards;  ///< The strip, with the prize in its slot.
    std::vector<RouletteReward> CurrentForGetRewards;
    int CurrentRewardIndex = 0;  ///< Of them; those before it were taken.
    std::function<void()> CallBackAfterScrollEnd;

    /// Null before the first chest.
    const RouletteReward* GetCurrentReward() const;
    bool HasMoreRewards() const { return CurrentRewardIndex < int(CurrentForGetRewards.size()); }
    int GetAmount(RouletteRewardType reward) const { return _currentRouletteInfo.GetAmount(reward); }
    const std::string& GetIcon(RouletteRewardType reward) const;  ///< Of coins or gems.

    // What still lacks cards, without those of the last chests until the next one opens.
    const std::vector<const GUIWeapon*>& GetWeaponsWithAvailableUpgrade();
    const std::vector<const GUITank*>& GetTanksWithAvailableUpgrade();
    bool IsNoWeaponsForUpgrade() { return GetWeaponsWithAvailableUpgrade().empty(); }
    bool IsNoTanksForUpgrade() { return GetTanksWithAvailableUpgrade().empty(); }

    /// For a tank that is new, and what it brings.
    void ClearTanksAndWeaponsLists();
    void ClearWeaponsList() { _weaponsWithAvailableUpgrade.reset(); }
    void ClearTanksList() { _tanksWithAvailableUpgrade.reset(); }

    ChestsType GetCurrentChestType() const { return GetChestTypeFromRouletteType(ChestType); }
    static ChestsType GetChestTypeFromRouletteType(RouletteChestType type);
    static RouletteChestType GetRouletteTypeFromChestType(ChestsType type);

    /// As the stock knows it: a crystal chest stays one though there is nothing left to upgrade.
    ChestInfo GetCurrentChest() const;

    /// What the first free chests of a player hold; Coins1 for all others.
    static RouletteRewardType GetFirstSessionWinnerType(int chestCount);

    // For reports: which chest it is, and how it came to the player.
    std::string GetEventActivityTypeChest() const;
    std::string GetActivityType() const;

    void OnEnable() override;
    void OnDisable() override;

protected:
    /// What reports say of cards.
    struct CardsReport {
        std::string activity;
        std::string category;
        std::string source;
    };

    // How the roulette of old differs.
    virtual CardsReport GetCardsReport(const RouletteReward& reward) const;
    virtual RouletteChestType GetCountedChest() const { return RouletteChestType::Free; }  ///< See above.
    virtual std::string GetReportedName(const GUITank& tank) const;
    virtual std::string GetReportedName(const GUIWeapon& weapon) const;

private:
    /// How many slots show each group of rewards.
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
