#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraUISystem;
class IAssetProvider;
class MarketButton;
class MarketSystem;
class NoAdsItemsService;
class NoAdsSaleController;
class PremiumResearchSystem;

/// A chip of the HUD that shows whether a permanent boost is owned, and leads to its offer while it is not.
class PermanentBoostWidget : public BaseWidget {
public:
    static void Describe(Type<PermanentBoostWidget>& type);

    /// Sets the icon.
    void Refresh();

protected:
    enum class eState { BUY, BUY_WITH_TIMER, BOUGHT };

    /// The research whose icon it shows; without one, the icon stays as it is laid out.
    virtual std::string ResearchId() const = 0;
    virtual bool BoostUnlocked() const { return false; }
    virtual void OnButtonClicked() = 0;

    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override { ShowState(BoostUnlocked() ? eState::BOUGHT : eState::BUY); }
    void ShowState(eState state);

    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketSystem> _marketSystem;

private:
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<IAssetProvider> _assetProvider;
    Ref<Image> _icon;
    Ref<Node> _buyState;
    Ref<Node> _boughtState;
    Ref<Node> _buyWithTimerState;
    Ref<MarketButton> _button;
};

class ManagerPermanentBoostWidget : public PermanentBoostWidget {
    std::string ResearchId() const override;
    bool BoostUnlocked() const override;
    void OnButtonClicked() override;
};

class QualitySealPermanentBoostWidget : public PermanentBoostWidget {
    std::string ResearchId() const override;
    bool BoostUnlocked() const override;
    void OnButtonClicked() override;
};

/// Shows once the player has seen enough videos, and counts a no-ads item down.
class NoAdsPermanentBoostWidget : public PermanentBoostWidget {
public:
    static void Describe(Type<NoAdsPermanentBoostWidget>& type);

private:
    std::string ResearchId() const override { return {}; }
    void OnButtonClicked() override;
    void TickInternal(float deltaTime) override;

    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<NoAdsItemsService> _noAdsItemsService;
    Ref<Label> _timerLabel;
};

} // namespace game
