/*
 * Checks that claims, gifts, chests and purchases are saved as a whole at any frame in which the
 * game might end. The fixture starts a game on a folder of saved data. A test triggers one action
 * and then passes a check to ForEachMoment, which advances the game frame by frame, commits the
 * store, and opens a copy of the folder as a new start would. The checks compare values that must
 * change together, such as coins and a claim, and accept the state before the action as well as
 * the one after it.
 */
#include "battle/achievements/AchivementsManager.h"
#include "engine/device/StoreFile.h"
#include "engine/ui/List.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "progress/CardsManager.h"
#include "progress/gifts/GiftManager.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/ProgressManager.h"
#include "tests/GameRunTest.h"
#include "ui/chests/RoulettePopup.h"
#include "ui/menu/gifts/DailyRewardButton.h"
#include "ui/menu/gifts/DailyRewardWindow.h"
#include "ui/menu/gifts/GiftPopup.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/hangar/UpgradeTankButton.h"
#include "ui/menu/hangar/UpgradeWeaponItem.h"
#include "ui/menu/missions/DailyMissionCell.h"
#include "ui/menu/missions/DailyMissionsPopup.h"
#include "ui/menu/tanks/BaseButtonTankController.h"
#include "ui/menu/tanks/ScrollViewTanksController.h"
#include "ui/shop/ShopCardScrollItem.h"
#include "ui/shop/ShopWindow.h"

#include <filesystem>

namespace GameFlow {

/// The device may end the game in any frame. The saved data must then be fair: the player has either paid and
/// received something, or neither.
class KilledTest : public GameRunTest {
protected:
    KilledTest() {
        // Set before Start, so that the game finds this value in the store when it begins.
        run.game.device.store.SetInt("Battles", 5);
        run.Start();
    }

    ~KilledTest() override { std::filesystem::remove_all(copy); }

    /// Calls "check" after each of the next frames, with the data that the game would find at its next start.
    void ForEachMoment(const std::function<void(const StoreFile::Values&)>& check) {
        for (int frame = 0; frame < 40; ++frame) {
            run.game.loop.Advance(Run::Frame);
            run.game.device.store.Commit();
            // The old copy has to go first. Without further options, copying fails if a file
            // already exists, and files of an earlier frame could remain. The check reads the
            // copy, so opening it doesn't touch the files that the running game uses.
            std::filesystem::remove_all(copy);
            std::filesystem::copy(folder, copy);
            check(StoreFile(copy).Open());
        }
    }

    static int GetInt(const StoreFile::Values& values, const char* key) {
        // A key that was never saved counts as 0. A value of another type makes std::get throw,
        // which fails the test.
        const auto found = values.find(key);
        return found == values.end() ? 0 : std::get<int>(found->second);
    }

    /// Returns the number of cards of a tank or weapon. Its level and cards are saved as "2;7".
    static int GetCards(const StoreFile::Values& values, const std::string& key) {
        const auto found = values.find(key);
        const std::string text = found == values.end() ? "0;0" : std::get<std::string>(found->second);
        // Takes the text after the semicolon, so "2;7" gives 7. A missing key is read as "0;0" and
        // gives 0.
        return std::stoi(text.substr(text.find(';') + 1));
    }

    const std::string copy = folder + "-copy";
    Run run{folder};
    ProgressManager& progress = ProgressManager::Instance();
};

TEST_F(KilledTest, AClaimedMissionIsAlwaysPaidAndAnUnclaimedOneNever) {
    AchivementsManager& missions = AchivementsManager::Instance();
    DailyMissionsPopup& popup = UiManager::Instance().Get<DailyMissionsPopup>();
    // Brings each mission to its goal, so that its claim button has a reward to give.
    for (const auto& [cell, mission] : missions.currentMission)
        missions.UpdateMission(mission->type, mission->GetNecessaryValue(), false);
    popup.Show("test");
    run.Play(0.5);
    // The sums of the rewards claimed in earlier rounds. The current reward is added only after
    // its frames were checked, as it may not have been saved yet.
    int coins = 0, gems = 0;
    for (const auto& [cell, mission] : missions.currentMission) {
        popup.cellsParent->FindAllInChildren<DailyMissionCell>().at(cell)->claimButton->onClick();
        const bool areGems = mission->GetDailyMissionReward() == DailyMissionReward::Gems;
        const std::string claim = "daily_mission_claim_" + std::to_string(cell);
        ForEachMoment([&](const StoreFile::Values& found) {
            // The saved claim is 0 or 1 and serves as a factor. For a reward of 50 coins, the
            // store must hold either no claim and the old sum, or the claim and 50 more.
            const int paid = GetInt(found, claim.c_str()) * mission->GetRewardValue();
            EXPECT_EQ(GetInt(found, "coins"), coins + (areGems ? 0 : paid));
            EXPECT_EQ(GetInt(found, "gems"), gems + (areGems ? paid : 0));
        });
        (areGems ? gems : coins) += mission->GetRewardValue();
    }
    popup.claimButton->onClick();
    ForEachMoment([](const StoreFile::Values& found) {
        // The chest and its claim must appear in the same saved state, so both are 0 or both are
        // 1.
        EXPECT_EQ(GetInt(found, "Gold_chest"), GetInt(found, "daily_mission_chest_claim"));
    });
}

TEST_F(KilledTest, AGiftIsEitherReceivedOrStillAvailable) {
    for (const int number : {0, 2}) {  // Gift number 0 is coins, and number 2 is a chest.
        GiftManager::Instance().SetCurrentGiftNumber(number);
        // The last gift was yesterday, so the next one can be taken in both rounds.
        progress.LastGiftDate() = DateTime::Now().AddDays(-1);
        const int coins = progress.Coins;
        DailyRewardWindow& window = UiManager::Instance().Get<DailyRewardWindow>();
        window.Show("test");
        run.Play(0.5);
        window.GetOwner().FindAllInChildren<DailyRewardButton>().at(number)->onClick();
        ForEachMoment([&](const StoreFile::Values& found) {
            // The saved number rises by one when a gift is taken, so this is 0 before and 1 after.
            // Gift 0 then adds 100 * 1 coins, while gift 2 adds one chest and leaves the coins
            // alone.
            const int taken = GetInt(found, "last_gift_number") - number;
            EXPECT_EQ(GetInt(found, "coins"), coins + (number == 0 ? 100 * taken : 0));
            EXPECT_EQ(GetInt(found, "Free_chest"), number == 2 ? taken : 0);
        });
        run.Play(2);
    }
}

TEST_F(KilledTest, TheChestOfTheStoryIsSavedWhileItOpens) {
    progress.MapLevel = 5;
    progress.BattleFinish(LevelType::StoryLevel, true);
    UIManager::Instance().ShowView<GiftPopup>("test");
    run.Play(0.5);
    UIManager::Instance().GetOwner().FindInChildren<GiftPopup>()->buttonGetGift->OnClickButton();
    run.Play(1.4);
    // The chest must stay in the saved data while its prizes are on the screen. If the game ended
    // now, the player would still have it at the next start.
    ForEachMoment([](const StoreFile::Values& found) { EXPECT_EQ(GetInt(found, "Simple_chest"), 1); });
    EXPECT_TRUE(UiManager::Instance().IsWidgetCreated<RoulettePopup>()) << "the prizes are being shown";
}

TEST_F(KilledTest, PurchasesInTheHangarArePaidExactlyOnce) {
    progress.AddCoins(2000, "test", "test");
    // Exactly as many cards as the upgrade takes, as with the 5 cards of the weapon below. A count
    // of 0 in the saved data therefore shows that the upgrade took place.
    progress.SetTankInfo(TankType::Abrams, 0, 4);
    progress.SetWeaponInfo(WeaponType::BigShot, 1, 5);
    HangarPopup& hangar = UiManager::Instance().Get<HangarPopup>();
    hangar.Show("test");
    run.Play(0.5);
    const auto& tanks = hangar.TanksScrollView();

    hangar.upgradeTankButton->buttonBuyTankForCoins->OnClickButton();
    ForEachMoment([&](const StoreFile::Values& found) {
        // The tank costs 500 coins, so 2000 belongs to a locked tank and 1500 to a bought one. Any
        // other pair would mean that only half of the purchase was saved.
        EXPECT_EQ(GetInt(found, "coins"), GetInt(found, "tank.Koalitsia") ? 1500 : 2000);
    });
    hangar.scrollViewTanksController->OnSelectTank(*tanks.TankButtons().at(TankType::Abrams),
                                                   TankType::Abrams);
    run.Play(0.5);
    hangar.upgradeTankButton->buttonReadyUpgrade->OnClickButton();
    ForEachMoment([&](const StoreFile::Values& found) {
        // The upgrade costs 80 coins, so 1500 becomes 1420 in the same state in which the cards
        // fall from 4 to 0.
        EXPECT_EQ(GetInt(found, "coins"), GetCards(found, "tank_level_1") == 0 ? 1420 : 1500);
    });
    // Lets the celebration of the tank end, as a click on the weapon would buy nothing before
    // that. The weapon then costs 30 coins, which leaves 1390.
    run.Play(8);
    hangar.upgradeWeaponItems.front()->buttonReadyUpgrade->OnClickButton();
    ForEachMoment([&](const StoreFile::Values& found) {
        const std::string key = "weapon_level_" + std::to_string(int(WeaponType::BigShot));
        EXPECT_EQ(GetInt(found, "coins"), GetCards(found, key) == 0 ? 1390 : 1420);
    });
    EXPECT_EQ(progress.Coins, 1390);
}

TEST_F(KilledTest, CardsOfTheShopArePaidExactlyOnce) {
    progress.AddCoins(1000, "test", "test");
    progress.AddGems(1000, "test", "test");
    CardsManager& cards = CardsManager::Instance();
    cards.GenerateNewCards();
    ShopWindow& shop = UiManager::Instance().Get<ShopWindow>();
    shop.ShowCardsWindow();
    run.Play(1);
    const std::vector<UpgradeCardInfo> offers = cards.GetUpgradeCardInfos();
    const auto items = shop.cardsParent->GetOwner().FindAllInChildren<ShopCardScrollItem>();
    // Offers and items are matched by their index, so the shop has to show the cards in the order
    // of the list.
    for (std::size_t i = 0; i < offers.size(); ++i) {
        const UpgradeCardInfo& offer = offers[i];
        const std::string key = offer.IsTank() ? "tank_level_" + std::to_string(int(offer.tankType))
                                               : "weapon_level_" + std::to_string(int(offer.weaponType));
        // An offer may cost coins or gems, so both are added up and the check needn't know which
        // of them is used.
        const int money = progress.Coins + progress.Gems;
        items[i]->buttonBuy->OnClickButton();
        ForEachMoment([&](const StoreFile::Values& found) {
            // The player has no cards at the start, so an offer counts as bought when the saved
            // number equals the size of the offer.
            const bool isBought = GetCards(found, key) == cards.GetCardsCount(offer.upgradeType);
            EXPECT_EQ(GetInt(found, "coins") + GetInt(found, "gems"),
                      money - (isBought ? cards.GetPrice(offer) : 0));
        });
    }
    // The loop would also pass if no click bought anything. Less than the 1000 + 1000 from the
    // start proves that at least one offer was paid.
    EXPECT_LT(progress.Coins + progress.Gems, 2000);
}

}
