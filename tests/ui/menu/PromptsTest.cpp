/*
 * Checks the windows that ask or reward the player between matches: rating, notifications,
 * following pages, inviting friends, gifts and chests. Two managers take part: UiManager creates
 * windows on demand, while UIManager shows and hides views that are found below its owner. Several
 * tests don't open a window themselves but change the state of the GameManager and look at what
 * appears. Repeated clicks must not pay twice, and setting back a saved date makes a question or
 * gift due again without waiting.
 */
#include "engine/ui/CanvasGroup.h"
#include "foundation/DateTime.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ChestsType.h"
#include "progress/gifts/GiftManager.h"
#include "progress/NotificationManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/ProposalTypes.h"
#include "progress/RouletteManager.h"
#include "tests/GameTest.h"
#include "ui/chests/BackgroundWidget.h"
#include "ui/menu/gifts/DailyRewardButton.h"
#include "ui/menu/gifts/DailyRewardWindow.h"
#include "ui/menu/gifts/GiftPopup.h"
#include "ui/menu/prompts/AndroidRateUsPopup.h"
#include "ui/menu/prompts/NotificationsPopup.h"
#include "ui/menu/prompts/SocialPopup.h"
#include "ui/result/ResultPopup.h"

namespace GameFlow {

class PromptsTest : public GameTest {
protected:
    // Works for the views of UIManager, not for the windows of UiManager. The view is searched
    // below the manager's owner two frames after it was shown, and the result is used unchecked,
    // so View must be a type that exists there.
    template<typename View>
    View& ShowView() {
        UIManager::Instance().ShowView<View>("test");
        Advance(2);
        return *UIManager::Instance().GetOwner().FindInChildren<View>();
    }

    ProgressManager& progress = ProgressManager::Instance();
};

TEST_F(PromptsTest, EveryRatingIsPaidOnceAndFiveStarsLeadToTheStore) {
    for (const int stars : {0, 4, 5}) {
        const int gems = progress.Gems;
        AndroidRateUsPopup& popup = ShowView<AndroidRateUsPopup>();
        // Star n sits at index n - 1, so 4 presses starsButtons[3], and 0 sends the rating without
        // choosing a star. Five has to come last, since the flag it sets would still be set in a
        // later round.
        if (stars > 0)
            popup.starsButtons[stars - 1].button->onClick();
        popup.rateButton->onClick();
        popup.rateButton->onClick();
        EXPECT_EQ(progress.Gems, gems + 10);
        EXPECT_EQ(progress.IsRateUsWasOpened(), stars == 5);
        EXPECT_GT(ProposalManager::Instance().GetPopupRateUsTimeNeed(), 0) << "nobody is asked twice a day";
        // Clears the date after the check, so that the check in the next round depends on the
        // answer given in that round.
        progress.LastPopupRateUsDate = DateTime();
        Advance(100);
        EXPECT_FALSE(UIManager::Instance().IsViewShown<AndroidRateUsPopup>());
    }
    EXPECT_EQ(errors, Lines{});
}

TEST_F(PromptsTest, ClosingTheQuestionForNotificationsMeansNo) {
    UiManager& windows = UiManager::Instance();
    NotificationsPopup& first = windows.Get<NotificationsPopup>();
    first.Show("test");
    Advance(40);
    Tap(GetMiddle(first.mainText->GetOwner()));
    Tap({20, 500});
    EXPECT_FALSE(progress.IsNotificationsPurchased) << "a tap on the panel or beside it is no answer";
    // Switches notifications off, as if the player had done so in the settings before.
    NotificationManager::Instance().DisableNotifications();
    first.additionalButton->onClick();
    EXPECT_TRUE(progress.IsNotificationsPurchased);
    EXPECT_FALSE(NotificationManager::Instance().IsNotificationsEnabled())
        << "the answer doesn't change the settings yet";
    first.buttonCLosePopup->onClick();
    EXPECT_TRUE(NotificationManager::Instance().IsNotificationsEnabled());
    // From here on first mustn't be used. Notifications are on after the yes above, so the new
    // popup, closed without an answer, has to switch them off to pass the last check.
    windows.DestroyWidget<NotificationsPopup>();
    progress.IsNotificationsPurchased = false;
    windows.Get<NotificationsPopup>().buttonCLosePopup->onClick();
    EXPECT_TRUE(progress.IsNotificationsPurchased) << "the question doesn't come again";
    EXPECT_FALSE(NotificationManager::Instance().IsNotificationsEnabled());
}

TEST_F(PromptsTest, TheMenuAsksToFollowEachPageAndThenToInviteFriends) {
    UiManager& windows = UiManager::Instance();
    progress.IsCompletedFreeChest = true;
    progress.SetBattleCount(5);
    progress.CurrentSessionMatchesCount = 5;
    progress.TotalSessionsCount = 2;
    ProposalManager& proposals = ProposalManager::Instance();
    // Takes the daily mission out of the candidates, so that it can't come up in place of the
    // popup under test.
    std::erase(proposals.proposalPopupMenuPriority, ProposalPopupType::DailyMission);
    // Leaves for a match and returns, since the change to GameState::Menu is what brings up a
    // prompt. The counter is reset so that each return starts from the same value. The result is
    // null if no SocialPopup is there after 60 frames.
    const auto comeBack = [&] {
        progress.BattlesCountBetweenOffset = 0;
        GameManager::Instance().SetCurrentGameState(GameState::Game);
        GameManager::Instance().SetCurrentGameState(GameState::Menu);
        Advance(60);
        return windows.IsWidgetCreated<SocialPopup>();
    };

    SocialPopup* popup = comeBack();
    ASSERT_TRUE(popup);
    Tap({20, 500});
    Advance(60);
    ASSERT_EQ(windows.CurrentWidget(), popup) << "a tap meant for the menu is no answer";
    popup->Hide("close");
    Advance(60);
    EXPECT_FALSE(progress.IsSubscribedFirstInstagram);
    EXPECT_GT(proposals.GetPopupInstagramTimeNeed(), 0) << "the same question doesn't come again at once";

    // The single = is intended: it stores the new popup, and the test stops if there is none. The
    // first page still has to wait after being closed, so this visit asks about the second one.
    ASSERT_TRUE(popup = comeBack());
    Tap(GetMiddle(popup->subscribeButton->GetOwner()));
    EXPECT_TRUE(progress.IsSubscribedSecondInstagram);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Simple), 1) << "the chest is saved before it opens";
    const RouletteManager& chests = RouletteManager::Instance();
    EXPECT_TRUE(chests.CurrentForGetRewards.empty());
    Advance(60);
    EXPECT_EQ(chests.CurrentForGetRewards.size(), 1u) << "the chest opens before the popup is gone";
    EXPECT_EQ(chests.ChestType, RouletteChestType::Simple);

    // Only the date of the first page is cleared, so its question is free to return. Once both
    // pages are followed and both dates are cleared, the invitation is what remains.
    progress.LastInstagramDate = DateTime();
    ASSERT_TRUE(popup = comeBack());
    popup->subscribeButton->onClick();
    progress.LastInstagramDate = DateTime();
    progress.LastSecondInstagramDate = DateTime();
    ASSERT_TRUE(popup = comeBack()) << "players who follow both pages are asked for something else";
    EXPECT_EQ(popup->inviteCoinsTextMesh->GetText(), "+3,000");
    const int coins = progress.Coins;
    Tap(GetMiddle(popup->inviteButton->GetOwner()));
    Advance(60);
    ASSERT_EQ(windows.CurrentWidget(), popup);
    EXPECT_EQ(progress.Coins, coins);
    popup->Hide("close");
    Advance(60);
    EXPECT_FALSE(comeBack());
    // Six days are too short, and two more, eight in all, are enough, so the wait has to end
    // between these.
    DateTime::SetNow(DateTime::Now().AddDays(6));
    EXPECT_FALSE(comeBack()) << "players who have answered aren't asked the same every day";
    DateTime::SetNow(DateTime::Now().AddDays(2));
    EXPECT_TRUE(comeBack());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(PromptsTest, TheChestOfTheStoryIsGivenWithTheVictory) {
    // Level 10 carries a gold chest. It is counted before any window has been opened, so the
    // victory itself must save it.
    progress.MapLevel = 10;
    progress.BattleFinish(LevelType::StoryLevel, true);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Gold), 1)
        << "the chest is saved even if the game ends now";
    GUIScreenManager::Instance();  // Opens the window with the prizes.
    GiftPopup& popup = ShowView<GiftPopup>();
    popup.buttonGetGift->OnClickButton();
    popup.touchAnywhere->onClick();
    Advance(30);
    const auto& background =
        UiManager::Instance().Get<BackgroundWidget>().GetOwner().Get<engine::CanvasGroup>();
    // Goes on frame by frame, because a gap of a single frame would already let the menu be seen;
    // one longer Advance could skip over it.
    for (int frame = 0; frame < 80; ++frame) {
        Advance(1);
        ASSERT_EQ(background.alpha, 1) << "the menu must not flash up when the prizes appear";
    }
    const RouletteManager& chests = RouletteManager::Instance();
    EXPECT_EQ(chests.ChestType, RouletteChestType::Gold);
    EXPECT_EQ(chests.CurrentForGetRewards.size(), 1u);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Gold), 1)
        << "the chest stays until its prize is taken";
}

TEST_F(PromptsTest, TheGiftOfTheStoryComesOnceAfterEveryFifthLevel) {
    GameManager& manager = GameManager::Instance();
    LevelManager& session = LevelManager::Instance();
    struct Case {
        LevelType type;
        int nextLevel;
        ResultScreenType result;
        bool hasGift;
    };
    // nextLevel is the level after the match, so 11 means that level 10 was played. Each of the
    // first three rows differs from the last in one point: the level, the result or the type. The
    // row with the gift comes last, as its popup is left open.
    for (const Case& test : {Case{LevelType::StoryLevel, 10, ResultScreenType::Win, false},
                             Case{LevelType::StoryLevel, 11, ResultScreenType::Defeat, false},
                             Case{LevelType::VsAILevel, 11, ResultScreenType::Win, false},
                             Case{LevelType::StoryLevel, 11, ResultScreenType::Win, true}}) {
        session.LastLevelType = test.type;
        progress.MapLevel = test.nextLevel;
        session.LastLevelResultType = test.result;
        manager.SetCurrentGameState(GameState::Result);
        Advance(30);
        UiManager::Instance().Get<ResultPopup>().progressNextButton->onClick();
        Advance(90);
        EXPECT_EQ(manager.GetCurrentGameState(), GameState::Menu);
        EXPECT_EQ(UIManager::Instance().IsViewShown<GiftPopup>(), test.hasGift) << test.nextLevel;
    }
}

TEST_F(PromptsTest, TodaysGiftIsGivenOnceAndClosesTheWindow) {
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
    for (const bool isState : {false, true}) {
        const int coins = progress.Coins;
        // Number 0 and a last gift dated yesterday make the first gift due again in the second
        // round, although the first round has already taken it.
        GiftManager::Instance().SetCurrentGiftNumber(0);
        progress.LastGiftDate() = DateTime::Now().AddDays(-1);
        if (isState)
            GameManager::Instance().SetCurrentGameState(GameState::Gift);
        else
            UiManager::Instance().Get<DailyRewardWindow>().Show("open_main_menu");
        Advance(30);
        DailyRewardWindow& window = UiManager::Instance().Get<DailyRewardWindow>();
        const auto days = window.GetOwner().FindAllInChildren<DailyRewardButton>();
        ASSERT_EQ(days.size(), 15u);
        EXPECT_EQ(days[0]->rewardText->GetText(), "X100");
        days[1]->onClick();
        EXPECT_EQ(progress.Coins, coins) << "this is the gift of tomorrow";
        // Two clicks without a frame between must pay 100 once and move the gift number from 0 to
        // 1, not to 2.
        days[0]->onClick();
        days[0]->onClick();
        EXPECT_EQ(progress.Coins, coins + 100);
        EXPECT_EQ(GiftManager::Instance().GetCurrentGiftNumber(), 1);
        Advance(120);
        EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<DailyRewardWindow>());
        EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);

        DailyRewardWindow& again = UiManager::Instance().Get<DailyRewardWindow>();
        again.Show("open_main_menu");
        // Index 1 now matches the current gift number, but the last gift was taken today, so the
        // click must leave the number as it is.
        DailyRewardButton& next = *again.GetOwner().FindAllInChildren<DailyRewardButton>()[1];
        next.onClick();
        EXPECT_EQ(GiftManager::Instance().GetCurrentGiftNumber(), 1)
            << "this gift can only be taken tomorrow";
        EXPECT_FALSE(next.claimButtonImage->IsActiveSelf());
        // Nothing was taken, so the window is closed by hand here, and the next round can open its
        // own.
        again.Hide("close");
        Advance(60);
    }
    EXPECT_EQ(errors, Lines{});
}

}
