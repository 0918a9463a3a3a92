/*
 * Opens old message windows one at a time with Show, calls the click handlers of their buttons or
 * static functions of the managers directly, and then reads labels, active states and saved
 * progress. Nothing moves between these calls unless Advance runs frames, so a check placed right
 * after a click demands an effect inside the click itself, while closing and timers are given
 * frames first. Results that outlive a window are looked up in progress or in singletons such as
 * NotificationManager and UiManager. The test of refused names also talks to a local server and
 * therefore needs real time besides frames.
 */
#include "ads/CustomAdvertisingManager.h"
#include "engine/ui/TextField.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIManager.h"
#include "online/AccountManager.h"
#include "online/HTTPRequestManager.h"
#include "progress/NotificationManager.h"
#include "progress/ProgressManager.h"
#include "tests/legacy/OldWindowTest.h"
#include "tests/LocalServer.h"
#include "ui/battle/popups/PausePopup.h"
#include "ui/legacy/popups/chests/OfferWallProposalPopupOld.h"
#include "ui/legacy/popups/messages/ConfirmationPopupOld.h"
#include "ui/legacy/popups/messages/EnterNicknamePopup.h"
#include "ui/legacy/popups/messages/InviteToPartyPopup.h"
#include "ui/legacy/popups/messages/NotificationsPopupOld.h"
#include "ui/legacy/popups/messages/RateUsPopupAndroidOld.h"
#include "ui/legacy/popups/messages/SettingsPopupOld.h"
#include "ui/legacy/popups/messages/SwitchLinkPopup.h"
#include "ui/legacy/popups/messages/YouDiedPopupOld.h"

#include <unistd.h>

namespace GameFlow {
namespace {

class MessagesTest : public OldWindowTest {};

TEST_F(MessagesTest, AnyRatingIsPaidAndOnlyAGoodOneLeadsToTheStore) {
    auto& popup = Show<RateUsPopupAndroidOld>();
    const int before = progress.Gems;
    // Indexes start at 0, so this is the third star. It earns the gems but leaves
    // IsRateUsWasOpened false, while the fourth star, stars[3] below, sets it.
    popup.stars[2]->onClick();
    popup.rateButton->onClick();
    EXPECT_EQ(progress.Gems, before + 10);
    Advance(90);
    // Closing the window must not pay a second time, so the sum is compared again after 90 frames.
    EXPECT_EQ(progress.Gems, before + 10);
    EXPECT_FALSE(progress.IsRateUsWasOpened());
    EXPECT_FALSE(popup.GetOwner().IsActiveSelf());

    // The same popup object is used again, which also shows that a rating without the store does
    // not block a later one.
    popup.Show();
    Advance(60);
    popup.stars[3]->onClick();
    popup.rateButton->onClick();
    EXPECT_TRUE(progress.IsRateUsWasOpened());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(MessagesTest, NoAnswerInTimeDeclinesTheOffer) {
    auto& popup = Show<YouDiedPopupOld>();
    int declined = 0;
    popup.SetCloseCallback([&] { ++declined; });
    popup.SetButtonsEnabled(false, true, true, false);
    EXPECT_TRUE(popup.twoButtonObject->IsActiveSelf());
    // Without InitializeTimer the offer may stay open for any length of time. These 120 frames
    // would reveal a clock that starts with the window.
    Advance(120);
    EXPECT_EQ(declined, 0) << "The clock has not been started.";
    popup.Timer.InitializeTimer(2, true);
    Advance(200);
    // A counter instead of a flag makes a second call of the close callback visible as 2.
    EXPECT_EQ(declined, 1);
    EXPECT_FALSE(popup.GetOwner().IsActiveSelf());
}

TEST_F(MessagesTest, SwitchesShowTheirState) {
    auto& popup = Show<SettingsPopupOld>();
    // The text is remembered rather than written out, so the test does not depend on the wording.
    // It relies on the music being on at the start, since the first click has to switch it off.
    const std::string on = popup.musicText->GetText();
    popup.musicButton->onClick();
    EXPECT_FALSE(SoundManager::Instance().IsMusicEnabled());
    EXPECT_NE(popup.musicText->GetText(), on);
    popup.musicButton->onClick();
    EXPECT_EQ(popup.musicText->GetText(), on);
    // Two clicks on a switch leave the count at 1, as it counts showings of the window and not
    // changes.
    EXPECT_EQ(progress.SettinsViewCount, 1);
}

TEST_F(MessagesTest, TheAnswerAboutNotificationsIsSaved) {
    // Starts from the opposite of what the first answer should give, otherwise the check for true
    // could pass without the click.
    NotificationManager::Instance().SetIsNotificationsEnabled(false);
    Show<NotificationsPopupOld>().exitButton->onClick();
    EXPECT_TRUE(progress.IsNotificationsPurchased);
    EXPECT_TRUE(NotificationManager::Instance().IsNotificationsEnabled());
    // A second window has to undo the setting that the first one has just switched on, so the
    // order of the two answers matters.
    Show<NotificationsPopupOld>().cancelButton->onClick();
    EXPECT_FALSE(NotificationManager::Instance().IsNotificationsEnabled());
}

TEST_F(MessagesTest, TheNameIsTypedInATextField) {
    auto& popup = Show<EnterNicknamePopup>();
    popup.nicknameTextFieldButton->onClick();
    Advance(2);
    // An assertion that ends the test, because typing below makes sense only with an open
    // keyboard.
    ASSERT_TRUE(popup.keyboard->IsWriting());
    popup.keyboard->SetValue("Kettle");
    Advance(2);
    // Typed text stays in the keyboard until Return is pressed. Only then does the label take it
    // over and the keyboard close.
    EXPECT_EQ(popup.nicknameLabel->GetText(), "");
    PressKey(SDLK_RETURN);
    Advance(2);
    EXPECT_EQ(popup.nicknameLabel->GetText(), "Kettle");
    EXPECT_FALSE(popup.keyboard->IsActive());

    popup.nicknameTextFieldButton->onClick();
    popup.keyboard->SetValue("Kett");
    // Hides the window without Return. After reopening, neither the unfinished "Kett" nor the
    // accepted "Kettle" is left in the label.
    popup.Hide();
    Advance(60);
    popup.Show();
    Advance(2);
    EXPECT_EQ(popup.nicknameLabel->GetText(), "") << "what was given up is forgotten";
}

TEST_F(MessagesTest, AnEmptyNameIsNotSent) {
    auto& popup = Show<EnterNicknamePopup>();
    popup.enterNicknameButton->onClick();
    // No frame has run since the click, so the complaint has to come from the window itself and
    // not from an answer.
    EXPECT_EQ(popup.additionalInfoLabel->GetText(), EnterNicknamePopup::NICKNAME_IS_EMPTY);
    EXPECT_TRUE(popup.IsShown());
}

TEST_F(MessagesTest, ARefusedNameSaysWhy) {
    const LocalServer server("account-server.js");
    if (!server.IsRunning())
        GTEST_SKIP() << "Node is not installed";
    // Must be set before the first click below, so that the names go to the local server, which
    // runs until the end of the test.
    HTTPRequestManager::Instance().server_URL = server.GetAddress() + "/";
    auto& popup = Show<EnterNicknamePopup>();
    // The first element spells out its pair type, which lets the others be plain braces. "Odd" and
    // "Broken" stand for failures without a reason: the label stays empty, yet the window stays
    // open. "Kettle" is accepted and closes the window, so it has to come last.
    for (const auto& [name, reason] : {std::pair{"Taken", EnterNicknamePopup::NICKNAME_IS_ALREADY_RESERVED},
                                       {"Rude", EnterNicknamePopup::NICKNAME_IS_NOT_VALID},
                                       {"K", EnterNicknamePopup::NICKNAME_IS_SHORT},
                                       {"Odd", ""},
                                       {"Broken", ""},
                                       {"Kettle", ""}}) {
        // Clears the reason of the previous name. Otherwise the text for "K" would still be there
        // when "Odd" expects none.
        popup.additionalInfoLabel->SetText("");
        popup.nicknameLabel->SetText(name);
        popup.enterNicknameButton->onClick();
        // Input is disabled while the answer is awaited, so its return marks the end of the
        // request. The sleep gives the server real time, and 500 rounds bound the wait if no
        // answer comes.
        for (int frame = 0; frame < 500 && !GUIManager::Instance().IsInputEnabled(); ++frame) {
            Advance(1);
            usleep(1000);
        }
        EXPECT_EQ(popup.additionalInfoLabel->GetText(), reason) << name;
        // The name is a character pointer. Comparing it with a std::string compares the letters
        // and not the addresses.
        EXPECT_EQ(popup.IsActive(), name != std::string("Kettle")) << name;
    }
}

TEST_F(MessagesTest, IfThereAreTwoAccountsAsksWhichOneToKeep) {
    auto& popup = Show<SwitchLinkPopup>();
    const std::string before = popup.mainLabel->GetText();
    ErrorResponseMessage error;
    error.message = "Something else";
    // An unrelated error must leave the window as it was. Just the message USER_HAVE_FB_ACCOUNT
    // turns it into the question of which account to keep.
    HTTPRequestManager::OnResponseError(error);
    EXPECT_FALSE(popup.IsMergeState());
    error.message = ErrorMessages::USER_HAVE_FB_ACCOUNT;
    HTTPRequestManager::OnResponseError(error);
    EXPECT_TRUE(popup.IsMergeState());
    EXPECT_NE(popup.mainLabel->GetText(), before);
    HTTPRequestManager::OnSuccessfulLogin();
    Advance(60);
    EXPECT_FALSE(popup.IsActive());
}

TEST_F(MessagesTest, StayingInTheMatchReturnsToThePausePopup) {
    auto& popup = Show<ConfirmationPopupOld>();
    popup.cancelButton->onClick();
    Advance(60);
    EXPECT_FALSE(popup.GetOwner().IsActiveSelf());
    PausePopup& pause = UiManager::Instance().Get<PausePopup>();
    EXPECT_EQ(UiManager::Instance().CurrentWidget(), &pause);
    pause.Hide();
    Advance(60);
    // With the pause popup hidden no current widget is left, so the confirmation was really
    // removed and not merely covered.
    EXPECT_FALSE(UiManager::Instance().CurrentWidget());
}

TEST_F(MessagesTest, WithoutAnAnswerAboutGemsThePopupCanBeClosed) {
    auto& popup = Show<OfferWallRewardPopupOld>();
    popup.claimButton->onClick();
    Advance(60);
    EXPECT_FALSE(popup.closeButton->IsActive());
    // Nobody reports spent gems in this test. The close button is still missing after 60 frames
    // but has to appear by frame 210, so that the player is not stuck.
    Advance(150);
    EXPECT_TRUE(popup.closeButton->IsActive());
}

TEST_F(MessagesTest, GemsOfOtherGamesWaitUntilAllOfThemAreTaken) {
    auto& popup = Show<OfferWallRewardPopupOld>();
    popup.Init(50);
    EXPECT_EQ(popup.rewardTextMesh->GetText(), "+50");
    EXPECT_FALSE(popup.closeButton->IsActive());
    // 40 of the 50 gems bring back the close button, and the full 50 then close the window without
    // a click.
    CustomAdvertisingManager::OnOfferwallRewardSpend(40);
    EXPECT_TRUE(popup.closeButton->IsActive());
    CustomAdvertisingManager::OnOfferwallRewardSpend(50);
    Advance(60);
    EXPECT_FALSE(popup.IsActive());
}

TEST_F(MessagesTest, AnInvitationNamesTheFriendWhoSendsIt) {
    auto& popup = Show<InviteToPartyPopup>();
    MultiplayerUser kettle;
    kettle._id = "7";
    kettle.nickname_ZELKA = "Kettle";
    // Friends and host have to be set before the type, because SetInvitePopupType builds the text
    // by looking up the host "7" among the friends.
    AccountManager::Instance().Friends = {kettle};
    popup.PartyInfo.host = "7";
    popup.SetInvitePopupType(InvitePopupType::Party);
    EXPECT_EQ(popup.inviteFromPlayerLabel->GetText(), "Player Kettle wants you in the party.");
    popup.SetInvitePopupType(InvitePopupType::None);
    // The type None gives an empty name, which leaves two spaces in a row in the sentence.
    EXPECT_EQ(popup.inviteFromPlayerLabel->GetText(), "Player  wants you in the party.");
}

}
}
