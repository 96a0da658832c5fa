#pragma once

#include <stdexcept>
#include <string>
#include <string_view>

/// Digests, ciphers and encodings. Bytes travel in strings.
namespace platform::crypto {

/// A key of the wrong size, or a cipher text whose last block does not check.
class CipherError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

/// A text that is not Base64.
class EncodingError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

/// Two lower-case digits a byte.
std::string ToHex(std::string_view bytes);
std::string ToBase64(std::string_view bytes);
/// White space is skipped. Throws EncodingError.
std::string FromBase64(std::string_view text);

std::string Md5(std::string_view bytes);
std::string Sha256(std::string_view bytes);
std::string Pbkdf2Sha1(std::string_view password, std::string_view salt, int iterations, size_t byteCount);

/// Takes as long wherever the two differ, so that a secret cannot be guessed by timing.
bool AreEqual(std::string_view first, std::string_view second);
/// Unguessable bytes from the operating system. Unlike the engine's Random, these never repeat with a run.
std::string SecretBytes(size_t count);

/// AES in CBC mode with PKCS#7 padding: a key of 32 bytes, an initialisation vector of 16. Both throw CipherError.
std::string EncryptAes(std::string_view plain, std::string_view key, std::string_view iv);
std::string DecryptAes(std::string_view cipher, std::string_view key, std::string_view iv);

/// Rijndael with 256-bit blocks in CBC mode with PKCS#7 padding: key and vector of 32 bytes. Throws CipherError.
std::string DecryptRijndael256(std::string_view cipher, std::string_view key, std::string_view iv);

/// Opens a secret that is stored as Base64 of a salt, a vector and a cipher text of that Rijndael, whose key is derived
/// from a pass phrase. Throws either error.
std::string OpenSealedText(std::string_view sealed, std::string_view passPhrase);

} // namespace platform::crypto
