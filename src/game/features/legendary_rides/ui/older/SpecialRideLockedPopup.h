/*
 * Declares the popup of a locked ride, the model it reads and the service that makes that model
 * from a ride id. SetData stores the model, and Refresh later reads it, so data has to come first.
 */
#pragma once

#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class ISpecialRideBonusUIModel;
class ISpecialRideSkinUIModel;
class SpecialRideBonusWidgetsPool;
class SpecialRideSkinWidgetsPool;
class SpecialRideSummaryWidget;

/// A ride, with what its first level grants.
class ISpecialRideLockedPopupModel : public virtual ISpecialRideUIModel {
public:
    // Both counts are those of the ride's current level, which for a locked ride is the step from
    // nothing to level 1.
    int CurrentTokens() const { return TokensCurrentLevel(); }
    int TotalTokensToUnlock() const { return TotalTokensCurrentLevel(); }
    virtual List<Ref<ISpecialRideBonusUIModel>> BonusModels() const = 0;
    virtual List<Ref<ISpecialRideSkinUIModel>> SkinModels() const = 0;
};

/// Serves the popup of a locked ride.
class ISpecialRideLockedPopupService : public virtual Object {
public:
    virtual Ref<ISpecialRideLockedPopupModel> GetPopupModel(const std::string& rideId) const = 0;
};

/// Presents a legendary ride that the player has yet to unlock.
class SpecialRideLockedPopup : public PopupMenu {
public:
    static void Describe(Type<SpecialRideLockedPopup>& type);

    // Asks the service for a model, then passes it to the overload below, which only stores it and
    // redraws nothing.
    void SetData(const std::string& rideId) { SetData(_popupService->GetPopupModel(rideId)); }
    void SetData(const Ref<ISpecialRideLockedPopupModel>& model) { _model = model; }
    void Refresh() override;

protected:
    void PreShow() override;

private:
    Inject<ISpecialRideLockedPopupService> _popupService;
    Ref<SpecialRideSummaryWidget> _summaryWidget;
    Ref<Image> _tokenIcon;
    Ref<Label> _lackingTokensLabel;
    Ref<SpecialRideBonusWidgetsPool> _bonusWidgetPool;
    Ref<SpecialRideSkinWidgetsPool> _skinWidgetPool;
    // Null until SetData is called, and Refresh relies on it being set.
    Ref<ISpecialRideLockedPopupModel> _model;
};

} // namespace game
