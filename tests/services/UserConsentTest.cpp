/*
 * Checks how the consent of the player is asked for, stored and shown again, and whether its texts
 * can be displayed in the languages of the game. The tests work the window by touches and the back
 * key, then read the answer from the key "cons" of the store, the state of the game and the
 * journal. FakePlatform plays the consent form of the platform, with an error that a test can
 * remove. Frames have to be advanced after an action before its result can be checked.
 */
#include "foundation/kinds/GameState.h"
#include "tests/GameTest.h"
#include "tests/LocalServer.h"

#include "engine/device/Journal.h"
#include "engine/render/Font.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GameManager.h"
#include "services/consent/texts/UserConsentLocalization.h"
#include "services/consent/UserConsentManager.h"
#include "services/consent/UserConsentSettings.h"
#include "services/platform/IConsentPlatform.h"
#include "ui/start/GDPRWindowController.h"
#include "unused/services/HindiBlockController.h"
#include "unused/services/hindiGlyph.h"

#include <map>
#include <unistd.h>

namespace GameFlow {

/// A consent service that reports an error until a test removes the error.
struct FakePlatform : IConsentPlatform {
    ConsentStatus GetStatus() const override { return status; }
    Task<Error> UpdateInformation(bool) override {
        co_await RealSeconds(1.5);  // Simulates a slow connection.
        co_return error;
    }
    // The changed status is the trace by which a test sees that the form was shown.
    Task<Error> ShowFormIfRequired() override {
        status = ConsentStatus::Obtained;
        co_return std::nullopt;
    }
    Task<Error> ShowPrivacyOptionsForm() override { co_return std::nullopt; }

    ConsentStatus status = ConsentStatus::Required;
    Error error = ConsentError{7, "no answer"};
};

class UserConsentTest : public engine::GameTest {
protected:
    // Returns null while no window is open, which the tests also use to check that it has closed.
    GDPRWindowController* FindWindow() {
        const auto windows = game.GetRoot().FindAllInChildren<GDPRWindowController>();
        return windows.empty() ? nullptr : windows.front();
    }
    void Touch(const Component& button) {
        Tap(GetMiddle(button.GetOwner()));
        Advance(4);
    }
    int GetConsent() const { return game.device.store.GetInt("cons"); }
};

TEST_F(UserConsentTest, ANewPlayerAgreesBeforeTheGameGoesOn) {
    Instantiate(game.templates.Get("Main"), game.GetRoot());
    Advance(200);
    ASSERT_TRUE(FindWindow());
    // The game has not entered a state yet, because it waits for the answer. It reaches the menu
    // after the touch on the accept button below.
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::None);
    const auto countPages = [](const std::string& page) {
        return std::ranges::count_if(engine::Journal::GetLines(), [&](const std::string& line) {
            return line.find("tanksfortea.example/" + page) != std::string::npos;
        });
    };
    Touch(*FindWindow()->termsButton);
    EXPECT_EQ(countPages("terms"), 1);
    Advance(40);  // Waits, because a second touch that follows at once would not count.
    Touch(*FindWindow()->privacyButton);
    EXPECT_EQ(countPages("privacy"), 1);
    // Opening the pages does not count as an answer.
    EXPECT_EQ(GetConsent(), 0);
    Advance(40);
    PressKey(SDLK_AC_BACK);
    ASSERT_TRUE(FindWindow()) << "going back is no answer";
    Touch(*FindWindow()->acceptButton);
    Advance(60);
    EXPECT_FALSE(FindWindow());
    EXPECT_EQ(GetConsent(), 1);
    // The key comes from the TCF standard of the IAB, where 1 says that the GDPR applies.
    EXPECT_EQ(game.device.store.GetInt("IABTCF_gdprApplies"), 1);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
    EXPECT_EQ(errors, engine::Lines{});
}

TEST_F(UserConsentTest, TheSettingsShowTheTermsWithoutChangingTheAnswer) {
    bool isClosed = false;
    // Accepting in a window opened from the settings calls back and closes it, but stores nothing:
    // the consent is still 0 afterwards.
    UserConsentManager::Instance().ShowGdprFromSettings([&] { isClosed = true; });
    Advance(4);
    Touch(*FindWindow()->acceptButton);
    EXPECT_TRUE(isClosed);
    EXPECT_FALSE(FindWindow());
    EXPECT_EQ(GetConsent(), 0);

    // With the consent stored, the back key closes the window from the settings, unlike the window
    // at the start.
    UserConsentManager::Instance().SetConsent();
    UserConsentManager::Instance().ShowGdprFromSettings();
    Advance(4);
    PressKey(SDLK_AC_BACK);
    EXPECT_FALSE(FindWindow());
}

TEST_F(UserConsentTest, OurFontsCanWriteEveryLanguage) {
    const engine::Font& font = game.art.GetFont("Plain");
    std::map<std::string, std::string> missing;  // Letters by language.
    const auto findMissing = [&](const std::string& language, const std::string& text) {
        // A letter is missing if the font chosen for it has no glyph. Line breaks are skipped
        // because they are not drawn. The && stops before missing[language] as long as a glyph is
        // found, so a language without gaps gets no entry in the map and causes no failure below.
        for (const char32_t letter : StringExtension::ToLetters(text)) {
            hb_codepoint_t glyph = 0;
            const std::string symbol = StringExtension::FromLetters({&letter, 1});
            if (letter != '\n' && !hb_font_get_nominal_glyph(font.For(letter).GetShaper(), letter, &glyph) &&
                missing[language].find(symbol) == std::string::npos)
                missing[language] += symbol;
        }
    };
    // The terms have their own table of languages beside the texts of the game, so both are
    // searched.
    for (const UserConsentLanguage& language : UserConsentLocalization::Instance().localizations)
        findMissing(language.languageIso, language.GetHeader() + language.GetDescription("") +
                                              language.GetTerms() + language.GetPrivacy() +
                                              language.GetAccept());
    for (const std::string& language : game.texts.GetLanguages())
        for (const auto& [key, text] : game.texts.GetTable(language))
            findMissing(language, text);
    for (const auto& [language, letters] : missing)
        ADD_FAILURE() << "No font in Fonts.yaml has these letters of the language " << language << ": "
                      << letters;
}

TEST_F(UserConsentTest, EachLanguageOfTheGameHasTerms) {
    for (const std::string& language : game.texts.GetLanguages())
        EXPECT_TRUE(std::ranges::any_of(
            UserConsentLocalization::Instance().localizations,
            [&](const UserConsentLanguage& terms) { return terms.FallbackIso(language); }))
            << "UserConsentLocalization.yaml has no terms in the language " << language;
}

TEST_F(UserConsentTest, AHindiTextCanHaveAFontOfItsOwn) {
    hindiGlyph& glyph = game.GetRoot().Add<hindiGlyph>();
    glyph.hindiText = game.GetRoot().Add<Text>();
    // In memory the consonant comes before the vowel sign, although the sign is drawn to its left.
    // A font that draws Hindi shapes for Latin letters needs them in the order of drawing, so the
    // sign, "f", precedes the consonant, "d".
    glyph.hindiText->SetText("कि");
    Advance(1);
    EXPECT_EQ(glyph.hindiText->GetText(), "fd");
}

TEST_F(UserConsentTest, LongNamesOfCompaniesHaveABlockOfTheirOwn) {
    HindiBlockController& blocks = game.GetRoot().Add<HindiBlockController>();
    const auto make = [this](Ref<SceneObject>& block, Ref<Text>& name) {
        // Both parameters are references to fields of the controller, so the new block and its
        // text are stored there directly.
        block = game.GetRoot().AddChild("Block");
        name = block->Add<Text>();
    };
    make(blocks.shortCompanyNameBlock, blocks.shortCompanyNameTextView);
    make(blocks.longCompanyNameBlock, blocks.longCompanyNameTextView);
    // The first name has 12 letters and counts as long, the second has 11 and counts as short. The
    // ë takes two bytes in UTF-8, which makes 13 and 12 bytes, so a limit of 12 applied to bytes
    // would take both for long.
    for (const auto& [name, isLong] : {std::pair("Zoë's Teapot", true), {"Zoë's Teapo", false}}) {
        blocks.SetCompanyName(name);
        EXPECT_EQ(blocks.longCompanyNameBlock->IsActiveSelf(), isLong);
        EXPECT_EQ(blocks.shortCompanyNameBlock->IsActiveSelf(), !isLong);
        EXPECT_EQ((isLong ? blocks.longCompanyNameTextView : blocks.shortCompanyNameTextView)->GetText(),
                  name);
    }
}

TEST_F(UserConsentTest, AFormThatFailedIsShownAgainAndOfferedInTheSettings) {
    const engine::LocalServer server;
    if (!server.IsRunning())
        GTEST_SKIP() << "Node is not installed";
    auto& settings = const_cast<UserConsentSettings&>(UserConsentSettings::Instance());
    settings.isCmpEnabled = settings.ignoreCMPDate = true;
    // The check for a connection asks the local server, so the test does not depend on the
    // internet.
    settings.connectionPage = server.GetAddress() + "/echo";
    FakePlatform platform;
    game.loop.GetScene().GetContainer().Bind<IConsentPlatform>(platform);
    // The terms of the game count as accepted, which leaves the form of the platform as the
    // subject of the test.
    game.device.store.SetInt("cons", 1);
    const UserConsentManager& consent = UserConsentManager::Instance();
    bool canAsk = false;
    const auto ask = [&] {
        // The coroutine still uses the captures of this lambda after it has waited, so the lambda
        // has a name and outlives the question.
        const auto askAll = [&]() -> Task<> {
            co_await UserConsentManager::Instance().HandleGdpr();
            canAsk = co_await consent.IsCMPEnabledAndHasInternet();
        };
        const Task<> question = askAll();
        // The platform waits 1.5 seconds of real time, so a frame of one millisecond also sleeps
        // that long. The limit of 2000 frames leaves at least two seconds, and keeps a question
        // that does not finish from hanging the test.
        for (int frame = 0; frame < 2000 && !question.IsFinished(); ++frame) {
            game.loop.Advance(0.001);
            usleep(1000);
        }
    };
    ask();
    EXPECT_EQ(errors,
              engine::Lines{"[Belmar User Consent Manager] CMP flow error! Code 7. Message: no answer"});
    EXPECT_FALSE(consent.NeedShowCMPButton()) << "not before the next start";
    EXPECT_EQ(game.device.store.GetInt("cmpwas"), 1);
    // Without the error the second attempt gets as far as the form, and from then on the button is
    // offered.
    platform.error.reset();
    ask();
    EXPECT_EQ(platform.status, ConsentStatus::Obtained);
    EXPECT_TRUE(consent.NeedShowCMPButton() && canAsk);
    // Switching the form off is enough to turn the answer to false, although the server still
    // runs.
    settings.isCmpEnabled = false;
    ask();
    EXPECT_FALSE(canAsk);
}

}
