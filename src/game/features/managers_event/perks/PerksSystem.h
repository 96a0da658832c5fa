/*
 * Keeps the perk controllers in one map, so that they are started, ticked, saved and reset
 * together.
 */
#pragma once

#include "game/features/managers_event/perks/IPerksSystem.h"

namespace game {

class IPerkController;
class IPerkControllerFactory;
class IPerkSelectionService;
class IPerksRepository;

/// Holds a controller for each perk of the table.
class PerksSystem : public IPerksSystem {
public:
    static void Describe(Type<PerksSystem>& type);

    List<Ref<IPerkController>> Perks() const override;
    List<Ref<IPerkController>> ActivePerks() const override;

    void Initialize() override;
    void Dispose() override;
    void Tick(float deltaTime) override;

    // Null for an id that has no controller.
    Ref<IPerkController> Find(const std::string& perkId) const override;

    Ref<PerksSystemPersistentData> GeneratePersistentData() const override;
    // Needs the controllers that Initialize makes. A null record changes nothing.
    void LoadPersistentData(const Ref<PerksSystemPersistentData>& record) override;
    void ResetPerks() override;

private:
    Inject<IPerksRepository> _repository;
    Inject<IPerkControllerFactory> _factory;
    Inject<IPerkSelectionService> _selectionService;
    // By the id of the static model. Empty before Initialize and after Dispose.
    Map<std::string, Ref<IPerkController>> _perks;
};

} // namespace game
