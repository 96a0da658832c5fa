#pragma once

#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class ScrollRect;
} // namespace engine

namespace game {

class ShopTabToggleButton;

/// Lights the tab of the section that stands at the top of the page.
class ShopButtonsToggleDetection : public BaseWidget {
public:
    void SetData(const ShopSections& sectionWidgets, ScrollRect& scrollRect);
    /// A section without a tab changes nothing.
    void LightTabOf(const ShopSectionWidget& section);

    bool MustStopSearching = false; ///< While the page scrolls to a tab that the player has chosen.

protected:
    void InitializeInternal() override;
    void TickInternal(float deltaTime) override;

private:
    bool IsAtTop(const ShopSectionWidget& section) const;
    /// Negative once its top edge has scrolled out of view.
    float DistanceToTop(const ShopSectionWidget& section) const;
    Ref<ShopTabToggleButton> ButtonOf(const ShopSectionWidget& section) const;
    void OnTabButtonSelected(ShopTabToggleButton& selected);

    List<Ref<ShopTabToggleButton>> _buttons;
    ShopSections _selectableSectionWidgets;
    Ref<ScrollRect> _scrollRect;
};

} // namespace game
