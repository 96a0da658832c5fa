/*
 * Asks the player for a review, first with the platform's sheet and otherwise with the game's
 * popup. The controller is prepared as soon as the system is injected, so that its info has time
 * to arrive before the first request.
 */
#include "game/features/offers/review/IReviewSystem.h"
#include "game/features/offers/review/ReviewController.h"
#include "game/features/offers/review/ReviewFallback.h"

namespace game {

class ReviewSystem : public IReviewSystem {
public:
    static void Describe(Type<ReviewSystem>& type);

    void OnInject() override { PrepareReview(); }
    void PrepareReview() override { _controller->PrepareReview(); }
    void RequestReview() override;

private:
    Inject<IReviewFallback> _fallback;
    Ref<IReviewController> _controller = New<ReviewAndroidController>();
};

DESCRIBE(ReviewSystem) {
    INJECT(_fallback);
}

void ReviewSystem::RequestReview() {
    // The order matters: the controller's call is itself the attempt to show the sheet, so the
    // fallback is considered only after it has answered false. A player who has already accepted
    // the popup is then not asked again.
    if (!_controller->RequestReview() && _fallback->ShouldShowReview()) {
        _fallback->RequestReview();
    }
}

struct ReviewDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IReviewSystem>().To<ReviewSystem>(); }
};

struct ReviewServicesInstaller {
    static void InstallBindings(Container& container) { container.Bind<IReviewFallback>().To<ReviewFallback>(); }
};

/// The review has no use cases.
struct ReviewUseCasesInstaller {
    static void InstallBindings(Container& container) {}
};

void ReviewModuleInstaller::InstallBindings(Container& container) {
    container.Install<ReviewDomainInstaller>();
    container.Install<ReviewServicesInstaller>();
    container.Install<ReviewUseCasesInstaller>();
}

} // namespace game
