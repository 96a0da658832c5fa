/*
 * Supplies the models of a placed ride's menu and carries out the ride's removal from its slot.
 * From a ride id the service builds a menu model holding one submenu model, which in turn creates
 * the models of its two widgets on request. Removal goes through a confirmation, then closes the
 * open menus, and only then empties the slot.
 */
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/ui/older/TokenRideBonusesInfoWidget.h"
#include "game/features/legendary_rides/ui/older/TokenRideMenu.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/ui/generators/IGeneratorsUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

// Keeps only the ride id and asks the services again at each call, so a refresh of the widget
// picks up a changed level or stats.
class TokenRideInfoWidgetUIModel : public ITokenRideInfoWidgetUIModel {
public:
    static void Describe(Type<TokenRideInfoWidgetUIModel>& type) {
        INJECT(_generatorsUIService, _rotatingEventUIService);
    }

    explicit TokenRideInfoWidgetUIModel(std::string rideId) : _rideId(std::move(rideId)) {}

    Ref<Sprite> Icon() const override { return _rotatingEventUIService->GetEventRideSmallSprite(_rideId); }
    int Level() const override { return _rotatingEventUIService->GetSpecialRideLevel(_rideId); }
    std::string NameLocalized() const override { return _rotatingEventUIService->GetRideName(_rideId); }
    std::string DescLocalized() const override { return _rotatingEventUIService->GetRideDesc(_rideId); }
    List<Ref<IGeneratorStatWidgetUIModel>> StatsModels() const override {
        return _generatorsUIService->GetStats(_rideId);
    }

private:
    Inject<IGeneratorsUIService> _generatorsUIService;
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    std::string _rideId;
};
REGISTER(TokenRideInfoWidgetUIModel);

class TokenRideInfoSubmenuUIModel : public ITokenRideInfoSubmenuUIModel {
public:
    static void Describe(Type<TokenRideInfoSubmenuUIModel>& type) { INJECT(_diContainer); }

    explicit TokenRideInfoSubmenuUIModel(std::string rideId) : _rideId(std::move(rideId)) {}

    // Makes a new model at each call, through the container because the model has injected
    // services.
    Ref<ITokenRideInfoWidgetUIModel> TokenRideInfo() const override {
        return _diContainer->Create<TokenRideInfoWidgetUIModel>(_rideId);
    }

    Ref<ITokenRideBonusesInfoWidgetUIModel> TokenRideBonusesInfo() const override {
        using Pages = TokenRideBonusesInfoWidgetUIModel;
        // The ride model gives the level and token counts, and the pages add bonuses and skins to
        // them. Each open page here also lists the skins of the levels before it.
        return _diContainer->Create<Pages>(_diContainer->Create<SpecialRideUIModel>(_rideId),
                                           Pages::eSkins::UpToTheLevel);
    }

private:
    Inject<Container> _diContainer;
    std::string _rideId;
};
REGISTER(TokenRideInfoSubmenuUIModel);

class TokenRideMenuUIModel : public ITokenRideMenuUIModel {
public:
    explicit TokenRideMenuUIModel(const Ref<ITokenRideInfoSubmenuUIModel>& info) : _info(info) {}

    Ref<ITokenRideInfoSubmenuUIModel> InfoSubmenu() const override { return _info; }

private:
    Ref<ITokenRideInfoSubmenuUIModel> _info;
};

class TokenRideMenuUIService : public ITokenRideMenuUIService {
public:
    static void Describe(Type<TokenRideMenuUIService>& type) { INJECT(_slotSystem, _uiSystem, _diContainer); }

    Ref<ITokenRideMenuUIModel> GetMenuUIModel(const std::string& rideId) const override {
        // The menu model has nothing to inject and is made directly, while the submenu model needs
        // the container.
        return New<TokenRideMenuUIModel>(_diContainer->Create<TokenRideInfoSubmenuUIModel>(rideId));
    }

    std::string FindSlotOf(const std::string& rideId) const override {
        // Slots are compared by the id of the ride they hold, and the first match is taken.
        const auto holdsIt = [&](const auto& slot) { return slot->GeneratorId() == rideId; };
        const Ref<ITokenGeneratorSlotController> slot = _slotSystem->Controllers().FindOrDefault(holdsIt);
        // No match gives a null slot, which becomes an empty id.
        return slot ? slot->Id() : "";
    }

    void RemoveTokenRide(const std::string& slotId) override {
        _uiSystem->Popups->ShowBinaryChoicePopup("UI_LABEL_POPUP_TITLE", "UI_DESTROY_SPECIAL_RIDE_DESC",
                                                 {this, [this, slotId] { StartRoutine(*this, Remove(slotId)); }});
    }

private:
    /// The menu reads the ride until it has closed.
    Routine Remove(std::string slotId) {
        // Closes the menus from the top down and waits for each one, so the next check sees the
        // stack without it. With no menu open, the slot is emptied right away.
        while (_uiSystem->HasMenuInStack()) {
            co_await _uiSystem->CloseMenu(_uiSystem->TopMostMenu());
        }
        _slotSystem->RemoveGeneratorFromSlot(slotId);
    }

    Inject<ITokenGeneratorSlotSystem> _slotSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<Container> _diContainer;
};
REGISTER(TokenRideMenuUIService);
BIND_UI_SERVICE(ITokenRideMenuUIService, TokenRideMenuUIService);

} // namespace game
