#include "game/ui/menus/Menu.h"

#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/Button.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/frameworks/menus/Customizers.h"

namespace game {
namespace {

constexpr int InitialSortOrder = 100;

} // namespace

DESCRIBE(Menu) {
    type.Requires<Canvas>();
    type.Requires<CanvasGroup>();
    INJECT_OPTIONAL(_gameDynamicModel, _container);
    FIELDS(onShow, onHide, onCloseButtonClicked);
    OPTIONAL_FIELDS(BackButton);
    METHODS(OnAndroidBackButtonClicked, OnCloseButtonClicked);
}

void Menu::Initialize() {
    if (_isInitialized) {
        return;
    }
    _surface = GetComponent<Canvas>();
    _surface->SetOverridesSorting(true);
    _surface->SetSortingLayer(UILayer());
    _surface->SetSortingOrder(InitialSortOrder);
    _surfaceGroup = GetComponent<CanvasGroup>();
    CustomizeMenu(GetNode(), _gameDynamicModel, _container);
    InitializeParts();
    InitializeInternal();
    _isVisible = GetNode().IsActiveInHierarchy();
    _isInitialized = true;
}

void Menu::Dispose() {
    UnSubscribeToEvents();
    DisposeInternal();
    DisposeParts();
    _isInitialized = false;
}

Sequence Menu::Show() {
    if (_isTransitioning || _isVisible) {
        return NewSequence();
    }
    return NewSequence()
        .SetLink(*this)
        .AppendCallback({this, &Menu::BeginShow})
        .Append(ShowInternal())
        .AppendCallback({this, &Menu::EndShow});
}

void Menu::BeginShow() {
    PreShow();
    _isTransitioning = true;
    _surfaceGroup->SetIsInteractable(false);
    _surfaceGroup->SetBlocksRaycasts(true);
}

void Menu::EndShow() {
    Settle(true);
    _visibleElapsedTime = 0;
    PostShow();
    onShow.Invoke(*this);
}

Sequence Menu::Hide() {
    if (_isTransitioning || !_isVisible) {
        return NewSequence();
    }
    return NewSequence()
        .SetLink(*this)
        .AppendCallback({this, &Menu::BeginHide})
        .Append(HideInternal())
        .AppendCallback({this, &Menu::EndHide});
}

void Menu::BeginHide() {
    PreHide();
    _isTransitioning = true;
    _surfaceGroup->SetIsInteractable(false);
}

void Menu::EndHide() {
    Settle(false);
    PostHide();
    onHide.Invoke(*this);
}

void Menu::ShowInstantly() {
    PreShow();
    _visibleElapsedTime = 0;
    Settle(true);
    ShowInstantlyInternal();
    PostShow();
    onShow.Invoke(*this);
}

void Menu::HideInstantly() {
    PreHide();
    Settle(false);
    HideInstantlyInternal();
    PostHide();
    onHide.Invoke(*this);
}

void Menu::Settle(bool isVisible) {
    if (!isVisible) {
        _holds.Clear();
    }
    _isVisible = isVisible;
    _isTransitioning = false;
    _surfaceGroup->SetIsInteractable(true);
    _surfaceGroup->SetBlocksRaycasts(isVisible);
}

void Menu::GainFocus() {
    _hasFocus = true;
    SubscribeToEvents();
    GainFocusInternal();
}

void Menu::LoseFocus() {
    _hasFocus = false;
    UnSubscribeToEvents();
    LoseFocusInternal();
}

void Menu::SubscribeToEvents() {
    UnSubscribeToEvents();
    if (BackButton) {
        Listen(BackButton->onClick, {this, &Menu::OnCloseButtonClicked});
    }
    SubscribeParts();
    SubscribeToEventsInternal();
    _isSubscribedToEvents = true;
}

void Menu::UnSubscribeToEvents() {
    if (!_isSubscribedToEvents) {
        return;
    }
    UnSubscribeToEventsInternal();
    UnSubscribeParts();
    _isSubscribedToEvents = false;
}

void Menu::Tick(float deltaTime) {
    if (_isVisible) {
        _visibleElapsedTime += deltaTime;
        TickParts(deltaTime);
        TickInternal(deltaTime);
    }
}

void Menu::OnAndroidBackButtonClicked() {
    if (BackButton) {
        BackButton->onClick.Invoke();
    } else {
        OnCloseButtonClicked();
    }
}

void Menu::OnCloseButtonClicked() {
    if (CanClose()) {
        onCloseButtonClicked.Invoke(*this);
    }
}

bool Menu::CanClose() const {
    return _holds.All([](const auto& hold) { return hold.expired(); });
}

MenuHold Menu::Hold(const std::string& reason) {
    const auto hold = std::make_shared<const std::string>(reason);
    _holds.RemoveAll([](const auto& old) { return old.expired(); });
    _holds.Add(hold);
    return hold;
}

void Menu::ChangeSortOrder(const std::string& layerName, int order) {
    const int shift = order - _surface->SortingOrder();
    _surface->SetOverridesSorting(true);
    _surface->SetSortingLayer(layerName);
    for (const Ref<Canvas>& canvas : GetNode().GetComponentsInChildren<Canvas>(Inactive::Include)) {
        canvas->SetSortingOrder(canvas->SortingOrder() + shift);
    }
}

int Menu::SortingOrder() const {
    return _surface->SortingOrder();
}

} // namespace game
