#pragma once

#include "game/Game.h"

namespace game {

class GeneratorViewBase;

/// Animates the worker of one cabin or stall, in whichever template the building shows at the time.
class EmployeeView {
public:
    EmployeeView(const Ref<GeneratorViewBase>& generatorView, int index);

    void StartWork();
    void StopWork();
    /// Varies the work now and then.
    void Tick(float deltaTime);

private:
    void SetIsWorking(bool isWorking);

    Weak<GeneratorViewBase> _generatorView;
    int _index;
    bool _working = false;
    float _timerBreakAnimation = 0;
};

} // namespace game
