#pragma once

#include <map>
#include <optional>
#include <string>

namespace engine {

/// Texts that are kept in files of the player's data folder: what is too large for the Store, or meant for
/// others.
///
///     Device::Get().files.Write("RemoteConfig/RemoteConfigData.json", text);
///
/// A name never leads out of the folder.
class Files {
public:
    /// Without a folder the files exist only as long as the game runs.
    explicit Files(std::string folder = {}) : _folder(std::move(folder)) {}

    /// Nothing if there is no such file, or it cannot be read.
    std::optional<std::string> Read(const std::string& name) const;

    /// The file has either the old content or the new, whatever happens. False, and a line in the log, if
    /// that cannot be written.
    bool Write(const std::string& name, const std::string& text);

    void Delete(const std::string& name);

    /// Where the program lies, with the files that came with it.
    static std::string GetProgramFolder();

private:
    std::string _folder;
    std::map<std::string, std::string> _texts;  // Instead of a folder.
};

}
