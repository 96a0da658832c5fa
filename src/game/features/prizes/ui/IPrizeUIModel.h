#pragma once

#include "game/features/prizes/PrizeData.h"

namespace engine {
class Sprite;
}

namespace game {

/// What a list shows of a prize.
class IPrizeUIModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual ePrizeType Type() const = 0;
    virtual int Amount() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    virtual Ref<Sprite> SmallIcon() const = 0;
    virtual std::string Name() const = 0;
    /// How much of it there is.
    virtual std::string Description() const = 0;
    virtual engine::Color Color() const = 0;
};

} // namespace game
