/*
 * Wraps OpenSSL's digests, AES, key derivation, random bytes and Base64 in functions that take and
 * return strings. Small helpers cast between the characters of a string and the unsigned bytes and
 * int lengths of the library. Failed library calls become a CipherError through one check, except
 * in Base64 decoding, which throws an EncodingError. Encryption and decryption share one routine
 * and differ in a direction flag.
 */
#include "platform/device/Crypto.h"

#include <openssl/crypto.h>
#include <openssl/evp.h>
#include <openssl/rand.h>

#include <algorithm>
#include <cctype>
#include <memory>

namespace platform::crypto {
namespace {

constexpr size_t AesKeyBytes = 32;
constexpr size_t AesBlockBytes = 16;

// The values are those that EVP_CipherInit_ex expects for its last argument.
enum class Direction { Decrypt = 0, Encrypt = 1 };

const unsigned char* In(std::string_view bytes) {
    return reinterpret_cast<const unsigned char*>(bytes.data());
}

unsigned char* Out(std::string& bytes) {
    return reinterpret_cast<unsigned char*>(bytes.data());
}

int Length(std::string_view bytes) {
    return static_cast<int>(bytes.size());
}

void Require(bool condition, const char* failure) {
    if (!condition) {
        throw CipherError(failure);
    }
}

std::string Digest(std::string_view bytes, const EVP_MD* kind) {
    std::string digest(EVP_MD_get_size(kind), '\0');
    Require(EVP_Digest(bytes.data(), bytes.size(), Out(digest), nullptr, kind, nullptr), "The digest is not available");
    return digest;
}

std::string RunAes(Direction direction, std::string_view input, std::string_view key, std::string_view iv) {
    Require(key.size() == AesKeyBytes && iv.size() == AesBlockBytes, "AES needs a key of 32 bytes and a vector of 16");
    const std::unique_ptr<EVP_CIPHER_CTX, void (*)(EVP_CIPHER_CTX*)> context(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
    // Padding adds 1 to 16 bytes, so encryption can need a whole block more than the input: 16
    // bytes become 32.
    std::string output(input.size() + AesBlockBytes, '\0');
    int written = 0;
    int lastWritten = 0;
    Require(
        EVP_CipherInit_ex(context.get(), EVP_aes_256_cbc(), nullptr, In(key), In(iv), static_cast<int>(direction)) &&
            EVP_CipherUpdate(context.get(), Out(output), &written, In(input), Length(input)),
        "AES is not available");
    // Writes behind what the update has produced. When decrypting, this step checks the padding,
    // so a wrong key or damaged text usually shows here.
    Require(EVP_CipherFinal_ex(context.get(), Out(output) + written, &lastWritten), "The last block does not check");
    output.resize(written + lastWritten);
    return output;
}

} // namespace

std::string ToHex(std::string_view bytes) {
    constexpr std::string_view Digits = "0123456789abcdef";
    std::string text;
    for (const unsigned char byte : bytes) {
        // The byte 175 gives 175 / 16 = 10 and 175 % 16 = 15, hence "af".
        text += Digits[byte / Digits.size()];
        text += Digits[byte % Digits.size()];
    }
    return text;
}

std::string ToBase64(std::string_view bytes) {
    // EVP_EncodeBlock also writes a closing zero, which needs the extra byte. For 4 bytes the
    // buffer has 9, and the returned length cuts it to 8.
    std::string text((bytes.size() + 2) / 3 * 4 + 1, '\0');
    text.resize(EVP_EncodeBlock(Out(text), In(bytes), Length(bytes)));
    return text;
}

std::string FromBase64(std::string_view text) {
    std::string packed(text);
    std::erase_if(packed, [](unsigned char character) { return std::isspace(character); });
    // If there is nothing but padding, the search gives npos, and adding 1 wraps it to 0 digits.
    const size_t digits = packed.find_last_not_of('=') + 1;
    const size_t padding = packed.size() - digits;

    std::string bytes(packed.size() / 4 * 3, '\0');
    // An equals sign before the last digit is refused. Without any, find gives npos, which passes
    // the comparison.
    const bool isWellPadded = packed.size() % 4 == 0 && padding <= 2 && packed.find('=') >= digits;
    // EVP_DecodeBlock counts padding as zero bytes, so a good text yields 3 bytes for every 4
    // characters. "QQ==" gives 3, and taking off its padding of 2 leaves 1.
    if (!isWellPadded || EVP_DecodeBlock(Out(bytes), In(packed), Length(packed)) != Length(bytes)) {
        throw EncodingError("The text is not valid Base64");
    }
    bytes.resize(bytes.size() - padding);
    return bytes;
}

std::string Md5(std::string_view bytes) {
    return Digest(bytes, EVP_md5());
}

std::string Sha256(std::string_view bytes) {
    return Digest(bytes, EVP_sha256());
}

std::string Pbkdf2Sha1(std::string_view password, std::string_view salt, int iterations, size_t byteCount) {
    std::string key(byteCount, '\0');
    Require(PKCS5_PBKDF2_HMAC_SHA1(password.data(), Length(password), In(salt), Length(salt), iterations, Length(key),
                                   Out(key)),
            "The key cannot be derived");
    return key;
}

bool AreEqual(std::string_view first, std::string_view second) {
    // The sizes are compared first because CRYPTO_memcmp reads the same number of bytes from both.
    return first.size() == second.size() && CRYPTO_memcmp(first.data(), second.data(), first.size()) == 0;
}

std::string SecretBytes(size_t count) {
    std::string bytes(count, '\0');
    // Compared with 1 because a failure may also be -1, which would pass as true.
    Require(RAND_bytes(Out(bytes), Length(bytes)) == 1, "The system gives no random bytes");
    return bytes;
}

std::string EncryptAes(std::string_view plain, std::string_view key, std::string_view iv) {
    return RunAes(Direction::Encrypt, plain, key, iv);
}

std::string DecryptAes(std::string_view cipher, std::string_view key, std::string_view iv) {
    return RunAes(Direction::Decrypt, cipher, key, iv);
}

} // namespace platform::crypto
