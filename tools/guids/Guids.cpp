#include "engine/core/Json.h"
#include "engine/core/TemplateFiles.h"

#include <filesystem>
#include <fstream>

using namespace engine;

// Writes where all templates lie, for links to them: guids content StreamingAssets/guids
int main(int, char* arguments[]) {
    const std::filesystem::path content = arguments[1];
    std::map<std::string, std::filesystem::path> folders;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(content / "templates"))
        folders[entry.path().stem()] = entry.path().parent_path().lexically_relative(content);

    Yaml map{.kind = Yaml::Kind::Map};
    for (const std::string& name : TemplateFiles(content / "templates").GetNames()) {
        map.items.push_back(Yaml::FromText(name));
        map.items.push_back(Yaml::FromText("Resources" / folders.at(FileNameOf(name)) / (name + ".yaml")));
    }
    std::filesystem::create_directories(std::filesystem::path(arguments[2]).parent_path());
    std::ofstream(arguments[2]) << Json::ToText(map) << "\n";
}
