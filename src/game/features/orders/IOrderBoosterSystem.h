#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class OrderBoostersPersistentModel : public PendingRecord {};

/// The boosters that orders give.
class IOrderBoosterSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void SimulateOffline(int seconds) = 0;
    virtual void Dispose() = 0;
    virtual Ref<OrderBoostersPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<OrderBoostersPersistentModel>& record) = 0;
};

/// Binds the boosters that orders pay.
struct OrderBoostersModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
