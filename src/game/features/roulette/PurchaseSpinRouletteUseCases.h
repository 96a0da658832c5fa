#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class GemSpendingService;
class IRouletteSystem;
class IVideoService;
class SpendPremiumResourceAdapter;

/// A rewarded video, a premium video or gems.
enum class eRoulettePurchaseType { Ad, Super_Ad, Gems };
ENUM_NAMES(eRoulettePurchaseType, Ad, Super_Ad, Gems);

/// The ways to pay as the tables name them.
struct RoulettePurchaseUtils {
    static std::string ToStaticId(eRoulettePurchaseType kind) { return ToLower(EnumName(kind)); }
    static eRoulettePurchaseType ToPurchaseType(const std::string& text) {
        return ParseEnum<eRoulettePurchaseType>(text, Case::Blind).value_or(eRoulettePurchaseType::Ad);
    }
};

/// Takes the payment for a spin, and launches it.
class PurchaseSpinRouletteUseCases : public virtual Object {
public:
    static void Describe(Type<PurchaseSpinRouletteUseCases>& type);

    bool CanPurchase() const;
    void Purchase(eRoulettePurchaseType kind);
    /// Launches a spin that was paid for and failed.
    void RetryPaidSpin();

private:
    void PayWithGems();
    void OnPaymentEnded(bool isPaid);

    Inject<IRouletteSystem> _rouletteSystem;
    Inject<IVideoService> _videoService;
    Inject<GemSpendingService> _gemSpending;
    Inject<SpendPremiumResourceAdapter> _spendAdapter;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
