#pragma once

#include "game/park/generators/controllers/GeneratorControllerConstructible.h"

namespace game {

/// A ride of stands that work on their own: whichever is free takes the next group from the queue.
class GeneratorControllerShootingGallery : public GeneratorControllerConstructible {
public:
    void Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) override;
    void Tick(float deltaTime) override { ShootingGalleryTick(deltaTime); }
    void Reset() override;

protected:
    void OnBoostStarted() override;
    Ref<EmployeeController> CreateNewEmployee(const Ref<EmployeeModel>& employeeModel,
                                              const Ref<GeneratorView>& generatorView,
                                              const Ref<GeneratorModelBase>& generatorModel) override;
    void SettleCabins() override;

private:
    using Group = List<Ref<IPeopleController>>;

    void ShootingGalleryTick(float deltaTime);
    bool PeopleComingToQueue();
    bool FillFreeStands(bool isAnybodyComing);
    Group TryToSelectPeople(int maximum) const;
    Routine WaitAndSit(int standIndex, float delay);
    void KeepTargetsMoving();

    Map<int, Group> _selectedPeople; ///< By stand: those who have left the queue and are not yet seated.
    float _secondsUntilTargetsStop = 0;
};

} // namespace game
