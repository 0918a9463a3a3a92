/*
 * Plays the whole game against a FakeMediation, and checks how the game asks for advertisements,
 * locks the input, hands out rewards, writes reports and recovers from failures. Start binds the
 * fake before the game starts. A test then asks for a video, either directly or by a button in a
 * window, and plays the part of the mediation by calling the Listener's events in an order of its
 * choice. Answers usually reach the caller some frames later, so tests advance the game before
 * they compare results, windows, errors or lines of the Journal.
 */
#include "ads/AdModule.h"
#include "engine/ui/Canvas.h"
#include "foundation/kinds/GameState.h"
#include "foundation/windows/NoPopupType.h"
#include "tests/ads/FakeMediation.h"
#include "tests/GameRunTest.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/mediation/IPreBid.h"
#include "ads/placements/AdPlacementType.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "ads/services/MaxAdvertisingServiceImplementor.h"
#include "ads/services/MaxUtils.h"
#include "ads/simulation/AdvertisingEditorCanvas.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "devtools/DebugMatch.h"
#include "engine/device/Journal.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/NetworkReachabilityHandler.h"
#include "foundation/windows/buttons/ButtonWithText.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ChestsType.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "services/analytics/CommonEvents.h"
#include "services/platform/ApplicationVersionComparator.h"
#include "ui/battle/popups/YouDiedPopup.h"
#include "ui/chests/RoulettePopup.h"
#include "ui/menu/cups/TournamentPopup.h"
#include "ui/menu/cups/TournamentSelectionPanel.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/result/ResultChestPanel.h"
#include "ui/result/ResultPopup.h"
#include "ui/shop/ShopFreeChestScrollItem.h"
#include "ui/shop/ShopWindow.h"

namespace GameFlow {

using Listener = IAdMediation::Listener;
using Results = std::vector<AdActionResultType>;

class AdvertisingTest : public engine::GameRunTest {
protected:
    /// Plays until the menu is shown. A video is then available, unless the fake mediation has none.
    void Start() {
        // Each run uses the same folder, so a second Start within a test finds what the first run
        // has saved.
        run.emplace(folder);
        run->game.device.options.reachability = engine::Reachability::LocalNetwork;
        // Must come before the run starts, because the game picks its mediation while starting.
        // Without this binding it shows its own cards, as the last test does.
        run->game.loop.GetScene().GetContainer().Bind<IAdMediation>(mediation);
        run->Start();
        run->Advance(0.2);
        // Drops the lines written during the start, so that the tests count only what they cause
        // themselves.
        engine::Journal::Clear();
    }

    void AskForVideo() {
        // Forgets earlier answers, so results then holds only what arrives after this request. A
        // late answer to an earlier request would show up here too.
        results.clear();
        CustomAdvertisingManager::Instance().ShowVideo(
            CustomAdPlacementType::RevivePopup,
            [this](AdActionResultType result) { results.push_back(result); });
    }

    // Counts lines, not occurrences: a line that contains the text twice counts once.
    static auto CountLines(const std::string& text) {
        return std::ranges::count_if(
            engine::Journal::GetLines(),
            [&](const std::string& line) { return line.find(text) != std::string::npos; });
    }

    /// Returns the advertising events that the game has reported, with their placement and result.
    static engine::Lines GetReports() {
        engine::Lines reports;
        for (const std::string& line : engine::Journal::GetLines()) {
            // Returns the value with a space before it, or nothing if the line lacks the name. The
            // parts can therefore be joined without stray spaces.
            const auto find = [&](const std::string& name) {
                const std::size_t start = line.find('"' + name + R"(":")");
                if (start == std::string::npos)
                    return std::string();
                // Skips the name and the four characters around it: its two quotes, the colon and
                // the quote that opens the value. For "call" that is 4 + 4 = 8 characters.
                const std::size_t value = start + name.size() + 4;
                return " " + line.substr(value, line.find('"', value) - value);
            };
            // Relies on the service being the first field of a line. Each such line must also have
            // a call, because substr(1) throws on an empty text.
            if (line.starts_with(R"({"service":"analytics")"))
                reports.push_back(find("call").substr(1) + find("placement") + find("result"));
        }
        return reports;
    }

    // Declared before the run, and so destroyed after it, because the game uses this very object
    // until it ends.
    FakeMediation mediation;
    std::optional<Run> run;
    Results results;
};

// All cases run one after another in the same game, so each one also checks that the case before
// it left nothing behind that blocks the next video.
TEST_F(AdvertisingTest, EachVideoIsAnsweredOnceHoweverItEnds) {
    Start();
    const auto wait = [this](double seconds) { run->Play(seconds); };
    // Pauses and resumes the game as a phone call would. The video must not count as ended because
    // of that.
    const auto takeACall = [this] {
        run->game.device.SetPaused(true);
        run->game.device.SetPaused(false);
        run->Advance(0.1);
    };
    const auto& ad = FakeMediation::Video;
    using enum AdActionResultType;
    struct Case {
        const char* name;
        std::function<void(Listener&)> video;
        AdActionResultType answer;
    };
    // The reward decides: once OnRewarded has come, the answer is Watched, whatever the order of
    // the other events and even if the display fails. Without a reward, a video that was displayed
    // gives Canceled, and one that never appeared gives Error.
    const Case cases[] = {
        {"closed early", [&](Listener& it) { it.OnDisplayed(), it.OnHidden(ad); }, Canceled},
        {"seen", [&](Listener& it) { it.OnDisplayed(), it.OnRewarded(ad), it.OnHidden(ad); }, Watched},
        {"paid twice",
         [&](Listener& it) { it.OnDisplayed(), it.OnRewarded(ad), it.OnRewarded(ad), it.OnHidden(ad); },
         Watched},
        {"paid before it is reported as visible",
         [&](Listener& it) { it.OnRewarded(ad), it.OnDisplayed(), it.OnHidden(ad); }, Watched},
        {"paid, but does not appear", [&](Listener& it) { it.OnRewarded(ad), it.OnDisplayFailed("no room"); },
         Watched},
        {"a call in between",
         [&](Listener& it) { it.OnDisplayed(), takeACall(), it.OnRewarded(ad), it.OnHidden(ad); }, Watched},
        {"does not appear", [](Listener& it) { it.OnDisplayFailed("no room"); }, Error},
        {"fails although it can be seen",
         [&](Listener& it) { it.OnDisplayed(), it.OnDisplayFailed("no room"), it.OnHidden(ad); }, Canceled},
        {"begins late",
         [&](Listener& it) { wait(100), it.OnDisplayed(), it.OnRewarded(ad), it.OnHidden(ad); }, Watched},
        {"another one is loaded meanwhile",
         [&](Listener& it) { it.OnLoaded(ad), it.OnDisplayed(), it.OnRewarded(ad), it.OnHidden(ad); },
         Watched},
        {"is long", [&](Listener& it) { it.OnDisplayed(), wait(300), it.OnRewarded(ad), it.OnHidden(ad); },
         Watched},
    };
    for (const auto& [name, video, answer] : cases) {
        const int showCount = mediation.showCount;
        AskForVideo();
        // Exactly one more video must be shown, which also proves that one is available again
        // after each kind of ending, even a failure.
        EXPECT_EQ(mediation.showCount, showCount + 1) << name;
        // The input is locked from the request on, before the mediation reports that the video is
        // visible.
        EXPECT_FALSE(GUIManager::Instance().IsInputEnabled()) << "who asks again hears that there is none";
        video(mediation.GetListener(AdModule::Rewarded));
        run->Advance(0.1);
        // Compares the whole list, so a second answer to the same request fails the test just like
        // a wrong one.
        EXPECT_EQ(results, Results{answer}) << name;
        EXPECT_TRUE(GUIManager::Instance().IsInputEnabled()) << name;
    }
    EXPECT_EQ(errors, engine::Lines{});
}

TEST_F(AdvertisingTest, TheGameGoesOnIfTheMediationStopsAnswering) {
    Start();
    AskForVideo();
    // After 11 seconds without any event the player gets the input back. The request itself stays
    // open, as the case that begins after 100 seconds shows in the test above.
    run->Play(11);
    EXPECT_TRUE(GUIManager::Instance().IsInputEnabled());
    // The video appears after all, so the input is locked again, and a new and longer wait begins.
    // It has run out after 121 seconds.
    mediation.GetListener(AdModule::Rewarded).OnDisplayed();
    EXPECT_FALSE(GUIManager::Instance().IsInputEnabled());
    run->Play(121);
    EXPECT_TRUE(GUIManager::Instance().IsInputEnabled());
    EXPECT_EQ(results, Results{}) << "the video may still be paid";
    // The first request is still unanswered and blocks this one. Only the new request gets an
    // answer, and the old one stays open for its reward.
    AskForVideo();
    run->Advance(0.1);
    EXPECT_EQ(results, Results{AdActionResultType::Not_Available});
}

TEST_F(AdvertisingTest, AWatchedVideoOpensTheFreeChest) {
    Start();
    ProgressManager& progress = ProgressManager::Instance();
    progress.IsCompletedFreeChest = true;
    progress.IsNotificationsPurchased = true;
    ShopWindow& shop = UiManager::Instance().Get<ShopWindow>();
    shop.ShowChestWindow();
    run->Advance(1);
    const ShopFreeChestScrollItem& tin = *shop.chestsParent->FindInChildren<ShopFreeChestScrollItem>();
    // The video without a reward must come first. After a watched one the RoulettePopup would
    // exist already, and its absence could no longer be checked.
    for (const bool isWatched : {false, true}) {
        tin.rewardButton->onClick();
        Listener& video = mediation.GetListener(AdModule::Rewarded);
        video.OnDisplayed();
        if (isWatched)
            video.OnRewarded({});
        video.OnHidden({});
        run->Advance(0.2);
        EXPECT_EQ(bool(UiManager::Instance().IsWidgetCreated<RoulettePopup>()), isWatched);
    }
    // Leaves time for the chest to open by itself. Afterwards no free chest is left over, the
    // timer for the next one runs, and the chance to get one by a video is used up.
    run->Advance(25);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Free), 0);
    EXPECT_GT(ProposalManager::Instance().GetTimerChestTimeNeed(), 0);
    EXPECT_EQ(progress.VideoChestAvailabilityByAds, 0);
    EXPECT_EQ(errors, engine::Lines{});
}

// The result window closes with the video. The chest must still open, and the menu must follow.
TEST_F(AdvertisingTest, AVideoOpensTheChestAfterAMatch) {
    Start();
    ProposalManager::Instance().matchesWithFreeChestOnResult = -1;
    GameManager::Instance().SetCurrentGameState(GameState::Result);
    run->Advance(5);
    const SimpleButton& open = *UiManager::Instance().Get<ResultPopup>().chest->freeChestButton;
    // The rest makes no sense without the button, so the test stops here if it isn't offered.
    ASSERT_TRUE(open.IsActive());
    open.onClick();
    Listener& video = mediation.GetListener(AdModule::Rewarded);
    // All three events come without a frame in between, so the reward and the end of the video
    // reach the game together.
    video.OnDisplayed(), video.OnRewarded({}), video.OnHidden({});
    run->Advance(1);
    EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<ResultPopup>());
    // The window has gone, but the game stays in the Result state while the chest opens. It must
    // reach the menu by itself within the next 25 seconds.
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Result);
    run->Advance(25);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
    EXPECT_EQ(errors, engine::Lines{});
}

// During a video, the device's back button must not close the window that waits for the reward.
TEST_F(AdvertisingTest, TheBackButtonDoesNothingDuringAVideo) {
    Start();
    UniversalPopup::Tell(NoPopupType::NoVideo, "");
    run->Advance(1);
    // A Ref can be tested after the popup has closed, when a plain reference might point to a
    // destroyed object.
    const engine::Ref<UniversalPopup> waiting = UiManager::Instance().Get<UniversalPopup>();
    // Draws this popup above the tutorial, because the back button closes only the frontmost window.
    waiting->canvas->order = 1900;
    // Sends the key through SDL's queue, as the device would. The release follows half a second
    // later, so that the next call counts as a new key press.
    const auto goBack = [this] {
        SDL_Event event = {.type = SDL_KEYDOWN};
        event.key.keysym.sym = SDLK_AC_BACK;
        SDL_PushEvent(&event);
        run->game.HandleEvents();
        run->Advance(0.5);
        event.type = SDL_KEYUP;
        SDL_PushEvent(&event);
        run->game.HandleEvents();
    };
    AskForVideo();
    mediation.GetListener(AdModule::Rewarded).OnDisplayed();
    goBack();
    EXPECT_TRUE(waiting && waiting->IsActive());
    // The reward alone is enough to make the back button work again. OnHidden has not been called
    // yet.
    mediation.GetListener(AdModule::Rewarded).OnRewarded(FakeMediation::Video);
    goBack();
    // The popup may be destroyed or merely inactive. Both count as closed.
    EXPECT_FALSE(waiting && waiting->IsActive());
}

TEST_F(AdvertisingTest, TheSettingsPlaceTheBanner) {
    Start();
    QJMaxSettings settings;
    settings.BannerId = "strip";
    settings.BannerPosition = MaxBannerPosition::TopCenter;
    const std::shared_ptr<IPreBid> preBid = IPreBid::Create();
    MaxAdvertisingServiceImplementor service(settings, mediation, *preBid);
    for (const auto position : {MaxBannerPosition::TopCenter, MaxBannerPosition::BottomCenter}) {
        // The settings change after the service was built, so LoadAds must read the position anew
        // each time instead of keeping the one from the start.
        settings.BannerPosition = position;
        service.LoadAds();
        EXPECT_EQ(mediation.bannerPlace.position, position) << "also when it is loaded again";
        EXPECT_EQ(mediation.bannerPlace.width, 320);
    }
}

TEST_F(AdvertisingTest, WithoutAVideoThereIsAnAnswerAndAMessage) {
    // Set before the start, because the game begins to load videos while it starts.
    mediation.hasVideos = false;
    Start();
    EXPECT_TRUE(CustomAdvertisingManager::Instance().IsInitialized());
    // The base class and the derived class must lead to the same manager, or callers of one would
    // miss the state of the other.
    EXPECT_EQ(&BaseAdvertisingManager::Instance(), &CustomAdvertisingManager::Instance());
    AskForVideo();
    // The refusal does not arrive within the call, but in one of the next frames. Callers can rely
    // on their request having returned first.
    EXPECT_EQ(results, Results{});
    run->Advance(0.1);
    EXPECT_EQ(results, Results{AdActionResultType::Not_Available});
    EXPECT_TRUE(UiManager::Instance().IsWidgetCreated<UniversalPopup>());

    NetworkReachabilityHandler::Instance().SetNetworkStatus(engine::Reachability::None);
    AskForVideo();
    // Without a network the answer is there at once, with no frame in between, unlike the refusal
    // above.
    EXPECT_EQ(results, Results{AdActionResultType::NoInternet});
    EXPECT_EQ(errors, engine::Lines{});
}

TEST_F(AdvertisingTest, AStoppedVideoForATournamentExplainsThatItBringsNothing) {
    Start();
    TournamentPopup& cups = UiManager::Instance().Get<TournamentPopup>();
    cups.Show("");
    auto& panel = *cups.GetOwner().FindInChildren<TournamentSelectionPanel>();
    // Looks the popup up anew each time, because every message may be a new object. The result is
    // empty if there is none.
    const auto getMessage = [] { return UiManager::Instance().IsWidgetCreated<UniversalPopup>(); };
    Listener& video = mediation.GetListener(AdModule::Rewarded);
    panel.buttonUnlockTournamentAds->OnClickButton();
    video.OnDisplayed();
    video.OnHidden(FakeMediation::Video);
    run->Advance(0.5);
    ASSERT_TRUE(getMessage());
    EXPECT_EQ(getMessage()->mainText->GetText(), "ui.popup.stoppedfilm.text");

    // Closes the message and lets it go, so that the next check cannot mistake it for a new one.
    getMessage()->Hide();
    run->Advance(0.5);
    panel.buttonUnlockTournamentAds->OnClickButton();
    // This video never appeared, so the player hears about the network and not about a video that
    // was stopped too early.
    video.OnDisplayFailed("no room");
    run->Advance(0.5);
    ASSERT_TRUE(getMessage());
    EXPECT_EQ(getMessage()->mainText->GetText(), "ui.popup.nonetwork.text");

    getMessage()->Hide();
    run->Advance(0.5);
    int resets = 0;
    panel.OnResetLevelTournament.Add(this, [&] { ++resets; });
    panel.buttonUnlockTournamentAds->OnClickButton();
    video.OnDisplayed(), video.OnRewarded({});
    // The reward alone changes nothing yet. The tournament is reset after the video has been
    // hidden and the game has gone on, and then exactly once.
    EXPECT_EQ(resets, 0);
    video.OnHidden({});
    run->Advance(0.5);
    EXPECT_EQ(resets, 1);
    EXPECT_FALSE(getMessage() && getMessage()->IsActive());
}

// The player didn't wait for the video, and paid for the first revival with gems.
TEST_F(AdvertisingTest, ALateVideoDoesNotAnswerTheNextOfferOfARevival) {
    Start();
    // Pays for the first revival below, which is bought through coinsCallback.
    ProgressManager::Instance().AddGems(10, "", "");
    // A match of this type belongs to a tournament, so one is chosen before the match starts.
    LevelManager::Instance().CurrentChoosedTournament = LevelManager::Instance().tournamentInfo.front();
    Level& cup = DebugMatch::Start(LevelType::LevelTournament, TankType::Abrams, TankType::T34);
    const auto getOffer = [] { return UiManager::Instance().IsWidgetCreated<YouDiedPopup>(); };
    run->Play(15);
    cup.GetPlayerTank()->SetHealthPoints(0);
    run->Play(1.5);
    ASSERT_TRUE(getOffer());
    getOffer()->adCallback();
    // Pays right after asking for the video. The tank is revived by the gems, while the request
    // for the video stays open.
    getOffer()->coinsCallback();
    run->Play(1);
    EXPECT_TRUE(cup.GetPlayerTank()->IsAlive());

    cup.GetPlayerTank()->SetHealthPoints(0);
    Listener& video = mediation.GetListener(AdModule::Rewarded);
    // These events belong to the first offer. The tank has died again by now, and the late reward
    // must not revive it or take away the second offer, which appears 1.5 seconds later.
    video.OnDisplayed(), video.OnRewarded({}), video.OnHidden({});
    run->Play(1.5);
    ASSERT_TRUE(getOffer());
    // Declines the offer. The Abrams is lost, and the T34, the other tank given to
    // DebugMatch::Start, follows within 8 seconds.
    getOffer()->Close();
    run->Play(8);
    EXPECT_EQ(cup.GetPlayerTank()->tankType, TankType::T34) << "the next tank has arrived";

    cup.GetPlayerTank()->SetHealthPoints(0);
    run->Play(1.5);
    getOffer()->adCallback();
    video.OnDisplayed();
    // The offer must not run out while its own video is visible. The reward still counts after 20
    // seconds.
    run->Play(20);
    video.OnRewarded({}), video.OnHidden({});
    run->Play(1);
    EXPECT_TRUE(cup.GetPlayerTank()->IsAlive()) << "a video revives the tank, however long it is";
    EXPECT_EQ(errors, engine::Lines{});
}

TEST_F(AdvertisingTest, TheGameGoesOnIfTheMediationDoesNotStart) {
    // The mediation neither succeeds nor fails to start. The game must reach the menu anyway and
    // log a single error.
    mediation.isHanging = true;
    Start();
    run->Advance(1);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
    EXPECT_EQ(errors, engine::Lines{"Advertising did not start. The game goes on without it"});

    EXPECT_EQ(mediation.loadTimes.size(), 0u) << "it would not hear of that";
    // The mediation reports its success after the game has stopped waiting. Videos must work from
    // then on, so the next request is shown.
    mediation.startLate(true);
    run->Advance(0.1);
    AskForVideo();
    EXPECT_EQ(mediation.showCount, 1);
}

TEST_F(AdvertisingTest, ReportsFollowAVideoFromTheRequestToTheReward) {
    Start();
    AskForVideo();
    Listener& service = mediation.GetListener(AdModule::Rewarded);
    service.OnDisplayed();
    service.OnRewarded(FakeMediation::Video);
    // Reads the journal before another frame has passed: the reports are written at once, while
    // the answer to the caller is still to come. Only the report of the start keeps the capitals
    // of the placement. The first and the last report carry neither a placement nor a result.
    EXPECT_EQ(GetReports(), (engine::Lines{"video_time", "video_ads_available revive_popup success",
                                           "video_ads_started Revive_Popup started",
                                           "video_ads_watch revive_popup watched", "video_request"}));
    EXPECT_EQ(results, Results{});
    // Two single frames are enough to deliver the answer.
    run->game.Advance(Run::Frame);
    run->game.Advance(Run::Frame);
    EXPECT_EQ(results, Results{AdActionResultType::Watched});
    EXPECT_EQ(CustomAdvertisingManager::Instance().VideoStartCount, 1);
    EXPECT_EQ(CustomAdvertisingManager::Instance().VideoWatchCount, 1);
}

TEST_F(AdvertisingTest, TheSameAvailabilityIsReportedOnceAMinute) {
    Start();
    const auto& events = *run->game.loop.GetScene().GetContainer().Find<CommonEvents>();
    struct Case {
        // The time since the case before, so the cases share one clock and build on each other.
        double secondsBefore;
        const char* kind;
        const char* placement;
        bool hasVideo;
        bool isReported;
    };
    // Reports of rewarded videos are kept apart by placement and by availability. "Free_Chest" is
    // reported as missing at second 58, because it was available before. The same at second 116 is
    // only 58 seconds later and is dropped, but at second 120 it is 62 seconds later and is
    // reported. The dropped event does not start the minute again.
    const Case cases[] = {
        {0, "rewarded", "Free_Chest", true, true},      {0, "rewarded", "Revive_Popup", true, true},
        {58, "rewarded", "Free_Chest", true, false},    {0, "rewarded", "Free_Chest", false, true},
        {58, "rewarded", "Free_Chest", false, false},   {4, "rewarded", "Free_Chest", false, true},
        {28, "interstitial", "Play", false, false},     {0, "interstitial", "Play", true, true},
        {28, "interstitial", "Shop_Open", true, false}, {4, "interstitial", "Play", true, true},
    };
    // For interstitials the limit lies between 28 and 32 seconds and holds for all placements
    // together: "Shop_Open" is dropped 28 seconds after "Play". A missing interstitial is not
    // reported.
    for (const auto& [seconds, kind, placement, hasVideo, isReported] : cases) {
        run->Play(seconds);
        // Cleared after the wait, so that reports written by the game in the meantime don't count.
        engine::Journal::Clear();
        events.OnSendAdAvailable(kind, placement, hasVideo);
        EXPECT_EQ(CountLines("video_ads_available") > 0, isReported) << placement << " after " << seconds;
    }
}

// The game never shows interstitials and banners, but still checks where they would be allowed.
TEST_F(AdvertisingTest, OnlineMatchesForbidInterstitialsAndOnlyBattlesAllowBanners) {
    struct OpenManager : CustomAdvertisingManager {
        static bool IsFine(AdModule module, const char* placement) {
            // The pointer to the member is formed through the derived class, which C++ demands for
            // protected members. It can then be applied to the real manager, though that is no
            // OpenManager.
            AdPlacementsController& placements = Instance().*&OpenManager::adPlacementsController;
            // Asks the placement itself. The controller refuses interstitials and banners even
            // when all their conditions hold, and would hide the answer.
            return placements.GetPlacement(module, placement)->IsAvailable();
        }
    };
    Start();
    // Reports a loaded advertisement of both kinds, so that the refusals below come from the state
    // of the game.
    for (const AdModule module : {AdModule::Interstitial, AdModule::Banner})
        mediation.GetListener(module).OnLoaded(FakeMediation::Video);
    const auto isInterruptionFine = [](const char* placement) {
        return OpenManager::IsFine(AdModule::Interstitial, placement);
    };
    const auto isStripFine = [] {
        return OpenManager::IsFine(AdModule::Banner, AdPlacementType::DefaultPlacement);
    };
    ProgressManager::Instance().SetBattleCount(6);
    // The type alone forbids nothing while the menu is shown. The same assignment is repeated
    // during the match below, where it does.
    LevelManager::Instance().currentLevelType = LevelType::Multiplayer;
    EXPECT_TRUE(isInterruptionFine(CustomAdPlacementType::Play)) << "the battle has not begun";
    EXPECT_FALSE(isStripFine());
    DebugMatch::Start(LevelType::OneVsOneLevel, TankType::Abrams, TankType::T34);
    CustomAdvertisingManager::Instance().ShowBanner();
    EXPECT_TRUE(isInterruptionFine(CustomAdPlacementType::TurnSwitch));
    EXPECT_TRUE(isStripFine());
    // The limit for new players lies between 5 and 6 battles. It holds for TurnSwitch but not for
    // Play, so each placement has its own conditions.
    ProgressManager::Instance().SetBattleCount(5);
    EXPECT_FALSE(isInterruptionFine(CustomAdPlacementType::TurnSwitch)) << "the player is too new";
    EXPECT_TRUE(isInterruptionFine(CustomAdPlacementType::Play));
    LevelManager::Instance().currentLevelType = LevelType::Multiplayer;
    EXPECT_FALSE(isInterruptionFine(CustomAdPlacementType::Play)) << "the opponent would wait";
}

TEST_F(AdvertisingTest, InterstitialsAreAnsweredButNotShown) {
    Start();
    const auto ask = [this] {
        results.clear();
        CustomAdvertisingManager::Instance().ShowInterstitial(
            CustomAdPlacementType::Play, [this](AdActionResultType result) { results.push_back(result); });
        run->Advance(0.1);
        return results;
    };
    EXPECT_EQ(ask(), Results{AdActionResultType::Not_Available});
    // A video that was shown starts the pause between advertisements. Before it, the answer was
    // Not_Available and not OnCooldown.
    AskForVideo();
    mediation.GetListener(AdModule::Rewarded).OnDisplayed();
    mediation.GetListener(AdModule::Rewarded).OnHidden(FakeMediation::Video);
    run->Advance(0.1);
    const DateTime end = DateTime::Now();
    // Moves the clock instead of playing. The pause still lasts after 20 seconds and is over after
    // 31, when the plain refusal returns.
    DateTime::SetNow(end.AddSeconds(20));
    EXPECT_EQ(ask(), Results{AdActionResultType::OnCooldown});
    DateTime::SetNow(end.AddSeconds(31));
    EXPECT_EQ(ask(), Results{AdActionResultType::Not_Available});
    NetworkReachabilityHandler::Instance().SetNetworkStatus(engine::Reachability::None);
    EXPECT_EQ(ask(), Results{AdActionResultType::NoInternet});
    // The one that was shown is the video. None of the four requests for an interstitial reached
    // the mediation, and none opened a message for the player.
    EXPECT_EQ(mediation.showCount, 1);
    EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<UniversalPopup>());
}

TEST_F(AdvertisingTest, WithoutVideosTheGameAsksLessAndLessOften) {
    mediation.hasVideos = false;
    Start();
    run->Play(135);
    std::vector<int> waits;
    // Rounds each wait to whole seconds, because the game can ask only at the start of a frame.
    for (std::size_t i = 1; i < mediation.loadTimes.size(); ++i)
        waits.push_back(int(std::lround(mediation.loadTimes[i] - mediation.loadTimes[i - 1])));
    // The wait doubles after each failure. The six waits add up to 126 seconds, so they fit into
    // the 135 that were played, and the next attempt is due 128 seconds after the last one.
    EXPECT_EQ(waits, (std::vector{2, 4, 8, 16, 32, 64}));

    mediation.hasVideos = true;
    run->Play(130);
    // Six waits lie between seven attempts. The eighth falls at about second 254, within the 265
    // played by now, and succeeds. No further attempt may follow while that video is unused.
    EXPECT_EQ(mediation.loadTimes.size(), waits.size() + 2) << "a video that waits isn't loaded again";
}

TEST_F(AdvertisingTest, TheRevenueOfAVideoIsReportedExactly) {
    IAdMediation::Ad video = FakeMediation::Video;
    // Needs ten decimals, so a number shortened to the usual six digits would fail. The expected
    // text holds it as a string.
    video.revenue = 0.0123456789;
    video.networkPlacement = "shelf";
    EXPECT_EQ(MaxUtils::GetRevenueInfo(AdModule::Rewarded, "cup", video, mediation),
              R"({"ad_format":"Rewarded","country_code":"GB","id":"steam","max_ad_unit_id":"cup",)"
              R"("network_name":"teapots","revenue":"0.0123456789","third_party_ad_placement_id":"shelf",)"
              R"("app_version":")" +
                  ApplicationVersionComparator::GetCurrentAppVersion() + R"(","user_segment":"drinks tea"})");
}

TEST_F(AdvertisingTest, TenVideosMakeAPurchaseEvenOnDifferentDays) {
    // Each round pays for one video and one banner, so that the test can tell which reports count
    // both.
    const auto pay = [this](int times) {
        for (int i = 0; i < times; ++i)
            for (const AdModule module : {AdModule::Rewarded, AdModule::Banner})
                mediation.GetListener(module).OnRevenuePaid(FakeMediation::Video);
    };
    Start();
    // Nine rounds make 18 payments. If banners counted towards the purchase, the tenth payment
    // would already have caused one here.
    pay(9);
    EXPECT_EQ(CountLines(R"("call":"ad_impression")"), 18);
    EXPECT_EQ(CountLines(R"("call":"ad_revenue_max")"), 9) << "only videos matter there";
    EXPECT_EQ(CountLines(R"("LogAdRevenue","network":"teapots","revenue":0.001,"currency":"USD")"), 18);
    EXPECT_EQ(CountLines("LogPurchase"), 0);
    // Ends the game and starts it again. The nine videos must be read back from the folder, or the
    // single one that follows could not complete the ten.
    run.reset();
    Start();
    pay(1);
    // Ten videos at 0.001 each make 0.01. The banners add nothing to the amount.
    EXPECT_EQ(CountLines(R"("call":"LogPurchase","amount":0.01,"currency":"USD")"), 1);
    // The stored list is empty after the purchase, so the same videos are not counted towards the
    // next one.
    EXPECT_EQ(run->game.device.files.Read("fb.data"), "[]\n");
}

TEST_F(AdvertisingTest, OnThisComputerACardReplacesVideos) {
    // Repeats Start without binding the fake, so the game falls back on its simulated
    // advertisements.
    run.emplace(folder);
    run->game.device.options.reachability = engine::Reachability::LocalNetwork;
    run->Start();
    run->Advance(0.2);
    const auto watch = [this](double seconds) {
        AskForVideo();
        run->Play(seconds);
        // The input stays locked as long as the card is open. The button is therefore called
        // directly.
        EXPECT_FALSE(GUIManager::Instance().IsInputEnabled());
        run->game.GetRoot().FindAllInChildren<AdvertisingEditorCanvas>().front()->CloseButton_OnClick();
        run->Advance(0.1);
        EXPECT_TRUE(run->game.GetRoot().FindAllInChildren<AdvertisingEditorCanvas>().empty());
        return results;
    };
    // Closing the card after 2 seconds brings nothing, and after 6 it brings the reward. The time
    // needed is shorter here than with the default settings in AdvertisingSimulationTest, where 14
    // seconds are not enough.
    EXPECT_EQ(watch(2), Results{AdActionResultType::Canceled});
    EXPECT_EQ(watch(6), Results{AdActionResultType::Watched});
    EXPECT_EQ(errors, engine::Lines{});
}

}
