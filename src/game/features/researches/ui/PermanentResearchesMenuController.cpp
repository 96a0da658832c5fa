#include "game/features/researches/ui/PermanentResearchesMenuController.h"

#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/researches/ui/PermanentResearchWidgetModel.h"

namespace game {

DESCRIBE(PermanentResearchesMenuController) {
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    INJECT(_researchesSystem, _container);
    FIELDS(_widgetsParent);
}

void PermanentResearchesMenuController::RebuildWidgets() {
    for (const Ref<PermanentResearchWidget>& widget : _widgets.Values()) {
        widget->Dispose();
        _gameplayPool->unloadObject(widget->GetNode());
    }
    _widgets.Clear();

    for (const Ref<IResearchController>& research :
         _researchesSystem->Find([](IResearchController&) { return true; })) {
        AddWidget(_container->Create<PermanentResearchWidgetModel>(research));
    }
}

void PermanentResearchesMenuController::AddWidget(const Ref<IPermanentResearchWidgetModel>& model) {
    const auto widget = _gameplayPool->Provide<PermanentResearchWidget>("PermanentResearchWidget");
    widget->SetData(model, this);
    widget->Initialize();

    Node& row = widget->GetNode();
    row.SetParent(_widgetsParent);
    row.SetLocalScale(Vec3(1));
    row.SetLocalPosition(Vec3(0));
    _widgets.Add(model->Id(), widget);
}

void PermanentResearchesMenuController::RefreshWidgets() {
    for (const Ref<PermanentResearchWidget>& widget : _widgets.Values()) {
        widget->Refresh();
    }
}

void PermanentResearchesMenuController::OnUpgradeButtonClick(const IPermanentResearchWidgetModel& model) {
    _researchesSystem->LevelUpResearch(model.Id(), {this, &PermanentResearchesMenuController::RefreshWidgets}, {});
}

} // namespace game
