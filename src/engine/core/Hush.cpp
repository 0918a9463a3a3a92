/*
 * Points stderr to /dev/null and restores it from a duplicated descriptor on destruction.
 */
#include "engine/core/Hush.h"

#include <fcntl.h>
#include <unistd.h>

namespace engine {

Hush::Hush() : _errors(dup(STDERR_FILENO)) {
    const int nowhere = open("/dev/null", O_WRONLY);
    dup2(nowhere, STDERR_FILENO);
    close(nowhere);
}

Hush::~Hush() {
    dup2(_errors, STDERR_FILENO);
    close(_errors);
}

}
