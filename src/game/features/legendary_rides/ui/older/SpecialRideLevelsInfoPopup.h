#pragma once

#include "game/features/legendary_rides/ui/older/TokenRideBonusesInfoWidget.h"
#include "game/ui/menus/PopupMenu.h"

namespace game {

class SpecialRideSummaryWidget;

/// A ride, and the pages of its levels.
class ISpecialRideLevelsInfoPopupModel : public virtual ISpecialRideUIModel {
public:
    virtual Ref<ITokenRideBonusesInfoWidgetUIModel> LevelPages() = 0;
};

/// Serves the popup of those pages.
class ISpecialRideLevelsInfoPopupService : public virtual Object {
public:
    virtual Ref<ISpecialRideLevelsInfoPopupModel> GetPopupModel(const std::string& rideId) const = 0;
};

/// A legendary ride that the player owns, with a page for each of its levels.
class SpecialRideLevelsInfoPopup : public PopupMenu {
public:
    static void Describe(Type<SpecialRideLevelsInfoPopup>& type);

    void SetData(const std::string& rideId) { SetData(_popupService->GetPopupModel(rideId)); }
    void SetData(const Ref<ISpecialRideLevelsInfoPopupModel>& model);
    void Refresh() override;

protected:
    void PreShow() override;

private:
    Inject<ISpecialRideLevelsInfoPopupService> _popupService;
    Ref<SpecialRideSummaryWidget> _summaryWidget;
    Ref<TokenRideBonusesInfoWidget> _levelPages;
    Ref<ISpecialRideLevelsInfoPopupModel> _model;
};

} // namespace game
