#pragma once

#include "game/Game.h"

namespace game {

/// A downloadable bundle of assets (not the bundle of the game's data).
class BundleModel : public virtual Object {
public:
    static void Describe(Type<BundleModel>& type);

    BundleModel() = default;
    BundleModel(std::string name, std::string url, std::string hash, std::string crc);

    std::string URL() const { return url + "/" + name; }

    /// The version under which it is cached: 128 bits as 32 lower-case hexadecimal digits, all zero when unreadable.
    std::string HASH() const;

    /// Throws when the checksum is no unsigned 32-bit number.
    uint32_t CRC() const;

    std::string name;
    std::string url; ///< The folder that it lies in.
    std::string hash;
    std::string crc;
    std::string gameVersion;
    int size = 0;
    int priority = 0;
};

} // namespace game
