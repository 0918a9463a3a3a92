/*
 * Saves values of several types through CustomPlayerPrefs and Saved and looks into the engine's
 * Store to see the form they take there. The Store isn't passed to either of them, so each test
 * creates one first. The two differ on damaged enum values and times: CustomPlayerPrefs throws,
 * while Saved logs an error and returns the default.
 */
#include "foundation/CustomPlayerPrefs.h"

#include "engine/core/Settings.h"
#include "engine/core/Templates.h"
#include "engine/device/Store.h"
#include "foundation/Saved.h"
#include "progress/ChestsType.h"
#include "tests/EngineTest.h"
#include "tests/TestFolder.h"

namespace GameFlow {

TEST(CustomPlayerPrefs, StoresEachTypeInItsOwnForm) {
    engine::Store store;
    CustomPlayerPrefs::SetBool("flag", true);
    EXPECT_EQ(store.GetInt("flag"), 1);
    store.SetInt("flag", 2);
    // Just 1 counts as true. The stored 2 reads as false even though the default is true.
    EXPECT_FALSE(CustomPlayerPrefs::GetBool("flag", true));

    CustomPlayerPrefs::SetEnumValue("chest", ChestsType::Gold);
    EXPECT_EQ(store.GetText("chest"), "Gold");
    EXPECT_EQ(CustomPlayerPrefs::GetEnumValue("chest", ChestsType::None), ChestsType::Gold);
    CustomPlayerPrefs::SetEnumValue("chest", ChestsType(99));
    // A value without a name is stored as its number, and can be read back from it.
    EXPECT_EQ(store.GetText("chest"), "99");
    EXPECT_EQ(CustomPlayerPrefs::GetEnumValue("chest", ChestsType::None), ChestsType(99));
    EXPECT_EQ(CustomPlayerPrefs::GetEnumValue("no chest", ChestsType::Free), ChestsType::Free);

    const DateTime time(2021, 3, 5, 14, 7, 9, DateTime::Kind::Utc);
    CustomPlayerPrefs::SetDateTime("time", time);
    EXPECT_EQ(store.GetText("time"), "5249191518717387904");
    EXPECT_EQ(CustomPlayerPrefs::GetDateTime("time"), time);
    EXPECT_EQ(CustomPlayerPrefs::GetDateTime("never"), DateTime());

    CustomPlayerPrefs::SetDouble("share", 1 / 3.0);
    // 17 significant digits are enough to get exactly the same double back.
    EXPECT_EQ(store.GetText("share"), "0.33333333333333331");
    EXPECT_EQ(CustomPlayerPrefs::GetDouble("share"), 1 / 3.0);
    // The whole text must be a number. A valid beginning, as in "12abc", isn't used, and the
    // default is returned without an error.
    for (const char* noNumber : {"a third", "1,5", "12abc"}) {
        store.SetText("share", noNumber);
        EXPECT_EQ(CustomPlayerPrefs::GetDouble("share", 7), 7) << noNumber;
    }
}

TEST(CustomPlayerPrefs, StoresRecordsAsJson) {
    engine::Store store;
    const engine::TestFolder folder(std::map<std::string, std::string>{{"Empty", ""}});
    engine::Templates templates(folder.path);
    engine::Settings settings(folder.path, templates);
    using Prices = std::map<std::string, std::vector<int>>;
    CustomPlayerPrefs::SetObjectValue("prices", Prices{{"tea", {1, 2}}});
    EXPECT_EQ(store.GetText("prices"), R"({"tea":[1,2]})");
    EXPECT_EQ(CustomPlayerPrefs::GetObjectValue<Prices>("prices").at("tea").size(), 2u);
    CustomPlayerPrefs::SetObjectValue("prices", std::optional<Prices>());
    EXPECT_EQ(store.GetText("prices", "none"), "");
    EXPECT_EQ(CustomPlayerPrefs::GetObjectValue("prices", Prices{{"cake", {}}}).size(), 1u);
    store.SetText("prices", "[");
    // Unlike a damaged double, damaged JSON isn't replaced by a default.
    EXPECT_THROW(CustomPlayerPrefs::GetObjectValue<Prices>("prices"), std::invalid_argument);
}

TEST(Saved, ADamagedValueIsReportedOnceAndReadsAsTheDefault) {
    engine::LogCapture log;
    engine::Store store;
    store.SetText("chest", "Golden");
    store.SetText("time", "noon");
    const Saved chest("chest", ChestsType::Free);
    const Saved<DateTime> time("time");
    for (int i = 0; i < 2; ++i) {
        EXPECT_EQ(chest.Get(), ChestsType::Free);
        EXPECT_EQ(time.Get(), DateTime());
    }
    // One error for each of the two values, not for each of the four reads.
    EXPECT_EQ(log.errors.size(), 2u);
    // Still throws, so the reads above have left the damaged texts in the store.
    EXPECT_THROW(CustomPlayerPrefs::GetEnumValue("chest", ChestsType::Free), std::invalid_argument);
    EXPECT_THROW(CustomPlayerPrefs::GetDateTime("time"), std::invalid_argument);
}

TEST(Saved, IsUsedLikeAPlainValue) {
    engine::Store store;
    Saved<int> level("level", 1);
    EXPECT_EQ(level, 1);
    level += 2;
    // The missing value counts as its default of 1, and the sum is saved at once.
    EXPECT_EQ(store.GetInt("level"), 3);
    const int most = std::numeric_limits<int>::max();
    level = most - 1;
    // The sum would be 119 above the largest int. It stops at the limit instead of overflowing.
    level += 120;
    EXPECT_EQ(level, most);
    Saved<int> highest("highest");
    // Copies the value but keeps the key "highest", so the next change of level must not show up
    // here.
    highest = level;
    level = 2;
    EXPECT_EQ(highest, most) << "not saved under the key of the other value";
}

}
