#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class RoulettePersistentModel : public PendingRecord {};

/// The wheel of prizes.
class IRouletteSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual Ref<RoulettePersistentModel> GeneratePersistentModel() = 0;
    virtual void LoadPersistentModel(const Ref<RoulettePersistentModel>& record) = 0;
    virtual bool IsAvailable() const = 0;
    virtual int TotalTierIndex() const = 0;
    virtual int CurrentTierIndex() const = 0;
};

/// Binds the roulette.
struct RouletteModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
