/*
 * Binds a cache that takes amounts and forgets them. Adding, setting and releasing leave no trace,
 * so GetCacheAmount is always 0: after 5 of a resource are added, it still answers 0.
 */
#include "game/ui/shop/rewards/IResourcesCacheService.h"

namespace game::ui {

namespace {

class PendingResourcesCacheService : public IResourcesCacheService {
public:
    void Initialize() override {}
    void Dispose() override {}
    void AddCacheAmount(const std::string& resourceId, double amount) override {}
    void SetAmount(const std::string& resourceId, double amount) override {}
    void ReleaseAmount(const std::string& resourceId, double amount) override {}
    double GetCacheAmount(const std::string& resourceId) const override { return 0; }
};

} // namespace

void ResourcesCacheInstaller::InstallBindings(Container& container) {
    container.Bind<IResourcesCacheService>().To<PendingResourcesCacheService>();
}

} // namespace game::ui
