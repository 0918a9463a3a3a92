#include "engine/render/Window.h"

#include <gtest/gtest.h>
#include <SDL.h>

namespace engine {
namespace {

TEST(WindowTest, AnOpenGameLetsTheScreenAndTheComputerSleep) {
    const Window window("Test", 100, 100);
    EXPECT_TRUE(SDL_IsScreenSaverEnabled());
}

}
}
