#pragma once

#include "engine/render/Material.h"
#include "game/base/kernel/feedback/CustomStateMachineActions.h"

namespace game {

/// Takes a number of a material evenly from one value to another.
class AnimateMaterialFloat : public CustomStateMachineActions {
public:
    static void Describe(Type<AnimateMaterialFloat>& type);

protected:
    void OnEnter() override { _timeElapsed = 0; }
    void OnUpdate() override;

private:
    Ref<Material> material;
    GraphText property;
    GraphFloat startValue;
    GraphFloat targetValue;
    GraphFloat duration;
    float _timeElapsed = 0;
};

} // namespace game
