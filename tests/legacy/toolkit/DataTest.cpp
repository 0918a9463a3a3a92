#include "engine/render/Texture.h"
#include "foundation/assets/TextureManager.h"
#include "legacy/toolkit/data/BundlePrefix.h"
#include "legacy/toolkit/data/NestedTemplate.h"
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

TEST(TextureManager, AsksTheLoaderOfThePhone) {
    struct Loader : ITextureLoader {
        TextureInfo GetInfo(const std::string& imagePath) override {
            return {imagePath == "friend.jpg", 2, 1};
        }
        engine::Pixels LoadTexture(const std::string&) override {
            return {2, 1, std::vector<std::uint8_t>(8)};
        }
        void Deinit() override { isOver = true; }
        bool isOver = false;
    };
    const auto loader = std::make_shared<Loader>();
    TextureManager::RegisterLoader(loader);
    EXPECT_EQ(TextureManager::ReadImage("friend.jpg").width, 2);
    EXPECT_EQ(TextureManager::ReadImage("stranger.jpg").width, 0);
    const auto texture = TextureManager::LoadTextureAsync("friend.jpg", false, 64, 32);
    EXPECT_EQ(texture->GetWidth(), 64);
    texture->GetHandle();  // As when it is drawn.
    EXPECT_EQ(texture->GetWidth(), 2);
    TextureManager::RegisterLoader(nullptr);
    EXPECT_FALSE(loader->isOver);

    struct Files : ITextureLoader {
        TextureInfo GetInfo(const std::string&) override { return {.exist = true}; }
        engine::Pixels LoadTexture(const std::string& imagePath) override {
            return TextureManager::Premultiply(engine::Pixels::Load(imagePath));
        }
    };
    TextureManager::RegisterLoader(std::make_shared<Files>());
    EXPECT_TRUE(loader->isOver);
    EXPECT_TRUE(TextureManager::ReadImage("friend.jpg").data.empty());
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

TEST(NestedTemplate, GetsAnIdThatNoOtherHas) {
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
