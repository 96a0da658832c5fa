#pragma once

#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/slots/TokenGeneratorSlotView.h"

namespace game {

class GeneratorModelFactory;
class MarketSystem;
class PathFindingSystem;
class SceneObjectPool;

/// The view of one token ride.
struct TokenGeneratorsSettingsModel {
    static void Describe(Type<TokenGeneratorsSettingsModel>& type);

    std::string id;
    Ref<GeneratorViewToken> view;
};

/// The views of all token rides. The first also serves a ride that has none.
class TokenGeneratorsSettings : public virtual Object {
public:
    static void Describe(Type<TokenGeneratorsSettings>& type);

    Ref<GeneratorViewToken> GetView(const std::string& generatorId) const;

    List<TokenGeneratorsSettingsModel> tokenGeneratorsViews;
};

/// Tells the menus what has come into a slot or left it.
class ITokenGeneratorSlotEventsEmitter : public virtual Object {
public:
    virtual void OnGeneratorAssignedOnSlot(const std::string& slotId, const std::string& generatorId) = 0;
    virtual void OnGeneratorRemovedFromSlot(const std::string& slotId) = 0;
};

/// What stands in a slot.
struct TokenGeneratorSlotModel {
    /// Empty while the slot is.
    std::string TokenGeneratorId() const;

    Ref<GeneratorControllerToken> generatorController;
};

/// Puts a token ride together in its slot, and takes it apart again.
class TokenGeneratorSlotController : public ITokenGeneratorSlotController {
public:
    static void Describe(Type<TokenGeneratorSlotController>& type);

    explicit TokenGeneratorSlotController(const Ref<TokenGeneratorSlotView>& slotView);

    std::string Id() const override { return _id; }
    Ref<ITokenGeneratorSlotView> View() const override { return view; }
    void SetViewEnableState(bool enable) override { view->GetNode().SetActive(enable); }
    std::string GeneratorId() const override { return model.TokenGeneratorId(); }
    const Ref<GeneratorControllerToken>& Ride() const { return model.generatorController; }

    void AssignGenerator(const std::string& generatorId) override;
    void RemoveCurrentGenerator();
    void Tick(float deltaTime);

    /// Lets go of the ride when the park around it has already been taken down.
    void Dispose();

    void LoadPersistentData(const TokenGeneratorSlotPersistenceModel& record);
    TokenGeneratorSlotPersistenceModel GeneratePersistentData() const { return {Id(), GeneratorId()}; }

private:
    void PlaceGenerator(const std::string& generatorId);

    std::string _id; ///< The view goes with its island's visual, and a save may still follow.
    Ref<TokenGeneratorSlotView> view;
    TokenGeneratorSlotModel model;

    Inject<Container> _container;
    Inject<TokenGeneratorsSettings> _settings;
    Inject<GeneratorModelFactory> _modelFactory;
    Inject<MarketSystem> _marketSystem;
    Inject<SceneObjectPool> _pool;
    Inject<PathFindingSystem> _pathFindingSystem;
    Inject<ITokenGeneratorSlotEventsEmitter> _eventsEmitter;
};

} // namespace game
