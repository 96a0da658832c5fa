/*
 * Turns the hash and checksum texts of a downloadable bundle into the strict forms that a cache
 * and a checksum test need.
 */
#include "game/base/data/model/BundleModel.h"

namespace game {

DESCRIBE(BundleModel) {
    FIELDS(name, url, hash, crc, gameVersion, size, priority);
}

BundleModel::BundleModel(std::string name, std::string url, std::string hash, std::string crc)
    : name(std::move(name)), url(std::move(url)), hash(std::move(hash)), crc(std::move(crc)) {}

std::string BundleModel::HASH() const {
    constexpr size_t HashDigits = 32;
    std::string digits = ToLower(hash);
    if (digits.find_first_not_of("0123456789abcdef") != std::string::npos) {
        digits.clear();
    }
    // Pads on the right or cuts to length: "AB1" becomes "ab1" and 29 zeros.
    digits.resize(HashDigits, '0');
    return digits;
}

uint32_t BundleModel::CRC() const {
    // Parsed as 64 bits, so that 4294967295 passes while 4294967296 and -1 are refused.
    const std::optional<int64_t> number = ParseInt64(crc);
    if (!number || !std::in_range<uint32_t>(*number)) {
        throw Error("The bundle {} has the invalid checksum \"{}\"", name, crc);
    }
    return static_cast<uint32_t>(*number);
}

} // namespace game
