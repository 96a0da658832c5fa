/*
 * Declares a prize widget for ranking rows that has a button and a listener for its click, press
 * and release, and a pool that keeps a listener of the same kind. Widget and pool both hold the
 * listener weakly, so something else must own it for as long as the events matter.
 */
#pragma once

#include "game/features/prizes/ui/PrizeWidget.h"

namespace engine {
class CanvasGroup;
}

namespace game {

class GalvoraButton;

class IRankingPrizeWidgetEventsListener : public virtual Object {
public:
    // The widget itself is the argument, so one listener can serve the prizes of many rows and
    // still tell which was touched.
    virtual void OnRankingPrizeButtonClicked(PrizeWidget& widget) = 0;
    virtual void OnRankingPrizeButtonClickStarted(PrizeWidget& widget) = 0;
    virtual void OnRankingPrizeButtonClickReleased(PrizeWidget& widget) = 0;
};

/// A prize in a ranking's row. It dims while the player holds it to see what it is.
class RankingPrizeWidget : public PrizeWidget {
public:
    static void Describe(Type<RankingPrizeWidget>& type);

    void SetListener(const Ref<IRankingPrizeWidgetEventsListener>& listener) { _listener = listener; }

protected:
    void InitializeInternal() override { SetHighlighted(false); }
    void SubscribeToEventsInternal() override;
    void RefreshRewardIcon() override;

private:
    // The member pointer selects which listener event to send, so one method can serve several
    // events.
    void Report(void (IRankingPrizeWidgetEventsListener::*what)(PrizeWidget&));
    void OnPressed();
    void OnReleased();
    void SetHighlighted(bool isHighlighted);

    Ref<GalvoraButton> _button;
    float _highlightedAlpha = 0.5f;
    List<Ref<CanvasGroup>> _highlightedCanvasGroups;
    Weak<IRankingPrizeWidgetEventsListener> _listener;
};

class RankingPrizeWidgetPool : public PrizeWidgetPool {
public:
    void SetListener(const Ref<IRankingPrizeWidgetEventsListener>& listener) { _prizeListener = listener; }

protected:
    void SpawnWidgetInternal(PrizeWidget& spawnedWidget) override;

private:
    Weak<IRankingPrizeWidgetEventsListener> _prizeListener;
};

} // namespace game
