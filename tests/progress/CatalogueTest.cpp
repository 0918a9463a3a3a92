/*
 * Compares the parts of the game's content with each other, so that a forgotten file, text, enum
 * value or list entry fails a test. The fixture creates the content and story managers from their
 * templates inside a running game. The tests walk through the managers' lists and look up texts in
 * the language tables and files by their bare names. Some checks also go the other way, from the
 * files back to the lists, to find content that nobody has listed.
 */
#include "battle/Level.h"
#include "battle/terrain/ObjectOnTerrainType.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/terrain/TerrainBase.h"
#include "foundation/assets/FindTemplate.h"
#include "foundation/kinds/BackgroundType.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "tests/GameTest.h"

#include "engine/core/Settings.h"
#include "engine/core/Templates.h"
#include "engine/core/Texts.h"
#include "engine/device/Store.h"
#include "engine/render/Art.h"
#include "engine/render/TextLayout.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "tools/Folders.h"

#include <filesystem>
#include <set>

namespace GameFlow {

/// Checks the templates, texts and drawings of tanks, weapons and chests.
class CatalogueTest : public engine::GameTest {
protected:
    // The body of a constructor runs after the members are initialized, so the ContentManager
    // below already exists when the StoryManager is created.
    CatalogueTest() { engine::Instantiate(game.templates.Get("StoryManager"), game.GetRoot()); }
    // Runs after each test, so errors that the game reports while it loads or uses a template fail
    // the test too.
    ~CatalogueTest() override { EXPECT_EQ(errors, engine::Lines{}); }

    void ExpectTexts(const std::string& kind, std::string_view name) {
        // Looks only at the English table; other languages are not checked here.
        for (const std::string part : {".name", ".description"})
            EXPECT_TRUE(texts.GetTable("en").contains(kind + std::string(name) + part))
                << kind << name << part;
    }

    /// Skeletons and drawings are found by the names of their files.
    void ExpectFile(const std::string& name) { EXPECT_TRUE(files.contains(name)) << name; }

    static std::set<std::string> FindFiles() {
        std::set<std::string> names;
        // The folder is dropped, so files of the same name in two folders become one entry, and a
        // file in an unexpected folder still counts as found.
        for (const auto& file : std::filesystem::recursive_directory_iterator(engine::ContentFolder))
            names.insert(file.path().filename().string());
        return names;
    }

    const std::set<std::string> files = FindFiles();
    engine::Texts& texts = game.texts;
    ContentManager& content =
        *engine::Instantiate(game.templates.Get("ContentManager"), game.GetRoot()).Find<ContentManager>();
};

TEST_F(CatalogueTest, TanksHaveWeaponsAndNames) {
    std::set<TankType> types;
    for (const Template<GUITank>& tank : content.allTanks) {
        ExpectTexts("tank.", NameOf(tank->type));
        ExpectFile(tank->drawing + ".yaml");
        ExpectFile(tank->GetTankSpriteName() + ".svg");
        ExpectFile(tank->GetTankSmallIconSpriteName() + ".svg");
        // The second member of the result is false if the type was already in the set, that is, if
        // two tanks share a type.
        EXPECT_TRUE(types.insert(tank->type).second);
        const std::vector<WeaponInfo>& set = content.WeaponInfosForTankType(tank->type);
        // A tank starts at level 0, so it needs four weapons that ask for no higher level.
        EXPECT_GE(std::ranges::count(set, 0, &WeaponInfo::minTankLevel), 4)
            << NameOf(tank->type) << " needs weapons. The Listing of each weapon names its tanks";
        EXPECT_LE(set.size(), 8u) << "Windows have no room for more weapons of " << NameOf(tank->type);
        for (const WeaponInfo& weapon : set) {
            EXPECT_TRUE(content.GetWeaponByType(weapon.weaponType)) << NameOf(weapon.weaponType);
            // Only weapons of Abrams may also belong to other tanks: the lock of a weapon in the garage
            // depends only on the first tank that has the weapon.
            const TankType first = content.GetTankTypeByWeaponType(weapon.weaponType);
            // A weapon shared by Abrams and T34 passes for both if Abrams comes first. One shared
            // by T34 and Koalitsia fails for the tank that isn't first.
            EXPECT_TRUE(first == tank->type || first == TankType::Abrams) << NameOf(weapon.weaponType);
        }
    }
    // Without saved progress, the player has this one tank.
    EXPECT_EQ(ProgressManager::Instance().GetOpenedTanks(), std::vector{TankType::Abrams});
    EXPECT_EQ(content.GetTankTypeByWeaponType(WeaponType::BigShot), TankType::Abrams);
}

TEST_F(CatalogueTest, ATankMayBeListedTwice) {
    // The empty entry comes before the real one. The lookup of infos has to get past it, while the
    // lookup of types answers with its empty list.
    content.tankWeaponsInfos.insert(content.tankWeaponsInfos.begin(), {TankType::Abrams, {}});
    EXPECT_FALSE(content.WeaponInfosForTankType(TankType::Abrams).empty());
    EXPECT_TRUE(content.WeaponTypesForTankType(TankType::Abrams).empty());
}

TEST_F(CatalogueTest, WeaponsHaveNamesAndSixLevels) {
    std::set<WeaponType> types;
    for (const GUIWeapon& weapon : content.allWeapons) {
        ExpectTexts("weapon.", NameOf(weapon.type));
        ExpectFile(weapon.GetWeaponIconName() + ".svg");
        EXPECT_TRUE(types.insert(weapon.type).second) << NameOf(weapon.type);
        // Six is the number of levels in the game's content. The templates behind the tests of
        // ProgressManager stop at 4.
        EXPECT_EQ(weapon.GetMaxAvailableLevel(), 6);
        EXPECT_EQ(weapon.enoughCardsForLevel.back().Level, 6);
    }
    // Equal neighbours are allowed: prices of 100, 100, 200 pass, while 200, 100 fails.
    for (const auto& [priority, upgrades] : content.enoughCardsForLevel)
        EXPECT_TRUE(std::ranges::is_sorted(upgrades, {}, &WeaponUpgradeInfo::EnoughMoney))
            << "In the table " << NameOf(priority) << ", a later upgrade is cheaper than an earlier one";
    for (const auto& file :
         std::filesystem::recursive_directory_iterator(engine::ContentFolder / "templates/weapons")) {
        const std::string name = file.path().stem().string();
        // Cuts off the ending, so HomingWeapon becomes Homing. If a name has no such ending, the
        // check below accepts it whatever comes out here.
        const auto type = ValueOf<WeaponType>(name.substr(0, name.rfind("Weapon")));
        // Being in the enum isn't enough: a weapon must also be in the content manager's list. The
        // plain name Weapon is exempt, as no type is left after the cut.
        EXPECT_TRUE(!name.ends_with("Weapon") || name == "Weapon" || (type && types.contains(*type)))
            << name << " needs a number in WeaponType.h";
    }
}

// The upgrade window has room for one line, and new cards for three narrow ones, equally wide on all screens.
TEST_F(CatalogueTest, DescriptionsOfWeaponsFitIntoTheirPlaces) {
    const engine::TextStyle& style = game.art.GetTextStyle("Value");
    // A scale of 1 means that the line fits at its full size; a smaller scale means that it has to
    // shrink.
    const auto getShare = [&](const std::string& line, engine::TextRoom room) {
        return engine::TextLayout(line, game.art.GetFont(style.font), style, room).GetScale();
    };
    for (const std::string& language : texts.GetLanguages()) {
        if (LacksFontFor(language))
            GTEST_SKIP() << MissingFont;
        for (const GUIWeapon& weapon : content.allWeapons) {
            const std::string key = "weapon." + std::string(NameOf(weapon.type)) + ".description";
            // A missing translation makes at() throw, which fails the test.
            const std::string line = texts.GetTable(language).at(key);
            // The upgrade window must show the text at full size, but beside a new card it may
            // shrink to nine tenths.
            EXPECT_EQ(getShare(line, {1332, 48}), 1) << "Too long for the upgrade window: " << line;
            EXPECT_GE(getShare(line, {572, 150, true}), 0.9f) << "Too long beside a new card: " << line;
        }
    }
}

TEST_F(CatalogueTest, ChestsAndIconsHaveDrawings) {
    for (const ChestInfo& chest : content.allChestsInfo) {
        ExpectFile(chest.GetSkeletonDataAsset() + ".yaml");
        ExpectFile(chest.GetIconName() + ".svg");
        // A name that equals its own key means that there is no text for the key.
        EXPECT_NE(chest.GetName(), "chest." + std::string(NameOf(chest.type)) + ".name");
    }
    // The braces hold pointers because a list of the vectors themselves would copy them.
    for (const auto* icons : {&content.rankIcons, &content.tournamentIcons})
        for (const std::string& icon : *icons)
            ExpectFile(icon + ".svg");
}

TEST_F(CatalogueTest, GroundsAndWhatStandsOnThemHaveTemplates) {
    for (const BackgroundType type : ValuesOf<BackgroundType>()) {
        if (type == BackgroundType::None)
            continue;
        const Template<TerrainBase> ground = FindTemplate<TerrainBase>(type, "Ground");
        // An assertion rather than an expectation, since the lines below use the ground and can't
        // go on without it.
        ASSERT_TRUE(ground) << NameOf(type) << "Ground.yaml is missing";
        EXPECT_EQ(NameOf(ground->type), NameOf(type)) << "is the type in " << ground.GetName() << ".yaml";
        // A copy, to which the small objects and the animals are added, so that one loop can check
        // them all.
        std::vector<ObjectOnTerrainType> things = ground->typesBigObjectsOnTerrain;
        std::ranges::copy(ground->typesSmallObjectsOnTerrain, std::back_inserter(things));
        for (const AnimalInfo& animal : ground->animals)
            things.push_back(animal.type);
        for (const ObjectOnTerrainType thing : things)
            EXPECT_TRUE(ObjectsOnTerrainManager::Instance().GetObjectOnTerrainByType(thing))
                << "ObjectsOnTerrainManager.yaml lists no template of the type " << NameOf(thing);
    }
}

TEST_F(CatalogueTest, EveryLevelCanBePlayedInTheStoryOrAfterItsEnd) {
    const StoryManager& story = StoryManager::Instance();
    std::set<std::string> listed;
    for (const auto& levels : {story.GetOpenLevels(), story.defaultChapterSetup.levelsChapter}) {
        // A new set for each list: a level may be in both lists, but not twice in the same one.
        std::set<std::string> names;
        for (const Template<LevelSetup>& level : levels) {
            EXPECT_TRUE(names.insert(level.GetName()).second) << level.GetName() << " comes twice";
            EXPECT_TRUE(content.GetTankByType(level->EnemyTankType)) << level.GetName();
            EXPECT_FALSE(level->enemyAggressiveness.empty() || level->levelCurve.IsEmpty())
                << level.GetName();
        }
        // Moves over the names that aren't listed yet. Names from both lists stay behind and are
        // dropped with the set.
        listed.merge(names);
    }
    // Goes through all templates and ignores those without a LevelSetup, so a level that neither
    // list names is found.
    for (const std::string& name : game.templates.GetFiles().GetNames())
        EXPECT_TRUE(!game.templates.Get(name).Find<LevelSetup>() || listed.contains(name))
            << "StoryManager.yaml doesn't list " << name;
}

TEST_F(CatalogueTest, EachMatchDrawsItsSpecialWeaponsAnew) {
    const ContentManager& content = ContentManager::Instance();
    std::set<WeaponType> weapons;
    for (int match = 0; match < 50; ++match) {
        // The change to Prepare is raised by hand, as at the start of a match, and makes the
        // manager draw again. If it drew only once, the set would end with a single type.
        Level::OnLevelStateChanged(LevelState::Prepare, LevelState::None);
        weapons.insert(content.GetNonRegularWeaponForTank().front().type);
    }
    EXPECT_GT(weapons.size(), 2u);
}

}
