/*
 * Hashes and signs texts with OpenSSL. GetDigestBytes does the hashing, GetDigest spells its bytes
 * as hexadecimal digits, and Sign passes its raw result through ToBase64.
 */
#include "engine/core/Digest.h"

#include "engine/core/Base64.h"

#include <openssl/evp.h>
#include <openssl/hmac.h>
#include <stdexcept>

namespace engine {

namespace {

const EVP_MD* GetMethod(DigestKind kind) {
    return kind == DigestKind::Md5 ? EVP_md5() : kind == DigestKind::Sha1 ? EVP_sha1() : EVP_sha256();
}

}

std::string GetDigestBytes(DigestKind kind, std::string_view text) {
    // Has room for the longest digest. OpenSSL then reports the length it used, such as 32 bytes
    // for SHA-256, and the rest is cut off.
    std::string digest(EVP_MAX_MD_SIZE, '\0');
    unsigned size = 0;
    if (!EVP_Digest(text.data(), text.size(), reinterpret_cast<unsigned char*>(digest.data()), &size,
                    GetMethod(kind), nullptr))
        throw std::runtime_error("A text has no digest");
    digest.resize(size);
    return digest;
}

std::string GetDigest(DigestKind kind, std::string_view text) {
    std::string digits;
    // The byte is unsigned because a negative char would give a negative index. The high half
    // comes first: 0xAF becomes "af".
    for (const unsigned char byte : GetDigestBytes(kind, text))
        for (const int digit : {byte >> 4, byte & 15})
            digits += "0123456789abcdef"[digit];
    return digits;
}

std::string Sign(std::string_view text, std::string_view key) {
    std::string digest(EVP_MAX_MD_SIZE, '\0');
    unsigned size = 0;
    HMAC(EVP_sha256(), key.data(), int(key.size()), reinterpret_cast<const unsigned char*>(text.data()),
         text.size(), reinterpret_cast<unsigned char*>(digest.data()), &size);
    digest.resize(size);
    return ToBase64(digest);
}

}
