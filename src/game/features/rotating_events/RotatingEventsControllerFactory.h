#pragma once

#include "game/Game.h"

namespace game {

class GalvoraGameStaticModelProvider;
class IRotatingEventsStaticModelService;
class RotatingEventBaseController;
class RotatingEventDynamicModel;
class RotatingEventModel;
class RotatingEventRewardStaticModel;

/// Puts an event together from its tables.
class IRotatingEventsControllerFactory : public virtual Object {
public:
    /// Nothing when the template, its type or one of its free rewards is unknown.
    virtual Ref<RotatingEventBaseController> Create(const std::string& templateId,
                                                    const Ref<RotatingEventDynamicModel>& dynamicModel) const = 0;
};

/// Makes the controller that suits an event's type.
class RotatingEventsControllerFactory : public IRotatingEventsControllerFactory {
public:
    static void Describe(Type<RotatingEventsControllerFactory>& type);

    Ref<RotatingEventBaseController> Create(const std::string& templateId,
                                            const Ref<RotatingEventDynamicModel>& dynamicModel) const override;

private:
    Ref<RotatingEventModel> CreateModel(const std::string& templateId) const;

    /// Stops at the first id that is unknown.
    List<Ref<RotatingEventRewardStaticModel>> FindRewards(const List<std::string>& ids) const;
    double InitialMoney(const std::string& islandId) const;

    Inject<Container> _container;
    Inject<IRotatingEventsStaticModelService> _tables;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
};

} // namespace game
