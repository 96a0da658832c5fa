#pragma once

#include "game/features/store/OfferTakingResult.h"

namespace game {

class InAppStaticModel;

/// The one way in which a screen sells a pack of the store: it waits behind the popup, has the player pay and the
/// server grant, and adds what the park keeps itself.
class IGalvoraInAppPurchaseAdapter : public virtual Object {
public:
    virtual bool IsPurchasing() const = 0;

    /// The first text of `context` names the screen. One callback runs, once the waiting popup has gone; `onSuccess`
    /// finds the park refreshed, and comes before the pack's currencies and local prizes are added. Without a pack, or
    /// while another is being paid, nothing happens and none runs.
    virtual void Purchase(const std::string& inAppId, const List<std::string>& context, const Action<>& onError,
                          const OfferAction& onSuccess, const Action<>& onCancel = {}) = 0;
    virtual void Purchase(const Ref<InAppStaticModel>& staticModel, const List<std::string>& context,
                          const Action<>& onError, const OfferAction& onSuccess, const Action<>& onCancel = {}) = 0;

    /// Delivers the packs that were paid for in an earlier run and never arrived, and answers their prizes.
    virtual void RecoverPurchases(const Action<const GachaPrizes&>& onRecovered) = 0;
};

/// A pack that was paid for in an earlier run has now been granted. Whoever does more in `onSuccess` than to show
/// something does it here too.
struct InAppRecoveredEvent {
    std::string inAppId;
    std::string context; ///< The screen that sold it.
    std::string saleId;  ///< Of a sale of the server's.
    int paidAt = 0;      ///< The sale that was on then is the one that it ends.
};

/// Binds the park's purchases in the store.
struct GalvoraInAppInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
