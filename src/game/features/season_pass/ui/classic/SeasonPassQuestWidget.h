/*
 * The pool and its cards show quest models: the pool tells its items apart by quest id, and each
 * refresh of a card lets the model's state decide which state the card shows.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/features/season_pass/ui/classic/SeasonPassQuestWidgetModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class CanvasGroup;
}

namespace game {

/// The card of a quest in the menu with two tracks.
class SeasonPassQuestWidget
    : public WidgetWithStates<ISeasonPassQuestWidgetModel, ISeasonPassQuestWidgetEventsListener> {
public:
    static void Describe(Type<SeasonPassQuestWidget>& type);

    Sequence Show(float duration);
    Sequence Hide(float duration);

protected:
    void SetListenerInternal(const Ref<ISeasonPassQuestWidgetEventsListener>& listener) override;
    void RefreshInternal() override { SetState(_model->State()); }

private:
    Ref<CanvasGroup> _canvas;
};

class SeasonPassQuestWidgetsPool
    : public WidgetPool<SeasonPassQuestWidget, ISeasonPassQuestWidgetModel, ISeasonPassQuestWidgetEventsListener> {
protected:
    // The quest's own id is used and not its template's, so two quests made from one template
    // count as separate items.
    std::string ItemId(const Ref<ISeasonPassQuestWidgetModel>& quest) const override { return quest->QuestId(); }
};

} // namespace game
