#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class GeneratorManagersUseCases;
class IGeneratorManagerController;
class IGeneratorManagerModel;
class IGeneratorManagersSystem;
class IGeneratorManagersUIService;

/// What the models of one manager share. They read the live manager each time, so a menu may keep them.
class GeneratorManagerUIModelBase : public virtual Object {
public:
    static void Describe(Type<GeneratorManagerUIModelBase>& type);
    explicit GeneratorManagerUIModelBase(std::string managerId) : _id(std::move(managerId)) {}
    explicit GeneratorManagerUIModelBase(const Ref<IGeneratorManagerController>& manager);

protected:
    const IGeneratorManagerModel& Manager() const;
    std::string FragmentsText() const;
    std::string NeededFragmentsText() const;
    float FragmentsProgress() const;

    std::string _id;

    Inject<Container> _container;
    Inject<IGeneratorManagersUIService> _service;
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<GeneratorManagersUseCases> _useCases;
};

} // namespace game
