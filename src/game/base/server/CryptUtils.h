#pragma once

#include "game/Game.h"

namespace game {

/// The cipher of call bodies, replies and the data bundle: AES, written in Base64.
/// A text that cannot be deciphered throws the `EncodingError` or `CipherError` of platform/device/Crypto.h.
struct CryptUtils {
    static std::string Base64Decode(const std::string& base64EncodedData);
    static std::string Encrypt(const std::string& plainText, const std::string& key, const std::string& iv);
    static std::string Decrypt(const std::string& cipherText, const std::string& key, const std::string& iv);
};

/// Opens the stored signing secret.
struct StringCipher {
    static std::string Decrypt(const std::string& cipherText, const std::string& passPhrase);
};

} // namespace game
