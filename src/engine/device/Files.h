#pragma once

#include <map>
#include <optional>
#include <string>

namespace engine {

/// Text files in the player's data folder, for texts that are too large for the Store.
///
///     Device::Get().files.Write("RemoteConfig/RemoteConfigData.json", text);
///
/// The functions throw if a name leads out of the folder.
class Files {
public:
    /// Takes the player's data folder. Without a folder, the texts are only kept in memory.
    explicit Files(std::string folder = {}) : _folder(std::move(folder)) {}

    /// Returns the text of a file, or nothing if the file doesn't exist or can't be read.
    std::optional<std::string> Read(const std::string& name) const;

    /// Writes a text into a file. Replaces the whole file, or keeps the old one if an error occurs. Logs the
    /// error then, and returns false.
    bool Write(const std::string& name, const std::string& text);

    void Delete(const std::string& name);

    /// The folder of the program and of the files that came with it.
    static std::string GetProgramFolder();

private:
    std::string _folder;
    // The contents of the text files by file name. Used only if there is no data folder.
    std::map<std::string, std::string> _texts;
};

}
