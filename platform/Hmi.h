#pragma once
// What the HMI framework offers the library. The head unit implements it.

#include <cstddef>
#include <string>

// The framework's string: char for names of requests, unsigned short for everything a driver sees, says or hears.
template <class Char>
class THmiString
{
public:
    THmiString() = default;
    THmiString(const char* text); // each byte becomes one character

    bool empty() const;
    std::size_t size() const;
    const Char* begin() const;
    const Char* end() const;
    THmiString& operator+=(const THmiString& tail);
    THmiString& operator+=(Char character);
    friend bool operator==(const THmiString&, const THmiString&) = default;

private:
    std::basic_string<Char> m_text;
};

extern template class THmiString<char>;
extern template class THmiString<unsigned short>;

namespace hmiplugin
{
// The running instance of a service, or null.
void* find(const char* interfaceName);

template <class Service>
Service* get()
{
    return static_cast<Service*>(find(Service::INTERFACE_NAME));
}
} // namespace hmiplugin

// Reports a programming error; comes back unless it is fatal.
[[gnu::format(printf, 6, 7)]] void HmiAssertComment(const char* condition, const char* file, int line, const char* function,
                                                    bool fatal, const char* format, ...);

namespace hmilog
{
// The function that writes, and the scope whose settings hold for it.
struct Source
{
    const char* scope;
    const char* file;
    const char* function;
};

void debug(const Source& source, const std::string& line); // only while the scope's debug output is on
void message(const Source& source, const std::string& line);
} // namespace hmilog

void* HmiDebugAllocate(std::size_t size); // null when there is no memory left
void HmiDebugDeallocate(void* memory);
