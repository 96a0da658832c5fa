/*
 * Shows a ride's summary together with the pages of its levels. A ride id is turned into a model
 * through the service, SetData stores it and gives the pages their own model, and PreShow then
 * refreshes both parts. SetData has to come before the popup is shown, because Refresh reads the
 * stored model. With the carnival revamp on, the ride info menu opens instead.
 */
#include "game/features/legendary_rides/ui/older/SpecialRideLevelsInfoPopup.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/legendary_rides/ui/SpecialRideSummaryWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

// Both bases inherit ISpecialRideUIModel virtually, so they share one such base, and the overrides
// in SpecialRideUIModel serve the popup's interface too.
class SpecialRideLevelsInfoPopupModel : public ISpecialRideLevelsInfoPopupModel, public SpecialRideUIModel {
public:
    using SpecialRideUIModel::SpecialRideUIModel;

    Ref<ITokenRideBonusesInfoWidgetUIModel> LevelPages() override {
        using Pages = TokenRideBonusesInfoWidgetUIModel;
        // The model passes itself as the ride, so the pages are about the same ride as the
        // summary.
        return _diContainer->Create<Pages>(this, Pages::eSkins::OfTheLevel);
    }
};

class SpecialRideLevelsInfoPopupService : public ISpecialRideLevelsInfoPopupService {
public:
    static void Describe(Type<SpecialRideLevelsInfoPopupService>& type) { INJECT(_diContainer); }

    Ref<ISpecialRideLevelsInfoPopupModel> GetPopupModel(const std::string& rideId) const override {
        return _diContainer->Create<SpecialRideLevelsInfoPopupModel>(rideId);
    }

private:
    Inject<Container> _diContainer;
};
REGISTER(SpecialRideLevelsInfoPopupService);
BIND_UI_SERVICE(ISpecialRideLevelsInfoPopupService, SpecialRideLevelsInfoPopupService);

DESCRIBE(SpecialRideLevelsInfoPopup) {
    INJECT(_popupService);
    PARTS(_summaryWidget, _levelPages);
}

void PopupsSystem::ShowSpecialRideLevelsInfoPopup(const std::string& rideId) {
    if (TestABUtils::CarnivalRevamp()) {
        _uiSystem->ShowSpecialRideInfoMenu(rideId);
        return;
    }
    SpecialRideLevelsInfoPopup& popup = _uiSystem->GetMenu<SpecialRideLevelsInfoPopup>();
    popup.SetData(rideId);
    ShowPopup(popup);
}

void SpecialRideLevelsInfoPopup::SetData(const Ref<ISpecialRideLevelsInfoPopupModel>& model) {
    _model = model;
    // LevelPages creates a new model on each call, so it is called once here and Refresh leaves
    // the pages with the one they were given.
    _levelPages->SetData(model->LevelPages());
}

void SpecialRideLevelsInfoPopup::PreShow() {
    PopupMenu::PreShow();
    Refresh();
}

void SpecialRideLevelsInfoPopup::Refresh() {
    _summaryWidget->Show(_model);
    _levelPages->Refresh();
}

} // namespace game
