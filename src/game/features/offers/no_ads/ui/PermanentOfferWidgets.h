// The HUD's buttons for what is bought once and for good.
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraUISystem;
class GeneralManagerController;
class IAssetProvider;
class MarketButton;
class MarketSystem;
class NoAdsItemsService;
class NoAdsQualitySealComboController;
class NoAdsSaleController;
class PremiumResearchSystem;
class QualitySealController;

/// The base of an offer's button, which counts down while the offer is timed.
class TimedOfferButtonWidget : public BaseWidget {
public:
    static void Describe(Type<TimedOfferButtonWidget>& type);

    virtual void Refresh();

protected:
    /// Nothing while no timed offer runs.
    virtual std::optional<int> SecondsLeft() const = 0;
    virtual void OnButtonClicked() = 0;

    Inject<GalvoraUISystem> _uiSystem;

private:
    void SubscribeToEventsInternal() override;

    Ref<MarketButton> _marketButton;
    List<Ref<Node>> _toActivateWhenTimed;
    Ref<Label> _timerLabel;
};

class NoAdsMainMenuWidget : public TimedOfferButtonWidget {
public:
    static void Describe(Type<NoAdsMainMenuWidget>& type);

private:
    std::optional<int> SecondsLeft() const override;
    void OnButtonClicked() override;

    Inject<NoAdsSaleController> _noAdsSaleController;
};

class NoAdsQualitySealComboMainMenuWidget : public TimedOfferButtonWidget {
public:
    static void Describe(Type<NoAdsQualitySealComboMainMenuWidget>& type);

private:
    std::optional<int> SecondsLeft() const override;
    void OnButtonClicked() override;

    Inject<NoAdsQualitySealComboController> _comboController;
};

class GeneralManagerMainMenuWidget : public TimedOfferButtonWidget {
public:
    static void Describe(Type<GeneralManagerMainMenuWidget>& type);

    void Refresh() override;

private:
    std::optional<int> SecondsLeft() const override;
    void OnButtonClicked() override;

    Inject<GeneralManagerController> _generalManagerController;
    Ref<Image> _icon;
};

class QualitySealMainMenuWidget : public TimedOfferButtonWidget {
public:
    static void Describe(Type<QualitySealMainMenuWidget>& type);

    void Refresh() override;

private:
    std::optional<int> SecondsLeft() const override;
    void OnButtonClicked() override;

    Inject<QualitySealController> _qualitySealController;
    Inject<MarketSystem> _marketSystem;
    Ref<Node> _icon;
    Ref<Node> _eventIcon;
};

/// Says whether ads are off: for good, for a while, or not at all.
class NoAdsManagerWidget : public BaseWidget {
public:
    static void Describe(Type<NoAdsManagerWidget>& type);

    void Refresh();

private:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override { Refresh(); }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<NoAdsItemsService> _noAdsItemsService;
    Ref<MarketButton> _disabledButton;
    Ref<MarketButton> _temporaryButton;
    Ref<MarketButton> _permanentButton;
    List<Ref<Label>> _timerLabels;
};

/// Leads to where no-ads is sold: the shop while temporary packs are, and otherwise its own menu.
void ShowNoAdsOffer(GalvoraUISystem& ui);

} // namespace game
