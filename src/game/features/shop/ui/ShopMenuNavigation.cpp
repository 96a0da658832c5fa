#include "game/features/shop/ui/ShopMenuNavigation.h"

#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/ScrollRect.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/layout/UIExtensions.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/ui/UIComponent.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/tabs/ShopTabToggleButton.h"

namespace game {

namespace {

constexpr float ScrollSeconds = 0.5f;

eShopSection SectionOf(const ShopTabToggleButton& tab) {
    return static_cast<eShopSection>(tab.ShopSection);
}

} // namespace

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
    _selectableSectionWidgets =
        sectionWidgets.Where([this](const auto& section) { return ButtonOf(*section) != nullptr; });
}

/// Of several short sections near the top the nearest counts, so that a tab that was tapped stays lit.
void ShopButtonsToggleDetection::TickInternal(float deltaTime) {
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
    const float reach = _scrollRect->GetComponent<RectTransform>()->Height() / 2;
    const float distance = DistanceToTop(section);
    return section.GetNode().IsActiveInHierarchy() && distance >= -reach && distance < reach;
}

float ShopButtonsToggleDetection::DistanceToTop(const ShopSectionWidget& section) const {
    const Ref<RectTransform> viewport = _scrollRect->GetComponent<RectTransform>();
    const float top = TransformBoundsTo(viewport, viewport->GetNode()).Max().y;
    return top - TransformBoundsTo(section.Rect(), viewport->GetNode()).Max().y;
}

Ref<ShopTabToggleButton> ShopButtonsToggleDetection::ButtonOf(const ShopSectionWidget& section) const {
    return _buttons.FindOrDefault([&](const auto& button) { return SectionOf(*button) == section.ShopSection(); });
}

void ShopButtonsToggleDetection::OnTabButtonSelected(ShopTabToggleButton& selected) {
    for (const Ref<ShopTabToggleButton>& button : _buttons) {
        button->SetToggle(button == &selected);
        button->SetInteractable(!button->IsToggled());
    }
}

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
        _sectionWidgets.FindOrDefault([](const auto& section) { return section->GetNode().IsActiveSelf(); });
    if (!top) {
        Debug::LogError("#ShopMenuNavigation# There is no shop section at all.");
        return eShopSection::NONE;
    }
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
        if (_sectionWidgets[at]->GetNode().IsActiveSelf()) {
            TabTo(*_sectionWidgets[at]);
            return;
        }
    }
}

void ShopMenuNavigation::TabTo(const ShopSectionWidget& section) {
    _scrollSequence.Kill();
    _buttonsToggleDetection->MustStopSearching = true;
    _scrollSequence = ScrollToTop(*_scrollRect, section.Rect(), ScrollSeconds);
    _scrollSequence.SetLink(*this).AppendCallback(
        {this, [this] { _buttonsToggleDetection->MustStopSearching = false; }});
}

DESCRIBE(ShopMenuFooter) {
    INJECT(_tutorialSystem, _uiService);
}

void ShopMenuFooter::InitializeInternal() {
    _tabButtons = GetNode().GetComponentsInChildren<ShopTabToggleButton>(Inactive::Include);
}

void ShopMenuFooter::SubscribeToEventsInternal() {
    for (const Ref<ShopTabToggleButton>& tab : _tabButtons) {
        Listen(tab->onClick, {this, [this, section = SectionOf(*tab)] { _listener->OnNavButtonPressed(section); }});
    }
}

void ShopMenuFooter::Refresh() {
    int shown = 0;
    for (const Ref<ShopTabToggleButton>& tab : _tabButtons) {
        const bool isAvailable = _uiService->IsSectionAvailable(SectionOf(*tab));
        tab->GetNode().SetActive(isAvailable);
        shown += isAvailable;
    }
    GetNode().SetActive(shown >= MINIMUM_FOOTER_BUTTONS_TO_APPEAR || _tutorialSystem->IsAnyTutorialRunning());
}

} // namespace game
