/*
 * Fills the popup of a ride the player has yet to unlock with the ride's summary, the tokens still
 * lacking and what its first level grants. PopupsSystem hands over the ride id, the service turns
 * it into a model through the container, and PreShow calls Refresh, which copies the model into
 * the widgets. When the CarnivalRevamp test is on, the popup is skipped and the ride info menu
 * opens instead.
 */
#include "game/features/legendary_rides/ui/older/SpecialRideLockedPopup.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/legendary_rides/ui/SpecialRideBonusWidget.h"
#include "game/features/legendary_rides/ui/SpecialRideSkinWidget.h"
#include "game/features/legendary_rides/ui/SpecialRideSummaryWidget.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

class SpecialRideLockedPopupModel : public ISpecialRideLockedPopupModel, public SpecialRideUIModel {
public:
    using SpecialRideUIModel::SpecialRideUIModel;

    // Level index 0 is the first level, so these are the bonuses that unlocking the ride brings.
    List<Ref<ISpecialRideBonusUIModel>> BonusModels() const override {
        return _rotatingEventUIService->GetSpecialRideBonusUIModels(RideId(), 0);
    }

    List<Ref<ISpecialRideSkinUIModel>> SkinModels() const override {
        // With includeAll false the list is limited to the skins of level index 0.
        return _rotatingEventUIService->GetSpecialRideSkinUIModels(RideId(), 0, /*includeAll=*/false);
    }
};

class SpecialRideLockedPopupService : public ISpecialRideLockedPopupService {
public:
    static void Describe(Type<SpecialRideLockedPopupService>& type) { INJECT(_diContainer); }

    Ref<ISpecialRideLockedPopupModel> GetPopupModel(const std::string& rideId) const override {
        return _diContainer->Create<SpecialRideLockedPopupModel>(rideId);
    }

private:
    Inject<Container> _diContainer;
};
REGISTER(SpecialRideLockedPopupService);
BIND_UI_SERVICE(ISpecialRideLockedPopupService, SpecialRideLockedPopupService);

DESCRIBE(SpecialRideLockedPopup) {
    INJECT(_popupService);
    FIELDS(_tokenIcon, _lackingTokensLabel);
    PARTS(_summaryWidget, _bonusWidgetPool, _skinWidgetPool);
}

void PopupsSystem::ShowSpecialRideLockedPopup(const std::string& rideId) {
    if (TestABUtils::CarnivalRevamp()) {
        _uiSystem->ShowSpecialRideInfoMenu(rideId);
        return;
    }
    SpecialRideLockedPopup& popup = _uiSystem->GetMenu<SpecialRideLockedPopup>();
    // The model must be in place before the popup is shown, because PreShow leads to Refresh,
    // which dereferences _model without a check.
    popup.SetData(rideId);
    ShowPopup(popup);
}

void SpecialRideLockedPopup::PreShow() {
    PopupMenu::PreShow();
    Refresh();
}

void SpecialRideLockedPopup::Refresh() {
    _summaryWidget->Show(_model);
    _tokenIcon->SetSprite(_model->TokenIcon());
    _lackingTokensLabel->SetText(NumberUtils::ToReadableValue(_model->LackingTokens()));
    _bonusWidgetPool->ShowWidgets(_model->BonusModels());
    _skinWidgetPool->ShowWidgets(_model->SkinModels());
}

} // namespace game
