/*
 * Keeps one shop tab lit to match the page. The tabs are gathered first, then SetData pairs them
 * with the sections, and from then on each tick measures the sections against the viewport and
 * lights the tab of the nearest. A tab's own callback and LightTabOf lead to the same method, so
 * the lit state changes in one place.
 */
#include "game/features/shop/ui/ShopButtonsToggleDetection.h"

#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/ScrollRect.h"
#include "game/base/kernel/layout/UIExtensions.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/tabs/ShopTabToggleButton.h"

namespace game {

REGISTER(ShopButtonsToggleDetection);

void ShopButtonsToggleDetection::InitializeInternal() {
    _buttons = GetNode().GetComponentsInChildren<ShopTabToggleButton>(Inactive::Include);
    for (const Ref<ShopTabToggleButton>& button : _buttons) {
        button->Init(false,
                     Action<ShopTabToggleButton&>(this, &ShopButtonsToggleDetection::OnTabButtonSelected).Weakly());
    }
}

void ShopButtonsToggleDetection::SetData(const ShopSections& sectionWidgets, ScrollRect& scrollRect) {
    _scrollRect = scrollRect;
    // Sections without a tab are dropped here, which is why the tick may dereference ButtonOf
    // without a check. The tabs must have been gathered by then, or the list would end up empty.
    _selectableSectionWidgets =
        sectionWidgets.Where([this](const auto& section) { return ButtonOf(*section) != nullptr; });
}

void ShopButtonsToggleDetection::LightTabOf(const ShopSectionWidget& section) {
    if (const Ref<ShopTabToggleButton> tab = ButtonOf(section)) {
        OnTabButtonSelected(*tab);
    }
}

/// Of several short sections near the top the nearest counts, so that a tab that was tapped stays lit.
void ShopButtonsToggleDetection::TickInternal(float deltaTime) {
    // Without this pause, a scroll to a distant section would light the tabs of the sections it
    // passes.
    if (MustStopSearching) {
        return;
    }
    ShopSections atTop = _selectableSectionWidgets.Where([this](const auto& section) { return IsAtTop(*section); });
    atTop.SortBy([this](const auto& section) { return std::abs(DistanceToTop(*section)); });
    if (!atTop.IsEmpty()) {
        OnTabButtonSelected(*ButtonOf(*atTop.First()));
    }
}

/// Within half a page of the top.
bool ShopButtonsToggleDetection::IsAtTop(const ShopSectionWidget& section) const {
    // With a viewport 800 high the reach is 400: a distance of -400 still counts, 400 does not.
    const float reach = _scrollRect->GetComponent<RectTransform>()->Height() / 2;
    const float distance = DistanceToTop(section);
    return section.GetNode().IsActiveInHierarchy() && distance >= -reach && distance < reach;
}

float ShopButtonsToggleDetection::DistanceToTop(const ShopSectionWidget& section) const {
    const Ref<RectTransform> viewport = _scrollRect->GetComponent<RectTransform>();
    const float top = TransformBoundsTo(viewport, viewport->GetNode()).Max().y;
    // Both edges are measured in the viewport's space. A viewport top at 400 and a section top at
    // 100 give 300; a section top at 500 gives -100.
    return top - TransformBoundsTo(section.Rect(), viewport->GetNode()).Max().y;
}

Ref<ShopTabToggleButton> ShopButtonsToggleDetection::ButtonOf(const ShopSectionWidget& section) const {
    return _buttons.FindOrDefault([&](const auto& button) { return button->ShopSection == section.ShopSection(); });
}

void ShopButtonsToggleDetection::OnTabButtonSelected(ShopTabToggleButton& selected) {
    for (const Ref<ShopTabToggleButton>& button : _buttons) {
        button->SetToggle(button == &selected);
        // The lit tab cannot be pressed again until another one is selected.
        button->SetInteractable(!button->IsToggled());
    }
}

} // namespace game
