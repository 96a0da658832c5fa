/*
 * Fills the menu with a row for each research and turns a tap on a row into a purchase. Rows come
 * from a shared pool and go back to it on each rebuild, while a refresh only redraws those in use.
 */
#include "game/features/researches/ui/PermanentResearchesMenuController.h"

#include "game/ui/waiting/GemSpendingService.h"

namespace game {

DESCRIBE(PermanentResearchesMenuController) {
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    INJECT(_researchesSystem, _container, _gemSpending);
    FIELDS(_widgetsParent);
}

void PermanentResearchesMenuController::RebuildWidgets() {
    _widgets.ReturnAll();
    for (const Ref<IResearchController>& research :
         _researchesSystem->Find([](IResearchController&) { return true; })) {
        PermanentResearchWidget& widget = _widgets.Take(*_gameplayPool, "PermanentResearchWidget", *_widgetsParent);
        // Made by the container, which supplies the system that the model asks about requirements.
        widget.SetData(_container->Create<PermanentResearchWidgetModel>(research));
        widget.SetListener(this);
    }
}

void PermanentResearchesMenuController::RefreshWidgets() {
    for (const Ref<PermanentResearchWidget>& widget : _widgets.All()) {
        widget->Refresh();
    }
}

void PermanentResearchesMenuController::OnUpgradeButtonClick(const IPermanentResearchWidgetModel& model) {
    // The id is copied, since the row's model may be gone when the payment is run. The two
    // callbacks become one answer, true or false.
    const auto pay = [this, id = model.Id()](const Action<bool>& answer) {
        _researchesSystem->LevelUpResearch(id, Unowned([answer] { answer(true); }),
                                           Unowned([answer] { answer(false); }));
    };
    _gemSpending->Pay(ToInt(model.LevelUpCost()), {this, pay},
                      {this, &PermanentResearchesMenuController::RefreshWidgets});
}

} // namespace game
