/*
 * Splits a manager into a model to read and a controller that changes it. Callers get the model as
 * IGeneratorManagerModel, which hides the plain fields for level and fragments. Initialize and
 * Dispose run hooks that are empty for the manager of a ride and that an independent one fills in.
 * Saved progress should be loaded before Initialize, because an independent manager then applies
 * its bonus and decides whether to show its figure, and loading refreshes neither.
 */
#pragma once

#include "game/features/managers/GeneratorManagerBonusService.h"
#include "game/features/managers/IGeneratorManagerViewPoolService.h"
#include "game/features/managers/IGeneratorManagersEventsEmitter.h"

namespace game {

class IPerksSystem;
class IPointsSystem;

/// A manager's level and fragments. Only its controller changes them.
class GeneratorManagerModel : public IGeneratorManagerModel {
public:
    static void Describe(Type<GeneratorManagerModel>& type);

    // The rarity must not be null, as costs and bonuses read it unchecked. The factory passes an
    // empty record when there is none.
    GeneratorManagerModel(const Ref<IGeneratorManagerStaticModel>& staticModel,
                          const Ref<IGeneratorManagerRarityStaticModel>& rarity)
        : _staticModel(staticModel), _rarity(rarity) {}

    Ref<IGeneratorManagerStaticModel> StaticModel() const override { return _staticModel; }
    Ref<IGeneratorManagerRarityStaticModel> RarityStaticModel() const override { return _rarity; }
    int Level() const override { return level; }
    int Fragments() const override { return fragments; }
    double FragmentsLevelUpCost() const override;
    double DiscoveryPointsLevelUpCost() const override;
    float GetBonusValue(int atLevel) const override;

    // 0 until the manager is hired; the first LevelUp makes it 1.
    int level = 0;
    int fragments = 0;

private:
    Ref<IGeneratorManagerStaticModel> _staticModel;
    Ref<IGeneratorManagerRarityStaticModel> _rarity;
    Inject<IGeneratorManagerBonusService> _bonusService;
};

/// The manager of a ride. The ride applies its bonus, and says where its figure stands.
class GeneratorManagerController : public IGeneratorManagerController {
public:
    static void Describe(Type<GeneratorManagerController>& type);

    explicit GeneratorManagerController(const Ref<GeneratorManagerModel>& model) : _model(model) {}

    void Initialize() override { InitializeInternal(); }
    void Dispose() override { DisposeInternal(); }
    Ref<IGeneratorManagerModel> Model() const override { return _model; }
    std::string GetForcedRarity() const override;

    void AddFragments(int amount) override;
    // Having exactly the amount is enough: 5 of 5 passes, and removing them leaves 0.
    bool HaveEnoughFragments(int amount) const override { return _model->fragments >= amount; }
    void RemoveFragments(int amount) override;
    void LevelUp() override;
    void ResetLevel() override;

    Ref<GeneratorManagerView> View() const override;
    bool IsSpawned() const override;
    void SpawnInWorld(const Ref<Node>& origin) override;
    void RefreshWorldPivot(const Ref<Node>& origin) override;
    void DespawnFromWorld() override;

    Ref<GeneratorManagerPersistentData> GeneratePersistentData() const override;
    void LoadPersistentData(const GeneratorManagerPersistentData& record) override;

protected:
    // Does nothing here, because the ride applies the bonus of its own manager.
    virtual void InitializeInternal() {}
    virtual void DisposeInternal() {}
    // The one key for the figure's pool, the saved record, the point in the park and the source of
    // the bonus.
    std::string Id() const { return _model->StaticModel()->Id(); }

private:
    Ref<GeneratorManagerModel> _model;
    // Null while no figure is out. IsSpawned rests on this, so it must be cleared when the figure
    // goes back.
    Ref<GeneratorManagerView> _view;

    Inject<IGeneratorManagersEventsEmitter> _eventsEmitter;
    Inject<IGeneratorManagerViewPoolService> _viewPoolService;
    Inject<IPerksSystem> _perksSystem;
};

/// A manager of no ride. It raises a global bonus, and stands at the point of the park that bears its id.
class IndependentManagerController : public GeneratorManagerController {
public:
    static void Describe(Type<IndependentManagerController>& type);

    using GeneratorManagerController::GeneratorManagerController;

    // Call it after the level has changed, so that the bonus is applied anew.
    void RefreshBonuses();
    // Call it when the manager is hired or reset, or when its point appears, moves or goes.
    void RefreshVisuals();

private:
    void InitializeInternal() override;
    void DisposeInternal() override;

    Inject<IGeneratorManagerBonusService> _bonusService;
    Inject<IPointsSystem> _pointsSystem;
};

} // namespace game
