/*
 * Fills a widget's title, icons and info from its model, and picks the template for each model in
 * a pool. Templates are matched by the enum name of their item type.
 */
#include "game/features/rewards/spins/ui/GachaItemWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(GachaItemWidget) {
    FIELDS(_itemType);
    OPTIONAL_FIELDS(_titleImage, _titleLabel, _previewImages, _infoLabel);
}

REGISTER(TimeWarpGachaItemWidget);
REGISTER(GachaItemWidgetPool);

void GachaItemWidget::RefreshInternal() {
    if (_titleImage) {
        _titleImage->SetSprite(_model->TitleIcon());
    }
    const List<Ref<Sprite>> icons = _model->PreviewIcons();
    // The layout fixes the number of images. With three images and one icon, the first shows it
    // and the other two are hidden and lose their sprite; icons beyond the last image are dropped.
    for (int index = 0; index < _previewImages.Count(); ++index) {
        _previewImages[index]->GetNode().SetActive(icons.HasIndex(index));
        _previewImages[index]->SetSprite(icons.HasIndex(index) ? icons[index] : nullptr);
    }
    if (_titleLabel) {
        _titleLabel->SetText(TitleText());
    }
    if (_infoLabel) {
        _infoLabel->SetText(_model->Info());
    }
}

std::string GachaItemWidgetPool::GetSceneObjectType(const Ref<IGachaItemWidgetUIModel>& model) const {
    const std::string kind = EnumName(model->ItemType());
    const bool hasTemplate = _templates.Any(
        [&](const Ref<Node>& node) { return node->GetComponent<GachaItemWidget>()->SceneObjectType() == kind; });
    return hasTemplate ? kind : EnumName(SaleItemType::none);
}

} // namespace game
