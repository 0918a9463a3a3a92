/*
 * Turns SDL events into sets of key names and into events for keys and text. A key that is pressed
 * and released within one frame still counts as new until BeginFrame.
 */
#include "engine/ui/Keyboard.h"

#include <SDL.h>

namespace engine {

void Keyboard::Show() {
    SDL_StartTextInput();
}

void Keyboard::Hide() {
    SDL_StopTextInput();
}

// When the window loses the focus, all keys count as released: nothing reports their release then.
void Keyboard::Handle(const SDL_Event& event) {
    if (event.type == SDL_KEYDOWN) {
        const std::string key = SDL_GetKeyName(event.key.keysym.sym);
        // SDL repeats the event while a key is held, but only the first one inserts the name.
        if (_held.insert(key).second)
            _new.insert(key);
        OnKey(key);
    } else if (event.type == SDL_KEYUP) {
        _held.erase(SDL_GetKeyName(event.key.keysym.sym));
    } else if (event.type == SDL_TEXTINPUT) {
        OnText(event.text.text);
    } else if (event.type == SDL_TEXTEDITING) {
        OnDraft(event.edit.text);
    } else if (event.type == SDL_WINDOWEVENT && event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) {
        _held.clear();
    }
}

}
