/*
 * Checks that a review request goes to the store's own sheet first and falls back to a popup when
 * that sheet fails.
 */
#include "game/features/offers/review/IReviewSystem.h"
#include "platform/device/Device.h"
#include "platform/kits/KitLog.h"
#include "platform/kits/ReviewKit.h"
#include "support/StoreTest.h"

using namespace game;

namespace {

class Review : public support::StoreTest {
protected:
    bool AsksWithAPopup() {
        Service<IReviewSystem>()->RequestReview();
        player->Wait(1);
        return IsOpen("BinaryChoicePopup");
    }
};

TEST_F(Review, TheStoresSheetComesFirstAndThePopupAsksUntilItIsAccepted) {
    Launch();
    EXPECT_FALSE(AsksWithAPopup());
    EXPECT_EQ(platform::KitLog::Lines("review.LaunchReviewFlow").Count(), 1);

    // Cancelling lets the popup return at the next request. Accepting opens one page and ends the
    // asking, even though the sheet still fails.
    platform::ReviewKit::Default().isFailing = true;
    ASSERT_TRUE(AsksWithAPopup());
    Press("CancelButton");
    ASSERT_TRUE(AsksWithAPopup());
    Press("AcceptButton");
    EXPECT_EQ(platform::Device::OpenedUrls().Count(), 1);
    EXPECT_FALSE(AsksWithAPopup());
}

} // namespace
