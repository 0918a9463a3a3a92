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

/// The device on which the game runs: its properties, what the game can ask of it, and events such as a
/// pause. Requests like opening a page are recorded in the Journal.
class Device : public Current<Device> {
public:
    explicit Device(DeviceOptions options = {});

    /// Properties of the device, such as its language. Tests may change all but its id and data folder.
    DeviceOptions options;
    Store store;
    Files files;
    Notices notices;
    Haptics haptics;

    // The events of the device. The store is saved after OnPause(true), OnLowMemory and OnQuit, so handlers
    // can still change it.
    /// OnPause is raised with true when the game goes out of sight, and with false when it returns.
    Event<bool> OnPause;
    Event<bool> OnFocus;  ///< Raised with true when the window gets focus, and with false when it loses it.
    Event<> OnLowMemory;
    Event<> OnQuit;

    void SetPaused(bool isPaused);
    bool IsPaused() const { return _isPaused; }
    void SetFocus(bool hasFocus);
    void TellLowMemory();
    void Quit();

    /// Ends the game soon, as if the player had closed its window.
    void CloseGame();

    /// Raises the events of the device that follow from an event of the window, such as OnPause.
    void Handle(const SDL_Event& event);

    /// Returns the id of the device, which is the same at each start.
    const std::string& GetId() const { return _id; }

    /// Calls the handler with the id by which advertisers know the player. Returns false if there is no id.
    bool RequestAdvertisingId(const std::function<void(const std::string&)>& onAnswer) const;

    std::string GetLanguage() const;       ///< The player's language, like "en-GB".
    Reachability GetReachability() const;  ///< The kind of internet connection, checked anew at each call.
    Orientation GetOrientation() const;

    /// Opens a web page or an app store in another program. Refuses all other kinds of addresses.
    void OpenPage(const std::string& address);

private:
    std::string _id;
    bool _isPaused = false;
    bool _hasFocus = true;
};

}
