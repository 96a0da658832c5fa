/*
 * Lets the player give a slot to a new ride in place of the one that holds it. The UI system hands
 * the new ride's id to the menu, SetData turns it into a model through the service, and PreShow
 * draws the ride, the text and the slots from that model. A click on a slot goes back through the
 * service, which changes the slot's occupant. SetData has to run before the menu is shown, because
 * Refresh reads the model without checking for one.
 */
#include "game/features/legendary_rides/ui/LegendaryRideSwapMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

class LegendaryRideSwapMenuUIModel : public ILegendaryRideSwapMenuUIModel {
public:
    static void Describe(Type<LegendaryRideSwapMenuUIModel>& type) {
        INJECT(_diContainer, _questRotatingEventUIService);
    }

    explicit LegendaryRideSwapMenuUIModel(std::string rideId) : _rideId(std::move(rideId)) {}

    std::string RideId() const override { return _rideId; }
    Ref<Sprite> RideIcon() const override { return _questRotatingEventUIService->GetEventRideSprite(_rideId); }

    std::string SwapInfo() const override {
        return Localization::GetFormatted("UI_SWAP_RIDE_INFO_FORMAT",
                                          _questRotatingEventUIService->GetRideName(_rideId));
    }

    // Each call creates a new model in SWAP mode. The menu calls it once per SetData and not on
    // Refresh, so a redraw keeps the model that the widget was given.
    Ref<ILegendaryAssignWidgetUIModel> LegendaryAssignModel() const override {
        return _diContainer->Create<LegendaryAssignWidgetUIModel>(LegendaryAssignWidgetUIModel::eMode::SWAP);
    }

private:
    Inject<Container> _diContainer;
    Inject<IQuestRelatedRotatingEventUIService> _questRotatingEventUIService;
    std::string _rideId;
};
REGISTER(LegendaryRideSwapMenuUIModel);

class LegendaryRideSwapMenuUIService : public ILegendaryRideSwapMenuUIService {
public:
    static void Describe(Type<LegendaryRideSwapMenuUIService>& type) { INJECT(_slotsSystem, _diContainer); }

    Ref<ILegendaryRideSwapMenuUIModel> GetMenuUIModel(const std::string& rideId) const override {
        return _diContainer->Create<LegendaryRideSwapMenuUIModel>(rideId);
    }

    void SwapLegendaryRide(const std::string& newRideId, const std::string& slotId) override {
        // Removal comes first, so the old occupant is taken out before the new ride is assigned to
        // the same slot. Mind the argument order: the slot system takes the slot and then the
        // ride, the reverse of this method, and since both are strings the compiler won't notice a
        // mix-up.
        _slotsSystem->RemoveGeneratorFromSlot(slotId);
        _slotsSystem->AssignGeneratorToSlot(slotId, newRideId);
    }

private:
    Inject<ITokenGeneratorSlotSystem> _slotsSystem;
    Inject<Container> _diContainer;
};
REGISTER(LegendaryRideSwapMenuUIService);
BIND_UI_SERVICE(ILegendaryRideSwapMenuUIService, LegendaryRideSwapMenuUIService);

DESCRIBE(LegendaryRideSwapMenu) {
    INJECT(_menuService);
    FIELDS(_rideImage, _infoLabel);
    PARTS(_legendaryAssignWidget);
}

void GalvoraUISystem::ShowLegendaryRideSwapMenu(const std::string& newRideId) {
    LegendaryRideSwapMenu& menu = GetMenu<LegendaryRideSwapMenu>();
    menu.SetData(newRideId);
    ShowMenu(menu);
}

void LegendaryRideSwapMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    // The menu plays two listener roles, one for the widget and one for its slots, and each has to
    // be registered separately.
    _legendaryAssignWidget->SetListener(this);
    _legendaryAssignWidget->SetSlotListener(this);
}

void LegendaryRideSwapMenu::SetData(const std::string& rideId) {
    _model = _menuService->GetMenuUIModel(rideId);
    _legendaryAssignWidget->SetData(_model->LegendaryAssignModel());
}

void LegendaryRideSwapMenu::PreShow() {
    MarketMenu::PreShow();
    Refresh();
}

void LegendaryRideSwapMenu::Refresh() {
    _rideImage->SetSprite(_model->RideIcon());
    _infoLabel->SetText(_model->SwapInfo());
    _legendaryAssignWidget->Refresh();
}

void LegendaryRideSwapMenu::OnLegendarySwapSlotButtonClicked(const std::string& slotId) {
    _menuService->SwapLegendaryRide(_model->RideId(), slotId);
    // This hides whichever menu is on top, so it relies on the swap menu being topmost when its
    // button is clicked. The swap is made first, while the model is still in use.
    UiSystem->HideTopMostMenu();
}

} // namespace game
