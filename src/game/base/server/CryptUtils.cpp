/*
 * Carries AES ciphertext as Base64, so Encrypt encodes last and Decrypt decodes first. Both take
 * key and vector as raw bytes, which is why callers that hold them in Base64 must run them through
 * Base64Decode beforehand.
 */
#include "game/base/server/CryptUtils.h"

#include "platform/device/Crypto.h"

namespace game {

namespace crypto = platform::crypto;

std::string CryptUtils::Base64Decode(const std::string& base64EncodedData) {
    return crypto::FromBase64(base64EncodedData);
}

std::string CryptUtils::Encrypt(const std::string& plainText, const std::string& key, const std::string& iv) {
    return crypto::ToBase64(crypto::EncryptAes(plainText, key, iv));
}

std::string CryptUtils::Decrypt(const std::string& cipherText, const std::string& key, const std::string& iv) {
    return crypto::DecryptAes(crypto::FromBase64(cipherText), key, iv);
}

std::string StringCipher::Decrypt(const std::string& cipherText, const std::string& passPhrase) {
    return crypto::OpenSealedText(cipherText, passPhrase);
}

} // namespace game
