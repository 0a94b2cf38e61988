-- Masked in all that players write, and refused in names. Words are also found within others and across blanks: keep them long.
BAD_CHAT_FILTER_TEMPLET = {
    { WORD = "idiot" },
    { WORD = "scumbag" },
    { WORD = "dimwit" },
    { WORD = "멍청이" },
    { WORD = "머저리" },
}
