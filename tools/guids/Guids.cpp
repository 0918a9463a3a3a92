/*
 * Walks through the folder of templates to learn where each file is, and writes a JSON map from
 * the name of each template to its path under "Resources".
 */
#include "engine/core/Json.h"
#include "engine/core/TemplateFiles.h"
#include "tools/Tool.h"

#include <filesystem>
#include <fstream>

using namespace engine;

namespace {

constexpr const char* Help = R"(Makes a list of the files of all templates, for links to templates:
    guids content build/day/StreamingAssets/guids
)";

int Run(const Words& words) {
    if (words.size() != 2)
        throw WrongWords();
    const std::filesystem::path content = words[0];
    // Keyed by file name without extension. If two folders hold the same name, the one found later
    // wins.
    std::map<std::string, std::filesystem::path> folders;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(content / "templates"))
        folders[entry.path().stem()] = entry.path().parent_path().lexically_relative(content);

    Yaml map{.kind = Yaml::Kind::Map};
    for (const std::string& name : TemplateFiles(content / "templates").GetNames()) {
        // Keys and values take turns in the list of items.
        map.items.push_back(Yaml::FromText(name));
        map.items.push_back(Yaml::FromText("Resources" / folders.at(FileNameOf(name)) / (name + ".yaml")));
    }
    // The absolute path gives even a bare file name a parent folder.
    std::filesystem::create_directories(std::filesystem::absolute(words[1]).parent_path());
    if (!(std::ofstream(words[1]) << Json::ToText(map) << std::endl))
        throw std::runtime_error(words[1] + " cannot be written");
    return 0;
}

}

int main(int count, char* arguments[]) {
    return RunTool(count, arguments, Help, Run);
}
