#pragma once

#include "unused/http/IHttpClient.h"

#include <deque>
#include <exception>

namespace GameFlow {

struct DownloadFileResponse {
    int ResponseCode = 0;
    /// Empty if nothing was written, for example because the existing file is up to date.
    std::optional<std::string> Path;
    std::optional<std::string> ETag;
};

/// A request to download a file, and the task that waits for it.
class DownloadFileRequest {
public:
    DownloadFileRequest(std::string url, std::string path, std::optional<std::string> eTag = {},
                        CancelToken cancellationToken = {});

    const std::string Url;
    const std::string Path;
    const std::optional<std::string> ETag;  ///< The version of the file that the device already has.
    const CancelToken CancellationToken;    ///< Cancels the waiting for the file, but not the download.

    /// Returns a task that ends when the file is downloaded. Throws TaskStopped if the request was cancelled.
    Task<DownloadFileResponse> GetTask() const;

    // End the request. Only the first call has an effect, and later ones return false.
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

/// Downloads the files that have changed, one after another. Must be created with std::make_shared.
class DownloadingQueue : public std::enable_shared_from_this<DownloadingQueue> {
public:
    explicit DownloadingQueue(std::shared_ptr<IHttpClient> client) : _client(std::move(client)) {}

    /// The token can cancel all downloads. Once it has cancelled them, a new one must be set.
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
