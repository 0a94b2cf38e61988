-- Who speaks whom. A skin or a rearmed unit without a row has the actor of its unit.
VOICE_ACTOR_NAME_TEMPLET = {}

local function cast(actor, names)
    for name in names:gmatch("%S+") do
        table.insert(VOICE_ACTOR_NAME_TEMPLET, { VOICE_ACTOR_NAME_StrID = "ZVM_UNIT_" .. name, Actor_Name_VKOR = actor })
    end
end

cast("HUM", "MAREN TOBIN ILSE DARIO SUNA PIKE WREN GRETA LUCAN LUCAN_UNLIT NOOR VESPER MIRA CASS YUL BRAM ODA SIGNE INES ABEL COLM")
cast("HUM", "EMMER AMBROSE JEM CORDELIA DAGNY LAZLO WICK ROZA NELL SILAS CINDERS")
cast("HUM", "OPR_HALE OPR_JUNE OPR_SABLE OPR_VIGIL")
cast("PIPES", "BRASS_FOUR KITE OLD_DOROTHY HOB OTTO PHAROS NEEDLE CHIME")
