#include "tests/EngineTest.h"

#include "engine/core/Texts.h"
#include "tests/TestFolder.h"

namespace engine {

TEST(Texts, AMissingTextIsShownInEnglishOrElseAsItsKey) {
    const TestFolder folder({{"en/Menu", "tea: Tea\nmilk: Milk"}, {"de/Menu", "tea: Tee"}});
    Texts texts(folder.path);
    texts.SetLanguage("de_AT.UTF-8");
    EXPECT_EQ(texts.GetText("tea"), "Tee");
    EXPECT_EQ(texts.GetText("milk"), "Milk");
    EXPECT_EQ(texts.GetText("sugar"), "sugar");
    texts.SetLanguage("fr");
    EXPECT_EQ(texts.GetText("tea"), "Tea");
}

}
