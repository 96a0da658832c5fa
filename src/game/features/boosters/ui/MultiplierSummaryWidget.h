#pragma once

#include "game/features/boosters/ui/DraftBoosterSummaryWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class DraftBoosterSystem;
class IVipCampaignService;
class MarketSystem;
class PopupsSystem;
class PremiumResearchSystem;
class SceneObjectPool;

class IMultiplierSummaryWidgetEventsListener : public virtual Object {
public:
    virtual void OnBoosterEnd() = 0;
};

/// The multiplier that is in force, and all that makes it up.
class MultiplierSummaryWidget : public BaseWidget, public IDraftBoosterSummaryWidgetEventsListener {
public:
    static constexpr const char* KEY_EMPTY_MESSAGE_WITH_INVENTORY = "UI_BOOSTER_EMPTY_MAIN";

    static void Describe(Type<MultiplierSummaryWidget>& type);

    void SetListener(IMultiplierSummaryWidgetEventsListener& listener) { _listener = listener; }
    void Refresh();
    void RefreshWidgetsVisuals();
    void RefreshEmptyMessage();

    /// For every second: only the times, unless the campaign has begun or ended. A booster that has ended is reported
    /// to the listener.
    void RefreshWidgetsInfo();

    void OnBoosterEnd() override { _listener->OnBoosterEnd(); }
    void OnInfoButtonClicked();

protected:
    void DisposeInternal() override { _draftBoosterSummaryWidgets.ReturnAll(); }

private:
    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Inject<SceneObjectPool> _gameplayPool;
    Inject<PopupsSystem> _popups;
    Inject<MarketSystem> _marketSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<IVipCampaignService> _vipCampaignService;
    Ref<Label> _globalMultiplierLabel;
    Ref<Label> _emptyMessageLabel;
    Ref<Node> _emptyMessageGroup;
    Ref<Node> _boostersSummaryParent;
    Ref<DraftBoosterSummaryWidget> _vipCampaignMultiplier;
    Ref<Label> _vipCampaignMultiplierTimeLabel;
    Ref<Node> _goldenGatesMultiplier;
    Ref<Node> _blackFridayMultiplier;
    Ref<Node> _saintValentineMultiplier;
    Weak<IMultiplierSummaryWidgetEventsListener> _listener;
    PooledWidgets<DraftBoosterSummaryWidget> _draftBoosterSummaryWidgets;
};

} // namespace game
