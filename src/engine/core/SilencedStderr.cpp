/*
 * Points the descriptor of stderr at /dev/null and keeps a duplicate of the old one, which the
 * destructor restores.
 */
#include "engine/core/SilencedStderr.h"

#include <fcntl.h>
#include <unistd.h>

namespace engine {

SilencedStderr::SilencedStderr() : _errors(dup(STDERR_FILENO)) {
    const int nowhere = open("/dev/null", O_WRONLY);
    dup2(nowhere, STDERR_FILENO);
    close(nowhere);
}

SilencedStderr::~SilencedStderr() {
    dup2(_errors, STDERR_FILENO);
    close(_errors);
}

}
