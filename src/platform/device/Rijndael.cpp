// Rijndael with 256-bit blocks. AES fixed the block at 128 bits, so the cipher libraries leave this size out.
#include "platform/device/Crypto.h"

#include <algorithm>
#include <array>
#include <bit>
#include <cstdint>

namespace platform::crypto {
namespace {

// A block is a grid of 4 rows and 8 columns stored by column, so byte `at` lies in row `at % 4`
// and column `at / 4`. Byte 30 is in row 2 of column 7.
constexpr size_t Rows = 4;
constexpr size_t Columns = 8;
constexpr size_t BlockBytes = Rows * Columns;
constexpr size_t Rounds = 14;
// These offsets belong to the block of 8 columns. AES, with 4 columns, shifts by 0, 1, 2 and 3,
// and its values here would give wrong plain text.
constexpr std::array<size_t, Rows> RowShifts = {0, 1, 3, 4};

/// Column after column.
using Block = std::array<uint8_t, BlockBytes>;
using RoundKeys = std::array<Block, Rounds + 1>;

/// The product in the field of 256 elements with the polynomial x^8 + x^4 + x^3 + x + 1.
uint8_t Multiply(uint8_t left, uint8_t right) {
    uint8_t product = 0;
    // Each set bit of `right` adds `left` by XOR, while `left` doubles each turn. A doubling that
    // overflows the byte is reduced with 0x1B: 0x80 becomes 0x100, then 0x11B, and the cast keeps
    // 0x1B.
    for (; right != 0; right >>= 1) {
        product ^= right & 1 ? left : 0;
        left = static_cast<uint8_t>(left << 1 ^ (left & 0x80 ? 0x1B : 0));
    }
    return product;
}

struct Substitution {
    std::array<uint8_t, 256> forward{};
    std::array<uint8_t, 256> backward{};

    /// The powers of 3 run through every element but zero, and the powers of 0xF6 through their inverses.
    Substitution() {
        // Zero has no inverse and the loop cannot reach it, so it is entered by hand, paired with
        // itself.
        Add(0, 0);
        uint8_t element = 1;
        uint8_t inverse = 1;
        do {
            Add(element, inverse);
            element = Multiply(element, 3);
            inverse = Multiply(inverse, 0xF6);
        } while (element != 1);
    }

    void Add(uint8_t element, uint8_t inverse) {
        // For element 1 the inverse is 1; its rotations combine to 0x1F, and 0x63 turns that into
        // 0x7C. So `forward[1]` is 0x7C and `backward[0x7C]` is 1.
        forward[element] = inverse ^ std::rotl(inverse, 1) ^ std::rotl(inverse, 2) ^ std::rotl(inverse, 3) ^
                           std::rotl(inverse, 4) ^ 0x63;
        backward[forward[element]] = element;
    }
};

const Substitution& Boxes() {
    static const Substitution boxes;
    return boxes;
}

Block BlockOf(std::string_view bytes) {
    // Copies 32 bytes without checking the length; `DecryptRijndael256` checks its arguments
    // before any block is cut.
    Block block;
    std::copy_n(bytes.begin(), BlockBytes, block.begin());
    return block;
}

/// The key is as wide as a block, so each round key follows from the one before it.
RoundKeys ExpandKey(std::string_view key) {
    RoundKeys keys{BlockOf(key)};
    uint8_t roundConstant = 1;
    for (size_t round = 1; round <= Rounds; ++round) {
        const Block& previous = keys[round - 1];
        Block& next = keys[round];
        for (size_t row = 0; row < Rows; ++row) {
            // Reads the last column of the previous key, rotated by one: row 0 takes byte 29, and
            // row 3 wraps around to byte 28.
            const uint8_t rotated = previous[BlockBytes - Rows + (row + 1) % Rows];
            next[row] = previous[row] ^ Boxes().forward[rotated] ^ (row == 0 ? roundConstant : 0);
        }
        for (size_t at = Rows; at < BlockBytes; ++at) {
            // With a key of 8 columns, column 4 (bytes 16 to 19) gets an extra substitution; the
            // other columns after the first just chain on their left neighbour.
            const bool isMiddleColumn = at / Rows == Columns / 2;
            next[at] = previous[at] ^ (isMiddleColumn ? Boxes().forward[next[at - Rows]] : next[at - Rows]);
        }
        // The constant doubles in the field, so it runs 1, 2, 4 up to 0x80 in round 8 and goes on
        // with 0x1B in round 9.
        roundConstant = Multiply(roundConstant, 2);
    }
    return keys;
}

Block Xor(Block block, const Block& other) {
    for (size_t at = 0; at < BlockBytes; ++at) {
        block[at] ^= other[at];
    }
    return block;
}

Block UndoShiftAndSubstitution(const Block& block) {
    Block result;
    for (size_t at = 0; at < BlockBytes; ++at) {
        // Row r moves right by its shift in columns, wrapping at the end: byte 30, in row 2, goes
        // to (30 + 12) % 32 = 10. Substitution treats each byte alone, so one pass can do both
        // steps.
        result[(at + Rows * RowShifts[at % Rows]) % BlockBytes] = Boxes().backward[block[at]];
    }
    return result;
}

Block UndoColumnMixing(const Block& block) {
    constexpr std::array<uint8_t, Rows> Factors = {14, 11, 13, 9};
    Block result{};
    for (size_t at = 0; at < BlockBytes; ++at) {
        const size_t columnStart = at - at % Rows;
        for (size_t step = 0; step < Rows; ++step) {
            // The factors turn with the row: row 0 takes 14 times its own byte, 11 times the next
            // one down, then 13 and 9, wrapping within the column.
            result[at] ^= Multiply(block[columnStart + (at + step) % Rows], Factors[step]);
        }
    }
    return result;
}

Block DecryptBlock(const Block& cipher, const RoundKeys& keys) {
    // Encryption skips the column mixing in its last round, so here the first round undone has
    // none, and the loop covers keys 13 down to 1.
    Block block = Xor(cipher, keys[Rounds]);
    for (size_t round = Rounds - 1; round > 0; --round) {
        block = UndoColumnMixing(Xor(UndoShiftAndSubstitution(block), keys[round]));
    }
    return Xor(UndoShiftAndSubstitution(block), keys[0]);
}

std::string WithoutPadding(const std::string& padded) {
    // The last byte tells how many bytes to drop, 1 to 32, and all of those must hold that same
    // number. Text that filled its blocks carries a whole extra block of 32s. The input must not
    // be empty, which the caller's check ensures.
    const size_t count = static_cast<uint8_t>(padded.back());
    if (count == 0 || count > BlockBytes || !padded.ends_with(std::string(count, padded.back()))) {
        throw CipherError("The last block does not check");
    }
    return padded.substr(0, padded.size() - count);
}

} // namespace

std::string DecryptRijndael256(std::string_view cipher, std::string_view key, std::string_view iv) {
    if (key.size() != BlockBytes || iv.size() != BlockBytes || cipher.empty() || cipher.size() % BlockBytes != 0) {
        throw CipherError("The key, the vector and the cipher text must be whole blocks of 32 bytes");
    }
    const RoundKeys keys = ExpandKey(key);
    std::string plain;
    Block previous = BlockOf(iv);
    for (; !cipher.empty(); cipher.remove_prefix(BlockBytes)) {
        const Block block = BlockOf(cipher);
        const Block opened = Xor(DecryptBlock(block, keys), previous);
        plain.append(opened.begin(), opened.end());
        // Blocks are chained: each is combined with the cipher text before it, not with the opened
        // text, and the first with the vector.
        previous = block;
    }
    return WithoutPadding(plain);
}

std::string OpenSealedText(std::string_view sealed, std::string_view passPhrase) {
    constexpr int KeyIterations = 1000;
    const std::string bytes = FromBase64(sealed);
    // The layout is 32 bytes of salt, 32 of vector, then the cipher text. Exactly 64 bytes pass
    // here, but `DecryptRijndael256` then refuses the empty cipher text.
    if (bytes.size() < 2 * BlockBytes) {
        throw CipherError("The sealed text lacks its salt or its vector");
    }
    const std::string key = Pbkdf2Sha1(passPhrase, bytes.substr(0, BlockBytes), KeyIterations, BlockBytes);
    return DecryptRijndael256(bytes.substr(2 * BlockBytes), key, bytes.substr(BlockBytes, BlockBytes));
}

} // namespace platform::crypto
