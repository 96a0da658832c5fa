#pragma once

#include "game/park/generators/views/GeneratorViewBase.h"

namespace game {

class GalvoraUISystem;
class IEmployeeProgressWidget;

/// The view of a building that serves visitors, with a progress widget over whoever is at work. A ride's cabins run
/// together, so only its first one has a widget.
class GeneratorView : public GeneratorViewBase {
public:
    static void Describe(Type<GeneratorView>& type);

    void StartProduction(int employeeIndex);
    void UpdateProductionStatus(int employeeIndex, float progress);
    void EndProduction(int employeeIndex);

private:
    bool HasProgressWidget(int employeeIndex) const;

    Inject<GalvoraUISystem> _uiSystem;

    Map<int, Weak<IEmployeeProgressWidget>> _progressWidgets;
};

/// The view of a token ride, which stands in a slot and not in a zone.
class GeneratorViewToken : public GeneratorView {};

} // namespace game
