GUILD_BADGE_MARK_TEMPLET = {}

for id, name in ipairs { "STAR", "FLAME", "CROWN", "BOLT", "KEY", "SKULL" } do
    GUILD_BADGE_MARK_TEMPLET[id] = { ID = id, m_BadgeMarkImg = "BADGE_MARK_" .. name, m_LockbVisible = true }
end

table.insert(GUILD_BADGE_MARK_TEMPLET, { ID = 0, m_BadgeMarkImg = "BADGE_MARK_HIDDEN", m_LockbVisible = false })
