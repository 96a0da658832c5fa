#pragma once

#include <stdexcept>
#include <string>

namespace backend {

/// The error codes that this server gives, under the names and numbers of the game's `ErrorCodes`.
enum class Code {
    NotImplemented = -1,
    UnexpectedException = 3,
    ErrorDownloadingGameData = 5,
    BadSign = 10,
    BadParameters = 11,
    ClientVersionRequireUpdate = 12,
    ServerUnderMaintenance = 13,
    None = 99,
    ResultSessionNotFound = 100,
    BuildingsInvalidTime = 250, ///< From 201 to 218, the building rules give their own codes.
    ItemsInvalidOperation = 302,
    ItemsNoQuantity = 304,
    ItemsInvalidTemplateId = 311,
    ItemsInvalidInstanceId = 313,
    InventoryInvalidSlot = 512,
    InventoryInvalidInstanceId = 513,
    UnableToLoadUser = 400,
    GachaNotFound = 700,
    SpinNotFound = 703,
    SpinNotEnoughResources = 704,
    SpinNotActive = 705,
    SpinInvalidDate = 706,
    InGameNotFound = 801,
    InGameInsufficientResources = 802,
    UsedOrInvalidNick = 900,
    UserUnknownResource = 902,
    UserResourcePremiumNotFound = 903,
    SocialNetworkLinkAlreadyExists = 1901,
    SocialNetworkLinkDoesNotExist = 1902,
    TokenEntityInvalidStaticId = 2401,
    TokenEntityMaxLevel = 2403,
    TokenEntityNotEnoughResources = 2404,
};

/// Ends a call with an error code, and undoes all that it has changed.
class Refusal : public std::runtime_error {
public:
    Refusal(Code code, const std::string& reason) : std::runtime_error(reason), code(code) {}

    Code code;
};

/// Refuses the call unless the condition holds. The reason goes into the reply, for the developer who reads it.
inline void Require(bool condition, Code code, const std::string& reason) {
    if (!condition) {
        throw Refusal(code, reason);
    }
}

} // namespace backend
