#pragma once

#include "game/Game.h"

namespace game {

class GeneratorControllerToken;
class ITokenGeneratorSlotView;

/// One slot in the save.
struct TokenGeneratorSlotPersistenceModel {
    static void Describe(Type<TokenGeneratorSlotPersistenceModel>& type);

    std::string slotId;
    std::string generatorId; ///< Empty while the slot is.
};

/// The slots in the save, those of other islands and evolutions included.
class TokenGeneratorSlotsPersistenceModel : public virtual Object {
public:
    static void Describe(Type<TokenGeneratorSlotsPersistenceModel>& type);

    Map<std::string, TokenGeneratorSlotPersistenceModel> generatorSlots;
};

/// One slot for a token ride.
class ITokenGeneratorSlotController : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual Ref<ITokenGeneratorSlotView> View() const = 0;
    virtual void SetViewEnableState(bool enable) = 0;

    /// Empty while the slot is.
    virtual std::string GeneratorId() const = 0;
    bool HasGeneratorAssigned() const { return !GeneratorId().empty(); }

    /// A ride that is still locked leaves the slot as it was.
    virtual void AssignGenerator(const std::string& generatorId) = 0;
};

/// The slots of the current park. A token ride earns only while it stands in one.
class ITokenGeneratorSlotSystem : public virtual Object {
public:
    virtual void Initialize() = 0;

    /// Keeps the record for `GenerateControllers`.
    virtual void LoadPersistentData(const Ref<TokenGeneratorSlotsPersistenceModel>& record) = 0;

    /// Finds the slots of the park, once it stands, and puts the saved rides back.
    virtual void GenerateControllers() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual Ref<TokenGeneratorSlotsPersistenceModel> GeneratePersistentData() const = 0;

    virtual void AssignGeneratorToSlot(const std::string& slotId, const std::string& generatorId) = 0;
    virtual void RemoveGeneratorFromSlot(const std::string& slotId) = 0;

    virtual List<Ref<ITokenGeneratorSlotController>> Controllers() const = 0;
    virtual List<Ref<ITokenGeneratorSlotController>> GetAssignedSlots() const = 0;
    int GetFreeSlotsAmount() const { return Controllers().Count() - GetAssignedSlots().Count(); }
    bool IsAnySlotAssigned() const { return !GetAssignedSlots().IsEmpty(); }
    bool IsAnySlotFree() const { return GetFreeSlotsAmount() > 0; }
    virtual bool IsGeneratorActive(const std::string& generatorId) const = 0;
    virtual Ref<GeneratorControllerToken> FindGeneratorControllerToken(const std::string& generatorTokenId) const = 0;

    /// The id of the first evolution that has this many slots; empty when none has.
    virtual std::string GetEvolutionForSlotIndexUnlock(int slotIndex) const = 0;
};

/// Binds the slots of the token rides.
struct TokenGeneratorSlotModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
