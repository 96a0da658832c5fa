#pragma once

#include "game/features/managers/IGeneratorManagersSystem.h"

namespace game {

class IGeneratorManagersRepository;

/// Makes the right kind of controller for a manager's record.
class IGeneratorManagerControllerFactory : public virtual Object {
public:
    virtual Ref<IGeneratorManagerController> Create(const std::string& staticId) = 0;
};

/// Any type but "Independent" makes the manager of a ride.
class GeneratorManagerControllerFactory : public IGeneratorManagerControllerFactory {
public:
    static void Describe(Type<GeneratorManagerControllerFactory>& type);

    Ref<IGeneratorManagerController> Create(const std::string& staticId) override;

private:
    Inject<Container> _container;
    Inject<IGeneratorManagersRepository> _repository;
};

} // namespace game
