#pragma once

#include "game/Game.h"

namespace game {

/// The items that skip ads for a while.
class NoAdsItemsService : public virtual Object {
public:
    void Initialize();
    void Tick(float deltaTime);
    void SimulateOffline();
    void ConsumeNoAdsItem(const std::string& itemId, const Action<>& onSuccess = {});
    void Dispose();
    bool IsAnyNoAdsItemActive() const;
};

/// Binds the items that skip ads and what saves them.
struct NoAdsItemsInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
