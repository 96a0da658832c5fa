#pragma once

#include "game/features/store/ui/InAppMarketMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class EpicResearchView;
class GalvoraButton;
class GeneralManagerController;
class IAssetProvider;
class IInAppsUIService;
class MarketSystem;
class NoAdsQualitySealComboController;
class OfferPriceView;
class PermanentPurchaseService;
class PremiumResearchSystem;
class QualitySealController;
class TimedOfferController;

/// The base of a menu that sells an island's permanent upgrade. While its timed offer runs it counts down, and calls
/// the price a half of the old one.
class TimedOfferMenu : public InAppMarketMenu {
public:
    static void Describe(Type<TimedOfferMenu>& type);

    void Refresh() override;
    bool HideCameraOnShow() const override { return false; }

protected:
    virtual const TimedOfferController& Offer() const = 0;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void OnPurchaseSuccess(const OfferTakingResult& result) override;
    /// Shows the current island's seal.
    void ShowSeal(EpicResearchView& view) const;

    Inject<MarketSystem> _marketSystem;

private:
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<PermanentPurchaseService> _purchaseService;
    Ref<GalvoraButton> _buyButton;
    Ref<OfferPriceView> _priceView;
    Ref<Node> _limitOffer;
    Ref<Label> _limitOfferTimer;
};

/// No-ads together with the seal. It closes when that offer ends.
class NoadsQualitySealMenu : public TimedOfferMenu {
public:
    static void Describe(Type<NoadsQualitySealMenu>& type);

    void Refresh() override;

private:
    const TimedOfferController& Offer() const override;
    void InitializeInternal() override;

    Inject<NoAdsQualitySealComboController> _comboController;
    Ref<EpicResearchView> _epicResearchView;
};

/// The seal alone, in its island's colours.
class QualitySealMenu : public TimedOfferMenu {
public:
    struct QualitySealTheme {
        static void Describe(Type<QualitySealTheme>& type);

        std::string descriptionKey;
        Ref<Node> background;
        bool isPremanent = true;
    };

    static void Describe(Type<QualitySealMenu>& type);

    void Refresh() override;

private:
    const TimedOfferController& Offer() const override;
    void InitializeInternal() override;

    Inject<QualitySealController> _qualitySealController;
    Ref<EpicResearchView> _epicResearchView;
    Ref<Label> _descriptionLabel;
    Ref<Node> _permanentLabel;
    Map<std::string, QualitySealTheme> _themes; ///< By island; that of "main" serves all others.
};

/// The general manager of an event's island.
class GeneralManagerMenu : public TimedOfferMenu {
public:
    static void Describe(Type<GeneralManagerMenu>& type);

    void Refresh() override;

private:
    const TimedOfferController& Offer() const override;
    void InitializeInternal() override;

    Inject<GeneralManagerController> _generalManagerController;
    Inject<IAssetProvider> _assetProvider;
    Ref<Image> _picture;
    Ref<Label> _title;
    Ref<Label> _hoursLabel;
    Ref<Node> _unlimitedLabel;
    Ref<Node> _buyArea;
    Ref<Node> _obtainedArea;
};

} // namespace game
