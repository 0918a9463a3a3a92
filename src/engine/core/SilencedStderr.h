#pragma once

namespace engine {

/// Discards everything printed to stderr while this object exists. For libraries that print a page about a
/// problem that the game reports in one line, such as a missing sound card.
class SilencedStderr {
public:
    SilencedStderr();
    SilencedStderr(const SilencedStderr&) = delete;
    ~SilencedStderr();

private:
    int _errors;
};

}
