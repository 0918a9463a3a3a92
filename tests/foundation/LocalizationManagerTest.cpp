/*
 * Checks that amounts are grouped by thousands with the separator of the language chosen in Texts.
 */
#include "foundation/LocalizationManager.h"

#include "engine/core/Texts.h"
#include "tools/Folders.h"

#include <gtest/gtest.h>

namespace GameFlow {

TEST(LocalizationManagerTest, FormatsNumbersForTheLanguage) {
    Texts texts(ContentFolder / "texts");
    // German uses a dot and Russian a no-break space, so that a number isn't split between lines.
    // Three digits need no separator, and a minus sign isn't counted as a digit.
    for (const auto& [language, amount, expected] : {std::tuple{"en", 12480, "12,480"},
                                                     {"de", 12480, "12.480"},
                                                     {"ru", 12480, "12\u00A0480"},
                                                     {"en", 999, "999"},
                                                     {"en", -1234567, "-1,234,567"}}) {
        texts.SetLanguage(language);
        EXPECT_EQ(LocalizationManager::FormatAmount(amount), expected) << language;
    }
}

}
