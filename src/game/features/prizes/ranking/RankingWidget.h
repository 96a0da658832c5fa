/*
 * Declares a ranking row, the model it reads and the pool that shows a list of such rows, each in
 * its rank's template. The pool carries the settings and the prize listener for the whole ranking
 * and copies them to a row when it spawns. Events of the prizes go straight to the prize listener
 * and do not pass through the row's own listener.
 */
#pragma once

#include "game/features/prizes/ranking/RankingPrizeWidget.h"
#include "game/features/rotating_events/ui/RankingUISettings.h"

namespace engine {
class RectTransform;
}

namespace game {

class UIVisibilityAnimationBase;

/// One participant of a ranking.
class IRankingWidgetUIModel : public virtual Object {
public:
    virtual bool IsLocalUser() const = 0;
    virtual eRankingRank Rank() const = 0;
    /// Counted from 1.
    virtual int Position() const = 0;
    virtual std::string UserName() const = 0;
    virtual double Points() const = 0;
    // Shown in place of Points when the row's ShowFinalScore is on; the two are never shown
    // together.
    virtual double FinalPoints() const = 0;
    virtual List<Ref<IPrizeUIModel>> Prizes() const = 0;
};

// Has no events, but fills the listener parameter that the widget and pool templates take.
class IRankingWidgetEventsListener : public virtual Object {};

/// A row of a ranking.
class RankingWidget : public BaseWidgetOf<IRankingWidgetUIModel, IRankingWidgetEventsListener>,
                      public IMultiTypePoolElement {
public:
    static void Describe(Type<RankingWidget>& type);

    static List<std::string> GetSceneObjectTypes();
    /// The rank whose look it has.
    std::string SceneObjectType() const override { return _sceneObjectType; }

    void SetPrizeListener(const Ref<IRankingPrizeWidgetEventsListener>& listener);
    // Looks the component up on each call, so keep the result when it is needed repeatedly.
    Ref<RectTransform> RectTransf() const;
    const Ref<UIVisibilityAnimationBase>& VisibilityAnimation() const { return _visibilityAnimation; }

    bool HighlightLocalUser = false;
    bool ShowFinalScore = false;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void RefreshInternal() override;

private:
    // Comes from the described fields and must equal the EnumName of a rank for the pool to match
    // this template to a row.
    std::string _sceneObjectType;
    Ref<Label> _positionLabel;
    Ref<Label> _userNameLabel;
    Ref<Label> _pointsLabel;
    Ref<RankingPrizeWidgetPool> _prizesPool;
    Ref<Node> _arrows;
    Ref<Node> _backgroundFlash;
    Ref<UIVisibilityAnimationBase> _visibilityAnimation;
};

/// A ranking, each row in the template of its rank.
class RankingWidgetPool
    : public WidgetMultiTypePool<RankingWidget, IRankingWidgetUIModel, IRankingWidgetEventsListener> {
public:
    static void Describe(Type<RankingWidgetPool>& type);

    void SetListeners(const Ref<IRankingWidgetEventsListener>& listener,
                      const Ref<IRankingPrizeWidgetEventsListener>& prizeListener);

protected:
    std::string GetSceneObjectType(const Ref<IRankingWidgetUIModel>& row) const override;
    void SpawnWidgetInternal(RankingWidget& spawnedWidget) override;

private:
    // Copied to a row at spawn; a later change here does not reach rows that already exist.
    bool _highlightLocalUser = false;
    bool _showFinalScore = false;
    // Set this through SetListeners before rows spawn, because a row receives it only at that
    // moment.
    Weak<IRankingPrizeWidgetEventsListener> _prizeListener;
};

} // namespace game
