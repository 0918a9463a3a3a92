/*
 * Checks the texts with which the game asks for consent, and when it asks. A language code from
 * the device selects one localization, whose getters trim, fill in and break the texts for
 * display. Converters for Hebrew and Hindi are tested apart from those getters, which leave the
 * order of letters alone. The last test compares system versions to decide whether the device or
 * the game asks the player.
 */
#include "services/consent/texts/UserConsentLocalization.h"
#include "unused/services/PrivacyPrompts.h"
#include "unused/services/TextRtlConverter.h"
#include "unused/services/UnicodeToKruti.h"

#include <gtest/gtest.h>

namespace GameFlow {

TEST(ConsentTextsTest, ADeviceGetsItsLanguageOrTheNearestOne) {
    const UserConsentLocalization texts = [] {
        UserConsentLocalization all;
        // The order matters: en-US stands before en-GB, so en-AU gets it as the first English
        // entry. As pt-PT comes first of all, the fallback to en-US can't be a mere choice of the
        // first entry.
        for (const char* language : {"pt-PT", "en-US", "en-GB", "iw-IL"})
            all.localizations.push_back({.languageIso = language});
        return all;
    }();
    // Upper and lower case make no difference, an underscore works like a hyphen, and the code he
    // finds texts stored under iw, the older code for Hebrew.
    const std::pair<const char*, const char*> cases[] = {
        {"en-gb", "en-GB"}, {"pt-BR", "pt-PT"}, {"he", "iw-IL"}, {"pt_BR", "pt-PT"},
        {"en-AU", "en-US"}, {"fi-FI", "en-US"}, {"", "en-US"}};
    for (const auto& [device, language] : cases) {
        texts.SetLanguage(device);
        EXPECT_EQ(texts.GetLocalization().languageIso, language) << device;
    }
    // The last case was the empty code, so the fallback also sets the current language and its
    // index.
    EXPECT_EQ(texts.currentLanguage, "en-US");
    EXPECT_EQ(texts.currentLanguageIndex, 1);
}

TEST(ConsentTextsTest, LongNamesOfDocumentsTakeTwoLines) {
    // The limit lies between 17 and 18 characters: "Terms of using it" has 17 and stays whole,
    // while "Terms of using tea" has 18 and breaks at its last space. A long name without a space
    // stays on one line.
    const std::pair<const char*, const char*> cases[] = {{"Terms of use", "Terms of use"},
                                                         {"Terms of using it", "Terms of using it"},
                                                         {"Terms of using tea", "Terms of using\ntea"},
                                                         {"Nutzungsbedingungen", "Nutzungsbedingungen"},
                                                         {"Условия использования", "Условия\nиспользования"}};
    for (const auto& [name, shown] : cases)
        EXPECT_EQ((UserConsentLanguage{.languageIso = "en", .GDPRTermsButton = name}.GetTerms()), shown);
}

TEST(ConsentTextsTest, HebrewCanBeReversed) {
    // The whole text is reversed by characters, not bytes, and digits are turned too: 42 becomes
    // 24.
    EXPECT_EQ(TextRtlConverter::SwitchRTL("\u05EA\u05D4 42"), "24 \u05D4\u05EA");
    EXPECT_EQ(TextRtlConverter::SwitchRTL(""), "");
}

TEST(ConsentTextsTest, TheGamesWindowGetsTextsInTheirNormalOrder) {
    // Right-to-left languages and Hindi must give the same result as English: outer spaces and
    // line breaks go, both placeholders are filled, and no letters are turned or converted.
    for (const char* language : {"ar", "iw-IL", "hi", "en"}) {
        const UserConsentLanguage text = {.languageIso = language,
                                          .GDPRHeader = " שלום תה ",
                                          .GDPRDescription = "<companyname> مرحبا <companyname>\n"};
        EXPECT_EQ(text.GetHeader(), "שלום תה") << language;
        EXPECT_EQ(text.GetDescription("Teapots"), "Teapots مرحبا Teapots") << language;
    }
}

TEST(ConsentTextsTest, HindiIsConvertedForItsFont) {
    // The codes follow the order in which signs are drawn, so some letters change places: in the
    // first case the code f of the vowel comes before the d of its consonant. Opening and closing
    // quotation marks get different codes although the input uses the same sign for both.
    const std::pair<const char*, const char*> cases[] = {
        {"कि", "fd"},         // In Hindi, the vowel i is written before its consonant.
        {"स्थिति", "fLFkfr"},  // In Hindi, the vowel i is written before a whole group of consonants.
        {"ि", "f"},           // A Hindi vowel without a consonant.
        {"कर्म", "deZ"},       // A Hindi r, which is written above the next letter.
        {"वर्षा", "o\"kkZ"},   // A Hindi r, which is written above the vowel of the next letter.
        {"क्षत्र", "{k="},      // Groups of Hindi letters that have signs of their own.
        {"आ।", "vkA"},
        {"ज\u093Cरा", "tjk"},  // A Hindi letter with a dot below it.
        {"'क' \"क\"", "^d* ßdÞ"},
    };
    for (const auto& [text, codes] : cases)
        EXPECT_EQ(UnicodeToKruti::Convert(text), codes) << text;
}

TEST(PrivacyPromptsTest, TheGameAsksWhereTheDeviceDoesNot) {
    AbTestPopupData data;
    // The answer changes between 1.0 and 1.0.1, so the device here counts as version 1.0. It asks
    // by itself if its version has reached the target; otherwise the game shows its own prompt,
    // never both.
    const std::pair<const char*, bool> cases[] = {
        {"14.5", false}, {"14.5.1", false}, {"1.0.1", false}, {"1.0", true}, {"0.9", true}};
    for (const auto& [version, doesDeviceAsk] : cases) {
        data.SetAttPopupTargetIosVersion(version);
        EXPECT_EQ(data.GetAttPopupTargetIosVersion(), version);
        EXPECT_EQ(data.IsShowAttPopup(), doesDeviceAsk) << version;
        EXPECT_EQ(data.IsShowGdprPopup(), !doesDeviceAsk) << version;
    }
    // A single number, an empty part, a letter, a minus sign and five parts are all refused with
    // an exception.
    for (const char* nonsense : {"", "14", "14.", "14.x", "-1.0", "1.2.3.4.5"})
        EXPECT_THROW(SystemVersion::Parse(nonsense), std::invalid_argument) << nonsense;
}

}
