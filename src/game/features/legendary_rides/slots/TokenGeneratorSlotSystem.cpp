/*
 * Keeps one controller for each slot of the current island's view and carries the other saved
 * slots along untouched. The order is `Initialize`, which drops the old controllers, then
 * `LoadPersistentData`, then `GenerateControllers` once the park's view stands. A saved slot lives
 * in `modelsLoaded` until a controller takes it over, and `GeneratePersistentData` joins both maps
 * again. The events emitter below passes changes in the slots on to the open menus, and the
 * installers at the end bind it all.
 */
#include "engine/scene/Assets.h"
#include "game/features/legendary_rides/slots/TokenGeneratorSlotController.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/ui/build_office/BuildOfficeMenu.h"
#include "game/park/view/MarketView.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(TokenGeneratorSlotPersistenceModel) {
    FIELDS(slotId, generatorId);
}

DESCRIBE(TokenGeneratorSlotsPersistenceModel) {
    FIELDS(generatorSlots);
}

/// Holds a controller for each slot of the island's visual.
class TokenGeneratorSlotSystem : public ITokenGeneratorSlotSystem {
public:
    static void Describe(Type<TokenGeneratorSlotSystem>& type);

    void Initialize() override;
    void LoadPersistentData(const Ref<TokenGeneratorSlotsPersistenceModel>& record) override;
    void GenerateControllers() override;
    void Tick(float deltaTime) override;
    Ref<TokenGeneratorSlotsPersistenceModel> GeneratePersistentData() const override;

    void AssignGeneratorToSlot(const std::string& slotId, const std::string& generatorId) override;
    void RemoveGeneratorFromSlot(const std::string& slotId) override;

    List<Ref<ITokenGeneratorSlotController>> Controllers() const override;
    List<Ref<ITokenGeneratorSlotController>> GetAssignedSlots() const override;
    bool IsGeneratorActive(const std::string& generatorId) const override {
        return static_cast<bool>(FindGeneratorControllerToken(generatorId));
    }
    Ref<GeneratorControllerToken> FindGeneratorControllerToken(const std::string& generatorTokenId) const override;
    std::string GetEvolutionForSlotIndexUnlock(int slotIndex) const override;

private:
    // Keyed by slot id, like `modelsLoaded`.
    Map<std::string, Ref<TokenGeneratorSlotController>> controllers;
    Map<std::string, TokenGeneratorSlotPersistenceModel> modelsLoaded; ///< The saved slots that have no controller.
    // Whether an empty slot shows its plot; worked out in `Initialize` and applied in
    // `GenerateControllers`.
    bool generatorSlotActive = false;

    Inject<Container> _container;
    Inject<MarketSystem> _marketSystem;
    Inject<MarketGameStaticModel> _staticModel;
};

DESCRIBE(TokenGeneratorSlotSystem) {
    INJECT(_container, _marketSystem, _staticModel);
}

void TokenGeneratorSlotSystem::Initialize() {
    // Gives the rides back to the pool before their controllers are dropped. What stood in the
    // slots is not copied to `modelsLoaded`, so a save that should keep it has to be made before
    // this.
    for (const auto& [id, slot] : controllers) {
        slot->Dispose();
    }
    controllers.Clear();

    // Tokens are won in quest events, so without any an empty slot would promise nothing.
    generatorSlotActive = _staticModel->GetRotatingEvents().Values().Any(
        [](const auto& event) { return event->type == EnumName(eRotatingEventType::QUEST); });
}

void TokenGeneratorSlotSystem::LoadPersistentData(const Ref<TokenGeneratorSlotsPersistenceModel>& record) {
    // Cleared even without a record, so that a new game does not inherit the slots of the one
    // before.
    modelsLoaded.Clear();
    if (record) {
        modelsLoaded = record->generatorSlots;
    }
}

void TokenGeneratorSlotSystem::GenerateControllers() {
    for (const Ref<TokenGeneratorSlotView>& view : _marketSystem->View()->GetTokenGeneratorSlotViews()) {
        const Ref<TokenGeneratorSlotController> slot = _container->Create<TokenGeneratorSlotController>(view);
        controllers.Add(slot->Id(), slot);
        // Set before the saved ride is placed, because placing one switches the plot on again. The
        // other way round, a saved ride could end up hidden.
        slot->SetViewEnableState(generatorSlotActive);
        // A slot that was never saved gets a default record, whose empty ride id places nothing.
        slot->LoadPersistentData(modelsLoaded.GetOr(slot->Id()));
        // From here on the controller speaks for this slot. A copy left behind would go stale with
        // the first change.
        modelsLoaded.Remove(slot->Id());
    }
}

void TokenGeneratorSlotSystem::Tick(float deltaTime) {
    for (const auto& [id, slot] : controllers) {
        slot->Tick(deltaTime);
    }
}

// With a controller for slot A and a loaded record for slot B of another island, the result holds
// both: A as it stands now, B as it was loaded.
Ref<TokenGeneratorSlotsPersistenceModel> TokenGeneratorSlotSystem::GeneratePersistentData() const {
    const Ref<TokenGeneratorSlotsPersistenceModel> record = New<TokenGeneratorSlotsPersistenceModel>();
    for (const auto& [id, slot] : controllers) {
        record->generatorSlots.Add(id, slot->GeneratePersistentData());
    }
    for (const auto& [id, saved] : modelsLoaded) {
        // Matters when a record is loaded while controllers exist: the live slot wins over the
        // loaded one.
        if (!controllers.Contains(id)) {
            record->generatorSlots.Add(id, saved);
        }
    }
    return record;
}

void TokenGeneratorSlotSystem::AssignGeneratorToSlot(const std::string& slotId, const std::string& generatorId) {
    // An id without a controller, such as a slot of another island, is passed over silently.
    if (const Ref<TokenGeneratorSlotController> slot = controllers.GetOr(slotId)) {
        slot->AssignGenerator(generatorId);
    }
}

void TokenGeneratorSlotSystem::RemoveGeneratorFromSlot(const std::string& slotId) {
    if (const Ref<TokenGeneratorSlotController> slot = controllers.GetOr(slotId)) {
        slot->RemoveCurrentGenerator();
    }
}

List<Ref<ITokenGeneratorSlotController>> TokenGeneratorSlotSystem::Controllers() const {
    List<Ref<ITokenGeneratorSlotController>> slots;
    // Copied into a list of the interface type, so callers can filter or change it without
    // touching the map.
    slots.AddRange(controllers.Values());
    return slots;
}

// The free slots are counted from this: three controllers with one ride leave two.
List<Ref<ITokenGeneratorSlotController>> TokenGeneratorSlotSystem::GetAssignedSlots() const {
    return Controllers().Where([](const auto& slot) { return slot->HasGeneratorAssigned(); });
}

Ref<GeneratorControllerToken>
TokenGeneratorSlotSystem::FindGeneratorControllerToken(const std::string& generatorTokenId) const {
    for (const auto& [id, slot] : controllers) {
        // The test for a ride comes first because an empty slot has an empty id, which would
        // otherwise match a search for "".
        if (slot->Ride() && slot->GeneratorId() == generatorTokenId) {
            return slot->Ride();
        }
    }
    return nullptr;
}

std::string TokenGeneratorSlotSystem::GetEvolutionForSlotIndexUnlock(int slotIndex) const {
    List<Ref<IslandStaticModel>> islands = _staticModel->islandModels.Values();
    // Puts the ids in the order of the islands, so that a position in `islandIds` can rank an
    // evolution's island below.
    islands.SortBy([](const auto& island) { return island->index; });
    const List<std::string> islandIds = islands.Select([](const auto& island) { return island->id; });

    // Needs an exact match on the number of slots. If evolutions go from one slot straight to
    // three, asking for 2 finds none and the result is empty.
    auto evolutions = _staticModel->evolutions.Values().Where(
        [&](const auto& evolution) { return evolution->tokenSlots == slotIndex; });
    // Pairs compare by island first and by evolution second: evolution 5 of the first island (0,
    // 5) comes before evolution 2 of the second (1, 2).
    evolutions.SortBy([&](const auto& evolution) {
        return std::pair(islandIds.IndexOf(evolution->islandId), evolution->evolutionIndex);
    });
    return evolutions.IsEmpty() ? "" : evolutions.First()->id;
}

/// Keeps the build office, and the swap menu over it, up to date.
class TokenGeneratorSlotEventsEmitter : public ITokenGeneratorSlotEventsEmitter {
public:
    static void Describe(Type<TokenGeneratorSlotEventsEmitter>& type) { INJECT(_uiSystem); }

    void OnGeneratorAssignedOnSlot(const std::string& slotId, const std::string& generatorId) override {
        // With the build office closed there is nothing to bring up to date.
        if (const Ref<BuildOfficeMenu> office = _uiSystem->FindVisibleMenu<BuildOfficeMenu>()) {
            // The refresh goes first, so that the effect plays over a menu that already shows the
            // new ride.
            RefreshMenus(*office);
            office->PlayAssignedLegendaryRideFX(slotId);
        }
    }

    void OnGeneratorRemovedFromSlot(const std::string& slotId) override {
        if (const Ref<BuildOfficeMenu> office = _uiSystem->FindVisibleMenu<BuildOfficeMenu>()) {
            RefreshMenus(*office);
        }
    }

private:
    void RefreshMenus(BuildOfficeMenu& office) {
        office.Refresh();
        // Looked up only while the office is visible, as both callers return early without it.
        if (const Ref<MarketMenu> swap = _uiSystem->FindVisibleMenu("LegendaryRideSwapMenu")) {
            swap->Refresh();
        }
    }

    Inject<GalvoraUISystem> _uiSystem;
};
REGISTER(TokenGeneratorSlotEventsEmitter);

/// Binds the rides' views.
struct TokenGeneratorsSettingsInstaller {
    static void InstallBindings(Container& container) {
        // One shared instance, which each slot controller is given to find its views.
        container.BindInstance(Assets::Settings<TokenGeneratorsSettings>());
    }
};

void TokenGeneratorSlotModuleInstaller::InstallBindings(Container& container) {
    container.Install<TokenGeneratorsSettingsInstaller>();
    // Other code reaches the system and the emitter through these interfaces, as both classes are
    // local to this source.
    container.Bind<ITokenGeneratorSlotSystem>().To<TokenGeneratorSlotSystem>();
    container.Bind<ITokenGeneratorSlotEventsEmitter>().To<TokenGeneratorSlotEventsEmitter>();
}

} // namespace game
