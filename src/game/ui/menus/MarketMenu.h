#pragma once

#include "engine/ui/events/PointerEvent.h"
#include "game/ui/menus/Menu.h"

namespace game {

class AudioSystem;
class GalvoraButton;
class GalvoraUISystem;
class IMessageBus;
class UIVisibilityAnimationBase;

/// What a menu wants of the header while it is on top.
struct HeaderState {
    static void Describe(Type<HeaderState>& type);

    bool showIncomePerMin = true;
};

/// The base of the park's menus. An override of one of its hooks calls this class's first.
class MarketMenu : public Menu, public IScrollHandler {
public:
    static void Describe(Type<MarketMenu>& type);

    /// Whether it covers the park, which then need not be drawn.
    virtual bool HideCameraOnShow() const { return true; }
    virtual bool AllowsSalesShow() const { return false; }
    /// The offer that it makes, or nothing. Who has looked at one is not made it again soon, nor another at once.
    virtual std::string OfferId() const { return {}; }
    /// Whether the header stands over it. A popup leaves the header as it is, behind itself.
    virtual bool ShowsHeader() const { return true; }
    virtual bool HeaderInteractable() const { return true; }
    virtual bool AllowsHeaderButtonsCallbacks() const { return true; }
    const HeaderState& GetHeaderState() const { return _headerState; }

    /// Called with the current island when it starts to show.
    virtual void RefreshIslandElements(const std::string& islandId) {}

    /// With `RefreshEachSecond`, called every second while it is on top.
    virtual void Refresh() {}
    virtual void SetModel(const Ref<Object>& model) {}

    void OnAndroidBackButtonClicked() override;

    /// The wheel beside its list, where a wide window leaves much room, moves the list.
    void OnScroll(float notches) override;

    Event<MarketMenu&> OnOpened;
    Event<MarketMenu&> OnClosed;

protected:
    static constexpr float ANIMATION_DURATION = 0.15f;

    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    Sequence ShowInternal() override;
    Sequence HideInternal() override;
    void ShowInstantlyInternal() override;
    void HideInstantlyInternal() override;
    void PostShow() override;
    void PostHide() override;

    Inject<GalvoraUISystem> UiSystem;
    Inject<IMessageBus> MessageBus;
    Inject<AudioSystem> _audioSystem;
    Ref<GalvoraButton> _backButtonAlt;
    Ref<UIVisibilityAnimationBase> _menuAnimation; ///< By default one on its node; without one, it fades.
    bool RefreshEachSecond = false;
    bool StartsHidden = true;

private:
    void OnServerSecondElapsed();

    HeaderState _headerState;
};

} // namespace game
