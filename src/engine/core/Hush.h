#pragma once

namespace engine {

/// As long as it lives, nothing is printed on the console: for libraries that write a page about something
/// the game says in one line, such as a missing sound card.
class Hush {
public:
    Hush();
    Hush(const Hush&) = delete;
    ~Hush();

private:
    int _errors;
};

}
