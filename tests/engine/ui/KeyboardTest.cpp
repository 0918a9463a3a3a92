/*
 * Types into two text fields with simulated SDL events and checks which field takes the text, when
 * it reports that it is done, and how long a key counts as new or held. Key events go through
 * SDL's queue, while texts are handed straight to the keyboard. Both ways then advance the game by
 * a frame, so their effect can be checked at once.
 */
#include "engine/core/Instantiate.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/TextField.h"
#include "tests/GameTest.h"

#include <cstring>

namespace engine {
namespace {

/// Two text fields, one above the other, and functions that type like a player.
class KeyboardTest : public GameTest {
protected:
    TextField& AddField(float y) {
        TextField& field = *Instantiate(game.templates.Get("TextField"), canvas).Find<TextField>();
        field.GetOwner().Find<Rectangle>()->SetOffset({0, y});
        return field;
    }

    // Runs after the members below have created the fields, and gives those two frames before the
    // first tap.
    void SetUp() override { Advance(2); }

    void SendKey(SDL_EventType type, SDL_Keycode key) {
        SDL_Event event = {};
        event.type = type;
        event.key.keysym.sym = key;
        SDL_PushEvent(&event);
        Advance(1);
    }
    void Press(SDL_Keycode key) { SendKey(SDL_KEYDOWN, key); }

    // Doesn't call SDL_PushEvent, because SDL 2.32 crashes with texts in it.
    void Write(const char* text) {
        SDL_Event event = {};
        event.type = SDL_TEXTINPUT;
        // The event starts zeroed and the last byte is never written, so even a text that is cut
        // off stays terminated.
        std::strncpy(event.text.text, text, sizeof event.text.text - 1);
        game.keyboard.Handle(event);
        Advance(1);
    }

    // Must be declared before the fields, because AddField puts them into it.
    SceneObject& canvas = game.GetRoot().AddChild("Canvas").Add<Canvas>().GetOwner();
    TextField& name = AddField(200);
    TextField& motto = AddField(-200);
};

TEST_F(KeyboardTest, OnlyTheTouchedFieldReceivesTheText) {
    std::string done;
    name.OnDone.Add(&name, [&](const std::string& value) { done = value; });
    Write("x");
    EXPECT_EQ(name.GetValue(), "") << "nobody has touched it";

    Tap(GetMiddle(name.GetOwner()));
    Write("Zo");
    Write("ë");
    Write("é");
    // Removes the whole é, though it takes two bytes in UTF-8.
    Press(SDLK_BACKSPACE);
    EXPECT_EQ(name.GetValue(), "Zoë");
    Write("a very long name that ends");
    // The field stops at 20 characters, not bytes: "Zoë" has 3 and 17 of the new ones fit.
    EXPECT_EQ(name.GetValue(), "Zoëa very long name ");

    Tap(GetMiddle(motto.GetOwner()));
    // Touching another field finishes this one.
    EXPECT_EQ(done, name.GetValue());
    Write("Tea!");
    Press(SDLK_RETURN);
    Write("More");
    EXPECT_EQ(motto.GetValue(), "Tea!");
    EXPECT_EQ(errors, Lines{});
}

TEST_F(KeyboardTest, AKeyIsNewForOneFrameAndHeldUntilItsRelease) {
    const Keyboard& keyboard = game.keyboard;
    // No release is sent, so the key stays down over the following frames.
    Press(SDLK_b);
    EXPECT_TRUE(keyboard.IsHeld("B") && keyboard.IsNew("B"));
    Advance(1);
    EXPECT_TRUE(keyboard.IsHeld("B") && !keyboard.IsNew("B"));
    SendKey(SDL_KEYUP, SDLK_b);
    EXPECT_TRUE(keyboard.GetHeld().empty());
}

}
}
