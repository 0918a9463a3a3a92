/*
 * Prints messages to stderr unless other functions are set, and turns a caught exception into an
 * error message.
 */
#include "engine/core/Log.h"

#include <cstdio>
#include <exception>

namespace engine {

std::function<void(const std::string&)> Log::onError = [](const std::string& text) {
    std::fprintf(stderr, "Error: %s\n", text.c_str());
};

std::function<void(const std::string&)> Log::onInfo = [](const std::string& text) {
    if (!isQuiet)
        std::fprintf(stderr, "%s\n", text.c_str());
};

void Log::CurrentException(const std::string& where) {
    try {
        // Rethrows the current exception to learn its type. With none being handled, this would
        // end the program.
        throw;
    } catch (const std::exception& error) {
        Error(where + ": " + error.what());
    } catch (...) {
        Error(where + ": unknown exception");
    }
}

}
