/*
 * Logs review requests and launches, and answers a request with a fixed token.
 */
#include "platform/kits/ReviewKit.h"

#include "engine/core/Engine.h"
#include "platform/kits/KitLog.h"

namespace platform {

using namespace engine;

ReviewKit& ReviewKit::Default() {
    return PerRun<ReviewKit>();
}

void ReviewKit::RequestReviewFlow(const Action<const ReviewInfo&>& onReady) {
    KitLog::Write("review.RequestReviewFlow");
    // The flag counts at the time of the call: setting it later does not stop an answer already
    // posted.
    if (!isFailing) {
        Engine::Current().Post([onReady] { onReady({"desktop"}); });
    }
}

bool ReviewKit::LaunchReviewFlow(const ReviewInfo& info) {
    KitLog::Write("review.LaunchReviewFlow", {info.token});
    return !isFailing;
}

} // namespace platform
