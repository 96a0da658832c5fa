/*
 * Declares the list of one tier's quests and the pools behind it. The tier widget owns a pool of
 * quest rows, which in turn may own a pool of separators, and passes its listener down to the rows
 * through the first.
 */
#pragma once

#include "game/features/quests/ui/rows/QuestWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class QuestSeparatorWidgetPool : public WidgetPool<QuestSeparatorWidget> {};

/// Rows of quests, with a separator between each two.
class QuestWidgetPool : public WidgetPool<QuestWidget, IQuestWidgetUIModel, IQuestWidgetEventsListener> {
public:
    static void Describe(Type<QuestWidgetPool>& type);

protected:
    void SpawnWidgetInternal(QuestWidget& spawnedWidget) override;
    void DespawnWidgetsInternal() override;
    // Identifies a row by its quest's id, so ids should be unique within one list.
    std::string ItemId(const Ref<IQuestWidgetUIModel>& quest) const override { return quest->QuestId(); }

private:
    // Separators need both this flag and a separator pool; without either, rows stand directly
    // together.
    bool _showQuestSeparator = true;
    Ref<QuestSeparatorWidgetPool> _questSeparatorPool;
};

/// The quests of one tier.
class TierQuestsWidget : public BaseWidgetOf<ITierQuestsWidgetUIModel> {
public:
    static void Describe(Type<TierQuestsWidget>& type);

    void SetListener(const Ref<IQuestWidgetEventsListener>& listener);
    /// Empty for a quest that is not listed.
    Ref<QuestWidget> GetQuestWidget(const std::string& questId) const;

protected:
    void RefreshInternal() override;

private:
    Ref<QuestWidgetPool> _questWidgetPool;
    // When set, a tier without quests deactivates its whole node; a later refresh with quests
    // activates it again.
    bool _hideOnEmpty = false;
};

class TierQuestsWidgetPool : public WidgetPool<TierQuestsWidget, ITierQuestsWidgetUIModel> {};

} // namespace game
