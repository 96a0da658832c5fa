/*
 * Declares the gem offer for a ride's next tier as a model interface, its implementation, a
 * listener interface and the widget between them. The widget reads the model and reports clicks
 * through the interfaces alone, so either side can be replaced without touching it. The
 * implementation stores the ride but no derived values, and its getters compute their answers
 * anew, which keeps the offer in step with the ride's level when the widget is refreshed.
 */
#pragma once

#include "game/park/ui/ride/IRideUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Animator;
class Label;
} // namespace engine

namespace game {

class BuyButtonBasic;
class GalvoraUISystem;
class IConversorsService;
class IResourcesUIService;
class IResourceUIModel;
class MarketSystem;

/// The offer to level a ride to its next tier for gems.
class IRidePremiumLevelUpWidgetUIModel : public virtual Object {
public:
    virtual std::string RideId() const = 0;
    /// Of the next tier.
    virtual float MultiplierValue() const = 0;
    virtual std::string LevelUpTierText() const = 0;
    virtual bool CanLevelUpTier() const = 0;
    /// Whether the levels lead to a construction milestone instead.
    virtual bool ShouldShowEvolutionTag() const = 0;
    // The implementation gives a cost of 0 gems when nothing can be bought, so the widget sets it
    // without a check.
    virtual Ref<IResourceUIModel> CostLevelUpTier() const = 0;
};

class IRidePremiumLevelUpWidgetEventsListener : public virtual Object {
public:
    virtual void OnLevelUpTierButtonClicked(const std::string& rideId) = 0;
};

class RidePremiumLevelUpWidgetUIModel : public IRidePremiumLevelUpWidgetUIModel {
public:
    static constexpr const char* KEY_LEVEL_UP_TIER_INFO = "UI_LEVEL_UP_TIER_FORMAT";

    static void Describe(Type<RidePremiumLevelUpWidgetUIModel>& type);

    explicit RidePremiumLevelUpWidgetUIModel(const Ref<GeneratorModelBase>& generatorModel);

    std::string RideId() const override;
    float MultiplierValue() const override;
    std::string LevelUpTierText() const override;
    bool CanLevelUpTier() const override;
    // Can be true while no level can be applied, as when the ride stands just below the milestone.
    bool ShouldShowEvolutionTag() const override { return Target().IsBlockedByConstructionMilestone; }
    Ref<IResourceUIModel> CostLevelUpTier() const override;

private:
    // Asked afresh on each call, because the ride's level moves the target.
    RideTierTargetData Target() const { return _rideUIService->GetTierTargetData(_generatorModel); }
    int GetGemsCost() const;

    Inject<MarketSystem> _markeSystem;
    Inject<IConversorsService> _conversorsService;
    Inject<IRideUIService> _rideUIService;
    Inject<IResourcesUIService> _resourcesUIService;
    Ref<GeneratorModelBase> _generatorModel;
};

/// The button that levels a ride to its next tier for gems, beside what that brings.
class RidePremiumLevelUpWidget
    : public BaseWidgetOf<IRidePremiumLevelUpWidgetUIModel, IRidePremiumLevelUpWidgetEventsListener> {
public:
    // Has to match the trigger's name in the animator's setup, since it is passed as a string.
    static constexpr const char* MULTIPLIER_TRIGGER = "Increase";

    static void Describe(Type<RidePremiumLevelUpWidget>& type);

    void PlayMultiplierAnimation();

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    void OnLevelUpClicked();

    Inject<GalvoraUISystem> _uiSystem;
    Ref<Label> _tierMultiplierValueLabel;
    Ref<Label> _levelUpTierLabel;
    Ref<BuyButtonBasic> _levelUpTierButton;
    Ref<Animator> _tierMultiplierAnimator;
    Ref<Node> _multiplierTag;
    Ref<Node> _evolutionTag;
};

} // namespace game
