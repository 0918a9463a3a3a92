#include "battle/Level.h"
#include "engine/core/Templates.h"
#include "engine/ui/Canvas.h"
#include "samples/Sample.h"
#include "tests/GameTest.h"

namespace samples {

class ContentTest : public GameTest {
protected:
    Templates& templates = game.templates;
};

TEST_F(ContentTest, ContentHasNoMistakes) {
    EXPECT_EQ(templates.Check(), Lines{});
    EXPECT_EQ(game.settings.Check(), Lines{});
    EXPECT_EQ(game.skeletons.Check(), Lines{});
    EXPECT_EQ(game.texts.Check(), Lines{});
}

TEST_F(ContentTest, AllSamplesRun) {
    EXPECT_GE(Sample::GetAll().size(), 5u);
    for (const Sample& sample : Sample::GetAll()) {
        SceneObject& stage = game.GetRoot().AddChild(sample.title);
        sample.start(stage);
        Advance(60);
        EXPECT_GT(game.painter.GetLastFrame().triangles, 0) << sample.title;
        stage.Destroy();
    }
    EXPECT_EQ(errors, Lines{});
}

// Shows all templates, to find missing drawings, fonts and skeletons. Leaves out matches (they have their own
// tests), managers (other objects need them until the end) and Main (it starts the whole game).
TEST_F(ContentTest, EveryTemplateCanBeShown) {
    for (const std::string& name : templates.GetFiles().GetNames()) {
        if (name == "Main" || name == "CameraController" || name.ends_with("Manager") ||
            templates.Get(name).Find<GameFlow::Level>())
            continue;
        SceneObject& canvas = game.GetRoot().AddChild(name);
        canvas.Add<Canvas>();
        Instantiate(templates.Get(name), canvas);
        Advance(2);
        canvas.Destroy();
    }
    EXPECT_EQ(errors, Lines{});
}

}
