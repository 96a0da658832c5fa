/*
 * Answers the shop cards' questions about activity, price and rewards from the current pass,
 * looked up at each call. A track card is active only while the pass reports no available offer,
 * and a limited card only while its own offer is the available one. The shared logic sits in two
 * base classes, and subclasses supply the in-app id, the tracks and the turn to buy, or the offer
 * controller.
 */
#include "game/features/season_pass/ui/shop/SeasonPassShopOfferModels.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassOfferController.h"
#include "game/features/season_pass/ui/ISeasonPassUIService.h"
#include "game/features/season_pass/ui/SeasonPassMenuBase.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(SeasonPassShopModel) {
    INJECT(_seasonPassUIService, _inAppsUIService, _seasonPassEventSystem);
}

Ref<ISeasonPassEventController> SeasonPassShopModel::Pass() const {
    return _seasonPassEventSystem->GetCurrentSeasonPass();
}

bool SeasonPassTrackShopOfferWidgetModel::IsOfferActive() const {
    // Pass() is tested before it is read. IsNextToBuy gives the tracks their turns: without
    // premium the premium card qualifies, with premium but no elite the elite card does, and with
    // both neither does.
    return TestABUtils::SeasonPassRevamp() && Pass() && !Pass()->HasAnyOfferAvailable() &&
           IsNextToBuy(*Pass()->Model());
}

Ref<Sprite> SeasonPassTrackShopOfferWidgetModel::Icon() const {
    // Track cards have no picture of their own, so whoever reads this has to accept null.
    return nullptr;
}

std::string SeasonPassTrackShopOfferWidgetModel::Price() const {
    return InAppId().empty() ? std::string() : _inAppsUIService->GetInAppPrice(InAppId());
}

List<Ref<IRewardShopOfferWidgetModel>> SeasonPassTrackShopOfferWidgetModel::Rewards() const {
    List<Ref<IRewardShopOfferWidgetModel>> summaries;
    if (const Ref<ISeasonPassEventController> pass = Pass()) {
        // Asks for every kind in the enum, whether or not this track holds any, so the filter
        // below is needed to drop the empty tiles. Without a pass the list stays empty.
        for (const eRewardShopOfferType type : EnumValues<eRewardShopOfferType>()) {
            summaries.Add(_seasonPassUIService->GetSeasonPassRewardShopOfferWidgetModel(*pass, type, Tracks()));
        }
    }
    return summaries.Where([](const auto& summary) { return summary->HasRewards(); });
}

std::string SeasonPassPremiumShopOfferWidgetModel::InAppId() const {
    return Pass() ? Pass()->PremiumInAppId() : std::string();
}

std::string SeasonPassEliteShopOfferWidgetModel::InAppId() const {
    return Pass() ? Pass()->Model()->StaticModel()->eliteInAppId : std::string();
}

std::string SeasonPassEliteShopOfferWidgetModel::Price() const {
    // A missing id gives "0" here, where the base would give an empty text.
    return InAppId().empty() ? "0" : SeasonPassTrackShopOfferWidgetModel::Price();
}

bool BaseSeasonPassShopLimitedOfferWidgetModel::IsOfferActive() const {
    // The order matters: Offer() goes through Pass(), so the pass is tested first. Offer() must
    // also be non-null, or a pass with neither this offer nor an available one would compare null
    // with null and count as active.
    return Pass() && Offer() && Offer() == Pass()->GetAvailableOffer();
}

std::string BaseSeasonPassShopLimitedOfferWidgetModel::GetInAppId() const {
    // Needs a current pass that has this offer, which IsOfferActive establishes. The other getters
    // for the offer rest on the same condition.
    return Offer()->GetInAppId();
}

std::string BaseSeasonPassShopLimitedOfferWidgetModel::GetTimeLimitText() const {
    const std::string time = ToPassTime(Offer()->GetRemainingActiveTime());
    const std::string format = Localization::Get("UI_SEASON_PASS_LIMITED_TIME_FORMAT");
    // When the localization gives an empty format, the card shows the bare time instead of an
    // empty label.
    return format.empty() ? time : Format(format, time);
}

std::string BaseSeasonPassShopLimitedOfferWidgetModel::GetOfferPrice() const {
    return _inAppsUIService->GetInAppPrice(GetInAppId());
}

std::string BaseSeasonPassShopLimitedOfferWidgetModel::GetNoDiscountPrice() const {
    return _inAppsUIService->GetOriginalInAppPriceWithDiscount(GetInAppId(), Offer()->GetDiscount());
}

std::string BaseSeasonPassShopLimitedOfferWidgetModel::GetDiscountPercentage() const {
    return ToPercentage(Offer()->GetDiscount());
}

std::string BaseSeasonPassShopLimitedOfferWidgetModel::GetPointAmount() const {
    return NumberUtils::ToReadableValue(Pass()->Model()->GetLastRewardStep());
}

Ref<ISeasonPassOfferController> SeasonPassEngagedShopOfferWidgetModel::Offer() const {
    return Pass()->GetEngagedOfferController();
}

Ref<ISeasonPassOfferController> SeasonPassEndShopOfferWidgetModel::Offer() const {
    return Pass()->GetEndOfferController();
}

} // namespace game
