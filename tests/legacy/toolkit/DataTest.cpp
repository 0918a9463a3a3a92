#include "legacy/toolkit/data/BundlePrefix.h"
#include "legacy/toolkit/data/SpriteSliceBordersCollector.h"

#include <gtest/gtest.h>

namespace GameFlow {
namespace {

TEST(SerializableDictionary, TheLastOfEqualKeysCounts) {
    SpriteSliceBordersCollector collector;
    collector.borders.pairData = {{"panel", {0.1f, 0.1f, 0.1f, 0.1f}}, {"row", {}}, {"panel", {}}};
    EXPECT_EQ(collector.borders.GetCount(), 3);
    EXPECT_EQ(collector.GetBordersForID("panel").borderTop, 0.5f);
    EXPECT_EQ(collector.borders.TryGetIndexOfKey("panel"), 2);
    EXPECT_EQ(collector.borders.TryGetIndexOfKey("tea"), -1);
    EXPECT_EQ(collector.GetBordersForID("tea").borderLeft, 0.5f);
}

TEST(BundlePrefix, NeedsTwoDotsForTheNameOfACompany) {
    struct Case {
        std::string id, company, app, leaderboards;
    };
    const std::string before = BundlePrefix::applicationIdentifier;
    for (const auto& [id, company, app, leaderboards] :
         {Case{"com.maker.app.full", "com.maker", "app.full", "com.maker.app.full.gc.lb."},
          Case{"app", "", "", "app.gc.lb."}, Case{"", "", "", ".gc.lb."},
          Case{".a.b", "", "", ".a.b.gc.lb."}}) {
        BundlePrefix::applicationIdentifier = id;
        EXPECT_EQ(BundlePrefix::BundleCompanyID(), company);
        EXPECT_EQ(BundlePrefix::BundleAppID(), app);
        EXPECT_EQ(BundlePrefix::PrefixLeaderboardID(), leaderboards);
    }
    BundlePrefix::applicationIdentifier = before;
}

}
}
