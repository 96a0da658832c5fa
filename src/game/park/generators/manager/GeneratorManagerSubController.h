#pragma once

#include "game/Game.h"

namespace game {

class GeneratorControllerBase;
class GeneratorManagersUseCases;
class IBonusesSystem;
class IGeneratorManagerController;
class IGeneratorManagersSystem;

/// Ties a ride to its manager: it gives the ride the manager's bonus, and stands the manager's figure beside it.
class IGeneratorManagerSubController : public virtual Object {
public:
    virtual bool HasManagerUnlocked() const = 0;
    /// Empty without a manager.
    virtual std::string ManagerId() const = 0;
    virtual float CurrentBonusValue() const = 0;
    virtual Ref<IGeneratorManagerController> ManagerController() const = 0;
    /// -1 without a manager.
    virtual int Level() const = 0;

    virtual void RefreshManagerBonuses() = 0;
    virtual void RefreshManagerView() = 0;
    virtual void ShowCollectAnimation() = 0;
};

class GeneratorManagerSubController : public IGeneratorManagerSubController {
public:
    static void Describe(Type<GeneratorManagerSubController>& type);

    explicit GeneratorManagerSubController(GeneratorControllerBase& generator);

    /// Assigns the manager that the ride's record names.
    void Initialize();
    /// A ride keeps its first manager.
    bool Assign(const std::string& managerId);
    const std::string& GeneratorManagerAssociated() const;
    bool HasManagerAssociated() const { return !GeneratorManagerAssociated().empty(); }

    bool HasManagerUnlocked() const override { return Level() > 0; }
    std::string ManagerId() const override;
    float CurrentBonusValue() const override;
    Ref<IGeneratorManagerController> ManagerController() const override { return _managerController; }
    int Level() const override;

    void RefreshManagerBonuses() override;
    void RefreshManagerView() override;
    void ShowCollectAnimation() override;

    void ApplyAllBonuses();
    void ApplyBonus(const std::string& sourceId, const std::string& bonusId, const std::string& ownerId, float value);
    void UnapplyBonus(const std::string& managerId, const std::string& bonusId, const std::string& generatorId);
    /// Also removes those that other sources have given the ride.
    void UnapplyAllBonuses(const std::string& generatorId);

private:
    Inject<IGeneratorManagersSystem> _generatorManagersSystem;
    Inject<IBonusesSystem> _bonusesSystem;
    Inject<GeneratorManagersUseCases> _generatorManagersUseCases;

    Weak<GeneratorControllerBase> _generator;
    Ref<IGeneratorManagerController> _managerController;
};

/// Makes a ride's tie to its manager.
class IGeneratorManagerSubControllerFactory : public virtual Object {
public:
    virtual Ref<IGeneratorManagerSubController> CreateController(GeneratorControllerBase& generator) = 0;
};

class GeneratorManagerSubControllerFactory : public IGeneratorManagerSubControllerFactory {
public:
    static void Describe(Type<GeneratorManagerSubControllerFactory>& type);

    Ref<IGeneratorManagerSubController> CreateController(GeneratorControllerBase& generator) override;

private:
    Inject<Container> _container;
};

} // namespace game
