GUILD_BADGE_COLOR_TEMPLET = {}

for id, code in ipairs { "EEF2F8", "FFB224", "F0524F", "59D499", "4CC9F0", "4C8DF0", "A46BF2", "26324A" } do
    GUILD_BADGE_COLOR_TEMPLET[id] = { ID = id, m_BadgeColorCode = code, m_LockbVisible = true }
end
