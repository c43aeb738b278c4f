# What ./run, ./test and CI share.

cd "$(dirname "${BASH_SOURCE[0]}")/.."

# need PACKAGE...: installs what this machine lacks.
need() {
    local missing=()
    for package in "$@"; do
        dpkg-query -W -f '${db:Status-Status}' "$package" 2>/dev/null | grep -qx installed || missing+=("$package")
    done
    [ ${#missing[@]} -eq 0 ] && return
    apt-get update -qq
    DEBIAN_FRONTEND=noninteractive apt-get install -qq -y --no-install-recommends "${missing[@]}"
}

# build FOLDER TARGET [CMAKE_OPTION...]: quiet unless it fails.
build() {
    local folder=$1 target=$2 log
    shift 2
    log=$(mktemp)
    [ -e "$folder/libspeechdialog.so" ] || echo "The first build takes some minutes." >&2
    if ! { cmake -G Ninja -B "$folder" "$@" && cmake --build "$folder" --target "$target"; } >"$log" 2>&1; then
        cat "$log" >&2
        return 1
    fi
    rm -f "$log"
}
