/*
 * Fetches the review info ahead of time, as it arrives by a callback, and launches the sheet only
 * once it is held; until then a request answers false.
 */
#include "game/features/offers/review/ReviewController.h"

namespace game {

using platform::ReviewInfo;
using platform::ReviewKit;

void ReviewAndroidController::PrepareReview() {
    ReviewKit::Default().RequestReviewFlow({this, [this](const ReviewInfo& info) { _reviewInfo = info; }});
}

bool ReviewAndroidController::RequestReview() {
    return _reviewInfo && ReviewKit::Default().LaunchReviewFlow(*_reviewInfo);
}

} // namespace game
