/*
 * Encrypts texts with AES-256-GCM and writes them as Base64. Protect puts nonce, tag and encrypted
 * text into one string, and Open takes them apart at the same places, so a change of sizes or
 * order makes saved secrets unreadable. Both take the key from GetKey, which keeps it in memory
 * and turns to the key file only at first use or when the data folder has changed.
 */
#include "engine/device/Secrets.h"

#include "engine/core/Base64.h"
#include "engine/core/Log.h"
#include "engine/device/Device.h"

#include <array>
#include <fcntl.h>
#include <memory>
#include <openssl/evp.h>
#include <openssl/rand.h>
#include <stdexcept>
#include <unistd.h>

namespace engine {

namespace {

// A secret consists of a nonce (random bytes), a tag that shows changes, and the encrypted text.
constexpr std::size_t NonceSize = 12;
constexpr std::size_t TagSize = 16;
using Key = std::array<unsigned char, 32>;

void FillWithRandomBytes(unsigned char* bytes, std::size_t size) {
    if (RAND_bytes(bytes, int(size)) != 1)
        throw std::runtime_error("The device has no random numbers");
}

/// Reads the key from its file, or creates the file. Only the player can read it.
Key ReadKey(const std::string& path) {
    Key key{};
    const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    const bool isWhole = file >= 0 && read(file, key.data(), key.size()) == ssize_t(key.size());
    if (file >= 0)
        close(file);
    // A file with fewer than 32 bytes counts as missing. Secrets that were made with an earlier
    // key can't be opened with the new one.
    if (isWhole)
        return key;
    FillWithRandomBytes(key.data(), key.size());
    const int newFile = open(path.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0600);
    if (newFile < 0 || write(newFile, key.data(), key.size()) != ssize_t(key.size()))
        Log::Error("Secrets are lost at the end of the game: cannot write " + path);
    if (newFile >= 0)
        close(newFile);
    return key;
}

/// Without a data folder the key isn't saved, and neither is anything else.
const Key& GetKey() {
    static std::string folder;
    static std::unique_ptr<Key> key;
    const std::string& wanted = Device::Get().options.dataFolder;
    // Each data folder has its own key. A change of folder frees the previous key, so a reference
    // from an earlier call is no longer valid.
    if (!key || folder != wanted) {
        folder = wanted;
        key = std::make_unique<Key>();
        if (folder.empty())
            FillWithRandomBytes(key->data(), key->size());
        else
            *key = ReadKey(folder + "/key");
    }
    return *key;
}

using Cipher = std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)>;

}

std::string Secrets::Protect(std::string_view text) {
    if (text.empty())
        return {};
    // In this mode the encrypted text is as long as the plain one: 5 letters take 12 + 16 + 5 = 33
    // bytes, which are 44 characters in Base64.
    std::string secret(NonceSize + TagSize + text.size(), '\0');
    auto* const nonce = reinterpret_cast<unsigned char*>(secret.data());
    unsigned char* const tag = nonce + NonceSize;
    // GCM needs a new nonce for each text under the same key, as a repeated one would reveal how
    // two texts differ.
    FillWithRandomBytes(nonce, NonceSize);
    const Cipher cipher(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
    int size = 0;
    // The tag depends on the whole text, so it can only be fetched after EncryptFinal. That call
    // adds no bytes in this mode, so the string needs no extra room.
    if (!EVP_EncryptInit_ex(cipher.get(), EVP_aes_256_gcm(), nullptr, GetKey().data(), nonce) ||
        !EVP_EncryptUpdate(cipher.get(), tag + TagSize, &size,
                           reinterpret_cast<const unsigned char*>(text.data()), int(text.size())) ||
        !EVP_EncryptFinal_ex(cipher.get(), tag + TagSize + size, &size) ||
        !EVP_CIPHER_CTX_ctrl(cipher.get(), EVP_CTRL_GCM_GET_TAG, TagSize, tag))
        throw std::runtime_error("A text cannot be protected");
    return ToBase64(secret);
}

std::string Secrets::Open(std::string_view secret) {
    std::string bytes = FromBase64(secret);
    // This also covers the empty secret that Protect returns for an empty text.
    if (bytes.size() < NonceSize + TagSize)
        return {};
    const Cipher cipher(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
    std::string result(bytes.size() - NonceSize - TagSize, '\0');
    auto* const begin = reinterpret_cast<unsigned char*>(result.data());
    auto* const nonce = reinterpret_cast<unsigned char*>(bytes.data());
    unsigned char* const tag = nonce + NonceSize;
    int size = 0;
    // DecryptUpdate fills the result before anything is checked. Only DecryptFinal compares the
    // tag, which must be set before it, so the result may only be used if all four calls succeed.
    const bool isSound =
        EVP_DecryptInit_ex(cipher.get(), EVP_aes_256_gcm(), nullptr, GetKey().data(), nonce) &&
        EVP_DecryptUpdate(cipher.get(), begin, &size, tag + TagSize, int(result.size())) &&
        EVP_CIPHER_CTX_ctrl(cipher.get(), EVP_CTRL_GCM_SET_TAG, TagSize, tag) &&
        EVP_DecryptFinal_ex(cipher.get(), begin + size, &size);
    return isSound ? result : "";
}

}
