/*
 * Writes content files with typing mistakes to a temporary folder and checks that templates,
 * settings and skeletons report them with file, line and the closest valid name. Settings return
 * their mistakes from Check, while those of templates and skeletons are looked up in the captured
 * log.
 */
#include "engine/animation/Skeletons.h"
#include "engine/core/Settings.h"
#include "engine/core/Templates.h"
#include "engine/render/DrawingName.h"
#include "tests/EngineTest.h"
#include "tests/TestFolder.h"

namespace engine {

struct Teapot {
    FIELDS(Teapot, void, cups, drawing)
    int cups = 1;
    DrawingName drawing;
};
// Defining this object is enough for Settings to check Teapots.yaml against the fields of Teapot.
static const SettingsFile<std::map<std::string, Teapot>> TeapotsFile("Teapots");

/// Mistakes in content files are reported before the game runs, with file and line.
class ContentMistakesTest : public EngineTest {
protected:
    // The list of drawings is global, so the destructor has to empty it again for other tests.
    ContentMistakesTest() { DrawingName::all = {"pot", "lid"}; }
    ~ContentMistakesTest() override { DrawingName::all.clear(); }
};

TEST_F(ContentMistakesTest, MistakesAreReportedWithFileLineAndTheClosestName) {
    const TestFolder folder({{"Pot", "Sprite: pott"},
                             {"Teapots", "blue:\n  cups: 4\n  drawin: pot\ngreen: {drawing: li}"},
                             {"pattern", "bones: {pot: 0 0}\nslots: {pot: '*'}"},
                             {"pot", "base: pattern"},
                             {"lip", "base: pattern"}});
    Templates templates(folder.path);
    EXPECT_EQ(templates.Find("Pot").GetObject()->GetComponents().size(), 1u);
    Settings settings(folder.path, templates);
    EXPECT_EQ(
        settings.Check(),
        (Lines{"templates/Teapots.yaml:3: unknown field \"drawin\" of Teapot, did you mean \"drawing\"?",
               "templates/Teapots.yaml:4: unknown drawing \"li\", did you mean \"lid\"?"}));
    Skeletons skeletons(folder.path);
    skeletons.Check();
    // Counting to exactly 1 also catches a mistake that is reported repeatedly.
    EXPECT_EQ(
        std::ranges::count(errors, "templates/Pot.yaml:1: unknown drawing \"pott\", did you mean \"pot\"?"),
        1);
    // The star becomes the name of the derived skeleton: "pot" is a drawing, "lip" isn't. The
    // message points to the pattern, where the star is written.
    EXPECT_EQ(std::ranges::count(errors,
                                 "templates/pattern.yaml:2: unknown drawing \"lip\", did you mean \"lid\"?"),
              1);
}

}
