#pragma once

#include "game/base/data/store/InGameStaticModel.h"
#include "game/base/server/calls/CallInGame.h"

namespace game {

class CallFactory;
class IAnalyticsProvider;

enum class PURCHASE_RESULT { ERROR, IN_PROCESS, SUCCESS, CANCEL };

/// Buys articles for gems from the server, one at a time. It changes no balance of the park.
class IInGameSystem : public IInitializable {
public:
    using OnPurchase = Action<PURCHASE_RESULT>;

    /// The article of the current or the last purchase.
    virtual Ref<InGameStaticModel> InGame() const = 0;
    virtual PURCHASE_RESULT LastPurchaseResult() const = 0;

    /// While another purchase is under way this does nothing, and never calls back.
    virtual void Purchase(Ref<InGameStaticModel> inGame, const std::string& context,
                          OnPurchase purchaseFinishedAction) = 0;
};

/// Sends the purchase, and reports what it has spent and gained to the analytics.
class InGameSystem : public IInGameSystem {
public:
    /// Hears the finished call, whether it has succeeded or not.
    using OnInGamePurchaseEnds = Action<Ref<CallInGame>>;

    static void Describe(Type<InGameSystem>& type);

    void Initialize() override { _lastPurchaseResult = PURCHASE_RESULT::SUCCESS; }

    Ref<InGameStaticModel> InGame() const override { return _inGame; }
    PURCHASE_RESULT LastPurchaseResult() const override { return _lastPurchaseResult; }

    void Purchase(Ref<InGameStaticModel> inGame, const std::string& context,
                  OnPurchase purchaseFinishedAction) override;
    /// The same for a caller that wants the prizes or the error code.
    void PurchaseWithReply(Ref<InGameStaticModel> inGame, const std::string& context,
                           OnInGamePurchaseEnds onPurchaseEnds);

private:
    struct Buyer {
        OnPurchase purchaseFinishedAction;
        OnInGamePurchaseEnds onPurchaseEnds;
    };

    void Start(Ref<InGameStaticModel> inGame, const std::string& context, const Buyer& buyer);
    void Finish(PURCHASE_RESULT result, const Ref<CallInGame>& call, const Buyer& buyer);
    void SendAnalytics() const;

    Inject<CallFactory> _callFactory;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Ref<InGameStaticModel> _inGame;
    std::string _context;
    PURCHASE_RESULT _lastPurchaseResult = PURCHASE_RESULT::ERROR;
};

} // namespace game
