#pragma once

#include "game/Game.h"

namespace game {

/// Holds amounts back from the counters until their icons have flown there. A balance changes at once; a counter shows
/// the balance less what is held here. Money is held for each island apart.
class IResourcesCacheService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    virtual double GetCachedAmount(const std::string& resource) const = 0;
    virtual void AddCacheAmount(const std::string& resource, double amount) = 0;
    /// May leave less than nothing. A key that has never been held stays absent.
    virtual void ReleaseAmount(const std::string& resource, double amount) = 0;
    virtual void SetAmount(const std::string& resource, double amount) = 0;
};

/// Binds the cache of resources.
struct ResourcesCacheInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
