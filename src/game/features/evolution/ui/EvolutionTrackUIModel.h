#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class ICurrenciesSystem;
class IEvolutionUIService;
class IResourcesUIService;
class IResourceUIModel;

enum class eEvolutionTrackState { REQUIREMENT, PRICE, AVAILABLE, COMING_SOON, TRAVEL };
ENUM_NAMES(eEvolutionTrackState, REQUIREMENT, PRICE, AVAILABLE, COMING_SOON, TRAVEL);

/// What stands between the park and its next evolution or island.
class IEvolutionTrackUIModel : public virtual Object {
public:
    virtual eEvolutionTrackState State() const = 0;
    virtual std::string RequirementTitle() const = 0;
    virtual int RequirementGoal() const = 0;
    /// Of the ride that the requirement names, as it stands in the park.
    virtual int PresentLevel() const = 0;
    virtual float RequirementProgress() const = 0;
    virtual List<Ref<IResourceUIModel>> NextEvolutionCost() const = 0;
    virtual Ref<Sprite> NextEvolutionIcon() const = 0;
    virtual bool IsLastEvolutionFromCurrentPark() const = 0;
};

/// The track of the running park.
class EvolutionTrackUIModel : public IEvolutionTrackUIModel {
public:
    static void Describe(Type<EvolutionTrackUIModel>& type);

    eEvolutionTrackState State() const override;
    std::string RequirementTitle() const override;
    int RequirementGoal() const override;
    int PresentLevel() const override;
    float RequirementProgress() const override;
    List<Ref<IResourceUIModel>> NextEvolutionCost() const override;
    Ref<Sprite> NextEvolutionIcon() const override;
    bool IsLastEvolutionFromCurrentPark() const override;

private:
    Inject<IEvolutionUIService> _evolutionUIService;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IResourcesUIService> _resourcesUIService;
};

} // namespace game
