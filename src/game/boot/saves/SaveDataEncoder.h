#pragma once

#include "game/Game.h"

namespace game {

/// Turns the save's text into the bytes of its file, and back.
class ISaveDataEncoder : public virtual Object {
public:
    virtual std::string EncodeData(const std::string& planeFileContent) const = 0;
    /// Throws for bytes that this encoder has not written.
    virtual std::string DecodeData(const std::string& encodedFileContent) const = 0;
};

/// What the save's cipher is keyed with. With other values, no earlier save can be read.
class SaveCipherSettings : public virtual Object {
public:
    static void Describe(Type<SaveCipherSettings>& type);

    std::string EncodeKey;
    std::string salt;
};

/// Enciphers the save with AES.
class AESDataEncoder : public ISaveDataEncoder {
public:
    /// With the pass phrase of the `SaveCipherSettings`.
    AESDataEncoder();
    explicit AESDataEncoder(const std::string& password);

    std::string EncodeData(const std::string& planeFileContent) const override;
    std::string DecodeData(const std::string& encodedFileContent) const override;

private:
    std::string _key;
    std::string _iv;
};

/// Leaves the save readable.
class PlainDataEncoder : public ISaveDataEncoder {
public:
    std::string EncodeData(const std::string& planeFileContent) const override { return planeFileContent; }
    std::string DecodeData(const std::string& encodedFileContent) const override { return encodedFileContent; }
};

} // namespace game
