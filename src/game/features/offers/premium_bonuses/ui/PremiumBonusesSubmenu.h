#pragma once

#include "game/features/offers/premium_bonuses/ui/PremiumBonusWidget.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

class GalvoraUISystem;

/// The premium bonuses of a ride.
class IPremiumBonusesSubMenuModel : public ISubMenuUIModel {
public:
    virtual List<Ref<IPremiumBonusWidgetUIModel>> PremiumBonuses() const = 0;
};

class PremiumBonusesSubMenuModel : public IPremiumBonusesSubMenuModel {
public:
    static void Describe(Type<PremiumBonusesSubMenuModel>& type);

    explicit PremiumBonusesSubMenuModel(std::string rideId = {}) : _rideId(std::move(rideId)) {}

    List<Ref<IPremiumBonusWidgetUIModel>> PremiumBonuses() const override;
    /// The ride has some, and the variable "premium_bonuses" is on.
    bool IsWorthShowing() const;

private:
    Inject<IPremiumBonusesUIService> _bonusesUIService;
    std::string _rideId;
};

/// The page of a ride's premium bonuses, each of which is sold by its popup.
class PremiumBonusesSubmenu : public SubMenuView<IPremiumBonusesSubMenuModel>,
                              public IPremiumBonusWidgetEventsListener {
public:
    static void Describe(Type<PremiumBonusesSubmenu>& type);

    void OnBuyPremiumBonusButtonClicked(const std::string& premiumBonusId) override;
    void OnBuyPremiumBonusNoResources(int price) override;

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;

private:
    Inject<GalvoraUISystem> _uiSystem;
    Ref<PremiumBonusWidgetPool> _bonusesPool;
};

} // namespace game
