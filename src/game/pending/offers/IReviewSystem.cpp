// Not built yet: asking for a store review. The player is never asked.

#include "game/features/offers/review/IReviewSystem.h"

namespace game {

namespace {

class PendingReviewSystem : public IReviewSystem {
public:
    void RequestReview() override {}
};

} // namespace

void ReviewModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IReviewSystem>().To<PendingReviewSystem>();
}

} // namespace game
