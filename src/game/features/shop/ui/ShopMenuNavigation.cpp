/*
 * Finds the section to go to and scrolls the page there. Both public ways in end in TabTo, which
 * lights the tab at once, pauses the tab detection for the length of the scroll and lets it resume
 * at the end. SetData must come first, as it supplies the sections here and to the detection.
 */
#include "game/features/shop/ui/ShopMenuNavigation.h"

#include "engine/ui/controls/ScrollRect.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/layout/UIExtensions.h"
#include "game/features/shop/IShopUIService.h"
#include "game/ui/UIComponent.h"

namespace game {

namespace {

constexpr float ScrollSeconds = 0.5f;

} // namespace

DESCRIBE(ShopMenuNavigation) {
    FIELDS(_scrollRect);
    PARTS(_buttonsToggleDetection);
}

void ShopMenuNavigation::SetData(const ShopSections& sectionWidgets) {
    _sectionWidgets = sectionWidgets;
    _buttonsToggleDetection->SetData(sectionWidgets, *_scrollRect);
}

eShopSection ShopMenuNavigation::TabToTopSection() {
    const auto top =
        _sectionWidgets.FindOrDefault([](const auto& section) { return section->GetNode().IsActiveInHierarchy(); });
    if (!top) {
        Debug::LogError("#ShopMenuNavigation# There is no shop section at all.");
        return eShopSection::NONE;
    }
    // The scroll starts right here; the returned section merely tells the caller where it goes.
    TabTo(*top);
    return top->ShopSection();
}

void ShopMenuNavigation::TabToSection(eShopSection shopSection) {
    const int index =
        _sectionWidgets.FindIndex([&](const auto& section) { return section->ShopSection() == shopSection; });
    if (index < 0) {
        Debug::LogErrorFormat("#ShopMenuNavigation# There is no shop section of type {0} set up.",
                              EnumName(shopSection));
        return;
    }
    // A hidden section has no place of its own: the next one stands where it would be.
    for (int at = index; at < _sectionWidgets.Count(); ++at) {
        // If the sections at 2 and 3 are hidden, a request for 2 lands on 4. If none from there on
        // is visible, the page stays where it is.
        if (_sectionWidgets[at]->GetNode().IsActiveInHierarchy()) {
            TabTo(*_sectionWidgets[at]);
            return;
        }
    }
}

void ShopMenuNavigation::TabTo(const ShopSectionWidget& section) {
    // The earlier scroll has to go first, or its closing callback would clear MustStopSearching in
    // the middle of the new one.
    _scrollSequence.Kill();
    _buttonsToggleDetection->MustStopSearching = true;
    _buttonsToggleDetection->LightTabOf(section);
    _scrollSequence = ScrollToTop(*_scrollRect, section.Rect(), ScrollSeconds);
    _scrollSequence.SetLink(*this).AppendCallback(
        {this, [this] { _buttonsToggleDetection->MustStopSearching = false; }});
}

} // namespace game
