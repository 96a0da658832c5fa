#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class PurchaseTierSystemSaveModel : public PendingRecord {};

/// Sorts players into tiers by what they buy.
class IPurchaseTiersSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual Ref<PurchaseTierSystemSaveModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<PurchaseTierSystemSaveModel>& record) = 0;
};

/// Binds the tiers of paying players.
struct PurchaseTiersModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
