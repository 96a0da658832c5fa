/*
 * Fills the tiles that show a sale's items. Both SetData overloads store their input and then call
 * the virtual SetDataInternal, where a subclass usually lets the base set the icon and then adds
 * its own texts through ShowTexts. The texts come from localization and from game tables looked up
 * by the item's id. Where a lookup is checked and finds nothing, the tile keeps its icon and skips
 * the rest.
 */
#include "game/features/offers/sales/ui/SaleItemWidgets.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/boosters/drafts/DraftBoosterStaticModel.h"
#include "game/features/boosters/ui/BuffBonusViews.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/EpicResearchView.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/features/offers/premium_rides/ui/UIGeneratorPremiumModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(SaleItemWidget) {
    INJECT(_assetProvider, _staticModel);
    FIELDS(_icon);
    OPTIONAL_FIELDS(_valueLabel, _nameLabel);
}

// Stores everything before SetDataInternal, because the overrides read these fields. The item must
// not be null, as its icon is read here.
void SaleItemWidget::SetData(const Ref<SaleItemStaticModel>& item, int quantity, const Ref<InAppStaticModel>& inApp) {
    _saleItemStaticModel = item;
    _inAppStaticModel = inApp;
    _quantity = quantity;
    _iconName = item->icon;
    SetDataInternal();
}

// Leaves the stored record alone, so it suits only tiles whose SetDataInternal reads no record,
// such as gems. The amount "12" gives 12, and text that is no number gives 0.
void SaleItemWidget::SetData(const std::string& amount, const std::string& iconName) {
    _quantity = ParseInt(amount).value_or(0);
    _iconName = iconName;
    SetDataInternal();
}

// Lets go of the records when the tile is put away. The quantity and icon name stay until the next
// SetData.
void SaleItemWidget::Flush() {
    _saleItemStaticModel = nullptr;
    _inAppStaticModel = nullptr;
}

void SaleItemWidget::SetDataInternal() {
    const Ref<Sprite> icon = _assetProvider->ProvideResourceByName(_iconName);
    // Tries the name as given, then under the illustrations folder: "chest" becomes
    // "Galvora/Illustrations/chest".
    _icon->SetSprite(icon ? icon : _assetProvider->ProvideResourceByName("Galvora/Illustrations/" + _iconName));
}

void SaleItemWidget::ShowTexts(const std::string& value, const std::string& name) {
    // Both labels are optional in the layout. An empty string still gets written, which clears the
    // text of an earlier item.
    if (_valueLabel) {
        _valueLabel->SetText(value);
    }
    if (_nameLabel) {
        _nameLabel->SetText(name);
    }
}

std::string SaleItemWidget::Times() const {
    return fmt::format("x{}", _quantity);
}

int SaleItemWidget::ItemSeconds() const {
    const Ref<GalvoraItemStaticModel> item = _staticModel->GetItem(_saleItemStaticModel->id);
    // An id without an item record counts as 0 seconds.
    return item ? item->timeAmount : 0;
}

// These tiles add no fields or injections to those of the base, so they are registered without a
// description of their own.
REGISTER(MoneyItemWidget);
REGISTER(NoAdsItemWidget);
REGISTER(GemsItemWidget);
REGISTER(BoosterItemWidget);
REGISTER(TimeWarpItemWidget);
REGISTER(SaleItemNoAdsWidget);
REGISTER(GalvoraBoosterItemWidget);

void GemsItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    ShowTexts(Times(), Localization::Get("gems", "RESOURCES"));
}

void BoosterItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    // An id that is not among the draft boosters leaves the labels unchanged.
    if (const Ref<DraftBoosterStaticModel> booster =
            _staticModel->draftBoostersConfig.GetOr(_saleItemStaticModel->id)) {
        const std::string duration = ToShortReadableTime(ItemSeconds(), /*maxTimeUnits=*/1);
        ShowTexts(Times(), Localization::GetFormatted("UI_SALE_ITEM_BOOSTER", booster->booster_multiplier, duration));
    }
}

void TimeWarpItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    const std::string duration = ToShortReadableTime(ItemSeconds(), /*maxTimeUnits=*/1);
    ShowTexts(Times(), Localization::Get("UI_SALE_ITEM_TIMEWARP") + " " + duration);
}

void SaleItemNoAdsWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    ShowTexts(Times(), Localization::Get("UI_STAT_DURATION") + " " + ToLongReadableTime(ItemSeconds()));
}

void GalvoraBoosterItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    const Ref<BoosterStaticModel> booster = _staticModel->boosters.GetOr(_saleItemStaticModel->id);
    if (!booster) {
        return;
    }
    // Replaces the icon that the base has just set with the booster's own.
    _icon->SetSprite(_assetProvider->ProvideResourceByName(booster->icon));
    const std::string range = fmt::format("{}~{}", booster->min_value, booster->max_value);
    const bool isBus = booster->type == BoosterType::Visitors;
    // Only a visitors booster shows its range, so 2 and 5 put "2~5" into its description. Other
    // types show just their title.
    ShowTexts(Times(), isBus ? Localization::GetFormatted(booster->bonus_description_key, range)
                             : Localization::Get(booster->title_key));
}

DESCRIBE(TitleAndDescSaleItemWidget) {
    FIELDS(_titleKey, _descKey);
}

void TitleAndDescSaleItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    // The quantity goes into the title, with its digits grouped, instead of the usual "x3". No
    // record is read, so the text overload of SetData works here too.
    ShowTexts(Localization::GetFormatted(_titleKey, Format("{0:N0}", _quantity)), Localization::Get(_descKey));
}

DESCRIBE(GeneratorManagersSaleItemWidget) {
    INJECT(_managersUIService);
}

void GeneratorManagersSaleItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    const std::string name = _managersUIService->GetManagerName(_saleItemStaticModel->id);
    // The quantity appears twice: as "x3" in the value, and as an argument of the name's format.
    ShowTexts(Times(), Localization::GetFormatted("UI_GENERATOR_MANAGER_SALE_ITEM_TITLE_FORMAT", _quantity, name));
}

DESCRIBE(ManagerItemWidget) {
    FIELDS(_background, _managersInfo);
}

void ManagerItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    const std::string& park = _saleItemStaticModel->park;
    // The value is left empty, as a manager has no count to show. The text key needs the park in
    // upper case, while the background map is searched with the park as written.
    ShowTexts({}, Localization::Get("UI_DIRECTOR_NAME_" + ToUpper(park)));
    if (const Ref<Sprite> background = _managersInfo.GetOr(park)) {
        _background->SetSprite(background);
    }
}

DESCRIBE(QualitySealItemWidget) {
    INJECT(_premiumResearchSystem);
    FIELDS(_epicResearchView);
}

void QualitySealItemWidget::SetDataInternal() {
    const std::string& park = _saleItemStaticModel->park;
    // The main park's research has no prefix. Any other park puts its name in front, so "moon"
    // gives "MOON_QUALITY_SEAL".
    const std::string researchId = park == "main" ? "QUALITY_SEAL" : ToUpper(park) + "_QUALITY_SEAL";
    // The research view draws the whole tile, so the base's icon and labels are not touched.
    _epicResearchView->RefreshData(_premiumResearchSystem->GetResearchStaticModel(researchId));
}

DESCRIBE(PremiumGeneratorItemWidget) {
    INJECT(_marketSystem);
    OPTIONAL_FIELDS(_buffBonusViews, _descriptionLabel);
}

void PremiumGeneratorItemWidget::Initialize() {
    if (_buffBonusViews) {
        _buffBonusViews->Initialize();
    }
}

void PremiumGeneratorItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    // The result is null when there is no such ride or it is not a premium one, and the tile then
    // shows just its icon.
    const auto ride = _marketSystem->FindController(_saleItemStaticModel->id).As<GeneratorControllerPremium>();
    if (!ride) {
        return;
    }
    ShowTexts({}, ride->UIModel()->Name());
    if (_descriptionLabel) {
        _descriptionLabel->SetText(ride->UIModel()->Description());
    }
    if (_buffBonusViews) {
        // The views need the ride's model before Refresh can draw its bonuses.
        _buffBonusViews->SetData(ride->UIModel());
        _buffBonusViews->Refresh();
    }
}

} // namespace game
