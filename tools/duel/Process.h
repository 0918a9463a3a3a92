#pragma once

#include <string>
#include <sys/types.h>
#include <vector>

/// A program that runs beside this one, and what it writes.
class Process {
public:
    explicit Process(const std::vector<std::string>& command);
    Process(const Process&) = delete;
    ~Process();  ///< Ends it, if it still runs.

    /// The next line; false if there will be none any more.
    bool ReadLine(std::string& line);

    /// Waits for its end; whether all went well.
    bool Finish();

private:
    pid_t _process = 0;
    int _output = -1;
    std::string _unread;
};
