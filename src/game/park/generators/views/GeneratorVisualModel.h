#pragma once

#include "game/Game.h"

namespace engine {
class ParticleSystem;
class WorldLabel;
} // namespace engine

namespace game {

class AmusementAnimation;
class GeneratorManagerAutomatizationArrowWidget;
class GeneratorQueueVisualModel;
class GeneratorVaultBarWidget;
class GeneratorVaultReadyView;
class LevelTrim;
class MilestoneSign;
class ZoomPoint;

/// The root of a building's template, with the points and parts that the game uses. Any of them may be missing.
/// Most need no wiring: they are found by their names when the template is loaded (see docs/content/rides.md).
class GeneratorVisualModel : public Component {
public:
    static void Describe(Type<GeneratorVisualModel>& type);

    /// Fills the references by their names.
    void RefreshReferences();
    void TrySetVaultVisuals();
    void TrySetConstructionTimeVisuals();

    void ShowTrims(int level) const;
    /// Puts up or takes down the fences, the scaffolding and the crane.
    void ShowWorks(bool areUnderWay) const;
    /// Nothing shows for a level that multiplies nothing.
    void ShowMilestone(double factor) const;

    // Cabins and visitors.
    Ref<Node> employeesContainer;
    List<Ref<Node>> employees;
    List<Ref<Node>> pointCustomer; ///< Where the visitor of each employee stands.
    List<Ref<GeneratorQueueVisualModel>> queues;
    Ref<Node> leaveCabinPosition;
    Ref<Node> entryPoint;
    Ref<Node> exitPoint;
    bool updatePathfindingOnLevelUp = true;

    // Looks.
    List<Ref<AmusementAnimation>> amusementAnimations;
    int turnsAmount = 1; ///< Of the animation in one run.
    Ref<Node> staticMaster;
    Ref<Node> ticketOffice;
    Ref<Node> ticketOfficeGold;
    Ref<WorldLabel> indexLabel; ///< An entrance's number.
    Ref<Node> manager;
    Ref<Node> generatorManager;
    List<Ref<LevelTrim>> trims;
    Ref<Node> buildingSite;
    Ref<Node> vacantPlot; ///< Gives way to the building site.

    // Effects.
    Ref<ParticleSystem> boostParticles;
    Ref<ParticleSystem> levelUpParticle;
    Ref<ParticleSystem> updateVisualParticle;
    Ref<Node> speedParticles;
    Ref<MilestoneSign> milestoneSign;

    // The camera and the widgets.
    Ref<ZoomPoint> zoomPoint;
    Ref<Node> zoomExitPoint;
    Ref<Node> buyAnimationPosition;
    Ref<Node> progressWidgetPosition;
    Ref<Node> underConstructionPopupPosition;
    Ref<GeneratorVaultBarWidget> generatorVaultBarWidget;
    Ref<GeneratorManagerAutomatizationArrowWidget> generatorVaultArrowWidget;
    Ref<GeneratorVaultReadyView> generatorVaultReadyView;

private:
    void FindQueues();
    void FindEmployees();
    void FindAmusementAnimations();
    void FindPoints();
    void FindTicketOffices();
    void FindParticles();
};

} // namespace game
