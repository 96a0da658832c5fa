/*
 * Hands the evolution track widget what it draws, through an abstract interface and one
 * implementation for the running park. State() tells which situation the track is in, and the
 * other getters deliver the texts, numbers, colours and nested models to fill it with. The
 * implementation declares no fields of its own besides injected ones, so its answers are worked
 * out from those services and settings when asked, and the getters are const.
 */
#pragma once

#include "game/Game.h"

namespace engine {
// A forward declaration is enough here, since the header uses the type just inside Ref. Code that
// calls into a sprite has to include its header.
class Sprite;
}

namespace game {

class IBrandBonusWidgetUIModel;
class IEvolutionUIService;
class IProgressBarLabelModel;
class IWorldMapUIService;
class MarketSystem;
class WorldMapUISettings;

/// The way to the next franchise of the world map, or the progress of an island that has been left behind.
class IWorldEvolutionTrackWidgetUIModel : public virtual Object {
public:
    // A state added here has to be added to the ENUM_NAMES list below as well, which repeats the
    // enumerators by hand.
    enum class eState { REQUIREMENT, PRICE, INAUGURABLE, PREV_UNCOMPLETED, PREV_COMPLETED };

    virtual eState State() const = 0;
    virtual Ref<IBrandBonusWidgetUIModel> BrandBonusModel() const = 0;
    virtual std::string InaugurationTitle() const = 0;
    virtual double NextPrestigeMultiplier() const = 0;
    virtual Ref<Sprite> NextPrestigeIcon() const = 0;
    virtual Color NextPrestigeBackgroundColor() const = 0;
    virtual double NextPrestigeCost() const = 0;
    virtual float PrestigeProgress() const = 0;
    virtual Ref<IProgressBarLabelModel> MoneyProgressBarModel() const = 0;
    virtual std::string PrevTitle() const = 0;
    virtual float PrevProgress() const = 0;
    virtual bool HasClaimIslandCompletedReward() const = 0;
    virtual std::string PriceRequirementTitle() const = 0;
    virtual std::string ConditionRequirementPrize() const = 0;
    virtual std::string ConditionRequirementTitle() const = 0;
    virtual std::string ConditionRequirementGoal() const = 0;
    virtual int PresentLevel() const = 0;
};
ENUM_NAMES(IWorldEvolutionTrackWidgetUIModel::eState, REQUIREMENT, PRICE, INAUGURABLE, PREV_UNCOMPLETED,
           PREV_COMPLETED);

/// The track of the running park.
class WorldEvolutionTrackWidgetUIModel : public IWorldEvolutionTrackWidgetUIModel {
public:
    static void Describe(Type<WorldEvolutionTrackWidgetUIModel>& type);

    eState State() const override;
    Ref<IBrandBonusWidgetUIModel> BrandBonusModel() const override;
    std::string InaugurationTitle() const override;
    double NextPrestigeMultiplier() const override;
    Ref<Sprite> NextPrestigeIcon() const override;
    Color NextPrestigeBackgroundColor() const override;
    double NextPrestigeCost() const override;
    float PrestigeProgress() const override;
    Ref<IProgressBarLabelModel> MoneyProgressBarModel() const override;
    std::string PrevTitle() const override;
    float PrevProgress() const override;
    bool HasClaimIslandCompletedReward() const override;
    std::string PriceRequirementTitle() const override;
    std::string ConditionRequirementPrize() const override;
    std::string ConditionRequirementTitle() const override;
    std::string ConditionRequirementGoal() const override;
    int PresentLevel() const override;

private:
    // These two helpers are private and absent from the interface, so a widget that holds the
    // interface learns about the next island through the public getters alone.
    bool IsIslandNext() const;
    std::string NextIslandId() const;

    // Injected rather than passed to a constructor, so the object has to come from the container
    // before a getter may be called.
    Inject<Container> _diContainer;
    Inject<MarketSystem> _marketSystem;
    Inject<IEvolutionUIService> _evolutionUIService;
    Inject<IWorldMapUIService> _worldMapUIService;
    Inject<WorldMapUISettings> _settings;
};

} // namespace game
