-- The words in which cutscenes are written. This file runs before each of them; a new script also needs its line in
-- LUA_CUTSCENE_FILE_LIST. Texts come in pairs, English and Korean.
--
-- say, tell, caption, title, place, enter, leave, clear, film, choice, jump and fade each make a cut.
-- All others add to the next cut, and `with` sets any column of it.
m_dicZVCCutScenTempletByID = {}

-- A frame types one letter at most: this is just under a frame of 60 a second.
local SECONDS_PER_LETTER = 0.016
-- Who is too tall for the screen.
local STOOPS = { MAYOR = { -40, -110 } }
-- What is heard of a place as long as the scene plays there.
local SOUND_OF = {
    DROWNED_LINE = "FX_PLACE_TUNNEL", HARBOUR = "FX_PLACE_WATER", HOTEL = "FX_PLACE_HOTEL", MORNING = "FX_PLACE_MORNING",
    NIGHT_MARKET = "FX_PLACE_MARKET", NIGHT_STREET = "FX_PLACE_STREET", OFFICE = "FX_PLACE_OFFICE", OLD_BRIDGE = "FX_PLACE_WATER",
    ROOFTOPS = "FX_PLACE_STREET", TOWN_HALL = "FX_PLACE_HALL", WRECK_SANDS = "FX_PLACE_WATER",
}
local id, name, surroundings
local coming, slotOf = {}, {}

function scene(number, fileName) id, name = number, fileName end

function with(columns)
    for key, value in pairs(columns) do coming[key] = value end
end

local function cut(columns)
    with(columns)
    coming.m_CutScenID, coming.m_CutScenStrID = id, name
    table.insert(m_dicZVCCutScenTempletByID, coming)
    coming = {}
end

local function words(english, korean) cut { m_Talk_ENG = english, m_Talk_KOREA = korean, m_fTalkTime = SECONDS_PER_LETTER } end

-- "MAREN L_M_I laugh": who; in capitals where and how, else where they stood before; in small letters the face.
local function actor(direction)
    local who, rest = direction:match("^(%S+)(.*)$")
    local position, face = rest:match("[%u_]+"), rest:match("%l+")
    slotOf[who] = position and position:sub(1, 1) or slotOf[who]
    with { m_CharStrID = who, m_Pos = position or slotOf[who], m_Face = "UNIT_" .. (face or "idle"):upper(), m_CharOffSet = STOOPS[who] }
end

function say(direction, english, korean)
    actor(direction)
    words(english, korean)
end

tell = words

-- In the middle of the screen. The last of several says so, and takes the shade away.
function caption(english, korean, last)
    with { m_bTalkCenterFadeIn = not last, m_bTalkCenterFadeOut = last, m_bTalkCenterFadeTime = 0.5 }
    words(english, korean)
end

function title(smallEnglish, smallKorean, english, korean)
    cut {
        m_SubTitle_ENG = smallEnglish, m_SubTitle_KOREA = smallKorean, m_Title_ENG = english, m_Title_KOREA = korean,
        m_fTitleTalkTime = 0.04, m_fSubTitleTalkTime = 0.06, m_bTitleFadeOut = true, m_fTitleFadeOutTime = 0.6,
        m_bWaitClick = false, m_fWaitTime = 0.8,
    }
    -- It is gone before anything else comes.
    cut { m_bWaitClick = false, m_fWaitTime = 0.6 }
end

function clear() cut { m_bClear = true, m_bWaitClick = false, m_CloseTalkBox = true } end

-- Lets a place be heard. `place` does it by itself.
function surround(background)
    local loop = SOUND_OF[background]
    if surroundings and surroundings ~= loop then
        -- A cut of its own, before all that has been said of the next one.
        local next = coming
        coming = {}
        cut { m_StartFXSoundName = surroundings, m_StartFXSoundControl = "NCSC_STOP", m_bWaitClick = false }
        coming = next
    end
    if surroundings ~= loop then
        -- At its end: the beginning belongs to what the scene itself lets one hear.
        with { m_EndFXSoundName = loop, m_EndFXSoundControl = "NCSC_LOOP_PLAY" }
    end
    surroundings = loop
end

-- An empty stage that comes out of the dark.
function place(background)
    surround(background)
    with { m_BGFileName = background, m_fBGFadeInTime = 0.6, m_colBGFadeInStart = { 0, 0, 0, 1 }, m_easeBGFadeIn = "OutQuad" }
    clear()
end

-- A background that is a layout and moves by itself.
function livingPlace(background)
    with { m_bGameObjectBGType = true, m_BGFileName = "AB_UI_ZVM_UI_CUTSCEN_BG_" .. background, m_bFadeIn = true, m_fFadeTime = 0.6 }
    clear()
end

function enter(direction)
    actor(direction)
    cut { m_bWaitClick = false }
end

function leave(position) cut { m_bClear = true, m_Pos = position, m_bWaitClick = false } end

function film(file) cut { m_MovieName = file, m_bClear = true, m_CloseTalkBox = true } end

function fade(seconds, white) cut { m_fFadeTime = seconds, m_bFadeWhite = white, m_bWaitClick = false, m_CloseTalkBox = true } end

-- Each option is { mark, English, Korean }.
function choice(options)
    for _, option in ipairs(options) do
        with { m_Action = "SELECT", m_ActionStrKey = option[1] }
        words(option[2], option[3])
    end
end

function jump(label) cut { m_Action = "JUMP", m_ActionStrKey = label } end

function mark(label) with { m_Action = "MARK", m_ActionStrKey = label } end

function music(piece) with { m_StartBGMFileName = piece } end

function sound(effect, control) with { m_StartFXSoundName = effect, m_StartFXSoundControl = control } end

-- One of the lines that the unit has a recording of.
function voice(unit, line) with { m_VoiceFileName = "AB_UI_UNIT_VOICE_ZVM_UNIT_" .. unit .. "_" .. line } end

function inset(picture) with { m_ImageName = picture } end

function hop() with { m_Bounce = { 2, 0.1 } } end

function tremble() with { m_Crash = 16 } end

function shake(strength) with { m_BGCrash = strength, m_fBGCrashTime = 0.5 } end

function flash() with { m_fFlashBangTime = 0.5 } end

function sepia(on) with { m_FilterType = on and "NCFT_SEPIA" or "NCFT_NORMAL" } end

function overRadio() with { m_bCharHologramEffect = true } end

-- In a strip as high as the screen, like a panel of a comic, until the same person's next line.
function inPanel() with { m_bCharPinup = true, m_bCharPinupEasingTime = 0.4 } end

function fadingIn() with { m_bCharFadeIn = true } end

function fadingOut() with { m_bCharFadeOut = true } end

-- The background drifts there while the talk goes on. Its edge shows beyond 960 and 540 times (zoom - 1).
function pan(x, y, zoom, seconds)
    with {
        m_fBGAnITime = seconds, m_bNoWaitBGAni = true, m_bBGAniPos = true, m_BGOffsetPose = { x, y }, m_tdtBGPos = "TDT_SLOWER",
        m_bBGAniScale = true, m_BGOffsetScale = { zoom, zoom, 1 }, m_tdtBGScale = "TDT_SLOWER",
    }
end
