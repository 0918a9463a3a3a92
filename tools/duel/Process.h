#pragma once

#include <string>
#include <sys/types.h>
#include <vector>

/// Another program that runs at the same time, and its output.
class Process {
public:
    explicit Process(const std::vector<std::string>& command);
    Process(const Process&) = delete;
    ~Process();  ///< Ends the program if it still runs.

    /// Reads the next line of the output. Returns false after the last one.
    bool ReadLine(std::string& line);

    /// Waits for the end of the program. Returns whether it ended without an error.
    bool Finish();

private:
    pid_t _process = 0;
    int _output = -1;
    std::string _unread;
};
