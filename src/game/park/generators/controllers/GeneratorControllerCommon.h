#pragma once

#include "game/park/generators/controllers/GeneratorControllerBase.h"

namespace game {

class GeneratorModelCommon;
class IGeneratorConstructionTimeFactory;
class IGeneratorConstructionTimeSubController;
class IGeneratorVaultFactory;
class IGeneratorVaultSubController;

/// Runs a ride in batches: all its cabins load, run and unload together. Visitors have paid before they queue, so the
/// cycle earns nothing; it decides how many of them the ride gets through.
class GeneratorControllerCommon : public GeneratorControllerBase {
public:
    static void Describe(Type<GeneratorControllerCommon>& type);

    void Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) override;
    void Tick(float deltaTime) override { GeneralTick(deltaTime); }
    void Reset() override;
    bool RefreshVisuals(bool changeVisuals, const Action<>& beforeRefreshVisuals = {}) override;
    void OnConstructionStateChanged(bool inProgress) override;

    Ref<GeneratorModelCommon> Model() const;
    const Ref<IGeneratorVaultSubController>& VaultSubController() const { return _generatorVaultSubController; }

protected:
    void OnBoostStarted() override;

private:
    void GeneralTick(float deltaTime);
    void TickToEmployees(float deltaTime);
    void GeneratorStateWaitLoadPeople();
    void GeneratorStateLoadingPeople();
    void GeneratorStateRunning(float deltaTime);
    void GeneratorStateUnloadingPeople();

    bool TryLoadPeople();
    bool TryToFillCabins();
    List<Ref<IPeopleController>> TakeFromQueue(int most);
    int GetCountPeopleComingToQueue() const;
    bool IsAllPeopleLoaded() const;
    void BeforeRefreshVisuals();

    Inject<IGeneratorVaultFactory> _vaultFactory;
    Inject<IGeneratorConstructionTimeFactory> _constructionTimeFactory;

    Ref<IGeneratorVaultSubController> _generatorVaultSubController;
    Ref<IGeneratorConstructionTimeSubController> _constructionTimeSubController;
};

} // namespace game
