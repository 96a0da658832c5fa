#pragma once

#include "game/Game.h"
#include "platform/kits/ReviewKit.h"

namespace game {

/// One platform's way to its review sheet.
class IReviewController : public virtual Object {
public:
    virtual void PrepareReview() = 0;
    /// Whether the sheet is being shown.
    virtual bool RequestReview() = 0;
};

class ReviewAndroidController : public IReviewController {
public:
    void PrepareReview() override;
    bool RequestReview() override;

private:
    std::optional<platform::ReviewInfo> _reviewInfo;
};

/// Has no sheet, so the game's own popup asks.
class ReviewIOSController : public IReviewController {
public:
    void PrepareReview() override {}
    bool RequestReview() override { return false; }
};

/// The same for the editor.
class ReviewEditorController : public IReviewController {
public:
    void PrepareReview() override {}
    bool RequestReview() override { return false; }
};

} // namespace game
