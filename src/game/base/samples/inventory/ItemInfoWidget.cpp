/*
 * Fills a panel with an item's id, type, categories and description key, and shows it until the
 * next press.
 */
#include "game/base/samples/inventory/ItemInfoWidget.h"

#include "engine/input/Input.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/items/Item.h"

namespace game::basic {

DESCRIBE(ItemInfoWidget) {
    FIELDS(nameLabel, typeLabel, categoriesLabel, descriptionLabel);
}

void ItemInfoWidget::Enable(const Ref<Item>& shown) {
    item = shown;
    GetNode().SetActive(true);
    nameLabel->SetText(item->Id());
    typeLabel->SetText(item->Type.ToString());
    categoriesLabel->SetText(
        Join(item->Categories.Select([](const ItemCategory& category) { return category.ToString(); }), ", "));
    descriptionLabel->SetText(item->DescriptionKey());
}

void ItemInfoWidget::OnUpdate() {
    if (Input::WasPressed()) {
        // Only the node is switched off; `item` keeps the last item until the next `Enable`.
        GetNode().SetActive(false);
    }
}

} // namespace game::basic
