/*
 * Adds a sample whose button shows how often it has been pressed.
 */
#include "engine/Game.h"
#include "engine/ui/Canvas.h"
#include "samples/Sample.h"

namespace samples {

static const Sample sample(
    "Press a button",
    [](SceneObject& stage) {
        stage.Add<Canvas>();
        SceneObject& button = Instantiate(Game::Get().templates.Get("TextButton"), stage);
        Text& label = *button.FindChild("Label")->Find<Text>();
        label.SetText("POUR TEA");
        // The handler itself holds the count, so it must be mutable. The third press shows 3 CUPS.
        button.Find<Button>()->OnClick.Add(
            &label, [&label, cups = 0](Button&) mutable { label.SetText(std::to_string(++cups) + " CUPS"); });
    });

}
