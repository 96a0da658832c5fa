#include "game/park/visitors/cars/CarAnimatorBinder.h"

#include "engine/animation/Animator.h"

namespace game {

DESCRIBE(CarAnimatorBinder) {
    FIELDS(Animator);
    METHODS(FinishParkIn, FinishParkOut);
}

} // namespace game
