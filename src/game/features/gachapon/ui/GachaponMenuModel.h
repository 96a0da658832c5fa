/*
 * Defines what the gachapon's menu can ask for, so that the menu depends on an interface and not
 * on the services behind it. Figures come back as plain values, while the offers and the machine
 * come back as models of their own, which the menu hands on to its widgets.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IGachaponCurrencyService;
class IGachaponMachineUIModel;
class IGachaponOfferUIModel;
class IGachaponService;
class IManagersEventsService;

/// What the gachapon's menu shows.
class IGachaponMenuModel : public virtual Object {
public:
    virtual bool HasRewardsMultiplier() const = 0;
    // The menu sets this as the price on the purchase button.
    virtual int CostTickets() const = 0;
    virtual Ref<IGachaponOfferUIModel> GachaponDoubleRewardModel() const = 0;
    virtual Ref<IGachaponOfferUIModel> GachaponFastTicketsModel() const = 0;
    virtual Ref<IGachaponMachineUIModel> GachaponMachineModel() const = 0;
    // The menu compares this with MaxTickets to choose between countdown and full text, and with
    // the last drawn count to decide on a button redraw.
    virtual int CurrentTickets() const = 0;
    virtual int MaxTickets() const = 0;
    /// In seconds.
    virtual float TimeLeftNewTickets() const = 0;
    // Shown as a change, not as a total.
    virtual int NewTicketsAmount() const = 0;
};

/// Its offers are those of the current managers event.
class GachaponMenuModel : public IGachaponMenuModel {
public:
    static void Describe(Type<GachaponMenuModel>& type);

    // These are research ids, not in-app ids. Owning the research marks the offer as purchased,
    // whichever in-app id the event sells it under.
    static constexpr const char* DOUBLE_REWARD_RESEARCH = "DOUBLE_GACHAPON";
    static constexpr const char* FAST_TICKET_RESEARCH = "FAST_TICKETS";

    bool HasRewardsMultiplier() const override;
    int CostTickets() const override;
    Ref<IGachaponOfferUIModel> GachaponDoubleRewardModel() const override;
    Ref<IGachaponOfferUIModel> GachaponFastTicketsModel() const override;
    Ref<IGachaponMachineUIModel> GachaponMachineModel() const override;
    int CurrentTickets() const override;
    int MaxTickets() const override;
    float TimeLeftNewTickets() const override;
    int NewTicketsAmount() const override;

private:
    Inject<Container> _container;
    Inject<IGachaponService> _gachaponService;
    Inject<IGachaponCurrencyService> _currencyService;
    Inject<IManagersEventsService> _managersEventsService;
};

} // namespace game
