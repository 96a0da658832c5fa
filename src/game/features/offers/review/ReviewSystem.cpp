#include "game/features/offers/review/IReviewSystem.h"
#include "game/features/offers/review/ReviewControllers.h"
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

void ReviewModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IReviewSystem>().To<ReviewSystem>();
    container.Bind<IReviewFallback>().To<ReviewFallback>();
}

DESCRIBE(ReviewSystem) {
    INJECT(_fallback);
}

void ReviewSystem::RequestReview() {
    if (!_controller->RequestReview() && _fallback->ShouldShowReview()) {
        _fallback->RequestReview();
    }
}

} // namespace game
