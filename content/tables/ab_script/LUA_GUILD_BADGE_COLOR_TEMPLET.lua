GUILD_BADGE_COLOR_TEMPLET = {}

for id, code in ipairs { "EEF2F8", "FFB224", "F0524F", "59D499", "4CC9F0", "4C8DF0", "A46BF2", "26324A" } do
    GUILD_BADGE_COLOR_TEMPLET[id] = { ID = id, m_BadgeColorCode = code, m_LockbVisible = true }
end

-- The rows 0 make the badge that is shown in place of a hidden one.
table.insert(GUILD_BADGE_COLOR_TEMPLET, { ID = 0, m_BadgeColorCode = "93A1BC", m_LockbVisible = false })
