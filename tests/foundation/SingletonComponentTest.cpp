/*
 * Checks objects that exist once and are reached through Instance. Components are found in the
 * scene or made on demand, and a settings class takes its values from a file or keeps its
 * defaults. The last test covers a storage that lists classes by their type. Butler and Gardener
 * are minimal singletons, and the value of cups tells a new Butler from a copied or used one.
 */
#include "tests/GameTest.h"

#include "foundation/SingletonComponent.h"
#include "tests/TestFolder.h"
#include "unused/services/QJSlicingSettings.h"
#include "unused/services/RequiredAbDataStorage.h"

namespace GameFlow {

class Butler : public SingletonComponent<Butler> {
    FIELDS(Butler, SingletonComponent<Butler>, cups)

public:
    int cups = 1;
};
COMPONENT(Butler)

class Gardener : public SingletonComponent<Gardener> {
    FIELDS(Gardener, SingletonComponent<Gardener>)
};
COMPONENT(Gardener)

using SingletonComponentTest = engine::EngineTest;

TEST_F(SingletonComponentTest, IsCreatedByTheFirstCallOfInstance) {
    EXPECT_EQ(Butler::InstanceIfExist(), nullptr);
    EXPECT_EQ(&Butler::Instance(), &Butler::Instance());
    // A second class, to show that singletons made on demand share one parent object.
    Gardener::Instance();
    const engine::SceneObject* home = root.FindChild("AutoSingletons");
    ASSERT_TRUE(home && home->FindChild("Butler") && home->FindChild("Gardener"));
}

TEST_F(SingletonComponentTest, IsNotCreatedAgainAfterItWasDestroyed) {
    Butler& first = root.AddChild("First").Add<Butler>();
    Butler& second = root.AddChild("Second").Add<Butler>();
    // Of two instances in the scene the first one counts. The second takes its place as soon as
    // the first is destroyed.
    EXPECT_EQ(&Butler::Instance(), &first);
    first.GetOwner().Destroy();
    Advance(1);
    EXPECT_EQ(&Butler::Instance(), &second);
    second.Destroy();
    Advance(1);
    // Once the last instance was destroyed, Instance throws instead of making a new one, so late
    // calls can't bring a singleton back. The check below confirms that nothing was created.
    EXPECT_THROW(Butler::Instance(), std::logic_error);
    EXPECT_FALSE(root.FindChild("AutoSingletons"));

    // An instance that is added explicitly is accepted even after that.
    Butler& third = root.AddChild("Third").Add<Butler>();
    EXPECT_EQ(&Butler::Instance(), &third);
}

TEST_F(SingletonComponentTest, CopiesOfATemplateBecomeTheInstance) {
    // The template itself must not become the instance. Only the copy in the scene does, and it
    // brings along the 6 cups instead of the default 1.
    engine::SceneObject original("Butler");
    original.Add<Butler>().cups = 6;
    // The second round shows that a new copy is found although the one before was destroyed.
    for (int match = 0; match < 2; ++match) {
        engine::SceneObject& made = Instantiate(original, root);
        EXPECT_EQ(&Butler::Instance().GetOwner(), &made);
        EXPECT_EQ(Butler::Instance().cups, 6);
        made.Destroy();
        Advance(1);
        EXPECT_FALSE(Butler::HasFoundInstance());
        EXPECT_THROW(Butler::Instance(), std::logic_error);
    }
}

TEST(Restart, CreatesSingletonsAgain) {
    for (int run = 0; run < 2; ++run) {
        const engine::Loop loop;
        // Raises cups to 2 after the comparison. If the Butler outlived its loop, the second run
        // would find 2 instead of 1.
        EXPECT_EQ(Butler::Instance().cups++, 1);
    }
}

TEST(AssetSingleton, ReadsTheFileOfItsNameOrKeepsDefaults) {
    using Names = std::vector<std::string>;
    // Has to come before the first call of Instance, which brings the object into being.
    EXPECT_FALSE(QJSlicingSettings::DoesInstanceExist());
    EXPECT_EQ(QJSlicingSettings::Instance().universalTextures, Names());
    EXPECT_TRUE(QJSlicingSettings::DoesInstanceExist());

    const engine::Loop loop;
    // The file has the name of the class, which is how the settings are matched to it.
    const std::map<std::string, std::string> files = {{"QJSlicingSettings", "universalTextures: [kettle]"}};
    const engine::TestFolder folder(files);
    engine::Templates templates(folder.path);
    engine::Settings settings(folder.path, templates);
    EXPECT_TRUE(QJSlicingSettings::DoesInstanceExist());
    // The value from the file wins, although an instance with defaults was made above.
    EXPECT_EQ(QJSlicingSettings::Instance().universalTextures, Names{"kettle"});
}

struct TeaPrices : RequiredAbData<TeaPrices> {};
struct MilkPrices : RequiredAbData<MilkPrices> {};

TEST(RequiredAbDataStorage, ListsEachClassOnceInTheOrderOfAdding) {
    // Creates an object of each class, because otherwise the class wouldn't be registered.
    const TeaPrices tea;
    const MilkPrices milk;
    using Types = std::vector<std::optional<std::type_index>>;
    RequiredAbDataStorage storage;
    // No class of this name is registered, so its entry stays in the list as nullopt and keeps its
    // position.
    storage.requiredAbDataClasses = {"Lemon"};
    storage.AddTestData<TeaPrices>();
    storage.AddTestData<MilkPrices>();
    // Adding a class again neither repeats nor moves it.
    storage.AddTestData<TeaPrices>();
    EXPECT_EQ(storage.GetAllTestDataTypes(), (Types{std::nullopt, typeid(TeaPrices), typeid(MilkPrices)}));
    storage.RemoveTestData<TeaPrices>();
    EXPECT_EQ(storage.GetAllTestDataTypes(), (Types{std::nullopt, typeid(MilkPrices)}));
}

}
