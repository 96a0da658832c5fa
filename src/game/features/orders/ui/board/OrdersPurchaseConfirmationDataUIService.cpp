/*
 * Puts together the data of the confirmation menu for each purchase made from the board: localized
 * title and info, the price, and one preview made of two icons and a short text. Prices and
 * amounts are read from the booster, order and use case objects at the time of the call, so the
 * result is a snapshot and should be built just before the menu is shown. Nothing is bought here.
 */
#include "game/features/orders/ui/board/OrdersPurchaseConfirmationDataUIService.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/orders/IOrderBoosterSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/OrderUseCases.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

// These names are looked up through the asset provider in Preview, so they must match the names of
// the assets exactly.
constexpr const char* ClockIcon = "icon_clock_blue";
constexpr const char* SkipIcon = "icon_boost_time_complete";
constexpr const char* VaultIcon = "icon_boost_fill_vault_now";
// The most decimals shown for the star generation multiplier, so a value of 1.25 appears in full
// as "x1.25".
constexpr int MultiplierDecimals = 3;

} // namespace

BIND_UI_SERVICE(IOrdersPurchaseConfirmationDataUIService, OrdersPurchaseConfirmationDataUIService);

DESCRIBE(OrdersPurchaseConfirmationDataUIService) {
    INJECT(_orderSystem, _boosterSystem, _assetProvider, _orderUseCases);
}

PurchaseConfirmationData OrdersPurchaseConfirmationDataUIService::GetConfirmationDataBoosterOrderSpeed() const {
    // The booster needs a static model under this id, since its value and cost are read straight
    // from it.
    const auto booster = _boosterSystem->FindOrderBoosterStaticModel(OrderBoosterConstants::SPEED_BOOSTER_ID);
    const std::string multiplier = Format("x{0}", booster->Value());
    // No costResource is given here, so the default of PurchaseConfirmationData applies. Of all
    // the purchases, only the capacity names its own currency.
    return {
        .title = Localization::Get("UI_ORDER_BOOSTER_SPEED_TITLE"),
        .info = Localization::Get("UI_ORDER_BOOSTER_SPEED_INFO"),
        .costAmount = booster->Cost(),
        .previewModels = {Preview("icon_collection_speed", multiplier, "icon_boost_project_speed")},
    };
}

PurchaseConfirmationData OrdersPurchaseConfirmationDataUIService::GetConfirmationDataBoosterStarGeneration() const {
    const auto booster = _boosterSystem->FindOrderBoosterStaticModel(OrderBoosterConstants::STAR_BOOSTER_ID);
    // Formatted once and used twice, so the info text and the preview can't show different
    // numbers.
    const std::string value = NumberUtils::ToReadableValueMaximumDecimals(booster->Value(), MultiplierDecimals);
    return {
        .title = Localization::Get("UI_ORDER_BOOSTER_STAR_GENERATION_TITLE"),
        .info = Localization::GetFormatted("UI_ORDER_BOOSTER_STAR_GENERATION_INFO", value),
        .costAmount = booster->Cost(),
        .previewModels = {Preview(STAR_RATING_ICON_NAME, "x" + value, "icon_boost_star_generation")},
    };
}

PurchaseConfirmationData OrdersPurchaseConfirmationDataUIService::GetConfirmationDataBoosterFillVault() const {
    const auto booster = _boosterSystem->FindOrderBoosterStaticModel(OrderBoosterConstants::FULL_STARS_BOOSTER_ID);
    // The preview shows how many stars the booster would add, not the size of the vault: with a
    // capacity of 500 and 180 stars held, it is 320.
    const int room = _orderSystem->GetStarCapacity() - _orderSystem->GetStarsAmount();
    return {
        .title = Localization::Get("UI_ORDER_BOOSTER_FILL_VAULT_TITLE"),
        .info = Localization::Get("UI_ORDER_BOOSTER_FILL_VAULT_INFO"),
        .costAmount = booster->Cost(),
        .previewModels = {Preview(STAR_RATING_ICON_NAME, NumberUtils::ToReadableValueDelta(room), VaultIcon)},
    };
}

PurchaseConfirmationData OrdersPurchaseConfirmationDataUIService::GetConfirmationDataImproveCapacity() const {
    // The gain over the present capacity, not the new total: going from 500 to 800 gives 300. It
    // has a meaning only while there is a next capacity, which BuyCapacity checks before it asks
    // for this data.
    const int extra = _orderSystem->GetNextExpandCapacity() - _orderSystem->GetStarCapacity();
    const std::string gain =
        Localization::GetFormatted("UI_STARS_CAPACITY_SHORT_FORMAT", NumberUtils::ToReadableValueDelta(extra));
    // The currency comes from the order system along with the cost, and both must describe the
    // same expansion step, so they are read together.
    return {
        .title = Localization::Get("UI_ORDER_IMPROVE_CAPACITY_TITLE"),
        .info = Localization::Get("UI_ORDER_IMPROVE_CAPACITY_INFO"),
        .costResource = ResourceUtils::ToResource(_orderSystem->GetExpandStarCapacityResource()),
        .costAmount = static_cast<double>(_orderSystem->GetExpandStarCapacityCost()),
        .previewModels = {Preview(STAR_RATING_ICON_NAME, gain, VaultIcon)},
    };
}

PurchaseConfirmationData
OrdersPurchaseConfirmationDataUIService::GetConfirmationDataCompleteOrder(const std::string& slotId) const {
    // The gems are worked out for this one slot when the menu is prepared. The preview has a fixed
    // text, as there is no amount to gain.
    return {
        .title = Localization::Get("UI_ORDER_COMPLETE_CONFIRMATION_TITLE"),
        .info = Localization::Get("UI_ORDER_COMPLETE_CONFIRMATION_INFO"),
        .costAmount = static_cast<double>(_orderUseCases->GetGemsToFinishOrder(slotId)),
        .previewModels = {Preview(ClockIcon, Localization::Get("UI_ORDER_COMPLETE"), SkipIcon)},
    };
}

PurchaseConfirmationData OrdersPurchaseConfirmationDataUIService::GetConfirmationDataSpeedUpTime(int cost) const {
    // The cast has to stay: initialization in braces does not allow an int variable to be narrowed
    // to double implicitly.
    return {
        .title = Localization::Get("UI_SPEED_TIME_CONFIRMATION_TITLE"),
        .info = Localization::Get("UI_SPEED_TIME_CONFIRMATION_INFO"),
        .costAmount = static_cast<double>(cost),
        .previewModels = {Preview(ClockIcon, Localization::Get("UI_SPEED_TIME_CONFIRMATION_PREVIEW_TITLE"), SkipIcon)},
    };
}

Ref<IPurchasePreviewWidgetUIModel>
OrdersPurchaseConfirmationDataUIService::Preview(const std::string& titleIcon, const std::string& title,
                                                 const std::string& previewIcon) const {
    // The title is shown as given, so callers pass text that is already localized or formatted,
    // while the two icons are names still to be resolved.
    return New<CommonPurchasePreviewWidgetUIModel>(_assetProvider->ProvideResourceByName(titleIcon), title,
                                                   _assetProvider->ProvideResourceByName(previewIcon));
}

} // namespace game
