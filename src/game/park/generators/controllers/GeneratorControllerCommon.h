#pragma once

#include "game/park/generators/controllers/GeneratorControllerConstructible.h"

namespace game {

class IGeneratorVaultFactory;
class IGeneratorVaultSubController;

/// Runs a ride in batches: all its cabins load, run and unload together. Visitors have paid before they queue, so the
/// cycle earns nothing; it decides how many of them the ride gets through.
class GeneratorControllerCommon : public GeneratorControllerConstructible {
public:
    static void Describe(Type<GeneratorControllerCommon>& type);

    void Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) override;
    void Tick(float deltaTime) override { GeneralTick(deltaTime); }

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

    Inject<IGeneratorVaultFactory> _vaultFactory;
    Ref<IGeneratorVaultSubController> _generatorVaultSubController;
};

} // namespace game
