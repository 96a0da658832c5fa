/*
 * Translates a few game events into the social kit's app events. SendEvent first asks the
 * settings, then lets Translate pick the matching report, and keeps any standard exception from
 * reaching the caller. Its result therefore does not tell whether a report went out.
 */
#include "game/base/services/analytics/FacebookAnalyticsProvider.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/analytics/AnalyticsSettings.h"
#include "platform/kits/SocialKit.h"

namespace game {

using platform::KitValues;
using platform::SocialKit;

namespace {

KitValues ItemParameters(const std::string& itemType, const std::string& itemId, const std::string& currency) {
    // Shared by purchases and checkouts so that both describe an item alike; the number of items
    // is fixed at 1.
    return {{"fb_num_items", 1}, {"fb_content_type", itemType}, {"fb_content_id", itemId}, {"fb_currency", currency}};
}

void Translate(const IEvent& event) {
    if (const auto* purchase = event.As<BusinessEvent>()) {
        SocialKit::LogPurchase(purchase->Price, purchase->Currency,
                               ItemParameters(purchase->ItemType, purchase->ItemId, purchase->Currency));
    } else if (event.As<CompleteRegistrationEvent>()) {
        SocialKit::LogAppEvent("fb_mobile_complete_registration");
    } else if (const auto* tutorial = event.As<TutorialCompletionEvent>()) {
        // A tutorial has no sum to report, so the value stays empty and success travels as 1 or 0
        // among the parameters.
        SocialKit::LogAppEvent("fb_mobile_tutorial_completion", std::nullopt,
                               {{"fb_success", tutorial->success ? 1 : 0}, {"fb_content_id", tutorial->tutorialId}});
    } else if (const auto* checkout = event.As<CheckoutInitiatedEvent>()) {
        KitValues parameters = ItemParameters(checkout->itemType, checkout->itemId, checkout->currency);
        parameters.Add("fb_payment_info_available", checkout->isPaymentInfoAvailable ? 1 : 0);
        SocialKit::LogAppEvent("fb_mobile_initiated_checkout", checkout->price, parameters);
    }
}

} // namespace

DESCRIBE(FacebookAnalyticsProvider) {
    INJECT(_settings);
}

bool FacebookAnalyticsProvider::SendEvent(const IEvent& event) {
    if (!_settings->AreAnalyticsEnabled()) {
        // Switched-off analytics count as accepted, even for a design event, which is refused
        // otherwise.
        return true;
    }
    try {
        Translate(event);
    } catch (const std::exception& error) {
        Debug::LogWarning(error.what()); // A lost report must never disturb a purchase.
    }
    return !event.As<DesignEvent>();
}

} // namespace game
