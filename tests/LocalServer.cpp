/*
 * Starts a Node.js script as a child process with a pipe to its input and one from its output. The
 * constructor waits for the script's first output, which names the port. The destructor closes the
 * input and waits for the script to exit, so a script has to stop when its input ends.
 */
#include "tests/LocalServer.h"

#include "tools/Folders.h"

#include <array>
#include <csignal>
#include <cstdlib>
#include <sys/wait.h>
#include <unistd.h>

namespace engine {

namespace {

/// Returns the folder with the packages of the match server, and installs them first if they are missing.
std::string InstallPackages() {
    const std::string folder = (ContentFolder.parent_path() / "server").string();
    [[maybe_unused]] const int result = std::system(("'" + folder + "/install.sh' > /dev/null 2>&1").c_str());
    return folder + "/node_modules";
}

}

LocalServer::LocalServer(const std::string& name) {
    const std::string packages = InstallPackages();
    const std::string script = (ContentFolder.parent_path() / "tests" / name).string();
    std::array<int, 2> input{};
    std::array<int, 2> output{};
    if (pipe(input.data()) || pipe(output.data()))
        return;
    _process = fork();
    if (_process == 0) {
        dup2(input[0], STDIN_FILENO);
        dup2(output[1], STDOUT_FILENO);
        // If the child kept its own copy of this end, it would never see its input close.
        close(input[1]);
        setenv("NODE_PATH", packages.c_str(), 1);
        execlp("node", "node", script.c_str(), nullptr);
        // Reached only if node couldn't be started; leaves without running the exit handlers
        // copied from the test process.
        _exit(1);
    }
    close(input[0]);
    // With this copy open, the read below would hang if the child died silently.
    close(output[1]);
    _input = input[1];
    std::array<char, 64> line{};
    const ssize_t size = read(output[0], line.data(), line.size() - 1);
    close(output[0]);
    const std::string text(line.data(), size > 0 ? std::size_t(size) : 0);
    // "8123 sockets" gives the port 8123 and sets _hasSockets; no output leaves the port empty, so
    // IsRunning is false.
    _port = text.substr(0, text.find_first_of(" \n"));
    _hasSockets = text.find("sockets") != std::string::npos;
}

LocalServer::~LocalServer() {
    close(_input);
    waitpid(_process, nullptr, 0);
}

}
