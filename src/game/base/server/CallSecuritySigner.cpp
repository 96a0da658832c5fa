/*
 * Hashes a text with the settings' secret behind it and writes the digest as hexadecimal. Check
 * signs the text again and compares, so text and secret must be joined in the same order by
 * whoever made the signature.
 */
#include "game/base/server/CallSecuritySigner.h"

#include "game/base/server/CoreServerSettings.h"
#include "platform/device/Crypto.h"

namespace game {

DESCRIBE(CallSecuritySigner) {
    INJECT(_settings);
}

std::string CallSecuritySigner::Sign(const std::string& stringToSign) {
    return Md5(stringToSign + _settings->serverHash());
}

bool CallSecuritySigner::Check(const std::string& sourceString, const std::string& sign) {
    return platform::crypto::AreEqual(Sign(sourceString), sign);
}

std::string CallSecuritySigner::Md5(const std::string& sourceString) {
    return platform::crypto::ToHex(platform::crypto::Md5(sourceString));
}

} // namespace game
