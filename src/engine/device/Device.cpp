/*
 * Turns what the system reports about the app and its window into the device's own events, and
 * answers questions about language, network and orientation. Handle routes SDL's events to the
 * setters, which ignore a state they already have and raise their event through Tell; a pause then
 * saves the store. NoticeSleep takes the same path for a sleep that it finds by comparing totals.
 * Language, network and orientation come from the options if set there, otherwise from the system.
 */
#include "engine/device/Device.h"

#include "engine/core/Digest.h"
#include "engine/core/Log.h"
#include "engine/device/Journal.h"
#include "engine/device/MachineId.h"
#include "engine/device/SteadyClock.h"

#include <algorithm>
#include <array>
#include <filesystem>
#include <ifaddrs.h>
#include <net/if.h>
#include <random>
#include <SDL.h>
#include <utility>

namespace engine {

namespace {

std::string MakeRandomText() {
    // 32 digits of 4 bits each make 128 random bits, so two folders practically never get the same
    // text.
    constexpr char Digits[] = "0123456789abcdef";
    std::random_device random;
    std::string text;
    for (int i = 0; i < 32; ++i)
        text += Digits[random() % 16];
    return text;
}

// The id consists of a random text, the machine and the place of the data folder, because players copy their
// data to other computers, and the match server doesn't let two devices with the same id play each other. The
// text has a file of its own, because players may clear the store.
std::string MakeId(Files& files, const std::string& dataFolder) {
    std::string text = files.Read("device-id").value_or("");
    if (text.empty()) {
        text = MakeRandomText();
        files.Write("device-id", text);
    }
    std::error_code error;
    // Resolves links and relative parts, so that different spellings of the same folder give the
    // same id. If that fails, the place is empty and nothing is thrown.
    const std::string place = std::filesystem::canonical(dataFolder, error).string();
    return GetDigest(DigestKind::Md5, text + GetMachineId() + place);
}

bool HasNetwork() {
    ifaddrs* all = nullptr;
    // A failed query counts as having a network.
    if (getifaddrs(&all))
        return true;
    const auto isUsable = [](const ifaddrs& address) {
        constexpr unsigned Needed = IFF_UP | IFF_RUNNING;
        // AF_PACKET entries describe the hardware and exist even without an IP address, and
        // ifa_addr may be null. The comparison holds only if both needed flags are set and the
        // loopback flag is not.
        return address.ifa_addr && address.ifa_addr->sa_family != AF_PACKET &&
               (address.ifa_flags & (Needed | IFF_LOOPBACK)) == Needed;
    };
    bool isFound = false;
    for (const ifaddrs* address = all; address && !isFound; address = address->ifa_next)
        isFound = isUsable(*address);
    freeifaddrs(all);
    return isFound;
}

/// Whether the game has a visible window, unlike in tests.
bool HasDisplay() {
    // Null while SDL's video isn't initialised, which counts as no display. The string_view makes
    // the comparison look at the characters, not the pointers.
    const char* driver = SDL_GetCurrentVideoDriver();
    return driver && driver != std::string_view("offscreen") && driver != std::string_view("dummy");
}

/// Catches errors of the handlers, because the device still has to save afterwards.
template<typename... Arguments>
void Tell(const Event<Arguments...>& event, Arguments... arguments) {
    try {
        event(arguments...);
    } catch (...) {
        Log::CurrentException("A handler of a device event");
    }
}

}

// Members are initialised in the order of their declaration, so options, store and files must stay
// ahead of _id in the class. The parameter has been moved from, hence this->options. Without a
// lasting store, files gets no folder and keeps its texts in memory, so a generated id differs at
// each start.
Device::Device(DeviceOptions options)
    : options(std::move(options)),
      store(this->options.dataFolder),
      files(store.IsLasting() ? this->options.dataFolder : ""),
      notices(store),
      _id(this->options.id.empty() ? MakeId(files, this->options.dataFolder) : this->options.id),
      _secondsAsleep(SteadyClock::GetSecondsAsleep()) {
    if (store.IsLasting())
        Journal::KeepIn(this->options.dataFolder + "/journal.jsonl");
}

void Device::SetPaused(bool isPaused) {
    if (isPaused == _isPaused)
        return;
    // Set before the handlers run, so that IsPaused tells them the new state and a nested call
    // with the same value does nothing.
    _isPaused = isPaused;
    SteadyClock::SetPaused(isPaused);
    Tell(OnPause, isPaused);
    if (isPaused) {
        store.Save();
        store.KeepCopy();
    }
}

void Device::NoticeSleep(double secondsAsleep) {
    // Takes over the new total even if the method then returns. From 40 to 40.3, the 0.3 seconds
    // are dropped, not added up; from 40 to 100, a sleep of 60 seconds is reported. Sleep during a
    // pause isn't reported later either.
    const double seconds = secondsAsleep - std::exchange(_secondsAsleep, secondsAsleep);
    if (seconds < 1 || _isPaused)
        return;
    SetPaused(true);
    // Has to lie between the two calls: handlers of the pause run before the skip, those of the
    // return after it.
    SteadyClock::Skip(seconds);
    SetPaused(false);
}

void Device::SetFocus(bool hasFocus) {
    if (hasFocus == _hasFocus)
        return;
    _hasFocus = hasFocus;
    Tell(OnFocus, hasFocus);
}

void Device::TellLowMemory() {
    Tell(OnLowMemory);
    store.Save();
}

void Device::Quit() {
    Tell(OnQuit);
    store.Save();
}

void Device::CloseGame() {
    Journal::Write("game", "Close");
    // The event is only queued, so the caller goes on running. Handle doesn't react to SDL_QUIT,
    // so whoever reads the queue has to call Quit.
    SDL_Event event{};
    event.type = SDL_QUIT;
    SDL_PushEvent(&event);
}

void Device::Handle(const SDL_Event& event) {
    switch (event.type) {
        case SDL_APP_WILLENTERBACKGROUND:
            return SetPaused(true);
        case SDL_APP_DIDENTERFOREGROUND:
            return SetPaused(false);
        case SDL_APP_LOWMEMORY:
            return TellLowMemory();
        case SDL_WINDOWEVENT:
            switch (event.window.event) {
                case SDL_WINDOWEVENT_MINIMIZED:
                    return SetPaused(true);
                case SDL_WINDOWEVENT_RESTORED:
                    return SetPaused(false);
                case SDL_WINDOWEVENT_FOCUS_GAINED:
                    return SetFocus(true);
                case SDL_WINDOWEVENT_FOCUS_LOST:
                    return SetFocus(false);
            }
    }
}

std::string Device::GetLanguage() const {
    if (!options.language.empty())
        return options.language;
    const std::unique_ptr<SDL_Locale, decltype(&SDL_free)> locales(SDL_GetPreferredLocales(), SDL_free);
    // SDL ends the list with an entry that has no language, so this also catches an empty list.
    // The country may be missing too; the result is then just "en", for example.
    if (!locales || !locales->language)
        return "en-US";
    return std::string(locales->language) + (locales->country ? std::string("-") + locales->country : "");
}

Reachability Device::GetReachability() const {
    // Carrier can come only from the options, because a usable interface of any kind counts as
    // LocalNetwork.
    return options.reachability.value_or(HasNetwork() ? Reachability::LocalNetwork : Reachability::None);
}

Orientation Device::GetOrientation() const {
    if (options.orientation)
        return *options.orientation;
    switch (SDL_GetDisplayOrientation(0)) {
        case SDL_ORIENTATION_PORTRAIT:
            return Orientation::Portrait;
        case SDL_ORIENTATION_PORTRAIT_FLIPPED:
            return Orientation::PortraitUpsideDown;
        case SDL_ORIENTATION_LANDSCAPE_FLIPPED:
            return Orientation::LandscapeRight;
        // Covers SDL_ORIENTATION_LANDSCAPE as well as an unknown orientation.
        default:
            return Orientation::LandscapeLeft;
    }
}

bool Device::RequestAdvertisingId(const std::function<void(const std::string&)>& onAnswer) const {
    if (!options.advertisingId.empty())
        onAnswer(options.advertisingId);
    return !options.advertisingId.empty();
}

void Device::OpenPage(const std::string& address) {
    constexpr std::array<std::string_view, 4> Allowed = {"https://", "http://", "market://", "itms-apps://"};
    if (std::ranges::none_of(Allowed, [&](auto beginning) { return address.starts_with(beginning); }))
        return Log::Error(address + " is no page that the game may open");
    Journal::Write("pages", "Open", {{"address", address}});
    // Without a visible window the request is still recorded, but no other program starts.
    if (HasDisplay())
        SDL_OpenURL(address.c_str());
}

}
