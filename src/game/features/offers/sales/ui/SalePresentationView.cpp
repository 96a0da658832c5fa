/*
 * Fills the screen of one sale from its static info, its pack and its items. Show writes the
 * title, the pictures and the background, then hands the items and the gacha view to their
 * widgets, and last decides on the sign for further content, which depends on both. Optional parts
 * are tested for null before use, so layouts without them work too, while the title and the items
 * container are used unchecked.
 */
#include "game/features/offers/sales/ui/SalePresentationView.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/ui/SaleItemsContainerWidget.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/rewards/spins/ui/GachaViewWidget.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/themes/MenuThemeController.h"

namespace game {

DESCRIBE(SalePresentationView) {
    INJECT(_assetProvider, _staticModel, _uiSystem);
    FIELDS(_titleLabel, _bannerFolder);
    PARTS(_saleItemsContainer);
    OPTIONAL_FIELDS(_gachaWidget, _moreContentSign, _bonusLabel, _banner, _icon, _themedBackground, _backgroundGradient,
                    _backgroundPattern, _bottomGradient);
}

void SalePresentationView::Show(const SaleInfoStaticModel& info, const Ref<InAppStaticModel>& inApp,
                                const SaleItems& items) {
    _titleLabel->SetText(Localization::Get(info.title_key));
    ShowSprite(_banner, _bannerFolder + info.illustration);
    ShowSprite(_icon, info.hud_icon);
    ShowBackground(info);
    if (_bonusLabel) {
        _bonusLabel->SetText(info.x_value);
    }

    _saleItemsContainer->SetData(items, inApp);
    if (_gachaWidget) {
        _gachaWidget->ShowIfSpun(_staticModel->GetGachaView(inApp->gacha));
    }
    if (_moreContentSign) {
        // The gacha counts as one more entry while its node is active, so this has to come after
        // the gacha widget got its view. With 4 items and a visible gacha, 1 + 4 = 5 exceeds
        // MAX_ITEMS and the sign shows; 4 items alone do not.
        const int gachas = _gachaWidget && _gachaWidget->GetNode().IsActiveSelf() ? 1 : 0;
        _moreContentSign->SetActive(gachas + items.Count() > MAX_ITEMS);
    }
}

void SalePresentationView::ShowBackground(const SaleInfoStaticModel& info) {
    ShowSprite(_backgroundGradient, info.background_gradient);
    ShowSprite(_backgroundPattern, info.background_pattern);
    // A colour text that does not parse leaves the gradient with its present colour.
    if (std::optional<Color> color = Color::Parse(info.gradient_color); color && _bottomGradient) {
        // Only the hue comes from the sale; the transparency set in the layout is kept.
        color->a = _bottomGradient->GetColor().a;
        _bottomGradient->SetColor(*color);
    }
    // The sale's colour number is one lower than the theme's value: popup_color 0 picks the theme
    // with value 1.
    const auto theme = static_cast<EMenuTheme>(info.popup_color + 1);
    if (const Ref<Sprite> sprite = _uiSystem->ThemeController().FindSetup(theme).backgroundImage;
        sprite && _themedBackground) {
        _themedBackground->SetSprite(sprite);
    }
}

/// What is not named, or not found, stays as it was laid out.
void SalePresentationView::ShowSprite(const Ref<Image>& image, const std::string& name) {
    if (!image || name.empty()) {
        return;
    }
    if (const Ref<Sprite> sprite = _assetProvider->ProvideResourceByName(name)) {
        image->SetSprite(sprite);
    }
}

} // namespace game
