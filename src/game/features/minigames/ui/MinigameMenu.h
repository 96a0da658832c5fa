#pragma once

#include "engine/animation/Animator.h"
#include "engine/tween/Tween.h"
#include "game/base/kernel/feedback/AnimationReporters.h"
#include "game/features/minigames/ui/MinigamePremiumBoostWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
}

namespace game {

class GalvoraButton;
class IMinigameMenuUIModel;
class IMinigameMenuUIService;
class MinigameNextRewardWidget;
class MinigameProgressBarWidget;
class MinigameTicketEffectsWidget;
class ParallaxEffect;
class SpecificTicketResourceWidget;
class TicketsTrackerWidget;

/// Where the points of one minigame take off.
struct PivotSetting {
    static void Describe(Type<PivotSetting>& type);

    std::string context;
    Ref<Node> pivot;
};

/// The frame in which a minigame is played: its name, its progress and the tickets. A curtain covers it while the
/// minigame loads. Its middle neither draws nor catches touches.
class MinigameMenu : public MarketMenu,
                     public IMinigamePremiumBoostWidgetEventsListener,
                     public IAnimationFinishListener {
public:
    static void Describe(Type<MinigameMenu>& type);

    void SetData(const std::string& minigameId) { _minigameId = minigameId; }
    const std::string& MinigameId() const { return _minigameId; }
    void Refresh() override;
    void RefreshTickets();
    /// A fill that reaches the goal claims its reward, and is not disturbed.
    Sequence RefreshProgressBar(bool startReseted, bool instantly);

    // Where rewards take off and land.
    Node& GetFxOriginPivot(const std::string& context) const;
    Node& FxTarget() const;
    Node& GeneralTicketsTarget() const;
    Node& SpecificTicketsTarget() const;
    MinigameTicketEffectsWidget& TicketEffects() const;
    MinigameProgressBarWidget& ProgressBar() const;

    void OnBuyMinigameBoosterButtonClicked(const std::string& minigameId) override;
    void OnBuyMinigameBoosterWithoutResources(int costAmount) override;
    void OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override {
        IsLoading = false;
    }

    bool IsLoading = false; ///< Until the curtain has opened.

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PostShow() override;
    void PreHide() override;
    Sequence HideInternal() override;
    void PostHide() override;
    void TickInternal(float deltaTime) override;

private:
    void OnMinigameLaunched();
    void OnProgressBarFilled();
    void ReturnToPark();

    Inject<IMinigameMenuUIService> _menuService;
    Ref<ParallaxEffect> _backgroundPattern;
    Ref<GalvoraButton> _infoButton;
    Ref<GalvoraButton> _rewardsButton;
    Ref<Node> _window; ///< All but the curtain.
    Ref<Label> _nameLabel;
    Ref<Animator> _loadingAnimator;
    Ref<MinigameProgressBarWidget> _progressBar;
    Ref<MinigameNextRewardWidget> _nextRewardWidget;
    Ref<TicketsTrackerWidget> _generalTicketsTracker;
    Ref<SpecificTicketResourceWidget> _specificTicketResourceWidget;
    Ref<MinigameTicketEffectsWidget> _ticketEffectsWidget;
    Ref<MinigamePremiumBoostWidget> _premiumBoostWidget;
    float _barFillTime = 0.3f;
    PivotSetting defaultPivot;
    List<PivotSetting> pivotSettings;

    std::string _minigameId;
    Ref<IMinigameMenuUIModel> _model;
    bool _isAwayFromPark = false;
    bool _willProgressBarReachReward = false;
};

} // namespace game
