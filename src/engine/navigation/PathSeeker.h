#pragma once

#include "engine/scene/Component.h"

namespace engine {

/// Asks for paths on behalf of one walker. Answers come in a later frame, whether its node is active or not, and a
/// crowd that asks at once is served over several frames.
class PathSeeker : public Component {
public:
    using PathCallback = Action<const List<Vec3>&>;

    /// Replaces the pending request, which is then never answered. See `Navigation::FindPath` for the points.
    void RequestPath(Vec3 from, Vec3 to, const PathCallback& onFound = nullptr);
    void CancelRequest();

    /// Raised for every answer, after the request's own callback.
    Event<const List<Vec3>&> pathFound;

private:
    friend class PathQueue;

    struct Request {
        Vec3 from;
        Vec3 to;
        PathCallback onFound;
    };

    void Answer();

    std::optional<Request> _request;
    bool _isQueued = false;
};

} // namespace engine
