-- What can happen to a runner. The first row of a kind is the runner's, the others are things in the way; both name scenes of
-- LUA_ANIMATION_EVENT_TEMPLET. The track has twelve parts.
local LAST = 12

EVENT_RACE_ANIMATION_TEMPLET = {}

local function happens(kind, scene, parts, most, first, last)
    table.insert(EVENT_RACE_ANIMATION_TEMPLET, { m_RaceEventType = kind, m_AnimationEventSetID = scene, m_SlotCapacity = parts,
        m_MaxCount = most, m_MinIndex = first, m_MaxIndex = last or LAST })
end

local function with(kind, scene, parts, thing, at)
    table.insert(EVENT_RACE_ANIMATION_TEMPLET, { m_RaceEventType = kind, m_AnimationEventSetID = scene, m_SlotCapacity = parts,
        m_TargetObjName = "ab_event_race@RACE_" .. thing, m_SpawnPosX = at or 0.5, m_Size = 1 })
end

-- Every race begins with a leap over the street behind the start, which belongs to the place, as does the trophy behind the goal.
happens("GAP_RED", "RACE_LEAP", 2, 1, 0, 0)
happens("GAP_RED_FAIL", "RACE_STUMBLE", 2, 1, 0, 0)
happens("RUN", "RACE_RUN", 1, LAST, 1)
happens("RUN_FAST", "RACE_SPRINT", 1, 4, 1)
happens("STONE_JUMP", "RACE_JUMP", 2, 2, 1) with("STONE_JUMP", "RACE_STANDS", 2, "CHIMNEY")
happens("STONE_JUMP_FAIL", "RACE_BUMP", 2, 1, 1) with("STONE_JUMP_FAIL", "RACE_STANDS", 2, "CHIMNEY")
happens("HURDLE_JUMP", "RACE_JUMP", 2, 2, 1) with("HURDLE_JUMP", "RACE_STANDS", 2, "BARRIER")
happens("HURDLE_JUMP_FAIL", "RACE_BUMP", 2, 1, 1) with("HURDLE_JUMP_FAIL", "RACE_FALLS", 2, "BARRIER")
happens("VH_JUMP", "RACE_LEAP", 2, 1, 1) with("VH_JUMP", "RACE_STANDS", 2, "SKIFF")
happens("VH_JUMP_FAIL", "RACE_BUMP", 2, 1, 1) with("VH_JUMP_FAIL", "RACE_FALLS", 2, "SKIFF", 0.56)
happens("HEAVY_TANK_RIDE", "RACE_RIDE", 3, 1, 1, 8) with("HEAVY_TANK_RIDE", "RACE_ROLLS", 3, "TANK", 0.227)
happens("GAP_NORMAL", "RACE_LEAP", 2, 2, 1) with("GAP_NORMAL", "RACE_STANDS", 2, "GAP")
happens("GAP_NORMAL_FAIL", "RACE_BALK", 2, 1, 1) with("GAP_NORMAL_FAIL", "RACE_STANDS", 2, "GAP")
