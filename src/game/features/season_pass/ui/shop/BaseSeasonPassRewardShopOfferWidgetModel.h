#pragma once

#include "game/features/season_pass/ISeasonPassEventController.h"
#include "game/features/shop/ui/ShopOfferWidget.h"

namespace game {

/// The kinds of rewards that the shop sums up. The last two have no summary.
enum class eRewardShopOfferType {
    LEGENDARY_MANAGER,
    TIME_WARP,
    ADVANCED_BOX,
    EXPERT_BOX,
    GEMS,
    DISCOVERY_POINTS,
    TOKEN_ENTITY,
    BOOSTER
};

ENUM_NAMES(eRewardShopOfferType, LEGENDARY_MANAGER, TIME_WARP, ADVANCED_BOX, EXPERT_BOX, GEMS, DISCOVERY_POINTS,
           TOKEN_ENTITY, BOOSTER);

/// The tracks that a summary counts.
struct SummedTracks {
    bool includeFree = false;
    bool includePremium = false;
    bool includeElite = false;
};

/// All the rewards of one kind on some tracks of a pass, as one tile of the shop.
class BaseSeasonPassRewardShopOfferWidgetModel : public IRewardShopOfferWidgetModel {
public:
    static Ref<IRewardShopOfferWidgetModel> Create(Container& container, ISeasonPassEventController& pass,
                                                   eRewardShopOfferType type, SummedTracks tracks);

    BaseSeasonPassRewardShopOfferWidgetModel(ISeasonPassEventController& pass, SummedTracks tracks)
        : _pass(pass), _tracks(tracks) {}

    eTemplateType TemplateType() const override { return eTemplateType::REGULAR; }
    bool HasRewards() const final { return !GetRewards().IsEmpty(); }
    /// The sum of their amounts.
    std::string Quantity() const override;

protected:
    virtual ePrizeType GetRewardType() const = 0;
    virtual List<std::string> GetInternalIds() const = 0;
    List<Ref<SeasonPassRewardStaticModel>> GetRewards() const;

private:
    bool IsCounted(const SeasonPassRewardStaticModel& reward) const;

    Ref<ISeasonPassEventController> _pass;
    SummedTracks _tracks;
};

} // namespace game
