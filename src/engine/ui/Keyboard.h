#pragma once

#include "engine/core/Current.h"
#include "engine/core/Event.h"

#include <set>
#include <string>

union SDL_Event;

namespace engine {

/// The keys that players hold, and what they write, be it with keys or on the glass of a phone. Keys have
/// the names that stand on them, like "B", "Backspace" or "Escape"; a phone's back button is "AC Back".
class Keyboard : public Current<Keyboard> {
public:
    Event<const std::string&> OnKey;   ///< A key went down; while it is held it comes again and again.
    Event<const std::string&> OnText;  ///< Letters are finished.

    /// Letters that may still become others, as in Japanese. Each call replaces the ones before.
    Event<const std::string&> OnDraft;

    bool IsHeld(const std::string& key) const { return _held.contains(key); }
    const std::set<std::string>& GetHeld() const { return _held; }

    /// Whether it went down since the frame before.
    bool IsNew(const std::string& key) const { return _new.contains(key); }

    /// Phones have no keys: one shows them on its screen until the player has written.
    void Show();
    void Hide();

    /// Before the events of a frame.
    void BeginFrame() { _new.clear(); }
    void Handle(const SDL_Event& event);

private:
    std::set<std::string> _held;
    std::set<std::string> _new;
};

}
