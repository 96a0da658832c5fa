/*
 * Asks for confirmation before a prestige, stating the stars and the bonus that it would bring.
 * The caller's callback is stored first, then the menu opens, takes a new model and writes its
 * text. A click on confirm hands the callback to the service, which has the UI system close the
 * menu and call back.
 */
#include "game/features/prestige/ui/StellarPrestigeConfirmationMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

std::string IStellarPrestigeConfirmationMenuUIModel::Info() const {
    // The bonus is a fraction and becomes a percentage here: 0.5 is multiplied to 50 and set
    // between a plus and a percent sign.
    return Localization::GetFormatted("UI_STELLAR_PRESTIGE_CONFIRMATION_INFO",
                                      "+" + NumberUtils::ToReadableValueNoDecimals(StarsToObtain()),
                                      "+" + NumberUtils::ToReadableValue(BonusToObtain() * 100) + "%");
}

// Keeps its own reference to the prestige service and asks it on each call, so the text gives the
// values at the time of the refresh.
class StellarPrestigeConfirmationMenuUIModel : public IStellarPrestigeConfirmationMenuUIModel {
public:
    explicit StellarPrestigeConfirmationMenuUIModel(const Ref<IPrestigeService>& prestige) : _prestige(prestige) {}

    double StarsToObtain() const override { return _prestige->GetBasePrestigePointsGenerated(); }
    double BonusToObtain() const override { return _prestige->GetBonusToObtain(); }

private:
    Ref<IPrestigeService> _prestige;
};

class StellarPrestigeConfirmationMenuUIService : public IStellarPrestigeConfirmationMenuUIService {
public:
    static void Describe(Type<StellarPrestigeConfirmationMenuUIService>& type) { INJECT(_prestigeService, _uiSystem); }

    Ref<IStellarPrestigeConfirmationMenuUIModel> GetMenuUIModel() const override {
        return New<StellarPrestigeConfirmationMenuUIModel>(*_prestigeService);
    }

    // It closes whichever menu is on top, so the confirmation must be the topmost one when this is
    // called.
    void DoStellarPrestige(const Action<>& onConfirm) override { _uiSystem->HideTopMostMenu(onConfirm); }

private:
    Inject<IPrestigeService> _prestigeService;
    Inject<GalvoraUISystem> _uiSystem;
};
REGISTER(StellarPrestigeConfirmationMenuUIService);
// The menu knows only the interface, and the implementation is local to this source, so this
// binding is what connects them.
BIND_UI_SERVICE(IStellarPrestigeConfirmationMenuUIService, StellarPrestigeConfirmationMenuUIService);

DESCRIBE(StellarPrestigeConfirmationMenu) {
    INJECT(_menuService);
    FIELDS(_infoLabel);
    PARTS(_confirmButton);
}

void GalvoraUISystem::ShowStellarPrestigeConfirmationMenu(const Action<>& onConfirm) {
    StellarPrestigeConfirmationMenu& menu = GetMenu<StellarPrestigeConfirmationMenu>();
    // Every showing replaces the callback of the one before, so a confirmation can't run an
    // earlier caller's action.
    menu.SetData(onConfirm);
    ShowMenu(menu);
}

void StellarPrestigeConfirmationMenu::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    // The lambda reads the member at the time of the click; capturing the action itself would fix
    // whatever was stored when the menu subscribed.
    Listen(_confirmButton->onClick, {this, [this] { _menuService->DoStellarPrestige(_onConfirm); }});
}

void StellarPrestigeConfirmationMenu::PreShow() {
    PopupMenu::PreShow();
    // Refresh reads the model without a check, so the model has to be fetched first.
    _model = _menuService->GetMenuUIModel();
    Refresh();
}

void StellarPrestigeConfirmationMenu::Refresh() {
    _infoLabel->SetText(_model->Info());
}

} // namespace game
