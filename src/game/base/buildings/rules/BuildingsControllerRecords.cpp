// The records that the rules leave of their operations.

#include "game/base/buildings/rules/BuildingsController.h"
#include "game/base/server/ErrorCodes.h"

namespace game {

namespace {

using Record = BuildingsController::Record;

// The part that success and failure records share. `success` is derived from the code, so the two
// cannot disagree: `BuildingsNone` gives true and any other code false. The message stays empty,
// as only failures add one, and the resources, amounts and xp keep their defaults until
// `RecordSuccess` fills them.
Record NewRecord(int errorCode, int time, const OptionalText& dataId, const OptionalText& templateId) {
    const Record record = New<BuildingOperationRecord>();
    record->time = time;
    record->success = errorCode == ErrorCodes::BuildingsNone;
    record->errorCode = errorCode;
    record->buildingDataId = dataId;
    record->buildingTemplateId = templateId;
    return record;
}

/// In the message, {0} is the building and {1} its template.
Record Failure(int errorCode, int time, const OptionalText& dataId, const OptionalText& templateId,
               std::string_view message) {
    const Record record = NewRecord(errorCode, time, dataId, templateId);
    // The placeholders are positional, so a message may use one id or both, in either order, and
    // an id it does not mention is ignored. An absent id is printed as "null", while its field in
    // the record stays empty. The text is only known at run time, so fmt cannot check it during
    // compilation, and a malformed one throws here.
    record->message = fmt::format(fmt::runtime(message), dataId.value_or("null"), templateId.value_or("null"));
    return record;
}

} // namespace

// Replaces the last operation with a success at the controller's current time. Amounts of 0 are
// stored as well, and `Movements` leaves them out on reading: after moving 100 "wood" and 0
// "none", the record holds two pairs and `Movements` returns just the wood.
void BuildingsController::RecordSuccess(const OptionalText& dataId, const std::string& templateId,
                                        const List<ResourceQuantity>& moved, int xp) {
    // A new record is made instead of refilling the old one, so that a record a caller has kept
    // does not change.
    lastOperation = NewRecord(ErrorCodes::BuildingsNone, time, dataId, templateId);
    for (const auto& [resource, amount] : moved) {
        // Both lists grow in the same step, because `Movements` pairs them by index.
        lastOperation->resources.Add(resource);
        lastOperation->amounts.Add(amount);
    }
    lastOperation->xp = xp;
}

// For callers that hold the building's data: the ids come from there, and the overload above does
// the rest.
void BuildingsController::RecordSuccess(const BuildingDynamicModel& data, const List<ResourceQuantity>& moved, int xp) {
    RecordSuccess(data.id, data.templateId, moved, xp);
}

// Stores the failure and returns false, so an operation can record why it stops and give its own
// result in one statement. The `Generate` methods below only build a record and leave
// `lastOperation` as it is.
bool BuildingsController::Refuse(const Record& failure) {
    lastOperation = failure;
    return false;
}

// No building is known here, so its id stays empty and the message uses {1} alone: for the
// template "MILL" it reads "Missing template with id MILL". The time is the caller's `when`, which
// need not be the controller's current one.
Record BuildingsController::GenerateMissingTemplateError(const OptionalText& templateId, int when) const {
    return Failure(ErrorCodes::BuildingsInvalidTemplateId, when, std::nullopt, templateId,
                   "Missing template with id {1}");
}

// The reverse of the method above: the building's id is known but not its template, so
// `buildingTemplateId` stays empty.
Record BuildingsController::GenerateMissingDataError(const OptionalText& dataId, int when) const {
    return Failure(ErrorCodes::BuildingsInvalidInstanceId, when, dataId, std::nullopt, "Missing instance with id {0}");
}

Record BuildingsController::GenerateMissingMainBuildingError(const OptionalText& dataId, const OptionalText& templateId,
                                                             int when) const {
    return Failure(ErrorCodes::BuildingsMainBuildingMissing, when, dataId, templateId,
                   "Missing main building to build {0} with template {1}");
}

Record BuildingsController::GenerateMaxQuantityReachedError(const OptionalText& dataId, const OptionalText& templateId,
                                                            int when) const {
    return Failure(ErrorCodes::BuildingsMaxQuantityReached, when, dataId, templateId,
                   "Max amount of buildings of type {1} when building {0}");
}

// The message names the template alone, but the building's id can still be read from
// `buildingDataId`.
Record BuildingsController::GenerateInvalidDefinitionError(const OptionalText& dataId, const OptionalText& templateId,
                                                           int when) const {
    return Failure(ErrorCodes::BuildingsInvalidDefinition, when, dataId, templateId,
                   "Building construction definition with template {1} is invalid.");
}

Record BuildingsController::GenerateMaxLevelReachedError(const OptionalText& dataId, const OptionalText& templateId,
                                                         int when) const {
    return Failure(ErrorCodes::BuildingsMaxLevelReached, when, dataId, templateId,
                   "Building {0} with template {1} has reached max level.");
}

// Does not tell which resource fell short: `resources` and `amounts` stay empty, as in the other
// failures.
Record BuildingsController::GenerateNoResourcesError(const OptionalText& dataId, const OptionalText& templateId,
                                                     int when) const {
    return Failure(ErrorCodes::BuildingsNoResources, when, dataId, templateId,
                   "Not enough resource to build {0} with template {1}");
}

Record BuildingsController::GenerateNoProductionError(const OptionalText& dataId, const OptionalText& templateId,
                                                      int when) const {
    return Failure(ErrorCodes::BuildingsNoProduction, when, dataId, templateId,
                   "Building {0} with template {1} has no production defined.");
}

Record BuildingsController::GenerateInvalidOperationError(const OptionalText& dataId, const OptionalText& templateId,
                                                          int when) const {
    return Failure(ErrorCodes::BuildingsInvalidOperation, when, dataId, templateId,
                   "Invalid operation over {0} with template {1}");
}

Record BuildingsController::GenerateInvalidMainBuildingLevelError(const OptionalText& dataId,
                                                                  const OptionalText& templateId, int when) const {
    return Failure(ErrorCodes::BuildingsInvalidMainBuildingLevel, when, dataId, templateId,
                   "Main building level requirement not met by {0} with template {1}");
}

// Has no `when` and takes the controller's current time, as do the next two methods and the one
// for used workers. The template stays empty, since the id alone is the reason.
Record BuildingsController::GenerateInvalidIdError(const OptionalText& id) const {
    return Failure(ErrorCodes::BuildingsInvalidId, time, id, std::nullopt,
                   "Id {0} is not valid for new buildings. It should contain at least a letter.");
}

Record BuildingsController::GenerateIdUsedError(const OptionalText& id) const {
    return Failure(ErrorCodes::BuildingUsedId, time, id, std::nullopt,
                   "Id {0} is already in use by another building. Use unique Ids.");
}

Record BuildingsController::GenerateInvalidStateError(const OptionalText& dataId,
                                                      const OptionalText& templateId) const {
    return Failure(ErrorCodes::BuildingStateInvalid, time, dataId, templateId,
                   "Building {0} with template {1} is in a state where the operation can't be performed.");
}

Record BuildingsController::GenerateWorkerNotAvailableError(const OptionalText& dataId, const OptionalText& templateId,
                                                            int when) const {
    return Failure(ErrorCodes::BuildingsWorkerNotAvailable, when, dataId, templateId,
                   "Building {0} with template {1} needs a worker but there is none available.");
}

// Goes round `Failure`, whose messages can only take the two ids, and formats the three counts
// itself. With 3, 5 and 2 the text starts with "There are 3/5 workers being used" and gives 2 as
// the workers in resources.
Record BuildingsController::GenerateAllWorkersUsedError(int currentWorkersUsed, int workersCapacity,
                                                        int workersInResources) const {
    const Record record = NewRecord(ErrorCodes::BuildingsMaxWorkersUsed, time, "", "");
    record->message =
        fmt::format("There are {}/{} workers being used, so no more workers can be used. (Workers in resources = {}",
                    currentWorkersUsed, workersCapacity, workersInResources);
    return record;
}

} // namespace game
