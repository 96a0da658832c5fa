/*
 * Derives one AES key and one initialisation vector from a pass phrase when the encoder is built,
 * then uses that same pair for each call, so equal texts give equal bytes.
 */
#include "game/boot/saves/SaveDataEncoder.h"

#include "engine/scene/Assets.h"
#include "platform/device/Crypto.h"

namespace game {
namespace {

namespace crypto = platform::crypto;

constexpr int KeyIterations = 1000;
constexpr size_t KeyBytes = 32;
constexpr size_t VectorBytes = 16;

} // namespace

DESCRIBE(SaveCipherSettings) {
    FIELDS(EncodeKey, salt);
}

AESDataEncoder::AESDataEncoder() : AESDataEncoder(Assets::Settings<SaveCipherSettings>()->EncodeKey) {}

AESDataEncoder::AESDataEncoder(const std::string& password) {
    const std::string salt = Assets::Settings<SaveCipherSettings>()->salt;
    // One PBKDF2 run yields 48 bytes: the first 32 become the key, which makes it AES-256, and the
    // last 16 the vector.
    const std::string derived =
        crypto::Pbkdf2Sha1(crypto::Sha256(password), salt, KeyIterations, KeyBytes + VectorBytes);
    _key = derived.substr(0, KeyBytes);
    _iv = derived.substr(KeyBytes);
}

std::string AESDataEncoder::EncodeData(const std::string& planeFileContent) const {
    return crypto::EncryptAes(planeFileContent, _key, _iv);
}

std::string AESDataEncoder::DecodeData(const std::string& encodedFileContent) const {
    return crypto::DecryptAes(encodedFileContent, _key, _iv);
}

} // namespace game
