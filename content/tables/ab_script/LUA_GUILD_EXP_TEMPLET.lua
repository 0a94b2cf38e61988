GUILD_EXP_TEMPLET = {}

local total = 0
for level = 1, 20 do
    local required = 500 * level * (level + 1)
    total = total + required
    GUILD_EXP_TEMPLET[level] = {
        m_GuildLv = level,
        m_GuildExpRequired = required,
        m_GuildExpCumulated = total,
        m_GuildLvPersonCapacity = 20 + level // 2,
        m_GuildLvWelfarePoint = 90 + 10 * level,
    }
end
