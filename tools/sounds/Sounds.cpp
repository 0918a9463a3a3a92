// Makes the sounds of the game from the recipes in content/sounds. See README.md in that folder.

#include "tools/Folders.h"
#include "tools/sounds/Instruments.h"
#include "tools/sounds/Measure.h"
#include "tools/sounds/Render.h"
#include "tools/sounds/Sheet.h"
#include "tools/sounds/SoundFile.h"
#include "tools/Tool.h"

#include <algorithm>
#include <atomic>
#include <cstdio>
#include <filesystem>
#include <functional>
#include <mutex>
#include <thread>

using namespace sounds;

namespace {

constexpr const char* Help = R"(Makes the sounds of the game from their recipes in content/sounds:
    sounds                          makes all sounds whose recipes are new or have changed
    sounds check                    measures all sounds, and finds sounds that are too similar
    sounds sheet a.png NAME...      draws sounds. A part of a name is enough
    sounds instruments              lists the names of instruments for "inst"
)";

constexpr double LargestMegabytes = 8;  // Of all sound files together.

/// A sound file that is made from a recipe.
struct Job {
    // Points into the Book, which has to outlive the job. Variants of one sound share this
    // pointer, and Check recognises them by it.
    const Recipe* recipe;
    int variant;

    std::filesystem::path GetFile() const { return recipe->GetFile(variant); }
    // The name of the file without folder and extension. It is what the tables show and what
    // "sheet" searches.
    std::string GetName() const { return GetFile().stem().string(); }
};

std::vector<Job> GetJobs(const Book& book) {
    std::vector<Job> jobs;
    for (const std::string& name : book.GetNames())
        for (int variant = 0; variant < book.Get(name).GetVariantCount(); ++variant)
            jobs.push_back({&book.Get(name), variant});
    return jobs;
}

// Runs an action for all jobs in several threads. An error ends all of them.
void ForAll(const std::vector<Job>& jobs, const std::function<void(std::size_t)>& action) {
    std::atomic<std::size_t> next = 0;
    std::mutex mutex;
    std::exception_ptr error;
    std::vector<std::thread> threads;
    // Uses half of the processor's threads, but from 1 to 3: with 8 it takes 3.
    // hardware_concurrency may return 0 if it doesn't know, which gives 1.
    for (unsigned i = 0; i < std::clamp(std::thread::hardware_concurrency() / 2, 1u, 3u); ++i)
        threads.emplace_back([&] {
            try {
                // The atomic increment hands out each index once, so fast threads simply take more
                // jobs.
                for (std::size_t job; (job = next++) < jobs.size();)
                    action(job);
            } catch (...) {
                // No thread finds a further job after this, but those that are already running are
                // finished. If several fail, the last error stored is the one reported.
                next = jobs.size();
                const std::scoped_lock lock(mutex);
                error = std::current_exception();
            }
        });
    // All threads have to end before the error is thrown, since they use the local variables of
    // this function.
    for (std::thread& thread : threads)
        thread.join();
    if (error)
        std::rethrow_exception(error);
}

// Writes a loop. Vorbis makes different errors at its start and its end, so the start is moved to the place
// where both fit best.
void WriteLoop(const std::filesystem::path& file, Sound sound, double quality, const std::string& recipe) {
    Sound best = sound;
    double smallest = 1e9;
    // Each turn encodes the sound, reads it back and measures the seam, as the errors are known
    // only after encoding. A lower seam is better, and -3 is good enough to stop early.
    for (int turn = 0; turn < 60 && smallest > -3; ++turn) {
        Write(file, sound, quality, recipe);
        Sound written = Read(file);
        const double seam = GetSeam(written);
        if (seam < smallest) {
            smallest = seam;
            best = sound;
        }
        // Both channels turn by the same amount, so they stay aligned. The steps lead about once
        // around the loop in 60 turns: with 61000 samples, each is 1007 long. What is heard in a
        // repeating loop stays the same except for where it starts.
        for (Buffer* buffer : {&sound.signal.left, &sound.signal.right})
            std::ranges::rotate(*buffer, buffer->begin() + long(buffer->size() / 61 + 7));
    }
    // The file now holds the last attempt, which is not necessarily the best, so the best is
    // encoded again.
    Write(file, best, quality, recipe);
}

void Make(const Book& book, const Job& job) {
    // Stored in the file, where MakeChanged and Check compare it with the recipe.
    const std::string recipe = book.GetFingerprint(*job.recipe);
    const double quality = book.GetClass(*job.recipe).GetNumber("q", 4);
    const Sound sound = Render(book, *job.recipe, job.variant);
    // WriteLoop moves the start, but all layers of a piece of music have to start together.
    const bool isMusic = job.recipe->head.Has("bars");
    if (sound.isLoop && !isMusic)
        WriteLoop(job.GetFile(), sound, quality, recipe);
    else
        Write(job.GetFile(), sound, quality, recipe);
    // The reduction is negative, so this warns when the limiter had to lower a peak by more than 9
    // dB. The sound is written all the same.
    std::printf("%-44s %6.2f s%s\n", job.GetName().c_str(), double(sound.signal.GetSize()) / Rate,
                sound.reduction < -9
                    ? "  its peaks are too high for its loudness: let it last longer, or add drive=3"
                    : "");
}

int MakeChanged(const Book& book) {
    std::vector<Job> jobs = GetJobs(book);
    // The times of the files play no part: a job is dropped if the fingerprint inside its file
    // matches that of its recipe.
    std::erase_if(
        jobs, [&](const Job& job) { return ReadRecipe(job.GetFile()) == book.GetFingerprint(*job.recipe); });
    std::atomic<std::size_t> missing = 0;
    ForAll(jobs, [&](std::size_t i) {
        // Catching this error here lets the other sounds continue. Any other error reaches ForAll
        // and stops the work.
        try {
            Make(book, jobs[i]);
        } catch (const NoInstruments& error) {
            std::printf("%-44s needs instruments. %s\n", jobs[i].GetName().c_str(), error.what());
            ++missing;
        }
    });
    std::printf("%zu sounds made\n", jobs.size() - missing);
    // Returns 1 if sounds were left out for lack of instruments, and otherwise 0.
    return missing > 0;
}

/// The test of all sound files: measures them, prints a table, and reports files that are outdated, break a
/// limit or sound like another file.
class Check {
public:
    // The lists get their full size before the threads start, so each thread writes to its own
    // entries and nothing is moved in memory.
    explicit Check(const Book& book)
        : _book(book), _jobs(GetJobs(book)), _measurements(_jobs.size()), _faults(_jobs.size()) {}

    int Run() {
        ForAll(_jobs, [&](std::size_t i) { MeasureFile(i); });
        // Starts only after all files are measured, because it compares them with each other. It
        // adds to the faults that MeasureFile has set.
        for (std::size_t i = 0; i < _jobs.size(); ++i)
            FindTwin(i);
        std::printf("%-44s %6s %6s %6s %6s %5s %5s %6s %6s\n", "", "s", "peak", "LUFS", "attack", "low%",
                    "high%", "small", "seam");
        for (const bool isFaulty : {false, true})  // Faults come last, where they are easy to find.
            for (std::size_t i = 0; i < _jobs.size(); ++i)
                if (_faults[i].empty() != isFaulty)
                    Print(i);
        const long failed = std::ranges::count_if(_faults, [](const auto& fault) { return !fault.empty(); });
        std::printf("%.2f MB\n", _megabytes.load());
        if (_megabytes > LargestMegabytes)
            std::printf("All sounds together are larger than %.0f MB\n", LargestMegabytes);
        std::printf("%ld passed, %ld failed\n", long(_jobs.size()) - failed, failed);
        // Too many megabytes make the check fail even if every single sound has passed.
        return failed || _megabytes > LargestMegabytes;
    }

private:
    void MeasureFile(std::size_t i) {
        const Job& job = _jobs[i];
        // An outdated file isn't measured, and its size isn't counted in the total either.
        if (ReadRecipe(job.GetFile()) != _book.GetFingerprint(*job.recipe)) {
            _faults[i] = "older than its recipe: run tools/run sounds";
            return;
        }
        Sound sound = Read(job.GetFile());
        // The file doesn't tell whether it is a loop, so this comes from the recipe, and has to be
        // set before measuring.
        sound.isLoop = job.recipe->IsLoop();
        const double kilobytes = double(std::filesystem::file_size(job.GetFile())) / 1024;
        _megabytes += kilobytes / 1024;
        _measurements[i] = Measure(sound);
        _faults[i] = FindFault(_measurements[i], _book.GetClass(*job.recipe), kilobytes);
    }

    void FindTwin(std::size_t i) {
        // Compares only with earlier jobs, so each pair is tested once and the later sound gets
        // the fault. A sound with several twins lists all of them.
        for (std::size_t other = 0; other < i; ++other) {
            const bool isSame = _jobs[i].recipe == _jobs[other].recipe;
            const bool isMusic = _jobs[i].recipe->head.Has("bars");
            // Variants of one recipe are meant to be alike, so they aren't compared. Sounds
            // without a print, such as those from outdated files, can't be.
            if (isSame || isMusic || _measurements[i].print.empty() || _measurements[other].print.empty())
                continue;
            if (GetDistance(_measurements[i], _measurements[other]) < 6)
                _faults[i] +=
                    (_faults[i].empty() ? "sounds like " : ", sounds like ") + _jobs[other].GetName();
        }
    }

    void Print(std::size_t i) const {
        const Measurement& m = _measurements[i];
        std::printf("%-44s %6.2f %6.1f %6.1f %6.0f %5.0f %5.0f %6.1f %6.1f%s%s\n", _jobs[i].GetName().c_str(),
                    m.seconds, m.peak, m.loudness, m.attack, m.lowShare, m.highShare, m.smallSpeaker, m.seam,
                    _faults[i].empty() ? "" : "  FAULT: ", _faults[i].c_str());
    }

    const Book& _book;
    // Has to be declared before the two lists below, because the constructor takes their size from
    // it.
    std::vector<Job> _jobs;
    std::vector<Measurement> _measurements;
    std::vector<std::string> _faults;
    std::atomic<double> _megabytes = 0;
};

int Draw(const Book& book, const std::vector<std::string>& arguments) {
    std::vector<std::pair<std::string, Sound>> found;
    // Reads the finished files instead of rendering the recipes, so the sheet shows the sounds as
    // they were last made.
    for (const Job& job : GetJobs(book))
        for (std::size_t i = 2; i < arguments.size(); ++i)
            if (job.GetName().find(arguments[i]) != std::string::npos) {
                found.push_back({job.GetName(), Read(job.GetFile())});
                // A sound that matches several of the words is drawn once.
                break;
            }
    if (found.empty())
        throw std::invalid_argument("No sound has such a name");
    DrawSheet(arguments.at(1), found);
    return 0;
}

int Run(const std::vector<std::string>& arguments) {
    const std::string command = arguments.empty() ? "" : arguments[0];
    // Answered before the book is loaded, so the list doesn't depend on the recipes.
    if (command == "instruments") {
        for (const std::string& name : GetInstrumentNames())
            std::puts(name.c_str());
        return 0;
    }
    const Book book(engine::ContentFolder / "sounds");
    if (command.empty())
        return MakeChanged(book);
    if (command == "check")
        return Check(book).Run();
    if (command == "sheet" && arguments.size() > 2)
        return Draw(book, arguments);
    // Reached by an unknown command, and by "sheet" without a file or a name.
    throw WrongWords();
}

}

int main(int count, char* arguments[]) {
    return RunTool(count, arguments, Help, Run);
}
