/*
 * Checks small data helpers without a running game: keyed sprite borders, textures fetched through
 * a loader, names cut from an application identifier, and generated ids. The loader and the
 * identifier are static state, which outlives a single test. A fake loader plays the device, so
 * the test itself decides when and in which order requests are answered.
 */
#include "engine/render/Texture.h"
#include "legacy/toolkit/data/BundlePrefix.h"
#include "legacy/toolkit/data/NestedTemplate.h"
#include "legacy/toolkit/data/SpriteSliceBordersCollector.h"
#include "legacy/toolkit/data/TextureManager.h"

#include <gtest/gtest.h>

namespace GameFlow {
namespace {

TEST(SerializableDictionary, TheLastOfEqualKeysCounts) {
    SpriteSliceBordersCollector collector;
    collector.borders.pairData = {{"panel", {0.1f, 0.1f, 0.1f, 0.1f}}, {"row", {}}, {"panel", {}}};
    EXPECT_EQ(collector.borders.GetCount(), 3);
    // The last "panel" holds {}, so 0.5 is the default of a border, which wins over the 0.1 of the
    // first pair. The missing key "tea" gives the same default.
    EXPECT_EQ(collector.GetBordersForID("panel").borderTop, 0.5f);
    EXPECT_EQ(collector.borders.TryGetIndexOfKey("panel"), 2);
    EXPECT_EQ(collector.borders.TryGetIndexOfKey("tea"), -1);
    EXPECT_EQ(collector.GetBordersForID("tea").borderLeft, 0.5f);
}

TEST(TextureManager, AsksTheLoaderOfTheDevice) {
    struct Loader : ITextureLoader {
        void Init(Callback onLoaded, Callback onFailed) override {
            load = std::move(onLoaded);
            fail = std::move(onFailed);
        }
        void Deinit() override { isOver = true; }
        TextureInfo GetInfo(const std::string& imagePath) override {
            return {imagePath == "friend.jpg", 64, 32};
        }
        NativeTexture LoadTexture(const std::string&, bool) override { return 7; }
        // The two requests get the numbers 11 and 12, and a texture carries its number as handle
        // until the load is reported.
        NativeTexture LoadTextureAsync(const std::string&, bool) override { return ++last; }
        void ReleaseTexture(NativeTexture texture) override { released.push_back(texture); }

        Callback load, fail;
        NativeTexture last = 10;
        std::vector<NativeTexture> released;
        bool isOver = false;
    };
    const auto loader = std::make_shared<Loader>();
    TextureManager::RegisterLoader(loader);
    EXPECT_EQ(TextureManager::LoadTexture("friend.jpg")->GetHandle(), 7u);
    EXPECT_EQ(TextureManager::LoadTexture("stranger.jpg")->GetWidth(), 4);

    auto texture = TextureManager::LoadTextureAsync("friend.jpg");
    const auto other = TextureManager::LoadTextureAsync("friend.jpg");
    EXPECT_EQ(texture->GetWidth(), 64);
    // Only the first answer counts: 20 replaces 11, and the later 21 is ignored. Request 12 has
    // failed, so 22 changes nothing.
    loader->load(11, 20);
    loader->load(11, 21);
    loader->fail(12, 0);
    loader->load(12, 22);
    EXPECT_EQ(texture->GetHandle(), 20u);
    EXPECT_EQ(other->GetHandle(), 12u) << "what comes after the failure is for nobody";
    TextureManager::UnloadTexture(texture);
    EXPECT_EQ(loader->released, std::vector{20u});

    // Null leaves the present loader in place; its Deinit runs when a real successor is
    // registered.
    TextureManager::RegisterLoader(nullptr);
    EXPECT_FALSE(loader->isOver);
    TextureManager::RegisterLoader(std::make_shared<Loader>());
    EXPECT_TRUE(loader->isOver);
}

TEST(BundlePrefix, NeedsTwoDotsForTheNameOfACompany) {
    struct Case {
        std::string id, company, app, leaderboards;
    };
    // The identifier is shared, so it is put back after the loop.
    const std::string before = BundlePrefix::applicationIdentifier;
    for (const auto& [id, company, app, leaderboards] :
         {Case{"com.maker.app.full", "com.maker", "app.full", "com.maker.app.full.gc.lb."},
          Case{"app", "", "", "app.gc.lb."}, Case{"", "", "", ".gc.lb."},
          Case{".a.b", "", "", ".a.b.gc.lb."}}) {
        // The cut is at the second dot, but ".a.b" gives no names although it has two. The
        // leaderboard prefix takes the identifier whole.
        BundlePrefix::applicationIdentifier = id;
        EXPECT_EQ(BundlePrefix::BundleCompanyID(), company);
        EXPECT_EQ(BundlePrefix::BundleAppID(), app);
        EXPECT_EQ(BundlePrefix::PrefixLeaderboardID(), leaderboards);
    }
    BundlePrefix::applicationIdentifier = before;
}

TEST(NestedTemplate, GetsAUniqueId) {
    NestedTemplate nested;
    nested.GenerateNewGUID();
    const std::string first = nested.templateGuid;
    EXPECT_EQ(first.size(), 36u);
    EXPECT_EQ(first.find_first_not_of("0123456789abcdef-"), std::string::npos) << first;
    nested.GenerateNewGUID();
    EXPECT_NE(nested.templateGuid, first);
}

}
}
