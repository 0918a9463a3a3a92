#pragma once

#include "unused/http/IHttpClient.h"

#include <deque>
#include <exception>

namespace GameFlow {

struct DownloadFileResponse {
    int ResponseCode = 0;
    std::optional<std::string> Path;  ///< Nothing if no file was written, as the player has the newest one.
    std::optional<std::string> ETag;
};

/// A file that somebody wants, and the place where he waits for it.
class DownloadFileRequest {
public:
    DownloadFileRequest(std::string url, std::string path, std::optional<std::string> eTag = {},
                        CancelToken cancellationToken = {});

    const std::string Url;
    const std::string Path;
    const std::optional<std::string> ETag;  ///< Of the copy that the player has.
    const CancelToken CancellationToken;    ///< Ends the waiting, but not the download.

    /// Whoever waits gets a TaskStopped if it was cancelled.
    Task<DownloadFileResponse> GetTask() const;

    // The first one of these counts.
    bool TrySetResult(DownloadFileResponse response);
    bool TrySetCanceled();
    bool TrySetException(std::exception_ptr error);

private:
    struct State {
        std::optional<DownloadFileResponse> response;
        std::exception_ptr error;
        bool IsDone() const { return response || error; }
    };
    static Task<DownloadFileResponse> Wait(std::shared_ptr<State> state, CancelToken cancellation);

    std::shared_ptr<State> _state = std::make_shared<State>();
};

/// Downloads one file after another, and only those that have changed. Made with std::make_shared.
class DownloadingQueue : public std::enable_shared_from_this<DownloadingQueue> {
public:
    explicit DownloadingQueue(std::shared_ptr<IHttpClient> client) : _client(std::move(client)) {}

    /// Cancels what is under way and waiting. Afterwards it needs a new one.
    void SetExecutionCancellationToken(CancelToken token) { _executionToken = std::move(token); }

    void Enqueue(std::shared_ptr<DownloadFileRequest> request);
    bool InProgress() const { return _inProgress; }
    Task<> ExecuteAsync(CancelToken cancellation);

private:
    Task<> Download(std::shared_ptr<DownloadFileRequest> request, CancelToken cancellation) const;

    std::shared_ptr<IHttpClient> _client;
    std::deque<std::shared_ptr<DownloadFileRequest>> _requests;
    CancelToken _executionToken;
    bool _inProgress = false;
};

}
