#pragma once

#include <map>
#include <optional>
#include <string>

namespace engine {

/// Files in the player's data folder, for texts that are too large for the Store. A name may contain folders,
/// as in "RemoteConfig/RemoteConfigData.json". All functions throw if it leads out of the data folder.
class Files {
public:
    /// Without a folder, the texts are only kept in memory.
    explicit Files(std::string folder = {}) : _folder(std::move(folder)) {}

    /// Returns the text of a file, or nothing if the file doesn't exist or can't be read.
    std::optional<std::string> Read(const std::string& name) const;

    /// Replaces the whole file. If an error occurs, keeps the old one, logs the error and returns false.
    bool Write(const std::string& name, const std::string& text);

    void Delete(const std::string& name);

    /// The folder of the program and of the files that came with it.
    static std::string GetProgramFolder();

private:
    std::string _folder;
    // By file name. Used only without a folder.
    std::map<std::string, std::string> _texts;
};

}
