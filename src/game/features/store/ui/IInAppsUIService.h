#pragma once

#include "game/Game.h"

namespace game {

class InAppStaticModel;

/// The prices of the store's packs, as every screen shows them.
class IInAppsUIService : public virtual Object {
public:
    /// The store's text; without one, the pack's own price as "5$", or "-".
    virtual std::string GetInAppPrice(const std::string& inAppId) const = 0;
    virtual float GetInAppPriceValue(const std::string& inAppId) const = 0;
    virtual Ref<InAppStaticModel> GetInApp(const std::string& inAppId) const = 0;
    virtual std::string GetInAppCurrencyCode(const std::string& inAppId) const = 0;
    /// `discount` is the share that was taken off.
    virtual std::string GetOriginalInAppPriceWithDiscount(const std::string& inAppId, float discount) const = 0;
};

} // namespace game
