#pragma once

#include "engine/core/Current.h"
#include "engine/core/Event.h"
#include "engine/device/DeviceOptions.h"
#include "engine/device/Files.h"
#include "engine/device/Haptics.h"
#include "engine/device/Notices.h"
#include "engine/device/Store.h"

union SDL_Event;

namespace engine {

/// The phone or computer on which the game runs: what it knows, what it can do, and what happens to the game
/// as a whole. What the game asks of it stands in the Journal.
class Device : public Current<Device> {
public:
    explicit Device(DeviceOptions options = {});

    DeviceOptions options;  ///< Tests may change them at any time.
    Store store;
    Files files;
    Notices notices;
    Haptics haptics;

    // What the player does with the game as a whole. Afterwards everything is saved.
    Event<bool> OnPause;  ///< True: it is out of sight now. False: it is back.
    Event<bool> OnFocus;  ///< Whether it gets the player's touches and keys.
    Event<> OnLowMemory;
    Event<> OnQuit;

    void SetPaused(bool isPaused);
    bool IsPaused() const { return _isPaused; }
    void SetFocus(bool hasFocus);
    void TellLowMemory();
    void Quit();

    /// Ends the game soon, as if the player had closed its window.
    void CloseGame();

    /// Finds what of this happens in an event of the window.
    void Handle(const SDL_Event& event);

    const std::string& GetId() const { return _id; }  ///< The same at each start, and nobody else's.

    /// Asks for the id by which advertisements know the player. False if there is none to ask for.
    bool RequestAdvertisingId(const std::function<void(const std::string&)>& onAnswer) const;

    std::string GetLanguage() const;       ///< Like "en-GB".
    Reachability GetReachability() const;  ///< Asked anew each time.
    Orientation GetOrientation() const;

    /// Shows a page or a shop in another program. Other addresses than those of the web and of shops are
    /// refused.
    void OpenPage(const std::string& address);

private:
    std::string _id;
    bool _isPaused = false;
    bool _hasFocus = true;
};

}
