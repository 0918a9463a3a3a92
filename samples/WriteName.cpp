/*
 * Adds a sample with a text field whose value appears in a greeting.
 */
#include "engine/Game.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/TextField.h"
#include "samples/Sample.h"

namespace samples {

static const Sample sample(
    "Write a name",
    [](SceneObject& stage) {
        stage.Add<Canvas>();
        SceneObject& greeting = stage.AddChild("Greeting");
        Text& text = greeting.Add<Text>();
        greeting.Add<Rectangle>().SetOffset({0, 140});
        SceneObject& object = Instantiate(Game::Get().templates.Get("TextField"), stage);
        TextField& field = *object.Find<TextField>();
        field.SetValue("Earl Grey");
        // The greeting gets its words only from this handler: the name Earl Grey gives "Good day,
        // Earl Grey!".
        field.OnDone.Add(
            &text, [&text](const std::string& name) { text.SetText("Good day, " + name + "!"); });
    });

}
