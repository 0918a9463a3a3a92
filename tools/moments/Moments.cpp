/*
 * Plays effects and puts pictures of them into one sheet, with a row for each effect and a column
 * for each moment. All effects stand one below the other in the same scene, and one camera sees
 * them all. The window is therefore one column wide, and each capture fills a whole column. The
 * game runs once from the start to the last moment, and stops for a capture at each moment on the
 * way.
 */
#include "engine/core/Angle.h"
#include "engine/core/Instantiate.h"
#include "engine/Game.h"
#include "engine/render/Camera.h"
#include "engine/render/MeshShape.h"
#include "engine/render/Window.h"
#include "tools/Folders.h"
#include "tools/Tool.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <filesystem>

using namespace engine;

namespace {

constexpr const char* Help =
    R"(Draws several moments of effects on the ground of a battle: moments a.png Blast BazookaEffect
    A word that isn't the name of a template draws all effects with this word in their names.
    Trails fly in a circle.
)";

// Seconds from the start, in rising order, because the game can't go back to an earlier moment.
constexpr double Moments[] = {0.03, 0.08, 0.14, 0.22, 0.35, 0.55, 0.8, 1.2};
constexpr int Columns = int(std::size(Moments));
constexpr int CellWidth = 240;
constexpr int CellHeight = 176;
constexpr float Zoom = 0.21f;  // Pixels of the picture for one unit of the game.
// Counted from the middle of a cell. A cell is about 838 units high, so this is about -251, and
// the ground fills the lowest fifth.
constexpr float GroundHeight = -CellHeight / Zoom * 0.3f;

/// An effect, and the ground on which it is played. The grounds of all effects lie one above the other.
struct Row {
    std::string name;
    // Belongs to the scene, so a row can be used only as long as the game exists.
    SceneObject* effect;
    Vec3 place;

    bool IsTrail() const { return name.ends_with("Trail"); }
};

void AddStage(SceneObject& row) {
    const float right = CellWidth / Zoom / 2;
    const float top = CellHeight / Zoom / 2;
    const auto addPlane = [&](const char* name, float height, float depth) -> MeshShape& {
        SceneObject& object = row.AddChild(name);
        // The object is at the lower edge of the cell. Adding top to the height of the line makes
        // that height count from the middle again.
        object.transform.SetPosition({0, -top, depth});
        MeshShape& shape = object.Add<MeshShape>();
        shape.SetLine({{-right, top + height}, {right, top + height}});
        return shape;
    };
    addPlane("Sky", top, 90).color = Color::Hex(0xBFE6DF);
    addPlane("Soil", GroundHeight, 80).color = Color::Hex(0xF58F3C);
    // Reaches 12 units above the soil and lies behind it, so a strip of about 2.5 pixels stays
    // visible.
    addPlane("Grass", GroundHeight + 12, 81).color = Color::Hex(0x79D13C);
}

// Adds the weapon's projectile in front of its trail, if there is a drawing of it.
void AddShot(const Row& row, const std::string& weapon) {
    const std::filesystem::path sprites = ContentFolder / "sprites/weapons";
    if (std::filesystem::exists(sprites / ("shot-" + weapon + ".svg")))
        row.effect->Add<Sprite>().SetDrawing("shot-" + weapon);
}

std::vector<Row> Build(Game& game, const std::vector<std::string>& names) {
    std::vector<Row> rows;
    SceneObject& root = game.GetRoot();
    for (const std::string& name : names) {
        // The number of rows so far is the index of this one, so each effect is one cell below the
        // last.
        const Vec3 place{0, -float(rows.size()) * CellHeight / Zoom, 0};
        SceneObject& parent = root.AddChild(name);
        parent.transform.SetPosition(place);
        AddStage(parent);
        SceneObject& effect = Instantiate(game.templates.Get(name), parent);
        rows.push_back({name, &effect, place});
        // For "BazookaEffectTrail" the weapon is "Bazooka". A name without "Effect" is used as a
        // whole.
        if (rows.back().IsTrail())
            AddShot(rows.back(), name.substr(0, name.find("Effect")));
        else
            effect.transform.SetPosition({0, GroundHeight + 30, 0});
    }
    SceneObject& camera = root.AddChild("Camera");
    // The middle between the first and the last row: with three rows, this is the height of the
    // second.
    camera.transform.SetPosition({0, -float(rows.size() - 1) * CellHeight / Zoom / 2, 0});
    Camera& view = camera.Add<Camera>();
    view.width = CellWidth / Zoom;
    view.height = float(rows.size()) * CellHeight / Zoom;
    return rows;
}

void Fly(const Row& row, double time) {
    constexpr float Radius = 230;
    // A round takes about 1.14 seconds. It starts at the top, flying to the right without
    // rotation. A quarter later the trail is at the right, turned by -90 degrees, so it points
    // along its path.
    const float angle = float(time) * 5.5f;
    row.effect->transform.SetPosition({Radius * std::sin(angle), Radius * 0.6f * std::cos(angle), 0});
    row.effect->transform.SetRotation(-ToDegrees(angle));
}

// Returns the template with this name, or all templates whose names contain the word.
std::vector<std::string> FindNames(const std::vector<std::string>& words) {
    // An exact name wins: "Blast" doesn't bring "Blast.Large" along. A word without a match is
    // passed over as long as another word finds something, and a template found by two words is
    // drawn twice.
    const std::vector<std::string> all = Templates(ContentFolder / "templates").GetFiles().GetNames();
    std::vector<std::string> names;
    for (const std::string& word : words)
        if (std::ranges::count(all, word))
            names.push_back(word);
        else
            std::ranges::copy_if(all, std::back_inserter(names),
                                 [&](const auto& name) { return name.find(word) != std::string::npos; });
    if (names.empty())
        throw std::runtime_error("No template has such a name");
    return names;
}

int Run(const Words& words) {
    if (words.size() < 2)
        throw WrongWords();
    const std::vector<std::string> names = FindNames({words.begin() + 1, words.end()});
    Window window("Moments", CellWidth, CellHeight * int(names.size()));
    Game game(ContentFolder, AtlasFolder, FontFolder, {window.GetPixelSize(), {}});
    const std::vector<Row> rows = Build(game, names);

    Pixels sheet{CellWidth * Columns, CellHeight * int(rows.size()), {}};
    // Four bytes for each pixel.
    sheet.data.resize(std::size_t(sheet.width) * sheet.height * 4);
    constexpr double Frame = 0.01;
    int frames = 0;
    for (int column = 0; column < Columns; ++column) {
        // The count of frames goes on from column to column: the first one takes 3 steps, to 0.03
        // seconds, and the second one 5 more, to 0.08.
        for (; frames * Frame < Moments[column]; ++frames) {
            for (const Row& row : rows)
                if (row.IsTrail())
                    Fly(row, frames * Frame);
            game.Advance(Frame);
        }
        sheet.Paste(window.Capture(), column * CellWidth, 0);
    }
    for (const Row& row : rows)
        std::printf("%s\n", row.name.c_str());
    sheet.Save(words[0]);
    return 0;
}

}

int main(int count, char* arguments[]) {
    return RunTool(count, arguments, Help, Run);
}
