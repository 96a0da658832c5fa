/*
 * Fills a ride's card in two parts. ShowInternal sets what identifies the ride, along with its
 * level and rating, while Refresh sets the production, income and capacity from Model(). A ride
 * must therefore have been shown before Refresh or a tap on the card.
 */
#include "game/park/ui/office/OfficeManagerStatsProductOverview.h"

#include "engine/core/locale/Format.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/ShopRatingSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/statistics/ParkFigures.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(OfficeManagerStatsProductOverview) {
    INJECT(_assetProvider, _marketSystem, _uiSystem, _navigationSystem);
    FIELDS(_nameLabel, _productLabel, _icon, _moneyIcons, _levelLabel, _valueLabel, _incomeLabel, _capacityLabel,
           _ratingLabel, _ratingSlider, _bestMarker, _worstMarker, _button);
}

void OfficeManagerStatsProductOverview::ShowInternal(const Ref<GeneratorModelBase>& ride) {
    // Kept so that OfficeManagerStatsProductsList can find this card again when it next shows the
    // same ride.
    _rideId = ride->id;
    _nameLabel->SetKey("SHOPS:" + ride->NameKey());
    _productLabel->SetKey("PRODUCTS:" + ride->TierNameKey());
    _icon->SetSprite(_assetProvider->ProvideResourceByName(ride->TierIconName()));
    for (const Ref<Image>& icon : _moneyIcons) {
        icon->SetSprite(_uiSystem->GetCurrentMoneySprite());
    }
    _levelLabel->SetText(std::to_string(ride->Level()));

    const float rating = _marketSystem->ShopRatingSystem()->CalculateRating(ride);
    // One decimal place, so 4.26 reads 4.3. The slider below gets the rating itself, unlike the
    // one in OfficeManagerTab, which gets it divided by the greatest number of stars.
    _ratingLabel->SetText(Format("{0:N1}", rating));
    _ratingSlider->SetValue(rating);
}

void OfficeManagerStatsProductOverview::Refresh() {
    const GeneratorModelBase& ride = *Model();
    _valueLabel->SetText(ToShortUnitWithUnits(ride.GetCurrentProduction()));
    // PerMinute works on finished text, so the number is shortened first.
    _incomeLabel->SetText(ParkFigures::PerMinute(ToShortUnitWithUnits(ride.TotalProductionPerMinute())));
    _capacityLabel->SetText(ParkFigures::PerMinute(ToShortUnitWithUnits(ride.ClientsPerMinute())));
}

void OfficeManagerStatsProductOverview::ShowMarkers(bool isBest, bool isWorst) {
    // Both markers are set on each call, so a mark left from an earlier showing goes away.
    _bestMarker->SetActive(isBest);
    _worstMarker->SetActive(isWorst);
}

void OfficeManagerStatsProductOverview::SubscribeToEventsInternal() {
    _button->onClick.Add({this, &OfficeManagerStatsProductOverview::OnButtonClicked});
}

void OfficeManagerStatsProductOverview::UnSubscribeToEventsInternal() {
    // Takes the same object and method as the Add above, which is how the handler to remove is
    // identified.
    _button->onClick.Remove({this, &OfficeManagerStatsProductOverview::OnButtonClicked});
}

void OfficeManagerStatsProductOverview::OnButtonClicked() {
    // The ride is looked up by its template id here, not by the id kept in _rideId.
    _navigationSystem->NavigateToQuestObjective(GENERATOR_NAVIGATION, Model()->TemplateId(), {});
}

} // namespace game
