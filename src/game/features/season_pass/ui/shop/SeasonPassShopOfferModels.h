#pragma once

#include "game/features/season_pass/ui/shop/BaseSeasonPassRewardShopOfferWidgetModel.h"
#include "game/features/season_pass/ui/shop/SeasonPassShopLimitedOfferWidget.h"

// The four cards of the shop's section. They read the current pass each time, and are inactive without one.

namespace game {

class IInAppsUIService;
class ISeasonPassEventSystem;
class ISeasonPassUIService;

class SeasonPassShopModel : public virtual Object {
public:
    static void Describe(Type<SeasonPassShopModel>& type);

protected:
    Ref<ISeasonPassEventController> Pass() const;

    Inject<ISeasonPassUIService> _seasonPassUIService;
    Inject<IInAppsUIService> _inAppsUIService;

private:
    Inject<ISeasonPassEventSystem> _seasonPassEventSystem;
};

/// A track at its usual price, with the sums of its rewards. It makes way for the offers with a time limit.
class SeasonPassTrackShopOfferWidgetModel : public IShopOfferWidgetModel, public SeasonPassShopModel {
public:
    bool IsOfferActive() const final;
    Ref<Sprite> Icon() const final;
    std::string Price() const override;
    List<Ref<IRewardShopOfferWidgetModel>> Rewards() const final;

protected:
    virtual bool IsNextToBuy(const SeasonPassEventModel& pass) const = 0;
    virtual SummedTracks Tracks() const = 0;
};

class SeasonPassPremiumShopOfferWidgetModel : public SeasonPassTrackShopOfferWidgetModel {
public:
    std::string InAppId() const override;

private:
    bool IsNextToBuy(const SeasonPassEventModel& pass) const override { return !pass.HasPremium(); }
    SummedTracks Tracks() const override { return {.includePremium = true}; }
};

class SeasonPassEliteShopOfferWidgetModel : public SeasonPassTrackShopOfferWidgetModel {
public:
    std::string InAppId() const override;
    std::string Price() const override;

private:
    bool IsNextToBuy(const SeasonPassEventModel& pass) const override { return pass.HasPremium() && !pass.HasElite(); }
    SummedTracks Tracks() const override { return {.includeElite = true}; }
};

/// An offer with a time limit. It is active while it is the one that the pass shows.
class BaseSeasonPassShopLimitedOfferWidgetModel : public ISeasonPassShopLimitedOfferWidgetModel,
                                                  public SeasonPassShopModel {
public:
    bool IsOfferActive() const final;
    std::string GetInAppId() const final;
    std::string GetTimeLimitText() const final;
    std::string GetOfferPrice() const final;
    std::string GetNoDiscountPrice() const final;
    std::string GetDiscountPercentage() const final;
    bool GivesPremium() const final { return Pass()->DoesInAppGivePremium(GetInAppId()); }
    bool GivesElite() const final { return Pass()->DoesInAppGiveElite(GetInAppId()); }
    bool GivesPoints() const final { return Pass()->DoesInAppGivePoints(GetInAppId()); }
    std::string GetPointAmount() const final;

protected:
    virtual Ref<ISeasonPassOfferController> Offer() const = 0;
};

class SeasonPassEngagedShopOfferWidgetModel : public BaseSeasonPassShopLimitedOfferWidgetModel {
private:
    Ref<ISeasonPassOfferController> Offer() const override;
};

class SeasonPassEndShopOfferWidgetModel : public BaseSeasonPassShopLimitedOfferWidgetModel {
private:
    Ref<ISeasonPassOfferController> Offer() const override;
};

} // namespace game
