/*
 * Starts Node as a child process with server.js and learns its port from the first text that it
 * prints. Two pipes connect them: one carries that text, the other is the input of the child,
 * which stays open as long as the object lives. If no text comes, the port stays empty and
 * IsRunning returns false.
 */
#include "tests/engine/net/LocalServer.h"

#include "tools/Folders.h"

#include <array>
#include <csignal>
#include <cstdlib>
#include <sys/wait.h>
#include <unistd.h>

namespace engine {

namespace {

/// Where the packages of Node are, for all tests of this build.
std::string InstallPackages() {
    const std::string folder = (AtlasFolder.parent_path() / "node").string();
    // The lock makes tests that run at once take turns, so the first installs and the others find
    // the folder.
    const std::string install = "mkdir -p " + folder + " && flock " + folder + "/lock sh -c 'test -d " +
                                folder + "/node_modules/socket.io || npm install --prefix " + folder +
                                " --no-audit --no-fund socket.io@4.8.4' > " + folder + "/log 2>&1";
    [[maybe_unused]] const int result = std::system(install.c_str());
    return folder + "/node_modules";
}

}

LocalServer::LocalServer() {
    const std::string packages = InstallPackages();
    const std::string script = (ContentFolder.parent_path() / "tests/engine/net/server.js").string();
    std::array<int, 2> input{};
    std::array<int, 2> output{};
    if (pipe(input.data()) || pipe(output.data()))
        return;
    _process = fork();
    if (_process == 0) {
        dup2(input[0], STDIN_FILENO);
        dup2(output[1], STDOUT_FILENO);
        close(input[1]);
        setenv("NODE_PATH", packages.c_str(), 1);
        execlp("node", "node", script.c_str(), nullptr);
        _exit(1);
    }
    close(input[0]);
    // While this end stayed open here, the read below would never see the end of the output if the
    // child died without a word.
    close(output[1]);
    _input = input[1];
    std::array<char, 64> line{};
    const ssize_t size = read(output[0], line.data(), line.size() - 1);
    close(output[0]);
    const std::string text(line.data(), size > 0 ? std::size_t(size) : 0);
    // From "4001 sockets" the port is "4001", and _hasSockets becomes true.
    _port = text.substr(0, text.find(' '));
    _hasSockets = text.find("sockets") != std::string::npos;
}

LocalServer::~LocalServer() {
    // The closed input is the only sign to the child that it should end, so it has to come before
    // the wait.
    close(_input);
    waitpid(_process, nullptr, 0);
}

}
