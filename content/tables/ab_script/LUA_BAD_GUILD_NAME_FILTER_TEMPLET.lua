-- No guild may pass for the game's staff.
BAD_GUILD_NAME_FILTER_TEMPLET = {
    { WORD = "official" },
    { WORD = "moderator" },
    { WORD = "운영자" },
    { WORD = "공식" },
}
