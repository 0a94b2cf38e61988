-- What a unit can suffer or enjoy in battle. Bosses and ships shrug off what would take them out of the fight.
local function status(name, more)
    local row = { m_StatusType = "NUSE_" .. name, m_StatusStrID = "SI_STATUS_" .. name }
    for key, value in pairs(more or {}) do row[key] = value end
    return row
end

local function control(name, effect, position)
    return status(name, {
        m_bDebuff = true,
        m_bCrowdControl = true,
        m_bAllowBoss = false,
        m_bAllowShip = false,
        m_StatusEffectName = effect,
        m_StatusEffectPosition = position,
    })
end

local debuff = { m_bDebuff = true }
local lasting = { m_bDispel = false }

UNIT_STATUS_TEMPLET = {
    control("STUN", "AB_FX_STATUS_STUN", "Head"),
    control("SLEEP", "AB_FX_STATUS_SLEEP", "Head"),
    control("SILENCE", "AB_FX_STATUS_SILENCE", "OverGuageMark"),
    status("CLOCKING"),
    status("DETECTER"),
    status("IMMORTAL", lasting),
    status("INVINCIBLE", lasting),
    status("TAUNT", { m_bDebuff = true, m_bCrowdControl = true, m_bAllowShip = false }),
    control("FEAR", "AB_FX_STATUS_FEAR", "Head"),
    control("CONFUSE", "AB_FX_STATUS_CONFUSE", "Head"),
    status("CHILL", debuff),
    control("FREEZE", "AB_FX_STATUS_FREEZE", "BodyCenter"),
    status("NOHEAL", debuff),
    status("BLOCK_BUFF", debuff),
    status("BLOCK_DEBUFF"),
    status("FORCE_MISS", debuff),
    status("FORCE_EVADE"),
    status("FORCE_HIT"),
    status("BUFF_DAMAGE_IMMUNE"),
    status("NULLIFY_BARRIER", debuff),
    status("IMMUNE_MOVE_SLOW"),
    status("IMMUNE_ATTACK_SLOW"),
    status("IMMUNE_AIRBORNE"),
    status("IMMUNE_SKILL_COOLTIME_DAMAGE"),
    status("IRONWALL"),
    status("STABLE_HP"),
    status("NO_DAMAGE_BACK_SPEED"),
}
