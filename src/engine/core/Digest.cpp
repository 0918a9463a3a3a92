#include "engine/core/Digest.h"

#include "engine/core/Base64.h"

#include <memory>
#include <new>

extern "C" {
#include <libavutil/hash.h>
#include <libavutil/hmac.h>
}

namespace engine {

namespace {

const std::uint8_t* ToBytes(std::string_view text) {
    return reinterpret_cast<const std::uint8_t*>(text.data());
}

constexpr const char* GetName(DigestKind kind) {
    return kind == DigestKind::Md5 ? "MD5" : kind == DigestKind::Sha1 ? "SHA160" : "SHA256";
}

}

std::string GetDigest(DigestKind kind, std::string_view text) {
    AVHashContext* hash = nullptr;
    if (av_hash_alloc(&hash, GetName(kind)) < 0)
        throw std::bad_alloc();
    std::uint8_t digits[2 * AV_HASH_MAX_SIZE + 1];
    av_hash_init(hash);
    av_hash_update(hash, ToBytes(text), text.size());
    av_hash_final_hex(hash, digits, sizeof digits);
    av_hash_freep(&hash);
    return reinterpret_cast<const char*>(digits);
}

std::string Sign(std::string_view text, std::string_view key) {
    const std::unique_ptr<AVHMAC, decltype(&av_hmac_free)> hmac(av_hmac_alloc(AV_HMAC_SHA256), &av_hmac_free);
    if (!hmac)
        throw std::bad_alloc();
    std::string digest(32, '\0');
    av_hmac_calc(hmac.get(), ToBytes(text), unsigned(text.size()), ToBytes(key), unsigned(key.size()),
                 reinterpret_cast<std::uint8_t*>(digest.data()), unsigned(digest.size()));
    return ToBase64(digest);
}

}
