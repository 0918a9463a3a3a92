/*
 * Starts another program with fork and execvp and reads its standard output through a pipe.
 * ReadLine keeps what it has read beyond a line in _unread for the next call. Read the output
 * before calling Finish, as a program that fills the pipe would otherwise wait forever.
 */
#include "tools/duel/Process.h"

#include <array>
#include <csignal>
#include <stdexcept>
#include <sys/wait.h>
#include <unistd.h>

Process::Process(const std::vector<std::string>& command) {
    std::array<int, 2> output{};
    if (pipe(output.data()))
        throw std::runtime_error("no pipe");
    std::vector<char*> words;
    for (const std::string& word : command)
        words.push_back(const_cast<char*>(word.c_str()));
    words.push_back(nullptr);
    _process = fork();
    if (_process == 0) {
        dup2(output[1], STDOUT_FILENO);
        close(output[0]);
        close(output[1]);
        execvp(words.front(), words.data());
        _exit(127);
    }
    // While this copy of the writing end is open, read can't report the end of the output.
    close(output[1]);
    _output = output[0];
}

Process::~Process() {
    close(_output);
    if (_process > 0) {
        kill(_process, SIGTERM);
        waitpid(_process, nullptr, 0);
    }
}

bool Process::ReadLine(std::string& line) {
    std::array<char, 4096> block{};
    std::size_t end = 0;
    while ((end = _unread.find('\n')) == std::string::npos) {
        const ssize_t size = read(_output, block.data(), block.size());
        if (size <= 0)
            return false;
        _unread.append(block.data(), std::size_t(size));
    }
    line = _unread.substr(0, end);
    _unread.erase(0, end + 1);
    return true;
}

bool Process::Finish() {
    int state = 0;
    waitpid(_process, &state, 0);
    // Tells the destructor that nothing is left to end, since the system may give the old number
    // to another process.
    _process = 0;
    return WIFEXITED(state) && WEXITSTATUS(state) == 0;
}
