#pragma once

#include "engine/core/Callback.h"

namespace platform {

/// What the store hands out in order to show its review sheet.
struct ReviewInfo {
    std::string token;
};

/// The store's own sheet for rating the game. The desktop form shows nothing, and only logs.
class ReviewKit {
public:
    static ReviewKit& Default();

    /// Answers in the next frame, and not at all when the request fails.
    void RequestReviewFlow(const engine::Action<const ReviewInfo&>& onReady);
    /// False when the launch has failed at once.
    bool LaunchReviewFlow(const ReviewInfo& info);

    bool isFailing = false;
};

} // namespace platform
