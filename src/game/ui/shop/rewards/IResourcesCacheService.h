#pragma once

#include "game/Game.h"

namespace game::ui {

/// Holds amounts back from the counters until their icons have flown there.
class IResourcesCacheService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void AddCacheAmount(const std::string& resourceId, double amount) = 0;
    virtual void SetAmount(const std::string& resourceId, double amount) = 0;
    virtual void ReleaseAmount(const std::string& resourceId, double amount) = 0;
    virtual double GetCacheAmount(const std::string& resourceId) const = 0;
};

struct ResourcesCacheInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::ui
