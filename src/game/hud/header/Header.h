/*
 * Gives other screens one widget through which to fade the header, order it, switch its parts on
 * and off, and find the nodes that rewards fly to. The protected overrides do the setup, the
 * button wiring and the work of each tick. The private state is small: the last balances written,
 * the income throttle, two visibility flags and the current fade.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/base/kernel/time/Throttle.h"
#include "game/park/currencies/eResource.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
// Forward declarations are enough here, since these types appear only as references or as
// arguments of Ref.
class Button;
class Canvas;
class CanvasGroup;
class Image;
class Label;
} // namespace engine
namespace game {

class GalvoraUISystem;
class IMainMenuUIService;
class IResourcesCacheService;
class IResourcesUIService;
class MarketSystem;
class MoneyGroupWidget;
class RotatingEventsService;
class UINavigationSystem;
struct HeaderState;

/// The bar of the player's balances at the top of the park. Each shows what is owned less what is still flying to it.
class Header : public BaseWidget {
public:
    static void Describe(Type<Header>& type);

    /// The fades take their own time, whatever `duration` is.
    Sequence Show(float duration, const Action<>& onFinished = {});
    // On a header that is hidden or already fading out, this switches the node off and runs
    // onFinished at once.
    Sequence Hide(float duration, const Action<>& onFinished = {});
    void HideInstantly();

    void SetState(const HeaderState& state);
    void SetSortingOrder(int order);
    bool Interactable() const;
    void SetInteractable(bool isInteractable);

    void RefreshResources();
    void ShowQuestEventTokens();
    void HideQuestEventTokens();
    void ShowDiscoveryPoints(bool show);
    // Like ShowDiscoveryPoints, this is overruled by the next refresh that goes through.
    void ShowPrestigeCoins(bool show);

    void ShowProfitsTooltip(float duration);
    // With `instantly` the fade is completed at once, whatever the duration.
    void HideProfitsTooltip(float duration, bool instantly);
    // Turns true when the fade in ends and false when the fade out ends, unlike _isHeaderVisible.
    bool IsProfitsTooltipVisible() const { return _isProfitsTooltipVisible; }

    MoneyGroupWidget& GetMoneyGroupWidget() const;
    CanvasGroup& FadeGroup() const;

    // Where rewards land.
    Node& MoneyTarget() const;
    Node& GemsTarget() const;
    Node& DiscoveryPointsTarget() const;
    Node& QuestEventTokensTarget() const;
    Node& PrestigeCoinsTarget() const;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;

private:
    static constexpr float IncomeRefreshSeconds = 0.1f;

    // Ends the running fade and returns a new sequence, which is also kept in _showSequence.
    Sequence RestartShowSequence();
    void RefreshMoney();
    void RefreshGems();
    void RefreshQuestEventTokens();
    void RefreshCounter(Node& group, Label& label, eResource resource, bool isShown);
    void RefreshProfitsTooltip();
    bool AllowsButtons() const;
    void OnAddGemsButtonClicked();
    void OnProfitsClicked();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<IMainMenuUIService> _mainMenuUIService;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<IResourcesCacheService> _resourcesCacheService;
    Inject<UINavigationSystem> _uiNavigationSystem;

    Ref<Canvas> _surface;
    Ref<CanvasGroup> _fadeGroup;
    Ref<MoneyGroupWidget> _moneyGroupWidget;
    List<Ref<Image>> _iconsMultiply;
    Ref<Image> _premiumIcon;
    Ref<Label> _premiumLabel;
    Ref<Button> _addGemsButton;
    Ref<Node> _questEventTokensTab;
    Ref<Image> _questEventTokensIcon;
    Ref<Label> _questEventTokens;
    Ref<Node> _discoveryPointsGroup;
    Ref<Image> _discoveryPointsIcon;
    Ref<Label> _discoveryPointsLabel;
    Ref<Node> _prestigeCoinsGroup;
    Ref<Image> _prestigeCoinsIcon;
    Ref<Label> _prestigeCoinsLabel;
    Ref<Button> _profitsButton;
    Ref<CanvasGroup> _profitsTooltip;
    Ref<Label> _parkingProfitsLabel;
    Ref<Label> _entryProfitsLabel;
    Ref<Label> _ridesProfitsLabel;

    double _lastMoney = -1;
    // Below zero means that no balance has been written yet, which RefreshResources also relies
    // on.
    int _lastGems = -1;
    Throttle _incomeThrottle{IncomeRefreshSeconds};
    bool _isHeaderVisible = false; ///< Changes when a show or a hide starts.
    bool _isProfitsTooltipVisible = false;
    // Kept so that the next show or hide can complete it first.
    Sequence _showSequence;
};

} // namespace game
