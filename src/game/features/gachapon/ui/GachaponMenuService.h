#pragma once

#include "game/Game.h"

namespace game {

class GachaPrizesModel;
class GachaponUseCases;
class IGachaponMenuModel;
class IGachaponRewardUIModel;
class IGalvoraInAppPurchaseAdapter;
class PopupsSystem;

/// What the gachapon's menu asks for and does.
class IGachaponMenuService : public virtual Object {
public:
    virtual Ref<IGachaponMenuModel> GetMenuModel() const = 0;
    virtual Ref<IGachaponRewardUIModel> GetGachaponRewardModel(const Ref<GachaPrizesModel>& prize) const = 0;
    virtual void LaunchSpin() = 0;
    /// Calls back once the offer's research counts, and not at all when the offer is not taken.
    virtual void PurchaseGachaponOffer(const std::string& inAppId, const Action<>& onSucceed) = 0;
};

class GachaponMenuService : public IGachaponMenuService {
public:
    static void Describe(Type<GachaponMenuService>& type);

    Ref<IGachaponMenuModel> GetMenuModel() const override;
    Ref<IGachaponRewardUIModel> GetGachaponRewardModel(const Ref<GachaPrizesModel>& prize) const override;
    void LaunchSpin() override;
    void PurchaseGachaponOffer(const std::string& inAppId, const Action<>& onSucceed) override;

private:
    Inject<Container> _container;
    Inject<GachaponUseCases> _useCases;
    Inject<IGalvoraInAppPurchaseAdapter> _purchaseAdapter;
    Inject<PopupsSystem> _popups;
};

} // namespace game
