/*
 * Describes a gacha item by its type, icons and texts, which the preview writes and the widget
 * reads.
 */
#pragma once

#include "game/features/rewards/spins/ui/GachaItemWidgetUIModel.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestGachaItemWidgetUIModel : public IGachaItemWidgetUIModel {
public:
    SaleItemType ItemType() const override { return itemType; }
    List<Ref<Sprite>> PreviewIcons() const override { return previewIcons; }
    Ref<Sprite> TitleIcon() const override { return titleIcon; }
    std::string Title() const override { return title; }
    std::string Info() const override { return info; }

    // Starts as none, so the preview has to choose a type; doing so doesn't fill the icons or
    // texts.
    SaleItemType itemType = SaleItemType::none;
    List<Ref<Sprite>> previewIcons;
    Ref<Sprite> titleIcon;
    std::string title;
    std::string info;
};

} // namespace game
