/*
 * Writes small folders of texts, one for each language, and checks both the lookup and the list of
 * mistakes that Check returns. English is the reference: it fills gaps in the lookup and sets the
 * keys and placeholders that the other languages need.
 */
#include "tests/EngineTest.h"

#include "engine/core/Texts.h"
#include "tests/TestFolder.h"

namespace engine {

TEST(Texts, AMissingTextIsShownInEnglishOrElseAsItsKey) {
    const TestFolder folder({{"en/Menu", "tea: Tea\nmilk: Milk"}, {"de/Menu", "tea: Tee"}});
    Texts texts(folder.path);
    // The country and the encoding are ignored, so this selects the folder de.
    texts.SetLanguage("de_AT.UTF-8");
    EXPECT_EQ(texts.GetText("tea"), "Tee");
    EXPECT_EQ(texts.GetText("milk"), "Milk");
    EXPECT_EQ(texts.GetText("sugar"), "sugar");
    texts.SetLanguage("fr");
    EXPECT_EQ(texts.GetText("tea"), "Tea");
}

TEST(Texts, EachLanguageNeedsAllTextsWithTheirPlaceholders) {
    const LogCapture log;
    // Each translation shows its own cases. Placeholders may change their order, as in Russian,
    // but the letter O is no zero. After the unclosed quote in Italian, only that error is
    // reported, not the absent sugar and cake.
    const TestFolder folder(
        {{"en/Menu", "tea: Tea\nmilk: \"{0} for {1}\"\nsugar: Sugar\ncake: Cake"},
         {"de/Menu", "tee: Tee\nmilk: \"{1} kostet {O}\"\nsugar:\ncake: Kuchen"},
         {"fr/Menu", "tea: Thé\nmilk: \"{1} : {0\"\nsugar: Sucre\ncake: Gâteau"},
         {"it/Menu", "tea: \"Tè\nmilk: \"{0} per {1}\""},
         {"ru/Menu", "tea: Чай\nmilk: \"{1}: {0}\"\nsugar: Сахар\ncake: Торт\ncake: Кекс"}});
    EXPECT_EQ(Texts(folder.path).Check(),
              (Lines{R"(de/Menu.yaml:1: unknown text "tee", did you mean "tea"?)",
                     "de/Menu.yaml:2: milk needs the same placeholders as in English: {0} for {1}",
                     "de/Menu.yaml:3: sugar needs a text",
                     R"(en/Menu.yaml:1: tea has no text in the language "de")",
                     R"(en/Menu.yaml:3: sugar has no text in the language "de")",
                     "fr/Menu.yaml:2: milk needs the same placeholders as in English: {0} for {1}",
                     "it/Menu.yaml:2: did not find expected key; check colons, brackets, quotes and indents "
                     "up to here",
                     "ru/Menu.yaml:5: cake has a text already"}));
}

TEST(Texts, FoldersAreNamedByTheLanguageAlone) {
    const LogCapture log;
    const TestFolder folder({{"en/Menu", "tea: Tea"}, {"pt-BR/Menu", "tea: Chá"}});
    EXPECT_EQ(
        Texts(folder.path).Check(),
        Lines{R"(pt-BR/Menu.yaml:1: the folder needs the code of a language without a country, like "fr")"});
}

}
