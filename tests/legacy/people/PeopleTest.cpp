/*
 * Checks the old windows and widgets for friends, tanks and tournaments, mainly by calling a
 * handler or setter and then reading colours, sizes and labels. Larger pieces are opened with
 * Show, while the tank item and the social cell are built from a template and then looked up under
 * the root of the game. Effects that leave a widget are read from progress, from RouletteManager
 * or from static events, and the rotation of promoted pages is tested without a window.
 */
#include "app/ShowTemplate.h"
#include "battle/LevelTournamentWave.h"
#include "engine/ui/Rectangle.h"
#include "foundation/kinds/TankType.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiGeneralWidget.h"
#include "legacy/toolkit/GUIControl.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/SpriteScrollView.h"
#include "online/AccountManager.h"
#include "progress/ChestsType.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "services/promo/QJPromoFetchManager.h"
#include "tests/legacy/OldWindowTest.h"
#include "ui/legacy/popups/people/SocialPopupOld.h"
#include "ui/legacy/screens/people/SelectTankScreen.h"
#include "ui/legacy/widgets/people/SocialCell.h"
#include "ui/legacy/widgets/people/TankScrollItem.h"
#include "ui/legacy/widgets/people/TournamentPanel.h"
#include "ui/legacy/widgets/people/WavesBar.h"
#include "ui/menu/cups/EnemyTankPanel.h"

namespace GameFlow {
namespace {

class PeopleTest : public OldWindowTest {};

TEST_F(PeopleTest, FollowingAPageGivesAChestWithAnyButton) {
    auto& popup = Show<SocialPopupOld>();
    popup.InitPopup(SocialPopupType::InstagramFirst);
    EXPECT_TRUE(popup.subscribeContentCell->IsActiveSelf());
    EXPECT_FALSE(popup.inviteContentCell->IsActiveSelf());
    // This button is not part of the visible choice, as the invite cell is hidden. It must still
    // act as following the page.
    popup.inviteButton->onClick();
    EXPECT_TRUE(progress.IsSubscribedFirstInstagram);
    // The chest is counted inside the click. Choosing the chest for the roulette and closing the
    // window may take the 20 frames that follow.
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Simple), 1);
    Advance(20);
    EXPECT_EQ(RouletteManager::Instance().ChestType, RouletteChestType::Simple);
    EXPECT_FALSE(popup.GetOwner().IsActiveSelf());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(PeopleTest, OnlyFollowingAPageGivesAChest) {
    auto& popup = Show<SocialPopupOld>();
    for (const SocialPopupType type : {SocialPopupType::Like, SocialPopupType::Comment}) {
        // One popup serves both types, so InitPopup has to replace the previous type completely.
        popup.InitPopup(type);
        popup.ProcessOnClick();
        EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Simple), 0) << NameOf(type);
    }
}

TEST_F(PeopleTest, AnInvitationIsNotRepeatedAtOnce) {
    auto& popup = Show<SocialPopupOld>();
    popup.InitPopup(SocialPopupType::Invite);
    EXPECT_EQ(popup.inviteGemsTextMesh->GetText(), "+20");
    const DateTime before = progress.LastInviteDate;
    // Even closing the window without inviting anyone has to move the date forward, or the
    // invitation would come back at once.
    popup.closeButton->onClick();
    EXPECT_GT(DateTime(progress.LastInviteDate) - before, 0);
}

TEST_F(PeopleTest, PromotedPagesAreShownInTurn) {
    std::string seen;
    const auto visit = [&] {
        const auto priority = QJPromo::PriorityPromo;
        const std::string_view placement = QJPromoFetchManager::PLACEMENT_PERIODICAL_SHOW;
        // Adds the last letter of the current address, once before and once after a skip. The two
        // are equal because a skip keeps the page, while Opened moves on to the next one. Four
        // visits to three pages give "ee", "kk", "gg" and again "ee".
        seen += QJPromoFetchManager::PromoFetcherActiveUnit(placement, priority).promoURL.back();
        QJPromoFetchManager::VisitActiveUnit(QJPromoVisitType::Skipped, placement, priority);
        seen += QJPromoFetchManager::PromoFetcherActiveUnit(placement, priority).promoURL.back();
        QJPromoFetchManager::VisitActiveUnit(QJPromoVisitType::Opened, placement, priority);
    };
    for (int i = 0; i < 4; ++i)
        visit();
    EXPECT_EQ(seen, "eekkggee") << "first-hole, name-this-tank, kettle-song, and again";
}

TEST_F(PeopleTest, TanksFadeTowardsTheEndsOfTheRow) {
    auto& screen = Show<SelectTankScreen>();
    // Items far from the middle are inactive. Leaving them out would shift the indexes used below.
    const auto items = screen.GetOwner().FindAllInChildren<TankScrollItem>(Inactive::Include);
    const auto getAlpha = [&](int item) { return int(items[item]->circle->color.alpha); };
    EXPECT_EQ(screen.GetCurrentIndex(), 0);
    EXPECT_FALSE(items[3]->IsActive());

    // Moving the row by -185 brings item 2 to the middle, fully opaque, and leaves item 0
    // invisible. At -150 item 0 is about half visible, with an alpha of 128 out of 255.
    screen.selectTankScrollView->SetContentOffsetValue(-185 * LayoutPixel);
    EXPECT_EQ(screen.GetCurrentIndex(), 2);
    EXPECT_TRUE(items[3]->IsActive());
    EXPECT_EQ(getAlpha(2), 255);
    EXPECT_EQ(getAlpha(0), 0) << "185 away";
    screen.selectTankScrollView->SetContentOffsetValue(-150 * LayoutPixel);
    EXPECT_NEAR(getAlpha(0), 128, 1);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(PeopleTest, TheOldScreenOpensNoneOfTodaysWindows) {
    const auto& screen = Show<SelectTankScreen>();
    screen.upgradeTankButton->onClick();
    screen.settingsButton->onClick();
    // Gives a window some frames to appear, so that finding none means that none was opened.
    Advance(10);
    EXPECT_FALSE(game.GetRoot().FindInChildren<UiGeneralWidget>());
}

TEST_F(PeopleTest, ThePlateBehindTheCoinsIsWiderForLongNumbers) {
    const auto& screen = Show<SelectTankScreen>();
    // Adding the difference sets the balance to exactly 12, whatever it was before. Two digits get
    // a plate of 160, seven digits one of 205.
    progress.AddCoins(12 - progress.Coins, "test", "test");
    EXPECT_FLOAT_EQ(screen.coinsCell->GetSizeValue(), 160 * LayoutPixel);
    progress.AddCoins(1234567 - progress.Coins, "test", "test");
    EXPECT_FLOAT_EQ(screen.coinsCell->GetSizeValue(), 205 * LayoutPixel);
}

TEST_F(PeopleTest, ATankThatThePlayerDoesNotHaveIsPaler) {
    app::ShowTemplate(game, "SelectTankScreen.Tank");
    auto& item = *game.GetRoot().FindInChildren<TankScrollItem>();
    item.Initialize();
    // ShowIcon tells whether the player has the tank and has to come before SetAlpha, which picks
    // the alpha accordingly. The same 0.9 gives 0.4 * 255 = 102 for a missing tank and about 229
    // for an owned one.
    item.ShowIcon(false);
    item.SetAlpha(0.9f);
    EXPECT_NEAR(item.tankSpriteUnlocked->color.alpha, 0.4f * 255, 1);
    EXPECT_NEAR(item.firstPlayerTournament->color.alpha, 0.5f * 255, 1);
    item.ShowIcon(true);
    item.SetAlpha(0.9f);
    EXPECT_NEAR(item.tankSpriteUnlocked->color.alpha, 0.9f * 255, 1);
}

TEST_F(PeopleTest, ATankAppearsAndDisappearsWithItsMarks) {
    app::ShowTemplate(game, "SelectTankScreen.Tank");
    auto& item = *game.GetRoot().FindInChildren<TankScrollItem>();
    item.Show();
    item.ShowUpgradeCotrlol();
    Advance(90);
    for (const auto& control : {item.control, item.scaleControl, item.upgradeTankControl})
        EXPECT_TRUE(control->IsShown());
    const auto getScale = [](const auto& part) { return part->GetTransform().GetScale().x; };
    for (const bool isFirstChosen : {false, true}) {
        item.IsFirstPlayerChoosed = isFirstChosen;
        // Scales the circle together with the mark of one player: the second one's if the first is
        // chosen, otherwise the first one's.
        item.SetCircleScale(0.5f);
        EXPECT_EQ(getScale(item.circle), 0.5f);
        EXPECT_EQ(getScale(isFirstChosen ? item.secondPlayer : item.firstPlayer), 0.5f);
    }
    // The round with false has set this mark to 0.5, so a scale of 1 shows that it was reset.
    item.SetFirstPlayerDefaultScale();
    EXPECT_EQ(getScale(item.firstPlayer), 1);
    item.Hide();
    Advance(90);
    for (const auto& control : {item.control, item.scaleControl, item.upgradeTankControl})
        EXPECT_TRUE(control->IsHidden());
    EXPECT_EQ(item.tankSpriteUnlocked->color.alpha, 0);
    EXPECT_FALSE(item.upgradeTankControl->IsActive());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(PeopleTest, ATournamentShowsItsOpponentsAndTakesTwoTanks) {
    auto& panel = Show<TournamentPanel>();
    const auto tank = [](TankType type) {
        TournamentTankInfo info;
        info.tankType = type;
        return info;
    };
    TournamentInfo cup;
    // Two waves: a T34 with a Mark1, then another T34. Equal tanks are added up over the waves, so
    // the first entry reads "x2", and with two kinds the third entry stays hidden.
    cup.tournamentWaveInfo = {{{tank(TankType::T34), tank(TankType::Mark1)}}, {{tank(TankType::T34)}}};
    panel.SetPanel(cup, 2);
    EXPECT_EQ(panel.enemies[0]->GetOwner().FindChild("Count")->Find<Text>()->GetText(), "x2");
    EXPECT_FALSE(panel.enemies[2]->IsActive());
    panel.SetTank(TankType::Abrams, true);
    Advance(60);
    EXPECT_TRUE(panel.firstTweenColor->IsEndStateSet());
    // The flag picks the first or the second place. SetTank needs frames to reach its colour,
    // while this variant has to be at the end colour without any.
    panel.SetTankImmediately(TankType::Mark1, false);
    EXPECT_EQ(panel.secondTweenColor->GetCurrentColor(), panel.secondTweenColor->endColor);
    EXPECT_EQ(TournamentPanel::GetSpriteNameByNumber(5), "tournament_gold");
    EXPECT_EQ(errors, Lines{});
}

TEST_F(PeopleTest, AFriendIsAskedToPlayAndAStrangerToBeAFriend) {
    app::ShowTemplate(game, "SocialCell");
    auto& cell = *game.GetRoot().FindInChildren<SocialCell>();
    const auto kettle = std::make_shared<MultiplayerUser>();
    kettle->_id = "7";
    kettle->nickname_ZELKA = "Kettle";
    cell.Init(kettle, SocialCellState::SearchResult);
    EXPECT_EQ(cell.userNickname[0]->GetText(), "Kettle");
    EXPECT_TRUE(cell.sendInviteButton->IsActive());
    // Makes the person in the cell the player himself.
    AccountManager::Instance().SetUser(kettle);
    // Going through None turns the next call into a real change of state instead of a repeated
    // SearchResult.
    cell.SetCachedCellState(SocialCellState::None);
    cell.SetCachedCellState(SocialCellState::SearchResult);
    EXPECT_FALSE(cell.sendInviteButton->IsActive()) << "Nobody asks himself.";
    cell.EnableTitleByState(true, SocialCellState::Invite);
    // Showing the title for Friend has to switch off the one for Invite, since the calls do not do
    // so themselves.
    cell.EnableTitleByState(true, SocialCellState::Friend);
    EXPECT_TRUE(cell.friendsTitle->IsActiveSelf());
    EXPECT_FALSE(cell.invitesTitle->IsActiveSelf());

    std::string wanted;
    SocialCell::OnPartyEvent.Add(&cell, [&](const std::string& id) { wanted = id; });
    // A null user keeps the previous one: the event below still delivers the id "7".
    cell.Init(nullptr, SocialCellState::Friend);
    cell.addToBattleButton->onClick();
    // The cell grows before the next button appears, so the button is missing after 5 frames and
    // can be clicked after 45.
    Advance(5);
    EXPECT_FALSE(cell.sendInviteToPartyButton->IsActive()) << "It comes after the other one.";
    Advance(40);
    EXPECT_EQ(cell.cellBackSprite->GetOwner().Find<Rectangle>()->GetSize(), cell.cellAddToBattleDimensions);
    cell.sendInviteToPartyButton->onClick();
    EXPECT_EQ(wanted, "7");
    EXPECT_EQ(errors, Lines{});
}

TEST_F(PeopleTest, EachWaveLightsAMark) {
    auto& bar = Show<WavesBar>();
    const float before = bar.rootCell->GetSizeValue();
    bar.InitializeWaveBar(3);
    // The cell grows by 48 for each wave, here by 144.
    EXPECT_EQ(bar.rootCell->GetSizeValue(), before + 3 * 48);
    const auto countLit = [&] {
        int count = 0;
        for (const auto& mark : bar.indicatorsContainer->GetChildren())
            count += mark->Find<Sprite>()->color == bar.enabledColor;
        return count;
    };
    EXPECT_EQ(countLit(), 1);
    // Waves 4 and 5 lie beyond the three marks and must change nothing. The first mark is lit from
    // the start, so the loop begins with 2.
    for (int wave = 2; wave < 6; ++wave)
        LevelTournamentWave::OnWaveCreate(wave);
    EXPECT_EQ(countLit(), 3);
}

}
}
