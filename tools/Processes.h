#pragma once

#include <cstdio>
#include <cstdlib>
#include <sys/wait.h>
#include <type_traits>
#include <unistd.h>
#include <vector>

/// Calls work(process, record) in several processes at once. Returns all that was passed to "record".
template<typename Record, typename Work>
std::vector<Record> RecordInProcesses(int processes, Work work) {
    // The processes send their records through a pipe as bytes, so the type must allow copying as bytes.
    static_assert(std::is_trivially_copyable_v<Record>);
    int ends[2];
    if (pipe(ends) != 0)
        std::exit(1);
    for (int process = 0; process < processes; ++process) {
        if (fork() != 0)
            continue;
        close(ends[0]);
        work(process, [&](const Record& record) {
            if (write(ends[1], &record, sizeof record) != sizeof record)
                _exit(1);
        });
        _exit(0);
    }
    close(ends[1]);
    std::vector<Record> records;
    for (Record record; read(ends[0], &record, sizeof record) == sizeof record;)
        records.push_back(record);
    for (int status = 0; wait(&status) > 0;)
        if (status != 0)
            std::fputs("A process has failed, so some results are missing.\n", stderr);
    return records;
}
