/*
 * Puts saved values through kills, damage, foreign changes, full disks and folders without write
 * access, using real files. Store holds the values of the running game, and StoreFile opens the
 * SQLite file below it. An open store locks its folder, so tests end it in an inner block or kill
 * its process before they look at the result. Closing a store leaves a backup, store-copy.sqlite,
 * from which a later start can restore the values.
 */
#include "tests/EngineTest.h"

#include "engine/device/Store.h"

#include <csignal>
#include <filesystem>
#include <fstream>
#include <sqlite3.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <thread>
#include <unistd.h>

namespace engine {

class StoreTest : public testing::Test, protected LogCapture {
protected:
    ~StoreTest() override { std::filesystem::remove_all(folder); }

    std::vector<std::string> GetFiles() const {
        std::vector<std::string> names;
        for (const auto& entry : std::filesystem::directory_iterator(folder))
            names.push_back(entry.path().filename());
        // Directories are listed in no particular order.
        std::sort(names.begin(), names.end());
        return names;
    }

    void Damage(const char* file) const {
        // Opening for reading and writing keeps the rest of the file. The 16 characters replace
        // just the header by which SQLite recognises its files.
        std::fstream stream(folder + "/" + file);
        stream << "This is no store";
    }

    const std::string folder = std::filesystem::temp_directory_path() / ("store" + std::to_string(getpid()));
};

TEST_F(StoreTest, AllKindsOfValuesAreSavedForTheNextStart) {
    {
        Store store(folder);
        store.SetInt("coins", -2'000'000'000);
        store.SetFloat("volume", 0.1f);
        // The length keeps the null character inside the text. It counts bytes, and ë takes two of
        // them in UTF-8.
        store.SetText("name", std::string("Zoë's \0 tank", 13));
        store.SetInt("old", 1);
        store.Commit();
        // Comes after the last Commit, so closing the store has to save it.
        store.Delete("old");
    }
    const Store store(folder);
    EXPECT_EQ(store.GetInt("coins"), -2'000'000'000);
    EXPECT_EQ(store.GetFloat("volume"), 0.1f);
    EXPECT_EQ(store.GetText("name"), std::string("Zoë's \0 tank", 13));
    EXPECT_FALSE(store.Has("old"));
    EXPECT_EQ(errors, Lines{});
}

TEST_F(StoreTest, MissingAndWrongValuesReadAsTheDefault) {
    Store store;
    store.SetText("name", "7");
    // A text is not converted, even if it looks like a number. Reading it as a float as well adds
    // no second message.
    EXPECT_EQ(store.GetInt("name", 3), 3);
    EXPECT_EQ(store.GetFloat("name"), 0);
    EXPECT_EQ(errors.size(), 1u) << "once for each name";
    store.SetFloat("coins", 120.5f);
    // Numbers are converted: 120.5 loses its fraction, and 1e30 stops at the largest int.
    EXPECT_EQ(store.GetInt("coins"), 120);
    store.SetFloat("coins", 1e30f);
    EXPECT_EQ(store.GetInt("coins"), std::numeric_limits<int>::max());
    EXPECT_EQ(store.GetText("nickname", "nobody"), "nobody");
    store.DeleteAll();
    EXPECT_FALSE(store.Has("name"));
}

TEST_F(StoreTest, AKilledGameLosesNothingThatWasCommitted) {
    for (int round = 1; round <= 20; ++round) {
        const pid_t child = fork();
        if (child == 0) {
            Store store(folder);
            store.SetInt("round", round);
            store.SetInt("key" + std::to_string(round), round);
            store.Commit();
            // Not committed, so the next start must not find the -1.
            store.SetInt("round", -1);
            // This signal can't be caught and no destructor runs, so the store has no chance to
            // save on closing.
            std::raise(SIGKILL);
        }
        // The lock of the child is gone for certain only when the child has ended.
        waitpid(child, nullptr, 0);
        const StoreFile::Values values = StoreFile(folder).Open();
        ASSERT_EQ(values.at("round"), StoreFile::Value(round));
        ASSERT_TRUE(values.contains("key1"));
    }
}

TEST_F(StoreTest, AGameKilledInTheMiddleOfAFrameKeepsAllOfAFrameOrNothing) {
    for (int round = 0; round < 10; ++round) {
        const pid_t child = fork();
        if (child == 0) {
            Store store(folder);
            for (int number = 1;; ++number) {
                store.SetInt("coins", number);
                store.SetInt("gems", number);
                store.Commit();
            }
        }
        // The delay grows from 3 to 18.3 ms, so the kills hit different moments of the loop. A
        // child killed before its first commit leaves both values at their default, which are
        // equal too.
        usleep(useconds_t(3000 + 1700 * round));
        kill(child, SIGKILL);
        waitpid(child, nullptr, 0);
        const Store store(folder);
        ASSERT_EQ(store.GetInt("coins"), store.GetInt("gems"));
    }
    EXPECT_EQ(errors, Lines{});
}

TEST_F(StoreTest, ADamagedFileIsRenamedAndReplacedByTheBackup) {
    {
        Store store(folder);
        store.SetInt("coins", 100);
    }
    Damage("store.sqlite");
    {
        const Store store(folder);
        EXPECT_EQ(store.GetInt("coins"), 100);
        ASSERT_EQ(errors.size(), 1u);
        EXPECT_NE(errors[0].find("last good copy"), std::string::npos) << errors[0];
    }
    Damage("store.sqlite");
    Damage("store-copy.sqlite");
    const Store store(folder);
    EXPECT_FALSE(store.Has("coins"));
    // One message from the first damage and two from now, as both the file and its backup are
    // unusable. Each damaged file is kept under a new number.
    EXPECT_EQ(errors.size(), 3u);
    EXPECT_EQ(GetFiles(), (Lines{"store.sqlite", "store.sqlite-wal", "store.sqlite.damaged1",
                                 "store.sqlite.damaged2", "store.sqlite.damaged3"}));
}

// Players may tap the icon several times. All these games then try to restore damaged data from the backup.
TEST_F(StoreTest, SeveralGamesThatStartAtOnceDoNotLoseTheBackup) {
    for (int round = 0; round < 30; ++round) {
        {
            Store store(folder);
            store.SetInt("coins", 100);
        }
        Damage("store.sqlite");
        // A common start time shortly after the forks lets the four processes open the file at
        // nearly the same moment.
        const auto start = std::chrono::steady_clock::now() + std::chrono::milliseconds(3);
        for (int game = 0; game < 4; ++game)
            if (fork() == 0) {
                std::this_thread::sleep_until(start);
                StoreFile(folder).Open();
                // Leaves at once, without running the rest of the test program in the child.
                _exit(0);
            }
        // Collects children until none is left, which wait reports with -1.
        while (wait(nullptr) > 0) {
        }
        ASSERT_EQ(StoreFile(folder).Open().at("coins"), StoreFile::Value(100)) << round;
        std::filesystem::remove_all(folder);
    }
}

// The other program empties, replaces or changes the file.
TEST_F(StoreTest, TheBackupReplacesAFileThatAnotherProgramHasChanged) {
    const std::string path = folder + "/store.sqlite";
    const auto run = [&](const char* sql) {
        sqlite3* database = nullptr;
        sqlite3_open(path.c_str(), &database);
        EXPECT_EQ(sqlite3_exec(database, sql, nullptr, nullptr, nullptr), SQLITE_OK)
            << sqlite3_errmsg(database);
        sqlite3_close(database);
    };
    // Besides broken files, these include a sound database whose value just differs from the saved
    // one. The backup wins in that case too.
    const std::map<std::string, std::function<void()>> mishaps = {
        {"empty", [&] { std::filesystem::resize_file(path, 0); }},
        {"no table", [&] { run("DROP TABLE kv"); }},
        {"another table", [&] { run("DROP TABLE kv; CREATE TABLE kv (a, b, c)"); }},
        {"a folder", [&] { std::filesystem::remove(path), std::filesystem::create_directory(path); }},
        {"gone", [&] { std::filesystem::remove(path); }},
        {"another value", [&] { run("UPDATE kv SET v = 101 WHERE k = 'coins'"); }},
    };
    for (const auto& [name, mishap] : mishaps) {
        {
            Store store(folder);
            store.SetInt("coins", 100);
        }
        // Removes the message of the previous mishap, so that exactly one is expected here.
        errors.clear();
        mishap();
        Store store(folder);
        EXPECT_EQ(store.GetInt("coins"), 100) << name;
        ASSERT_EQ(errors.size(), 1u) << name;
        EXPECT_NE(errors[0].find("last good copy"), std::string::npos) << errors[0];
        // A restored store must also be able to save again.
        store.SetInt("gems", 5);
        store.Commit();
        EXPECT_FALSE(store.HasFailed()) << name;
    }
}

// A program that synchronises folders brings the file of another computer while the game is open here.
TEST_F(StoreTest, AFileFromAnotherComputerKeepsItsProgress) {
    const std::string other = folder + "/other";
    // Runs with little data and with nine texts of 1000 characters, so the open store differs in
    // size from the file that replaces its own.
    for (const int names : {0, 9}) {
        {
            Store store(folder);
            store.SetInt("coins", 100);
        }
        std::filesystem::create_directory(other);
        std::filesystem::copy(folder + "/store.sqlite", other);
        {
            Store store(other);
            store.SetInt("coins", 500);
        }
        {
            Store store(folder);
            for (int name = 0; name < names; ++name)
                store.SetText("name" + std::to_string(name), std::string(1000, 'a'));
            store.Save();
            store.SetText("letter", std::string(9000, 'a'));
            store.Commit();
            EXPECT_FALSE(store.HasFailed());
            // Swaps the file under the open store. The store has to notice this and give up
            // saving: its 102 must not replace the 500 of the other computer.
            std::filesystem::rename(other + "/store.sqlite", folder + "/store.sqlite");
            EXPECT_TRUE(store.HasFailed());
            store.SetInt("coins", 102);
        }
        EXPECT_EQ(Store(folder).GetInt("coins"), 500) << names;
        EXPECT_EQ(errors, Lines{});
        std::filesystem::remove_all(folder);
    }
}

TEST_F(StoreTest, WithoutABackupChangedValuesAreKept) {
    {
        Store store(folder);
        store.SetText("name", "Zoe");
    }
    std::filesystem::remove(folder + "/store-copy.sqlite");
    std::fstream stream(folder + "/store.sqlite", std::ios::in | std::ios::out | std::ios::binary);
    const std::string content((std::istreambuf_iterator<char>(stream)), {});
    // The new text has the same length, so the database stays readable and only the value changes.
    // With no backup to restore, the changed value is kept and reported.
    stream.seekp(std::streamoff(content.find("Zoe")));
    stream << "Zoo";
    stream.close();
    const Store store(folder);
    EXPECT_EQ(store.GetText("name"), "Zoo");
    EXPECT_EQ(errors.size(), 1u);
}

// The game must still save when the disk is nearly full.
TEST_F(StoreTest, TheLogOfChangesStaysSmall) {
    Store store(folder);
    for (int match = 0; match < 500; ++match) {
        store.SetInt("coins", match);
        store.SetText("weapons", std::string(3000, char('a' + match % 26)));
        store.Commit();
    }
    // The commits write 1.5 MB of weapons in total, so the log must be emptied again and again to
    // stay below this limit.
    EXPECT_LT(std::filesystem::file_size(folder + "/store.sqlite-wal"), 200'000u);
}

TEST_F(StoreTest, WaitsForAGameThatIsJustClosing) {
    auto closing = std::make_unique<Store>(folder);
    closing->SetInt("coins", 100);
    // Holds the lock for another 0.3 s. Open has to wait for it and then find the saved value,
    // instead of throwing StoreInUse.
    std::thread close([&] {
        usleep(300'000);
        closing = nullptr;
    });
    StoreFile file(folder);
    const StoreFile::Values values = file.Open();
    close.join();
    EXPECT_EQ(values.at("coins"), StoreFile::Value(100));
    EXPECT_EQ(errors, Lines{});
}

TEST_F(StoreTest, ASecondGameInTheSameFolderIsRefused) {
    Store store(folder);
    store.SetInt("coins", 100);
    store.Commit();
    // Here the first store stays open, so waiting does not help. The refusal must not disturb it
    // either, as the next commit shows.
    EXPECT_THROW(StoreFile(folder).Open(), StoreInUse);
    store.SetInt("coins", 200);
    store.Commit();
    EXPECT_EQ(errors, Lines{});
    EXPECT_EQ(GetFiles(), (Lines{"store.sqlite", "store.sqlite-wal"}));
}

TEST_F(StoreTest, AfterAFullDiskTheNextChangeSavesEverything) {
    // Writing beyond the size limit raises this signal, which would end the program. When it is
    // ignored, the write fails with an error, much like on a full disk.
    std::signal(SIGXFSZ, SIG_IGN);
    {
        Store store(folder);
        store.SetInt("gems", 1);
        store.Save();
        rlimit limit{};
        getrlimit(RLIMIT_FSIZE, &limit);
        // Only the soft limit drops to 0. Keeping the hard limit allows the test to raise the soft
        // one again without special rights.
        const rlimit full{0, limit.rlim_max};
        setrlimit(RLIMIT_FSIZE, &full);
        store.SetInt("coins", 100);
        store.Commit();
        // Fails like the commit before, but is not reported again.
        store.Commit();
        EXPECT_EQ(errors.size(), 1u);
        store.Save();
        EXPECT_TRUE(store.HasFailed()) << "the player has to know";
        setrlimit(RLIMIT_FSIZE, &limit);
        // This change also brings the coins to the disk, whose own commits have failed.
        store.SetInt("gems", 5);
    }
    const Store store(folder);
    EXPECT_EQ(store.GetInt("coins"), 100);
    EXPECT_EQ(store.GetInt("gems"), 5);
}

TEST_F(StoreTest, AFolderThatCannotBeUsedIsReportedOnce) {
    // No folder can be created below /dev/null, which is no directory. The store then keeps its
    // values in memory.
    Store store("/dev/null/folder");
    store.SetInt("coins", 100);
    store.Commit();
    store.Save();
    EXPECT_EQ(store.GetInt("coins"), 100);
    EXPECT_EQ(errors.size(), 1u);
}

TEST_F(StoreTest, SavedValuesCanBeReadFromAFolderThatCannotBeWritten) {
    {
        Store store(folder);
        store.SetInt("coins", 100);
    }
    std::filesystem::permissions(folder, std::filesystem::perms(0555));
    const uid_t user = geteuid();
    constexpr uid_t Nobody = 65534;  // The user root may write everywhere, so the test becomes another user.
    if (user == 0) {
        // Has to come before the change of user, because only root may give files away. The new
        // user needs the file to be readable.
        ASSERT_EQ(chown((folder + "/store.sqlite").c_str(), Nobody, Nobody), 0);
        ASSERT_EQ(seteuid(Nobody), 0);
    }
    {
        Store store(folder);
        EXPECT_EQ(store.GetInt("coins"), 100);
        // Tells the game that changes will be lost when it closes.
        EXPECT_FALSE(store.IsLasting());
        store.SetInt("coins", 200);
        store.Commit();
    }
    // The folder belongs to the first user, who alone can make it writable again, besides root.
    // Otherwise the fixture could not delete its files.
    [[maybe_unused]] const int back = seteuid(user);
    std::filesystem::permissions(folder, std::filesystem::perms(0755));
    EXPECT_EQ(errors.size(), 1u);
}

}
