#pragma once

#include "engine/core/Current.h"
#include "engine/core/Event.h"

#include <set>
#include <string>

union SDL_Event;

namespace engine {

/// The keys that are pressed, and the text that is written with keys or on the screen. Keys have the names
/// that are printed on them, such as "B" or "Escape". The back button of a device is "AC Back".
class Keyboard : public Current<Keyboard> {
public:
    Event<const std::string&> OnKey;  ///< Raised when a key is pressed, and repeatedly while it is held.
    Event<const std::string&> OnText;

    /// Letters that may still change, as in Japanese. Each call replaces the letters of the previous one.
    Event<const std::string&> OnDraft;

    bool IsHeld(const std::string& key) const { return _held.contains(key); }
    const std::set<std::string>& GetHeld() const { return _held; }

    /// Whether the key was pressed in the current frame.
    bool IsNew(const std::string& key) const { return _new.contains(key); }

    /// Lets the player write: OnText and OnDraft are raised until Hide is called. Devices without keys show
    /// some on the screen.
    void Show();
    void Hide();

    /// To be called before the events of a frame.
    void BeginFrame() { _new.clear(); }
    void Handle(const SDL_Event& event);

private:
    std::set<std::string> _held;
    std::set<std::string> _new;
};

}
