/*
 * Answers price questions about packs by their id. Each answer looks the pack up in the static
 * model and asks InAppSystem for the store's price; where that is absent or zero, the amount comes
 * from the pack's `pseudoprice`. The original price before a discount is worked out backwards from
 * the resulting amount.
 */
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/format/CurrencyConversor.h"
#include "game/features/store/InAppSystem.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/ui/UIServices.h"

namespace game {

/// Asks the store, and falls back on the game's own data.
class InAppsUIService : public IInAppsUIService {
public:
    static void Describe(Type<InAppsUIService>& type);

    std::string GetInAppPrice(const std::string& inAppId) const override;
    float GetInAppPriceValue(const std::string& inAppId) const override;
    Ref<InAppStaticModel> GetInApp(const std::string& inAppId) const override {
        return _staticModel->GetInApp(inAppId);
    }
    std::string GetInAppCurrencyCode(const std::string& inAppId) const override;
    std::string GetOriginalInAppPriceWithDiscount(const std::string& inAppId, float discount) const override;

private:
    std::optional<platform::StorePrice> FindPrice(const std::string& inAppId) const;
    int ReferencePrice(const std::string& inAppId) const;

    Inject<IGameStaticModel> _staticModel;
    Inject<InAppSystem> _inAppSystem;
};

BIND_UI_SERVICE(IInAppsUIService, InAppsUIService);

DESCRIBE(InAppsUIService) {
    INJECT(_staticModel, _inAppSystem);
}

std::string InAppsUIService::GetInAppPrice(const std::string& inAppId) const {
    const std::optional<platform::StorePrice> price = FindPrice(inAppId);
    // A store price with a value of 0 counts as not known, so its text is not shown.
    if (price && price->priceValue != 0) {
        return price->price;
    }
    const int dollars = ReferencePrice(inAppId);
    // A pseudoprice of 5 gives "5$". The dash appears only when the store has no entry and the
    // pseudoprice is 0; an entry with value 0 then gives "0$".
    return price || dollars != 0 ? fmt::format("{}$", dollars) : "-";
}

float InAppsUIService::GetInAppPriceValue(const std::string& inAppId) const {
    const std::optional<platform::StorePrice> price = FindPrice(inAppId);
    // The same test as in GetInAppPrice, so that the number and the text come from the same
    // source.
    return price && price->priceValue != 0 ? price->priceValue : static_cast<float>(ReferencePrice(inAppId));
}

std::string InAppsUIService::GetInAppCurrencyCode(const std::string& inAppId) const {
    const std::optional<platform::StorePrice> price = FindPrice(inAppId);
    return price ? price->currencyCode : "USD";
}

std::string InAppsUIService::GetOriginalInAppPriceWithDiscount(const std::string& inAppId, float discount) const {
    // A share of 1 or more would make the divisor below zero or negative, so the current price is
    // returned as it is.
    if (discount >= 1) {
        return GetInAppPrice(inAppId);
    }
    // The current price is what remains after the discount: 8 at a discount of 0.2 gives 8 / 0.8 =
    // 10. A negative discount is raised to 0, which leaves the price unchanged.
    const float original = GetInAppPriceValue(inAppId) / (1 - std::max(discount, 0.0f));
    return CurrencyConversor::ToString(GetInAppCurrencyCode(inAppId), original, /*showDecimals=*/true);
}

std::optional<platform::StorePrice> InAppsUIService::FindPrice(const std::string& inAppId) const {
    const Ref<InAppStaticModel> inApp = GetInApp(inAppId);
    // An unknown id gives no price here and 0 in ReferencePrice, so callers need no check of their
    // own.
    return inApp ? _inAppSystem->FindPrice(*inApp) : std::nullopt;
}

int InAppsUIService::ReferencePrice(const std::string& inAppId) const {
    const Ref<InAppStaticModel> inApp = GetInApp(inAppId);
    return inApp ? inApp->pseudoprice : 0;
}

} // namespace game
