/*
 * Shows the bonuses of a premium ride as pooled widgets. A container keeps the premium model and
 * passes its bonus models to ShowWidgets, and each view draws its own bonus from _model. The shop
 * container inherits that flow and adds separators.
 */
#include "game/features/boosters/ui/BuffBonusViews.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

REGISTER(BuffBonusViewsContainerShop);

DESCRIBE(BuffBonusViewWidgetBase) {
    FIELDS(_buffIcons);
}

DESCRIBE(BuffBonusViewWidgetSale) {
    FIELDS(_descriptionLabel);
}

DESCRIBE(BuffBonusViewWidgetShop) {
    FIELDS(_separator);
}

REGISTER(BuffBonusViewsContainerSale);

void BuffBonusViewWidgetBase::RefreshInternal() {
    for (const Ref<Image>& icon : _buffIcons) {
        icon->SetSprite(_model->Icon());
    }
}

void BuffBonusViewWidgetSale::RefreshInternal() {
    BuffBonusViewWidgetBase::RefreshInternal();
    _descriptionLabel->SetText(_model->Description());
}

void BuffBonusViewWidgetShop::ShowSeparator(bool isShown) {
    _separator->SetActive(isShown);
}

void BuffBonusViewsContainerSale::SetData(const Ref<UIGeneratorPremiumModel>& generatorUIModel) {
    _generatorPremiumUIModel = generatorUIModel;
    Refresh();
}

void BuffBonusViewsContainerSale::Refresh() {
    // Empty before SetData and after disposal; Refresh then does nothing.
    if (_generatorPremiumUIModel) {
        ShowWidgets(_generatorPremiumUIModel->UIBuffBonusModels());
    }
}

void BuffBonusViewsContainerSale::DisposeInternal() {
    WidgetPool::DisposeInternal();
    _generatorPremiumUIModel = nullptr;
}

void BuffBonusViewsContainerShop::SpawnWidgetInternal(BuffBonusViewWidgetBase& view) {
    // The separator is off while the pool counts one widget and on from two. The reference cast
    // throws on a view of another kind, so this pool needs shop views.
    dynamic_cast<BuffBonusViewWidgetShop&>(view).ShowSeparator(Widgets().Count() > 1);
}

} // namespace game
