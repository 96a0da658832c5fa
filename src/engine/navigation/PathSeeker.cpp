/*
 * Queues seekers that want a path and answers up to 64 of them in the Deliver phase. A seeker
 * holds one request and at most one place in the queue, so replacing or cancelling the request
 * leaves that place as it was.
 */
#include "engine/navigation/PathSeeker.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/navigation/Navigation.h"

namespace engine {

/// The seekers that wait for a path, served in turn at the start of each frame.
class PathQueue final : public EngineService {
public:
    void Add(PathSeeker& seeker) {
        if (!std::exchange(seeker._isQueued, true)) {
            _waiting.emplace_back(seeker);
        }
    }

    void OnPhase(FramePhase phase) override {
        if (phase != FramePhase::Deliver) {
            return;
        }
        // The count is fixed beforehand, so a request made inside a callback waits for a later
        // frame.
        for (size_t left = std::min(_waiting.size(), MostPathsPerFrame); left > 0; --left) {
            const Weak<PathSeeker> seeker = std::move(_waiting.front());
            _waiting.pop_front();
            if (seeker) {
                // Cleared before the answer, or a new request from the callback would not be
                // queued.
                seeker->_isQueued = false;
                Guarded("a path request", [&] { seeker->Answer(); });
            }
        }
    }

private:
    static constexpr size_t MostPathsPerFrame = 64;

    std::deque<Weak<PathSeeker>> _waiting;
};

REGISTER(PathSeeker);

void PathSeeker::RequestPath(Vec3 from, Vec3 to, const PathCallback& onFound) {
    _request = Request{from, to, onFound.Weakly()};
    PerRun<PathQueue>().Add(*this);
}

void PathSeeker::CancelRequest() {
    _request.reset();
}

void PathSeeker::Answer() {
    // Taken out first, so that a callback can store a new request. Empty after a cancellation.
    if (const std::optional<Request> request = std::exchange(_request, std::nullopt)) {
        const List<Vec3> path = Navigation::FindPath(request->from, request->to);
        request->onFound(path);
        pathFound.Invoke(path);
    }
}

} // namespace engine
