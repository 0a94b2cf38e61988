GUILD_BADGE_FRAME_TEMPLET = {}

for id, name in ipairs { "SHIELD", "DISC", "BANNER", "DIAMOND" } do
    GUILD_BADGE_FRAME_TEMPLET[id] = { ID = id, m_BadgeFrameImg = "BADGE_FRAME_" .. name, m_LockbVisible = true }
end

table.insert(GUILD_BADGE_FRAME_TEMPLET, { ID = 0, m_BadgeFrameImg = "BADGE_FRAME_HIDDEN", m_LockbVisible = false })
