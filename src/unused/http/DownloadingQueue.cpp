/*
 * Runs queued downloads one at a time and hands each outcome to the request's shared state, where
 * the tasks from GetTask find it. Enqueue starts the loop if it isn't running.
 */
#include "unused/http/DownloadingQueue.h"

#include "engine/core/Wait.h"
#include "unused/http/HttpExtensions.h"
#include "unused/http/HttpPolicies.h"

namespace GameFlow {

DownloadFileRequest::DownloadFileRequest(std::string url, std::string path, std::optional<std::string> eTag,
                                         CancelToken cancellationToken)
    : Url(std::move(url)),
      Path(std::move(path)),
      ETag(std::move(eTag)),
      CancellationToken(std::move(cancellationToken)) {}

Task<DownloadFileResponse> DownloadFileRequest::GetTask() const {
    return Wait(_state, CancellationToken);
}

// The state is passed as a shared pointer, so the task can outlive the request. It checks the
// state repeatedly until there is a result or an error.
Task<DownloadFileResponse> DownloadFileRequest::Wait(std::shared_ptr<State> state, CancelToken cancellation) {
    while (!state->IsDone())
        co_await cancellation.Add(RealSeconds(0));
    if (state->error)
        std::rethrow_exception(state->error);
    co_return *state->response;
}

bool DownloadFileRequest::TrySetResult(DownloadFileResponse response) {
    // A result that comes after the cancellation is dropped: the request ends as cancelled first,
    // so the next check returns false.
    if (CancellationToken.IsCancelled())
        TrySetCanceled();
    if (_state->IsDone())
        return false;
    _state->response = std::move(response);
    return true;
}

bool DownloadFileRequest::TrySetCanceled() {
    return TrySetException(std::make_exception_ptr(TaskStopped()));
}

bool DownloadFileRequest::TrySetException(std::exception_ptr error) {
    if (_state->IsDone())
        return false;
    _state->error = std::move(error);
    return true;
}

void DownloadingQueue::Enqueue(std::shared_ptr<DownloadFileRequest> request) {
    _requests.push_back(std::move(request));
    // A running loop finds the new request by itself. It keeps the token it was started with, so a
    // token set meanwhile counts only for the next run.
    if (!_inProgress)
        ExecuteAsync(_executionToken);
}

Task<> DownloadingQueue::ExecuteAsync(CancelToken cancellation) {
    // Keeps the queue alive while the coroutine is suspended.
    const auto self = shared_from_this();
    _inProgress = true;
    while (!_requests.empty() && !cancellation.IsCancelled()) {
        const auto request = _requests.front();
        _requests.pop_front();
        co_await Download(request, cancellation);
    }
    // After a cancellation, the requests that haven't begun end too, or their tasks would wait
    // forever. Otherwise the queue is empty here.
    for (const auto& request : std::exchange(_requests, {}))
        request->TrySetCanceled();
    _inProgress = false;
}

Task<> DownloadingQueue::Download(std::shared_ptr<DownloadFileRequest> request,
                                  CancelToken cancellation) const {
    try {
        const auto download = HttpDownloadFileRequestExtensions::IfNonMatch(
            _client->DownloadFile(request->Url, request->Path), request->ETag);
        const IHttpDownloadFileResponse response =
            co_await UniformRepeaterExtensions::AddUniformRepeater(download)->SendAsync(cancellation);
        // Ok gives a path and a tag, NotModified only a tag, and other codes neither. Those still
        // count as a result, not as an exception.
        const bool isNew = response.ResponseCode == HttpResponseCode::Ok;
        const bool isKnown = isNew || response.ResponseCode == HttpResponseCode::NotModified;
        request->TrySetResult({response.ResponseCode,
                               isNew ? std::optional(response.OutputPath) : std::nullopt,
                               isKnown ? response.GetETag() : std::nullopt});
    } catch (...) {
        // The error goes to the waiting task and not to the loop, so the next download can still
        // start.
        request->TrySetException(std::current_exception());
    }
}

}
