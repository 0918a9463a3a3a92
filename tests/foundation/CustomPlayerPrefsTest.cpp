#include "foundation/CustomPlayerPrefs.h"

#include "engine/device/Store.h"
#include "foundation/Saved.h"
#include "progress/ChestsType.h"

#include <gtest/gtest.h>

namespace GameFlow {

TEST(CustomPlayerPrefs, KeepsEachKindOfValueInItsForm) {
    engine::Store store;
    CustomPlayerPrefs::SetBool("flag", true);
    EXPECT_EQ(store.GetInt("flag"), 1);
    store.SetInt("flag", 2);
    EXPECT_FALSE(CustomPlayerPrefs::GetBool("flag", true));

    CustomPlayerPrefs::SetEnumValue("chest", ChestsType::Gold);
    EXPECT_EQ(store.GetText("chest"), "Gold");
    EXPECT_EQ(CustomPlayerPrefs::GetEnumValue("chest", ChestsType::None), ChestsType::Gold);
    store.SetText("chest", "Golden");
    EXPECT_EQ(CustomPlayerPrefs::GetEnumValue("chest", ChestsType::Free), ChestsType::Free);

    const DateTime time(2021, 3, 5, 14, 7, 9, DateTime::Kind::Utc);
    CustomPlayerPrefs::SetDateTime("time", time);
    EXPECT_EQ(store.GetText("time"), "5249191518717387904");
    EXPECT_EQ(CustomPlayerPrefs::GetDateTime("time"), time);
    EXPECT_EQ(CustomPlayerPrefs::GetDateTime("never"), DateTime());

    CustomPlayerPrefs::SetDouble("share", 1 / 3.0);
    EXPECT_EQ(store.GetText("share"), "0.33333333333333331");
    EXPECT_EQ(CustomPlayerPrefs::GetDouble("share"), 1 / 3.0);
    store.SetText("share", "a third");
    EXPECT_EQ(CustomPlayerPrefs::GetDouble("share", 7), 7);
}

TEST(Saved, IsUsedLikeAPlainValue) {
    engine::Store store;
    Saved<int> level("level", 1);
    EXPECT_EQ(level, 1);
    level += 2;
    EXPECT_EQ(store.GetInt("level"), 3);
}

}
