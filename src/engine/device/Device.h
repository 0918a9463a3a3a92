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

/// The device on which the game runs. Requests like opening a page are recorded in the Journal.
class Device : public Current<Device> {
public:
    explicit Device(DeviceOptions options = {});

    /// Tests may change all but the id and the data folder, which the constructor uses.
    DeviceOptions options;
    Store store;
    Files files;
    Notices notices;
    Haptics haptics;

    // The store is saved after OnPause(true), OnLowMemory and OnQuit, so handlers can still change it.
    Event<bool> OnPause;  ///< True when the game goes out of sight, false when it returns.
    Event<bool> OnFocus;  ///< True when the window gets focus, false when it loses it.
    Event<> OnLowMemory;
    Event<> OnQuit;

    void SetPaused(bool isPaused);
    bool IsPaused() const { return _isPaused; }
    /// Called in each frame with SteadyClock::GetSecondsAsleep(), because nothing tells that a laptop is
    /// closed. If the device has slept, raises OnPause as if the game had been out of sight.
    void NoticeSleep(double secondsAsleep);
    void SetFocus(bool hasFocus);
    void TellLowMemory();
    void Quit();

    /// Ends the game soon, as if the player had closed its window.
    void CloseGame();

    /// Raises the events that follow from an event of the window, such as OnPause.
    void Handle(const SDL_Event& event);

    /// The same at each start, but another one wherever the data folder is copied.
    const std::string& GetId() const { return _id; }

    /// Calls the handler with the id by which advertisers know the player. Returns false if there is no id.
    bool RequestAdvertisingId(const std::function<void(const std::string&)>& onAnswer) const;

    std::string GetLanguage() const;       ///< Like "en-GB".
    Reachability GetReachability() const;  ///< Checked anew at each call.
    Orientation GetOrientation() const;

    /// Opens a web page or an app store in another program. Refuses all other kinds of addresses.
    void OpenPage(const std::string& address);

private:
    std::string _id;
    bool _isPaused = false;
    bool _hasFocus = true;
    double _secondsAsleep;
};

}
