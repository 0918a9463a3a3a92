/*
 * Records a film in two passes. Record runs the story frame by frame and pipes the pictures to
 * ffmpeg, while the FilmSet keeps the film's time. Then MixSounds turns the cues of the set into
 * ffmpeg filters, and a second run joins the sound with the finished pictures.
 */
#include "engine/core/Random.h"
#include "engine/Game.h"
#include "engine/render/Window.h"
#include "tools/film/Story.h"
#include "tools/Folders.h"
#include "tools/Tool.h"

#include <cstdio>
#include <stdexcept>

using namespace film;

namespace {

constexpr const char* Help = R"(Records the opening film. Needs the program ffmpeg.
    film content/videos/tanks-for-tea.webm
    film /tmp/a.webm 640x360    records a smaller film, for a quick look
)";

constexpr int Rate = 30;  // The number of frames per second.

void Run(const std::string& command) {
    if (std::system(command.c_str()) != 0)
        throw std::runtime_error("This command failed: " + command);
}

/// Writes all frames of the film into a file.
void Record(Game& game, const Window& window, FilmSet& set, const Task<>& story, const std::string& file) {
    const Vec2 size = game.screen.size;
    const std::string command = "ffmpeg -y -v error -f rawvideo -pix_fmt rgba -r " + std::to_string(Rate) +
                                " -s " + std::to_string(int(size.x)) + "x" + std::to_string(int(size.y)) +
                                " -i - -c:v libvpx-vp9 -crf 39 -b:v 0 -g 150 -row-mt 1 -pix_fmt yuv420p " +
                                file;
    FILE* const encoder = popen(command.c_str(), "w");
    if (!encoder)
        throw std::runtime_error("ffmpeg can't be started");
    // Each pass advances the story by exactly one film frame, however long the encoding takes.
    // While the set isn't rolling, the story goes on, but neither the picture nor the time counts
    // for the film.
    while (!story.IsFinished()) {
        game.Advance(1.0 / Rate);
        if (!set.isRolling)
            continue;
        set.time += 1.0 / Rate;
        const Pixels picture = window.Capture();
        std::fwrite(picture.data.data(), 1, picture.data.size(), encoder);
    }
    // Closing the pipe ends the input, and pclose then waits until ffmpeg has completed the file.
    if (pclose(encoder) != 0)
        throw std::runtime_error("The frames can't be written");
}

/// Returns the options of ffmpeg that mix all sounds. A limiter keeps them from being too loud together.
std::string MixSounds(const AudioClips& clips, const FilmSet& set) {
    std::string inputs;
    std::string filters;
    std::string names;
    int number = 0;
    for (const Cue& cue : set.cues) {
        const auto clip = clips.find(cue.sound);
        if (clip == clips.end())
            throw std::runtime_error("There is no sound " + cue.sound);
        inputs += " -i " + clip->second.file;
        const std::string delay = std::to_string(int(cue.time * 1000));
        // Input 0 is the file with the pictures, so the sounds are counted from 1.
        const std::string name = "[s" + std::to_string(++number) + "]";
        filters += "[" + std::to_string(number) + "]aformat=channel_layouts=stereo:sample_rates=44100";
        // A length of 0 plays the whole sound. A length of 3 cuts it after 3 seconds and fades it
        // out from 2.6 on.
        if (cue.length > 0)
            filters += ",atrim=0:" + std::to_string(cue.length) +
                       ",afade=out:st=" + std::to_string(cue.length - 0.4) + ":d=0.4";
        // The delay is in milliseconds and is given once per channel, which is why the sound was
        // made stereo first. A cue at 1.5 seconds gets adelay=1500|1500.
        filters += ",volume=" + std::to_string(cue.volume) + ",adelay=" + delay + "|" + delay + name + ";";
        names += name;
    }
    return inputs + " -filter_complex \"" + filters + names + "amix=inputs=" + std::to_string(number) +
           ":normalize=0,alimiter=limit=0.8:level=0,atrim=0:" + std::to_string(set.time) + "[sound]\"";
}

int Make(const Words& words) {
    if (words.empty())
        throw WrongWords();
    int width = 1920;
    int height = 1080;
    if (words.size() > 1)
        std::sscanf(words[1].c_str(), "%dx%d", &width, &height);
    Window window("Film", width, height);
    Game game(ContentFolder, AtlasFolder, FontFolder, {window.GetPixelSize(), {}});
    Random::Seed(1);
    FilmSet& set = game.GetRoot().AddChild("Film").Add<FilmSet>();
    const std::string pictures = words[0] + ".pictures.webm";
    // Has to run before MixSounds, which needs the final time of the set.
    Record(game, window, set, Tell(set), pictures);
    // Copies the pictures without encoding them again.
    Run("ffmpeg -y -v error -i " + pictures + MixSounds(game.audio.GetClips(), set) +
        " -map 0:v -map \"[sound]\" -c:v copy -c:a libvorbis -q:a 3 " + words[0]);
    std::remove(pictures.c_str());
    std::printf("%.1f seconds\n", set.time);
    return 0;
}

}

int main(int count, char* arguments[]) {
    return RunTool(count, arguments, Help, Make);
}
