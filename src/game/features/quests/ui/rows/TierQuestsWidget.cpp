/*
 * Fills a tier's list with quest rows and separators. A refresh hands the model's quests to the
 * row pool, which adds separators from a second, optional pool as the rows spawn and clears them
 * together with the rows.
 */
#include "game/features/quests/ui/rows/TierQuestsWidget.h"

namespace game {

REGISTER(QuestSeparatorWidgetPool);
REGISTER(TierQuestsWidgetPool);

DESCRIBE(QuestWidgetPool) {
    FIELDS(_showQuestSeparator);
    OPTIONAL_PARTS(_questSeparatorPool);
}

DESCRIBE(TierQuestsWidget) {
    FIELDS(_hideOnEmpty);
    PARTS(_questWidgetPool);
}

void QuestWidgetPool::SpawnWidgetInternal(QuestWidget& spawnedWidget) {
    WidgetPool::SpawnWidgetInternal(spawnedWidget);
    // Counted after the base spawn, so no line follows the last row: with three quests, counts 1
    // and 2 add a separator and 3 does not.
    if (_showQuestSeparator && _questSeparatorPool && _widgets.Count() < _models.Count()) {
        _questSeparatorPool->SpawnWidget(0);
    }
}

void QuestWidgetPool::DespawnWidgetsInternal() {
    if (_questSeparatorPool) {
        _questSeparatorPool->DespawnWidgets();
    }
}

void TierQuestsWidget::SetListener(const Ref<IQuestWidgetEventsListener>& listener) {
    _questWidgetPool->SetListener(listener);
}

Ref<QuestWidget> TierQuestsWidget::GetQuestWidget(const std::string& questId) const {
    return _questWidgetPool->Widgets().FindOrDefault(
        [&](const auto& row) { return row->Model()->QuestId() == questId; });
}

void TierQuestsWidget::RefreshInternal() {
    _questWidgetPool->ShowWidgets(_model->Quests());
    // Checked after the rows are shown, since it reads them.
    GetNode().SetActive(!_hideOnEmpty || !_questWidgetPool->Widgets().IsEmpty());
}

} // namespace game
