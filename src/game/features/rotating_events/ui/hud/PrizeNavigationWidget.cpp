/*
 * Gives one HUD button three meanings, chosen by the state of its model: claim a prize, go to the
 * prizes, or claim finished quests. The base state subscribes to the button, and each concrete
 * state turns the click into its own call on the listener. Nothing is claimed here; that is left
 * to the listener.
 */
#include "game/features/rotating_events/ui/hud/PrizeNavigationWidget.h"

#include "engine/ui/graphics/Image.h"
#include "game/features/prizes/ui/IPrizeUIModel.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {
namespace {
using eNavigationState = IPrizeNavigationWidgetUIModel::eState;
} // namespace

class PrizeNavigationBaseState
    : public ListenedStateWidget<IPrizeNavigationWidgetUIModel, IPrizeNavigationWidgetEventsListener> {
public:
    static void Describe(Type<PrizeNavigationBaseState>& type) { PARTS(_button); }

protected:
    void SubscribeToEventsInternal() override {
        // The pointer names a virtual method, so the click reaches the override of the concrete
        // state, and subclasses need no subscription of their own.
        Listen(_button->onClick, {this, &PrizeNavigationBaseState::OnClicked});
    }
    virtual void OnClicked() = 0;

private:
    Ref<GalvoraButton> _button;
};

class PrizeNavigationClaimableState : public StateFor<PrizeNavigationBaseState, eNavigationState::CLAIMABLE> {
public:
    static void Describe(Type<PrizeNavigationClaimableState>& type) { FIELDS(_prizeImage); }

    void Refresh() override {
        const Ref<IPrizeUIModel> prize = _model->PrizeModel();
        // Token prizes use their small icon, all other types the regular one.
        _prizeImage->SetSprite(prize->Type() == ePrizeType::TOKEN_ENTITY ? prize->SmallIcon() : prize->Icon());
    }

private:
    // The id is read from the model at the click and not kept from the last refresh.
    void OnClicked() override { _listener->OnPrizeNavigationClaimButtonClicked(_model->PrizeModel()->Id()); }

    Ref<Image> _prizeImage;
};

class PrizeNavigationInProgressState : public StateFor<PrizeNavigationBaseState, eNavigationState::INPROGRESS> {
private:
    // Has no prize to name, so the listener gets no id.
    void OnClicked() override { _listener->OnPrizeNavigationGoButtonClicked(); }
};

class PrizeNavigationClaimQuestsState : public StateFor<PrizeNavigationBaseState, eNavigationState::CLAIM_QUESTS> {
public:
    static void Describe(Type<PrizeNavigationClaimQuestsState>& type) { FIELDS(_alertsController); }

    void Refresh() override { _alertsController->Refresh(); }

private:
    // The badges are initialised once with the state; Refresh() then only brings them up to date.
    void InitializeInternal() override { _alertsController->Initialize(); }
    void OnClicked() override { _listener->OnPrizeNavigationClaimQuestsButtonClicked(); }

    Ref<AlertsBadgesControllerWidget> _alertsController;
};

REGISTER(PrizeNavigationBaseState);
REGISTER(PrizeNavigationClaimableState);
REGISTER(PrizeNavigationInProgressState);
REGISTER(PrizeNavigationClaimQuestsState);
REGISTER(PrizeNavigationWidget);

} // namespace game
