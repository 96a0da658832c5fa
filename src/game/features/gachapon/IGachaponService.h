#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class GachaponPersistentData : public PendingRecord {};

/// The capsule machine and its tickets.
class IGachaponService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual Ref<GachaponPersistentData> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<GachaponPersistentData>& record) = 0;
    virtual int GachaponTickets() const = 0;
    virtual int MaxGachaponTickets() const = 0;
    virtual float TimeLeftTicketsGeneration() const = 0;
    virtual int GachaponTicketsGeneratedNext() const = 0;
};

/// Binds the gachapon machine.
struct GachaponModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
