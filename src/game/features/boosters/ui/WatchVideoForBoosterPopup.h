#pragma once

#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/boosters/ui/BoosterVideoPopup.h"

namespace game {

class GalvoraInGameAdapter;
class GalvoraInGameStaticModel;
class MarketGameStaticModel;

/// A bus of visitors, faster rides or faster entrances, for a video. Some buses cost gems instead.
class WatchVideoForBoosterPopup : public BoosterVideoPopup {
public:
    static void Describe(Type<WatchVideoForBoosterPopup>& type);

    void SetBoosterType(BoosterType type);
    void Refresh() override;

protected:
    void OnWatchVideoButtonClickedEvent() override;
    /// Only a video fills it.
    void RefreshPiggyBank(const PiggyBankUIElements& elements) override;

private:
    std::string BonusDescription() const;
    void OnPremiumPurchaseButtonClicked();
    void Purchase();
    void OnPurchased();
    void OnPurchaseFailed();

    Inject<MarketGameStaticModel> _marketStaticModel;
    Inject<GalvoraInGameAdapter> _inGameAdapter;
    Ref<Label> _bonusDescriptionLabel;
    Ref<Node> _premiumPurchaseButton;
    Ref<Label> _premiumPriceLabel;
    Ref<GalvoraInGameStaticModel> _ingameStaticModel;
};

} // namespace game
