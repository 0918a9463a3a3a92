#pragma once

namespace engine {

/// Discards everything printed to stderr while this object exists. For libraries that print a page about a
/// problem that the game reports in one line, such as a missing sound card.
class Hush {
public:
    Hush();
    Hush(const Hush&) = delete;
    ~Hush();

private:
    int _errors;
};

}
