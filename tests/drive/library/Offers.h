#pragma once

#include "engine/core/List.h"

#include <string>

namespace drive {

/// Something that the park sells now, whether or not the money covers it.
struct Offer {
    enum class Kind { Level, Construction, Cabin, Speed, Guards, Cameras };

    /// What it costs for each part of the income that it adds.
    double FeltPrice() const { return price / gain; }

    Kind kind = Kind::Level;
    std::string zone;
    double price = 0;
    double gain = 0;         ///< The share of the income that a player would guess it adds.
    bool isAskedFor = false; ///< By a quest, or by the next stage.
};

/// All that the current island sells for money, the most tempting first.
engine::List<Offer> CurrentOffers();

/// The next evolution, or after the last one the next island.
struct NextStage {
    static double Price();
    /// Nothing but money is asked any more.
    static bool AreConditionsMet();
};

} // namespace drive
