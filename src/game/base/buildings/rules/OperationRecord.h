#pragma once

#include "game/base/buildings/rules/ResourcesWarehouse.h"

#include <optional>

namespace game {

using OptionalText = std::optional<std::string>;

/// How an operation of the rules has ended. A stored record never changes, so a caller may keep it.
class OperationRecord : public virtual Object {
public:
    int time = 0;
    bool success = false;
    OptionalText message; ///< Only a failure has one.
    int errorCode = 0;    ///< One of `ErrorCodes`; `BuildingsNone` is success.
};

/// The outcome of an operation on a building: which one it was, and what has changed hands.
class BuildingOperationRecord : public OperationRecord {
public:
    /// The entries of `resources` and `amounts` in pairs, without those of 0.
    List<ResourceQuantity> Movements() const {
        List<ResourceQuantity> movements;
        for (int index = 0; index < resources.Count(); ++index) {
            if (amounts[index] != 0) {
                movements.Add({resources[index], amounts[index]});
            }
        }
        return movements;
    }

    OptionalText buildingDataId;
    OptionalText buildingTemplateId;
    List<std::string> resources;
    List<int> amounts; ///< One for each of `resources`: a cost, a price, a refund or a yield, as the operation says.
    int xp = 0;
};

} // namespace game
