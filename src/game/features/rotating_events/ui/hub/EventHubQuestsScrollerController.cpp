#include "game/features/rotating_events/ui/hub/EventHubQuestsScrollerController.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/hud/HudParts.h"

namespace game {

REGISTER(RotatingEventNewQuestsComingWidgetUIModel);
REGISTER(NewQuestsComingWidgetCellView);

std::string RotatingEventNewQuestsComingWidgetUIModel::ComingQuestsInfo() const {
    return Format(Localization::Get("UI_NEW_QUESTS_COMING_INFO_FORMAT"),
                  ToCountdown(_questsSystem->TimeUntilNextQuests()));
}

bool RotatingEventNewQuestsComingWidgetUIModel::ShowComingQuestsInfo() const {
    return _questsSystem->TimeUntilNextQuests() > 0;
}

DESCRIBE(NewQuestsComingWidget) {
    FIELDS(_newQuestsInfoLabel);
}

void NewQuestsComingWidget::RefreshInternal() {
    _newQuestsInfoLabel->SetText(_model->ComingQuestsInfo());
    GetNode().SetActive(_model->ShowComingQuestsInfo());
}

DESCRIBE(EventHubQuestsScrollerController) {
    FIELDS(_freeCompletedTemplate, _premiumCompletedTemplate, _tierSpacingTemplate, _newQuestsTemplate);
}

void EventHubQuestsScrollerController::SetData(const Quests& free, const Quests& premium,
                                               const Ref<INewQuestsComingWidgetUIModel>& newQuests) {
    if (_newQuests && AreSame(free, _freeQuestModels) && AreSame(premium, _premiumQuestModels)) {
        Refresh();
        return;
    }
    _freeQuestModels = free;
    _premiumQuestModels = premium;
    _newQuests = newQuests;

    _data.Clear();
    AddTier(free, _freeCompletedTemplate);
    _data.Add({_tierSpacingTemplate, nullptr});
    AddTier(premium, _premiumCompletedTemplate);
    if (newQuests->ShowComingQuestsInfo()) {
        _data.Add({_newQuestsTemplate, nullptr});
    }
    ReloadKeepingPosition();
}

void EventHubQuestsScrollerController::AddTier(const Quests& quests, const Ref<ScrollerCellView>& whenEmpty) {
    for (const Ref<IQuestWidgetUIModel>& quest : quests) {
        _data.Add({TemplateFor(*quest), quest});
    }
    if (quests.IsEmpty()) {
        _data.Add({whenEmpty, nullptr});
    }
}

void EventHubQuestsScrollerController::Fill(ScrollerCellView& cell, int dataIndex) {
    if (_data[dataIndex].quest) {
        ShowQuest(cell, _data[dataIndex].quest);
    } else if (const auto notice = Ref<ScrollerCellView>(cell).As<NewQuestsComingWidgetCellView>()) {
        ShowModel(*notice->Widget(), _newQuests);
    }
}

} // namespace game
