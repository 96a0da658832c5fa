/*
 * Gives the super video offer menu and its access widget values set by hand. Both can carry a
 * cooldown bar, yet neither starts or times a cooldown: the state, flag and counters stay as the
 * preview left them.
 */
#pragma once

#include "game/features/offers/super_video/ui/SuperVideoOfferAccessWidget.h"
#include "game/features/offers/super_video/ui/SuperVideoOfferMenuUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

/// Previews the widget without a park.
class TestSuperVideoOfferAccessWidgetUIModel : public ISuperVideoOfferAccessWidgetUIModel {
public:
    // A field added below needs its own entry in the definition if it is to be part of the
    // description.
    static void Describe(Type<TestSuperVideoOfferAccessWidgetUIModel>& type);

    eState State() const override { return state; }
    Ref<IProgressBarLabelModel> CooldownProgressBarModel() const override;

    // Changing the state does not create a bar; cooldownProgressBarModel is set separately.
    eState state = eState::CLAIM;
    Ref<IProgressBarLabelModel> cooldownProgressBarModel;
};

class TestSuperVideoOfferMenuUIModel : public ISuperVideoOfferMenuUIModel {
public:
    std::string SpinId() const override { return spinId; }
    bool IsInCooldown() const override { return isInCooldown; }
    bool IsSpinOwed() const override { return false; }
    int AvailableAttempts() const override { return availableAttempts; }
    int MaxAttempts() const override { return maxAttempts; }
    GachaItemUIModels GachaModels() const override { return gachaModels; }
    Ref<IResourceUIModel> Cost() const override { return cost; }
    Ref<IProgressBarLabelModel> CooldownBarModel() const override { return cooldownBarModel; }

    std::string spinId;
    // Does not follow from the attempts or from cooldownBarModel, so a cooldown preview sets the
    // flag and the bar together.
    bool isInCooldown = false;
    // Not limited by maxAttempts: 4 out of 3 would be returned unchanged.
    int availableAttempts = 0;
    int maxAttempts = 0;
    GachaItemUIModels gachaModels;
    Ref<IResourceUIModel> cost;
    Ref<IProgressBarLabelModel> cooldownBarModel;
};

} // namespace game
