/*
 * Keeps a map from each resource to the amount that its counter must still leave out. Each lookup
 * goes through EnsureKey, which gives money a key of the current island and leaves other resources
 * as they are. The map is emptied at the start and at the end of a run.
 */
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/market/MarketSystem.h"

namespace game {

/// Keeps the held amounts for one run of the park.
class ResourcesCacheService : public IResourcesCacheService {
public:
    static void Describe(Type<ResourcesCacheService>& type);

    void Initialize() override { _cachedResourceValues.Clear(); }
    void Dispose() override { _cachedResourceValues.Clear(); }

    double GetCachedAmount(const std::string& resource) const override {
        return _cachedResourceValues.GetOr(EnsureKey(resource));
    }

    void AddCacheAmount(const std::string& resource, double amount) override {
        SetAmount(resource, GetCachedAmount(resource) + amount);
    }

    void ReleaseAmount(const std::string& resource, double amount) override {
        if (double* held = _cachedResourceValues.Find(EnsureKey(resource))) {
            *held -= amount;
            // The limit scales with the released amount: after a last release of 1e15, a remainder
            // below 1000 counts as dust and becomes exactly zero.
            if (std::abs(*held) < amount * RoundingDust) {
                *held = 0;
            }
        }
    }

    void SetAmount(const std::string& resource, double amount) override {
        _cachedResourceValues.Set(EnsureKey(resource), amount);
    }

private:
    /// A fortune that lands icon by icon would leave some coins held back, and an offer waits until all have landed.
    static constexpr double RoundingDust = 1e-12;

    // Spellings of money that differ only in case share one key. The island is read anew at each
    // call, so an amount held on one island is not found from another.
    std::string EnsureKey(const std::string& resource) const {
        const std::string money = CurrencyIds::Money;
        return EqualsIgnoreCase(resource, money) ? money + "_" + _marketSystem->Model()->currentIslandId : resource;
    }

    Inject<MarketSystem> _marketSystem;
    Map<std::string, double> _cachedResourceValues;
};

DESCRIBE(ResourcesCacheService) {
    INJECT(_marketSystem);
}

void ResourcesCacheInstaller::InstallBindings(Container& container) {
    container.Bind<IResourcesCacheService>().To<ResourcesCacheService>();
}

} // namespace game
