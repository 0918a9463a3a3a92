/*
 * Checks the path helpers, then follows an AssetLink from its path or GUID to the loaded template,
 * and lets AssetProvider do the same over several frames. Results that are promised for later
 * arrive only while Advance moves the game on, so those tests compare the state before and after
 * it. The fixture collects messages of the kind "Error: ", which lets tests count how often a
 * missing asset is reported.
 */
#include "foundation/assets/AssetLink.h"
#include "unused/assets/AssetProvider.h"

#include "tests/GameTest.h"

#include "battle/EffectManager.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "foundation/assets/PathUtils.h"
#include "foundation/CustomDebug.h"
#include "unused/extensions/EngineClassesExtension.h"

namespace GameFlow {

TEST(PathUtils, CutsAndJoinsPaths) {
    // The cut is made at the last dot, so "a.b.c" keeps "a.b". A path with no dot, or with nothing
    // after it, gives an empty string and not the path itself.
    const std::map<std::string, std::string> withoutExtension = {
        {"Effects/Smoke.png", "Effects/Smoke"}, {"a.b.c", "a.b"}, {"Smoke", ""}, {"Smoke.", ""}, {".a", ""}};
    for (const auto& [path, expected] : withoutExtension)
        EXPECT_EQ(PathUtils::RemovePathExtension(path), expected) << path;
    // The slash at the end doesn't count as a component of its own, so "c/" goes as a whole.
    EXPECT_EQ(PathUtils::RemoveLastPathComponent("a/b/c/"), "a/b");
    // Backslashes become slashes, doubled separators become one, and those at both ends are
    // dropped.
    EXPECT_EQ(PathUtils::ValidatePathSeparators("/a//b\\c/"), "a/b/c");
    EXPECT_TRUE(PathUtils::GetStreamingAssetsCsv("list").ends_with("/StreamingAssets/list.csv"));
}

TEST(PathUtils, FindsAFileByTheEndOfItsPath) {
    const std::string content = engine::ContentFolder;
    const auto find = [&](const char* pattern, PathUtils::PathPatternType type) {
        return PathUtils::FindPathByPattern(content, pattern, type);
    };
    // The pattern has to fit the end of a path, and * stands for any letters, here "anager".
    EXPECT_EQ(find("/managers/LevelM*.yaml", PathUtils::PathPatternType::File),
              content + "/templates/managers/LevelManager.yaml");
    EXPECT_EQ(find("templates/managers", PathUtils::PathPatternType::Directory),
              content + "/templates/managers");
    // A pattern that fits nothing gives an empty string, not an error.
    EXPECT_EQ(find("texts/managers", PathUtils::PathPatternType::Directory), "");
}

TEST(AssetLink, ReturnsThePathOfItsAsset) {
    const AssetLink smoke("Assets/Resources/Effects/Smoke.png");
    EXPECT_EQ(smoke.GetResourcePath(), "Effects/Smoke");
    EXPECT_EQ(smoke.GetName(), "Smoke");
    const AssetLink bare("Assets/Resources/Effects/Smoke");
    EXPECT_TRUE(bare.IsAssetExists());
    // Without an extension both the path and the name are empty, though the link counts as
    // existing. Joining the two checks both at once.
    EXPECT_EQ(bare.GetResourcePath() + bare.GetName(), "");
    EXPECT_EQ(bare.GetAsset(), nullptr);
    bare.LoadAsync([] { FAIL() << "there is nothing to load"; });
    EXPECT_TRUE(
        AssetLink("StreamingAssets/a.txt").GetCachedWWWStreamingAssetPath().starts_with("jar:file:///"));
}

class AssetLinkTest : public engine::GameTest {
protected:
    AssetLinkTest() {
        // The hook is static and captures this, so the destructor has to clear it. Otherwise a
        // later message would write into a fixture that is gone.
        CustomDebug::onMessage = [this](const std::string& kind, const std::string& message) {
            if (kind == "Error: ")
                missing.push_back(message);
        };
    }
    ~AssetLinkTest() override { CustomDebug::onMessage = nullptr; }

    engine::Lines missing;
};

TEST_F(AssetLinkTest, LoadsATemplateByItsGuid) {
    AssetLink link;
    link.assetGUID = "TankDust.Driving";
    EXPECT_FALSE(link.IsLoaded());
    const SceneObject* dust = link.GetAsset();
    // Addresses are compared: the link hands out the game's own template, not a copy, and the
    // other ways to load it below must lead to the same object.
    ASSERT_EQ(dust, &game.templates.Get("TankDust.Driving"));
    EXPECT_EQ(Resources::Load(link.GetResourcePath()), dust);
    EXPECT_EQ(AssetResource("templates/battle/TankDust.Driving").GetAsset(), dust);
    EXPECT_TRUE(AssetStreaming("guids").GetWWW());
    int calls = 0;
    link.LoadAsync([&] { ++calls; });
    // Adds 1 only if the callback gets the same template. Of the two callbacks requested for the
    // loaded link, just one has counted by the next line.
    link.GetAssetAsync([&](const SceneObject* asset) { calls += asset == dust; });
    EXPECT_EQ(calls, 1);
    // Unload returns false for a template, yet the link no longer counts as loaded. For a
    // streaming file it returns true, as a test below shows.
    EXPECT_FALSE(link.Unload());
    EXPECT_FALSE(link.IsLoaded());
    // After Unload the asset has to be loaded anew, so the callback waits for the next frames
    // instead of running at once.
    link.LoadAsync([&] { ++calls; });
    EXPECT_EQ(calls, 1);
    Advance(2);
    EXPECT_EQ(calls, 2);
}

TEST_F(AssetLinkTest, AProviderLoadsOneTemplateInEachFrame) {
    AssetProvider provider;
    AssetLink driving;
    // This link keeps its empty GUID, and it hides the fixture's list of the same name. LoadAll
    // must finish in spite of it and report one object, not two.
    AssetLink missing;
    driving.assetGUID = "TankDust.Driving";
    const auto loading = provider.LoadAsset("TankDust.Driving");
    int count = 0;
    const auto all = AssetProvider::LoadAll({driving, missing}, [&](const SceneObject&) { ++count; });
    const auto instance = AssetProvider::InstantiateAsync(driving, game.GetRoot());
    EXPECT_FALSE(loading.IsFinished());
    Advance(3);
    EXPECT_TRUE(loading.IsFinished() && all.IsFinished() && instance.IsFinished());
    EXPECT_EQ(count, 1);
    // The copy may bear the full name of the template or just the part after the dot.
    EXPECT_TRUE(game.GetRoot().FindChild("TankDust.Driving") || game.GetRoot().FindChild("Driving"));
    provider.Clear();
}

TEST_F(AssetLinkTest, AProviderLoadsAllTemplatesOfAFile) {
    std::vector<std::string> names;
    const auto all =
        AssetProvider::LoadAll("TankDust", [&](const SceneObject& dust) { names.push_back(dust.name); });
    AssetLink ghost;
    ghost.assetGUID = "Ghost";
    AssetLink driving;
    driving.assetGUID = "TankDust.Driving";
    const auto handle = AssetProvider::LoadAssetHandle(driving);
    // One of the two handles can't succeed. The combined handle has to finish all the same, or
    // whoever waits for it would wait forever.
    const auto handles = AssetProvider::LoadAllHandles({handle, AssetProvider::LoadAssetHandle(ghost)});
    EXPECT_FALSE(handles.IsFinished());
    // One step for each template file is the upper limit this test allows for loading.
    Advance(int(game.templates.GetFiles().GetNames().size()));
    EXPECT_TRUE(all.IsFinished() && handles.IsFinished());
    EXPECT_GT(names.size(), 1u);
    EXPECT_TRUE(std::ranges::count(names, "TankDust.Driving") || std::ranges::count(names, "Driving"));
    EXPECT_EQ(missing.size(), 1u) << "only the ghost is missing";
}

TEST_F(AssetLinkTest, LoadsEveryEffectOfTheGame) {
    int count = 0;
    const auto load = [&](const AssetLink& link, const std::string& owner) {
        // EXPECT lets the loop go on after a failure, so that one run names each broken link with
        // its owner.
        EXPECT_TRUE(link.GetAsset()) << link.assetGUID << " of " << owner;
        ++count;
    };
    for (const std::string& name : game.templates.GetFiles().GetNames())
        if (auto* weapon = game.templates.Get(name).Find<WeaponEffect>())
            for (const auto& [type, link] : weapon->weaponEffects)
                load(link, name);
    for (const EffectTypeInfo& info : EffectManager::Instance().effectTypeInfos)
        load(info.effectTemplateLink, "EffectManager");
    // Guards against loops that find no links and would therefore pass without checking anything.
    EXPECT_GT(count, 100);
}

TEST_F(AssetLinkTest, LoadsAFileThatCameWithTheGame) {
    AssetLink guids("StreamingAssets/guids");
    // ASSERT, because the next line dereferences the result. The file is available as text, but it
    // isn't a template, so GetAsset gives null.
    ASSERT_TRUE(guids.GetWWW());
    EXPECT_NE(guids.GetWWW()->find("\"TankDust.Driving\":"), std::string::npos);
    EXPECT_EQ(guids.GetAsset(), nullptr);
    EXPECT_TRUE(guids.Unload());
}

TEST_F(AssetLinkTest, AMissingAssetIsReportedOnce) {
    AssetLink ghost;
    ghost.assetGUID = "Ghost";
    for (int i = 0; i < 2; ++i)
        EXPECT_EQ(ghost.GetAsset(), nullptr);
    // The whole list is compared, so a second report of the same GUID, or any other error, fails
    // here.
    EXPECT_EQ(missing, engine::Lines{"GUIDMapper.Log can't find path for Guid : Ghost"});
    AssetLink("StreamingAssets/ghost.csv").Load();
    EXPECT_EQ(missing.size(), 2u);
    // Here a missing template throws instead of being reported and giving null.
    EXPECT_THROW(EngineClassesExtension::Instantiate<engine::Sprite>("ui/Ghost", game.GetRoot()),
                 std::logic_error);
}

}
