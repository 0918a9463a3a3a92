#include "engine/device/Haptics.h"

#include "engine/device/Journal.h"

#include <array>
#include <SDL.h>

namespace engine {

namespace {

// The strength of the two motors of a gamepad, and how long they run.
struct Rumble {
    std::uint16_t heavy, light;
    std::uint32_t milliseconds;
};

// One for each value of Haptic except None, in the same order.
constexpr std::array<Rumble, 7> Rumbles = {{
    {0, 0x3000, 15},
    {0x2000, 0x5000, 80},
    {0x5000, 0x5000, 120},
    {0x9000, 0x6000, 250},
    {0, 0x6000, 30},
    {0x6000, 0x6000, 50},
    {0xc000, 0x8000, 90},
}};

}

void Haptics::Play(Haptic haptic) {
    Journal::Write("haptics", NameOf(haptic));
    if (std::size_t(haptic) >= Rumbles.size())
        return;
    const Rumble& rumble = Rumbles[std::size_t(haptic)];
    if (!SDL_WasInit(SDL_INIT_GAMECONTROLLER))
        SDL_InitSubSystem(SDL_INIT_GAMECONTROLLER);
    for (int index = 0; index < SDL_NumJoysticks(); ++index) {
        SDL_GameController* pad = SDL_GameControllerFromInstanceID(SDL_JoystickGetDeviceInstanceID(index));
        SDL_GameControllerRumble(pad ? pad : SDL_GameControllerOpen(index), rumble.heavy, rumble.light,
                                 rumble.milliseconds);
    }
}

}
