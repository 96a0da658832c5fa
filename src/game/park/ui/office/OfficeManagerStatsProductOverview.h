/*
 * Declares the card that shows one built ride's figures and leads to the ride when tapped. The
 * list that owns the cards finds them by RideId and sets one of three marks on each, while the
 * base class holds the ride as its model.
 */
#pragma once

#include "game/ui/widgets/base/DisplayerBase.h"

namespace engine {
class Image;
class Label;
class Slider;
} // namespace engine

namespace game {

class GalvoraUISystem;
class GeneratorModelBase;
class IAssetProvider;
class MarketButton;
class MarketSystem;
class UINavigationSystem;

/// The card of a built ride in the office's figures. A tap on it leads to the ride.
class OfficeManagerStatsProductOverview : public DisplayerBase<GeneratorModelBase> {
public:
    // The kind of target handed to the navigation system. The ride's template id goes with it and
    // tells which one.
    static constexpr const char* GENERATOR_NAVIGATION = "GENERATOR";

    static void Describe(Type<OfficeManagerStatsProductOverview>& type);

    /// Empty until it has shown a ride.
    const std::string& RideId() const { return _rideId; }

    void Refresh() override;
    // This and the two calls below replace each other's mark, so a card is never best and worst at
    // once.
    void AsBestProduct() { ShowMarkers(true, false); }
    void AsWorstProduct() { ShowMarkers(false, true); }
    void AsNormalProduct() { ShowMarkers(false, false); }

protected:
    void ShowInternal(const Ref<GeneratorModelBase>& ride) override;
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;

private:
    void ShowMarkers(bool isBest, bool isWorst);
    void OnButtonClicked();

    Inject<IAssetProvider> _assetProvider;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<UINavigationSystem> _navigationSystem;

    Ref<Label> _nameLabel;
    Ref<Label> _productLabel;
    Ref<Image> _icon;
    // All of these get the same sprite, that of the money in current use.
    List<Ref<Image>> _moneyIcons;
    Ref<Label> _levelLabel;
    Ref<Label> _valueLabel;
    Ref<Label> _incomeLabel;
    Ref<Label> _capacityLabel;
    Ref<Label> _ratingLabel;
    Ref<Slider> _ratingSlider;
    Ref<Node> _bestMarker;
    Ref<Node> _worstMarker;
    Ref<MarketButton> _button;

    std::string _rideId;
};

} // namespace game
