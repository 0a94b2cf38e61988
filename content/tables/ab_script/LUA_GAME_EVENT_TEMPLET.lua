-- The tutorials, step by step. Events of battles are started by their dungeons, the others by LUA_TUTORIAL_REQ_TEMPLET.
-- A step whose target is not on the screen is passed over. Objects are named "Outer/Inner", with anything between them.
m_GameEventTable = {}

local id

local function step(kind, value, text, english, korean)
    table.insert(m_GameEventTable,
        { EventID = id, EventType = kind, Value = value, StringValue = text, Text_ENG = english, Text_KOREA = korean })
end

local function event(number)
    id = number
    step("TUTORIAL_SET_SCREEN_BG_ALPHA", 62)
end

local function says(who, english, korean) step("MESSAGE_BOX", 0, "INVEN_ICON_" .. who, english, korean) end
local function show(object, english, korean) step("HIGHLIGHT_UI", 0, object, english, korean) end
local function press(object, english, korean) step("TUTORIAL_TOUCH_UI", 0, object, english, korean) end
local function guide(kind, value, english, korean) step("TUTORIAL_" .. kind, value, nil, english, korean) end
local function done() step("TUTORIAL_MARK_COMPLETE", id) end

local MAREN, BRAM, TOBIN, LANTERN, LANTERN_STRIKE = 1001, 1022, 1003, 21001, 20011

-- The prologue ------------------------------------------------------------------------------------------------------------------

event(10041)
guide("HIGHLIGHT_UNIT", LANTERN, "This is your ship, the Lantern. If she goes down, the night is lost.", "당신의 배, 랜턴호입니다. 배가 쓰러지면 패배합니다.")
guide("UNIT_RE_SUMMON_GUIDE", MAREN, "<color=accent>Drag Maren's card</color> onto the street.", "<color=accent>마렌의 카드를 끌어</color> 거리에 놓으세요.")
step("UNLOCK_TUTORIAL_GAME_RE_RESPAWN")

event(10042)
guide("HIGHLIGHT_UNIT", MAREN, "She fights by herself, and uses her skill whenever it is ready.", "마렌은 스스로 싸우고, 준비되는 대로 스킬을 씁니다.")
says("MAREN", "Two waves of them, Chief. Leave these to me.", "두 무리예요, 대장. 이건 제게 맡기세요.")

event(10051)
show("NUF_GAME_HUD_DECK/Points", "Every card costs <color=accent>supply</color>. It refills as the battle goes on.", "카드마다 <color=accent>코스트</color>가 듭니다. 코스트는 시간이 지나면 다시 찹니다.")
step("MOVE_CAMERA", 90)
guide("UNIT_DEPLOY_AREA_GUIDE", 0, "Nobody can be put down on the red ground: it belongs to the enemy.", "붉은 땅은 적의 영역이라 배치할 수 없습니다.")
step("MOVE_CAMERA", 0)
guide("UNIT_RE_SUMMON_GUIDE", BRAM, "Bram is a <color=accent>defender</color>. Send him first, to take the blows.", "브램은 <color=accent>디펜더</color>입니다. 먼저 내보내 공격을 받아 내세요.")

event(10052)
guide("UNIT_RE_SUMMON_GUIDE", TOBIN, "Tobin is a <color=accent>ranger</color>. Put him down behind Bram.", "토빈은 <color=accent>레인저</color>입니다. 브램 뒤에 배치하세요.")
step("TUTORIAL_UNLOCK_DECK")
step("UNLOCK_TUTORIAL_GAME_RE_RESPAWN")

event(10061)
guide("UNIT_RE_SUMMON_GUIDE", MAREN, "Send out Maren, then the others as the supply allows.", "마렌을 내보낸 뒤, 코스트가 되는 대로 나머지도 내보내세요.")
step("TUTORIAL_UNLOCK_DECK")
step("UNLOCK_TUTORIAL_GAME_RE_RESPAWN")

event(10062)
step("MOVE_CAMERA", 60)
guide("SHIP_SKILL_GUIDE", LANTERN_STRIKE, "<color=accent>Drag the ship's skill</color> onto the crowd. It costs no supply.", "<color=accent>함선 스킬을 끌어</color> 적 무리 위에 놓으세요. 코스트는 들지 않습니다.")

event(10063)
guide("CLICK_UNIT_HYPER", MAREN, "Maren's <color=accent>ultimate</color> is ready. Click it!", "마렌의 <color=accent>궁극기</color>가 준비됐습니다. 누르세요!")

event(10071)
step("TUTORIAL_UNLOCK_DECK")
step("UNLOCK_TUTORIAL_GAME_RE_RESPAWN")
says("WREN", "Crows! Only people who shoot can reach them. That's Tobin and me! A card that you play comes round again.",
    "까마귀다! 쏘는 사람만 맞힐 수 있어요. 토빈 아저씨랑 저요! 쓴 카드는 다시 돌아와요.")
