/*
 * Declares the popups that offer boosters for a video. The base holds the booster type and its
 * static model, fills the widgets they share and dismisses the booster on close. Its two
 * subclasses supply their own click handling, and one of them adds a premium purchase with
 * separate success and failure paths.
 */
#pragma once

#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/videos/ui/WatchVideoPopup.h"

namespace game {

class BoostersSystem;
class GalvoraInGameAdapter;
class GalvoraInGameStaticModel;
class IVideoService;
class IVipCampaignUIService;
class MarketGameStaticModel;
class SaveSystem;

/// Presents a booster from its record. Closing it dismisses the booster.
class BoosterVideoPopup : public WatchVideoPopup {
public:
    static void Describe(Type<BoosterVideoPopup>& type);

protected:
    std::string PopupAnalyticSource() const override { return "Booster"; }
    void OnClosePopupActions() override;
    // Protected, so outside callers go through a subclass, which picks the type and the moment.
    void Present(BoosterType type);

    Inject<BoostersSystem> _boostersSystem;
    BoosterType _boosterType = BoosterType::None;
    // Belongs to the type passed to the last Present; empty before that.
    Ref<BoosterStaticModel> _boosterStaticModel;

private:
    Ref<Label> _titleLabel;
    Ref<Label> _descriptionLabel;
    Ref<Image> _icon;
    Ref<Image> _bonusIcon;
};

/// A bus of visitors, faster rides or faster entrances, for a video. Some buses cost gems instead.
class WatchVideoForBoosterPopup : public BoosterVideoPopup {
public:
    static void Describe(Type<WatchVideoForBoosterPopup>& type);

    void SetBoosterType(BoosterType type);
    void Refresh() override;

protected:
    void OnWatchVideoButtonClickedEvent() override;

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

/// More time of doubled income, for a video.
class WatchX2VideoPopup : public BoosterVideoPopup {
public:
    static void Describe(Type<WatchX2VideoPopup>& type);

protected:
    void PreShow() override;
    // Deliberately empty: this popup leaves the piggy bank elements as they are.
    void RefreshPiggyBank(const PiggyBankUIElements& elements) override {}
    void OnWatchVideoButtonClickedEvent() override;
    void ClaimVideoReward() override;
    // A failed reward takes the same path as closing, so the booster is dismissed rather than left
    // held.
    void FailVideoReward() override { OnClosePopupActions(); }

private:
    Inject<SaveSystem> _saveSystem;
    Inject<IVideoService> _videoService;
    Inject<IVipCampaignUIService> _vipCampaignUIService;
    Ref<Label> _amountTimeLabel;
};

} // namespace game
