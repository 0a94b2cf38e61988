-- Which line is said on which occasion. Everybody has a few recordings, and each serves several occasions.
-- A line does not interrupt one with a smaller priority. At 90 percent, voices stand 3 dB above the music.
m_voiceTemplet = {}

local function line(file, occasions, more)
    for _, occasion in ipairs(occasions) do
        local row = { Index = #m_voiceTemplet + 1, Type = "VT_" .. occasion, FileName = file, Priority = 5, Volume = 90 }
        for key, value in pairs(more or {}) do row[key] = value end
        table.insert(m_voiceTemplet, row)
    end
end

line("GET", { "GET" })
line("HELLO", { "LOBBY_CONNECT", "CAPTAIN", "CAPTAIN_SUB", "TOUCH", "NEGOTITATE_READY", "WORLDMAP_CHECK" })
line("HELLO", { "LOBBY_RETURN" }, { Rate = 25 })
line("TOUCH", { "TOUCH" })
line("READY", { "SQUAD_ENTER", "SQUAD_LEADER", "BATTLE_READY", "FIELD_READY", "WORLDMAP_MISSION_START", "SHIP_SELECT", "FIGHT_START" })
line("THANKS", { "GROWTH_EQUIP", "GROWTH_SKILL", "GROWTH_STATUS", "GROWTH_ASCEND", "BULLET_FILL" })
line("THANKS", { "NEGOTITATE_SUCCESS", "NEGOTITATE_SUCCESS_GREAT", "NEGOTITATE_SUCCESS_EPIC" })
line("WIN", { "BATTLE_VICTORY", "WORLDMAP_MISSION_COMPLETE", "SHIP_FIGHT_VICTORY" }, { Priority = 1 })
line("LOSE", { "BATTLE_FAIL", "NEGOTITATE_FAIL", "SHIP_RECALL", "SHIP_FIGHT_LOSE" }, { Priority = 1 })
line("LIFETIME", { "LIFETIME_COMPLETE" })
line("LIFETIME", { "TOUCH", "LOBBY_CONNECT" }, { Condition = "VC_LIFETIME" })

-- Operators, in battle.
line("WARN", { "WAVE_START", "SHIP_MEET", "COUNT_DOWN", "SHIP_ENEMY_AREA_2ND", "SHIP_ENEMY_AREA_3RD" }, { Priority = 3 })
line("PUSH", { "COMBO_COMPLETE", "SHIP_OUR_AREA_2ND", "SHIP_OUR_AREA_3RD", "COST_SPEED" }, { Priority = 4 })
line("PUSH", { "COST_FULL", "SHIP_SKILL" }, { Rate = 40, Priority = 8, Volume = 75 })
line("WAIT", { "COST_LACK", "BULLET_LACK", "BACK_LACK" }, { Rate = 60, Priority = 8, Volume = 75 })
