/*
 * Declares the factory that picks a controller's class by the id of its static model. Users depend
 * on the interface alone, while the implementation holds the container and the sources of data
 * that the kinds need.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IMinigameController;
class IMinigameStaticModel;
class IPiratesRepository;
class MarketGameStaticModel;

/// Makes the controller of a minigame's kind.
class IMinigamesControllerFactory : public virtual Object {
public:
    /// Injected and initialised; nothing for an unknown kind.
    virtual Ref<IMinigameController> Create(const Ref<IMinigameStaticModel>& staticModel,
                                            const std::string& uniqueId) const = 0;
};

class MinigamesControllerFactory : public IMinigamesControllerFactory {
public:
    static void Describe(Type<MinigamesControllerFactory>& type);

    Ref<IMinigameController> Create(const Ref<IMinigameStaticModel>& staticModel,
                                    const std::string& uniqueId) const override;

private:
    // Only builds the controller. Initialising is left to Create, so a branch for a new kind
    // should not do it as well.
    Ref<IMinigameController> CreateOfKind(const Ref<IMinigameStaticModel>& staticModel,
                                          const std::string& uniqueId) const;

    Inject<Container> _container;
    // Read only for the ducks' scoring.
    Inject<MarketGameStaticModel> _staticModel;
    // Asked for its static model only when a pirates minigame is created.
    Inject<IPiratesRepository> _piratesRepository;
};

} // namespace game
