#pragma once

#include "game/base/server/calls/CallWithPrizes.h"
#include "game/features/store/OfferTakingResult.h"
#include "platform/kits/StoreKit.h"

namespace game {

class CallFactory;
class IAnalyticsProvider;
class IGameStaticModel;
class InAppStaticModel;
class ServerTimeController;
class UserModel;

/// Exchanges a receipt for its pack.
class CallInApp : public CallWithPrizes {
public:
    static void Describe(Type<CallInApp>& type);

    CallInApp() : CallWithPrizes("Buy/InApp", Session::WhenSent, FillsPlayerAndDynamicData) {}

    /// Also sends what the receipt's payload says of the purchase.
    void SetReceipt(const platform::Receipt& receipt);

    bool noSales = false;
};

/// Takes offers, one at a time: has the store charge for a pack, and the server grant it. It changes nothing of the
/// park. Whoever adds the park's share then finishes the order; until then its receipt can be redeemed again.
class InAppSystem : public virtual Object {
public:
    // The names in a receipt's payload.
    static constexpr const char* InAppKey = "inApp";
    static constexpr const char* SaleKey = "sale";
    static constexpr const char* ContextKey = "purchaseContext";
    static constexpr const char* TimeKey = "paidAt";

    static void Describe(Type<InAppSystem>& type);

    std::optional<platform::StorePrice> FindPrice(const InAppStaticModel& inApp) const;

    /// A pack that is paid for and was never delivered is not charged again. `saleId` names a sale of the server's.
    void Take(const Ref<InAppStaticModel>& inApp, const std::string& context, const std::string& saleId,
              const OfferAction& onEnded);
    bool IsTaking() const { return _payment.has_value(); }

    /// Answers whether the park holds what an order has bought. Its receipt then only waits for a save.
    Callback<bool(const std::string& order)> isDelivered;

    /// The store has charged for a pack, but so late that its taking had already failed. Its receipt is unfinished.
    Event<> paidLate;

    List<platform::Receipt> UnfinishedReceipts() const;
    void Redeem(const platform::Receipt& receipt, const OfferAction& onEnded);
    void Finish(const std::string& order);
    int PaidAt(const platform::Receipt& receipt) const;

private:
    Routine Pay(Ref<InAppStaticModel> inApp, Map<std::string, std::string> payload, OfferAction onEnded);
    void ReportPayment(const InAppStaticModel& inApp, const platform::Receipt& receipt);

    Inject<IGameStaticModel> _staticModel;
    Inject<UserModel> _userModel;
    Inject<CallFactory> _callFactory;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<ServerTimeController> _serverTime;

    std::optional<Errand> _payment;
};

} // namespace game
