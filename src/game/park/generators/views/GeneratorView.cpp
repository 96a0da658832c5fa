#include "game/park/generators/views/GeneratorView.h"

#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/ui/employees/IEmployeesProgressSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(GeneratorView) {
    INJECT(_uiSystem);
}

REGISTER(GeneratorViewToken);

void GeneratorView::StartProduction(int employeeIndex) {
    if (HasProgressWidget(employeeIndex)) {
        _progressWidgets.Set(employeeIndex, _uiSystem->EmployeesProgressSystem->Show(*this, employeeIndex));
    }
}

void GeneratorView::UpdateProductionStatus(int employeeIndex, float progress) {
    if (const Ref<IEmployeeProgressWidget> widget = _progressWidgets.GetOr(employeeIndex)) {
        widget->SetProgress(progress);
    }
}

void GeneratorView::EndProduction(int employeeIndex) {
    if (_progressWidgets.Remove(employeeIndex)) {
        _uiSystem->EmployeesProgressSystem->Hide(*this, employeeIndex);
    }
}

bool GeneratorView::HasProgressWidget(int employeeIndex) const {
    if (!_uiSystem || !_uiSystem->EmployeesProgressSystem) {
        return false;
    }
    return !_model->IsGeneratorToken() && !_model->IsGeneratorPremium() &&
           (employeeIndex == 0 || !_model->IsAttractionRide());
}

} // namespace game
