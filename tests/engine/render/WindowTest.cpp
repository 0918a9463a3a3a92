/*
 * Opens real windows through SDL, one of them on an X server started just for the test and without
 * GLX.
 */
#include "engine/render/Window.h"

#include <gtest/gtest.h>
#include <SDL.h>

#include <csignal>
#include <cstdio>
#include <cstdlib>

namespace engine {
namespace {

TEST(WindowTest, AnOpenGameLetsTheScreenAndTheComputerSleep) {
    const Window window("Test", 100, 100);
    EXPECT_TRUE(SDL_IsScreenSaverEnabled());
}

TEST(WindowTest, TheGameOpensOnARemoteDesktopWithoutGlx) {
    // The shell prints its process id and is then replaced by timeout, which keeps that id. Xvfb
    // writes its display number once it is ready, so reading both numbers also waits for the
    // server.
    FILE* server =
        popen("echo $$; exec timeout 60 Xvfb -displayfd 1 -noreset -extension GLX 2> /dev/null", "r");
    int process = 0;
    int display = 0;
    if (std::fscanf(server, "%d %d", &process, &display) != 2) {
        pclose(server);
        GTEST_SKIP() << "This test needs Xvfb.";
    }
    setenv("DISPLAY", (":" + std::to_string(display)).c_str(), 1);
    setenv("SDL_VIDEODRIVER", "x11", 1);
    // Without an address, libdbus looks for one, which leaks memory on machines without a desktop.
    setenv("DBUS_SESSION_BUS_ADDRESS", "disabled:", 1);
    EXPECT_NO_THROW(EXPECT_TRUE(Window("Test", 100, 100).IsVisible()));
    setenv("SDL_VIDEODRIVER", "offscreen", 1);
    // This must come before pclose, which waits for the process to end.
    kill(process, SIGTERM);
    pclose(server);
}

}
}
