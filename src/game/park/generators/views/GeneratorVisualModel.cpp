#include "game/park/generators/views/GeneratorVisualModel.h"

#include "engine/render/MeshRenderer.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/text/WorldLabel.h"
#include "game/base/kernel/cameras/ZoomPoint.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationArrowWidget.h"
#include "game/park/generators/employees/EmployeeCabin.h"
#include "game/park/generators/vault/GeneratorVaultReadyView.h"
#include "game/park/generators/views/AmusementAnimation.h"
#include "game/park/generators/views/GeneratorQueueVisualModel.h"
#include "game/park/generators/views/LevelTrim.h"
#include "game/park/generators/views/MilestoneSign.h"
#include "game/park/generators/views/TemplateSearch.h"
#include "game/park/ui/vault/GeneratorVaultBarWidget.h"

namespace game {

namespace {

constexpr int TeleportPointDepth = 7;

Ref<Node> FindChildRecursive(const Node& parent, std::string_view name, int levels) {
    if (levels == 0) {
        return nullptr;
    }
    for (const Ref<Node>& child : parent.Children()) {
        if (Ref<Node> found = child->Name() == name ? child : FindChildRecursive(*child, name, levels - 1)) {
            return found;
        }
    }
    return nullptr;
}

/// "Cabin3", but not "CabinDoor".
bool IsNamedAsCabin(const Node& part) {
    constexpr std::string_view Prefix = "Cabin";
    return part.Name().starts_with(Prefix) && ParseInt(part.Name().substr(Prefix.size()));
}

Ref<Node> NodeOf(const Ref<Component>& component) {
    return component ? Ref<Node>(component->GetNode()) : nullptr;
}

} // namespace

DESCRIBE(GeneratorVisualModel) {
    FIELDS(updatePathfindingOnLevelUp, turnsAmount);
    OPTIONAL_FIELDS(employeesContainer, employees, pointCustomer, queues, leaveCabinPosition, entryPoint, exitPoint,
                    amusementAnimations, staticMaster, ticketOffice, ticketOfficeGold, indexLabel, manager,
                    generatorManager, boostParticles, levelUpParticle, updateVisualParticle, speedParticles, zoomPoint,
                    zoomExitPoint, buyAnimationPosition, progressWidgetPosition, underConstructionPopupPosition,
                    generatorVaultBarWidget, generatorVaultArrowWidget, generatorVaultReadyView, trims, buildingSite,
                    vacantPlot, milestoneSign);
}

void GeneratorVisualModel::RefreshReferences() {
    FindQueues();
    FindEmployees();
    FindAmusementAnimations();
    FindPoints();
    FindTicketOffices();
    FindParticles();
    FillIfMissing(indexLabel, FindNamed<WorldLabel>(GetNode(), "IndexLabel"));
    FillIfMissing(zoomPoint, GetNode().GetComponentInChildren<ZoomPoint>());
    TrySetVaultVisuals();
    TrySetConstructionTimeVisuals();
}

void GeneratorVisualModel::TrySetVaultVisuals() {
    const Node& root = GetNode();
    FillIfMissing(generatorVaultBarWidget, root.GetComponentInChildren<GeneratorVaultBarWidget>(Inactive::Include));
    FillIfMissing(generatorVaultArrowWidget,
                  root.GetComponentInChildren<GeneratorManagerAutomatizationArrowWidget>(Inactive::Include));
    FillIfMissing(generatorVaultReadyView, root.GetComponentInChildren<GeneratorVaultReadyView>(Inactive::Include));
}

void GeneratorVisualModel::TrySetConstructionTimeVisuals() {
    if (!underConstructionPopupPosition) {
        underConstructionPopupPosition = GetNode().FindDescendant("UnderConstructionPopupPosition");
    }
}

void GeneratorVisualModel::ShowTrims(int level) const {
    for (const Ref<LevelTrim>& trim : trims) {
        trim->Refresh(level);
    }
}

void GeneratorVisualModel::ShowWorks(bool areUnderWay) const {
    SetActiveIfPresent(buildingSite, areUnderWay);
    SetActiveIfPresent(vacantPlot, !areUnderWay);
}

void GeneratorVisualModel::ShowMilestone(double factor) const {
    if (milestoneSign && factor > 1) {
        milestoneSign->Show(factor);
    }
}

void GeneratorVisualModel::FindQueues() {
    queues = GetNode().GetComponentsInChildren<GeneratorQueueVisualModel>(Inactive::Include);
    for (const Ref<GeneratorQueueVisualModel>& queue : queues) {
        queue->RefreshReferences();
    }
}

void GeneratorVisualModel::FindEmployees() {
    const Node& container = employeesContainer ? *employeesContainer : GetNode();
    // The parts of a model carry no components, so there a name makes a cabin.
    for (const Ref<Node>& part : DescendantsOf(container)) {
        if (IsNamedAsCabin(*part)) {
            part->GetOrAddComponent<EmployeeCabin>();
        }
    }

    const List<Ref<EmployeeCabin>> cabins = container.GetComponentsInChildren<EmployeeCabin>(Inactive::Include);
    for (const Ref<EmployeeCabin>& cabin : cabins) {
        cabin->RefreshReferences();
    }
    if (!cabins.IsEmpty()) {
        employees = cabins.Select(NodeOf);
    }
}

void GeneratorVisualModel::FindAmusementAnimations() {
    amusementAnimations = WithoutMissing(amusementAnimations);
    if (amusementAnimations.IsEmpty() && employeesContainer) {
        amusementAnimations = employeesContainer->GetComponents<AmusementAnimation>();
    }
}

void GeneratorVisualModel::FindPoints() {
    const Node& root = GetNode();
    FillIfMissing(generatorManager, root.Find("pos_generator_manager"));
    FillIfMissing(leaveCabinPosition, root.Find("LeaveCabinPosition"));
    FillIfMissing(progressWidgetPosition, root.Find("ProgressWidgetPosition"));
    FillIfMissing(staticMaster, root.Find("Static_Master"));
    FillIfMissing(buyAnimationPosition, root.Find("ridePivot"));
    FillIfMissing(zoomExitPoint, root.Find("ZoomExitPoint"));
    FillIfMissing(entryPoint, FindChildRecursive(root, "metro_entry", TeleportPointDepth));
    FillIfMissing(exitPoint, FindChildRecursive(root, "metro_exit", TeleportPointDepth));
}

void GeneratorVisualModel::FindTicketOffices() {
    FillIfMissing(ticketOffice, NodeOf(FindNamed<MeshRenderer>(GetNode(), "ticketoffice", "gold")));
    FillIfMissing(ticketOfficeGold, NodeOf(FindNamed<MeshRenderer>(GetNode(), "ticketoffice_gold")));
}

void GeneratorVisualModel::FindParticles() {
    FillIfMissing(speedParticles, GetNode().Find("pos_speed_particles"));
    FillIfMissing(levelUpParticle, FindNamed<ParticleSystem>(GetNode(), "FX_LevelUp"));
    FillIfMissing(updateVisualParticle, FindNamed<ParticleSystem>(GetNode(), "FX_Building", "FX_Building_Cabine"));
}

} // namespace game
