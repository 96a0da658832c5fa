#pragma once

#include "engine/tween/Tween.h"
#include "game/features/shop/ui/ShopButtonsToggleDetection.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class ScrollRect;
} // namespace engine

namespace game {

/// Scrolls the page to a section.
class ShopMenuNavigation : public BaseWidget {
public:
    static void Describe(Type<ShopMenuNavigation>& type);

    void SetData(const ShopSections& sectionWidgets);

    /// Answers the section that it goes to.
    eShopSection TabToTopSection();
    void TabToSection(eShopSection shopSection);

private:
    void TabTo(const ShopSectionWidget& section);

    Ref<ScrollRect> _scrollRect;
    Ref<ShopButtonsToggleDetection> _buttonsToggleDetection;
    Sequence _scrollSequence;
    ShopSections _sectionWidgets;
};

} // namespace game
