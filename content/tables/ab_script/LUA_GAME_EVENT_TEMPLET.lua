-- The tutorials, step by step. Events of battles are started by their dungeons, the others by LUA_TUTORIAL_REQ_TEMPLET.
-- A step whose target is not on the screen is passed over. Objects are named "Outer/Inner", with anything between them.
m_GameEventTable = {}

local DARKNESS = 62
local id

local function step(kind, value, text, english, korean)
    table.insert(m_GameEventTable,
        { EventID = id, EventType = kind, Value = value, StringValue = text, Text_ENG = english, Text_KOREA = korean })
end

local function event(number)
    id = number
    step("TUTORIAL_SET_SCREEN_BG_ALPHA", DARKNESS)
end

local function says(who, english, korean) step("MESSAGE_BOX", 0, "INVEN_ICON_" .. who, english, korean) end
local function show(object, english, korean) step("HIGHLIGHT_UI", 0, object, english, korean) end
local function press(object, english, korean) step("TUTORIAL_TOUCH_UI", 0, object, english, korean) end
local function guide(kind, value, english, korean, text) step("TUTORIAL_" .. kind, value, text, english, korean) end
local function done(number) step("TUTORIAL_MARK_COMPLETE", number or id) end

-- The camera stands still meanwhile, so it first goes where there is ground to put somebody on.
local function deploy(unit, english, korean)
    step("MOVE_CAMERA", 0)
    guide("UNIT_RE_SUMMON_GUIDE", unit, english, korean)
end

local MAREN, BRAM, TOBIN, ILSE, PIKE, LANTERN, LANTERN_STRIKE = 1001, 1022, 1003, 1004, 1007, 21001, 20011

-- The prologue ------------------------------------------------------------------------------------------------------------------

event(10041)
guide("HIGHLIGHT_UNIT", LANTERN, "This is your ship, the Lantern. If she sinks, the night is lost.", "당신의 배, 랜턴호입니다. 배가 침몰하면 패배합니다.")
deploy(MAREN, "<color=accent>Drag Maren's card</color> onto the street.", "<color=accent>마렌의 카드를 끌어</color> 거리에 놓으세요.")
step("UNLOCK_TUTORIAL_GAME_RE_RESPAWN")

event(10042)
guide("HIGHLIGHT_UNIT", MAREN, "She fights by herself, and uses her skill whenever it is ready.", "마렌은 스스로 싸우고, 준비되는 대로 스킬을 씁니다.")

event(10043)
deploy(MAREN, "They're at the ship! Grey or not, <color=accent>drag Maren's card again</color>: she is back at once, where you want her.",
    "배가 공격받고 있어요! 회색이어도 괜찮으니 <color=accent>마렌의 카드를 다시 끌어 놓으세요</color>. 원하는 자리로 곧바로 돌아옵니다.")

event(10051)
show("NUF_GAME_HUD_DECK/Points", "Every card costs <color=accent>supply</color>, which refills by itself.", "카드마다 <color=accent>보급</color>이 듭니다. 보급은 저절로 다시 찹니다.")
step("MOVE_CAMERA", 90)
guide("UNIT_DEPLOY_AREA_GUIDE", 0, "The <color=accent>striped ground</color> is the enemy's: nobody lands there.", "<color=accent>빗금 친 땅</color>은 적의 영역이라 배치할 수 없습니다.")
deploy(BRAM, "Bram is a <color=accent>defender</color>. Send him first, to take the blows.", "브램은 <color=accent>디펜더</color>입니다. 먼저 내보내 공격을 받아 내세요.")

event(10052)
deploy(TOBIN, "Spitters come behind them, and stay out of Bram's reach. Tobin is a <color=accent>ranger</color>: put him behind Bram.",
    "저 뒤로 침 뱉는 놈들이 오고 있어요. 브램은 닿지 못합니다. 토빈은 <color=accent>레인저</color>입니다. 브램 뒤에 배치하세요.")
step("TUTORIAL_UNLOCK_DECK")
step("UNLOCK_TUTORIAL_GAME_RE_RESPAWN")

event(10061)
deploy(MAREN, "Send out Maren to hold them up.", "마렌을 내보내 적의 발을 묶으세요.")

event(10062)
step("MOVE_CAMERA", 60)
guide("SHIP_SKILL_GUIDE", LANTERN_STRIKE, "Too many for Maren! <color=accent>Drag the ship's skill</color> onto them. It costs no supply.", "마렌 혼자서는 벅찹니다! <color=accent>함선 스킬을 끌어</color> 적 무리 위에 놓으세요. 보급은 들지 않습니다.")
step("TUTORIAL_UNLOCK_DECK")
step("UNLOCK_TUTORIAL_GAME_RE_RESPAWN")

event(10063)
guide("CLICK_UNIT_HYPER", MAREN, "Maren's <color=accent>ultimate</color> is ready. Click it!", "마렌의 <color=accent>궁극기</color>가 준비됐습니다. 누르세요!")

-- Whoever has lost that battle is taught what was missing: such lessons have one more digit, 2.
event(100612)
says("MAREN", "Once more, Chief. I can't hold a bridge alone: this time <color=accent>send the others, too</color>.", "다시 해요, 대장. 저 혼자 다리를 막을 순 없어요. 이번엔 <color=accent>다른 사람들도 보내</color> 주세요.")
deploy(MAREN, "Maren goes first.", "먼저 마렌부터 내보내세요.")

event(100622)
step("MOVE_CAMERA", 60)
guide("SHIP_SKILL_GUIDE", LANTERN_STRIKE, "<color=accent>The ship's skill</color> first. It costs no supply.", "먼저 <color=accent>함선 스킬</color>입니다. 보급은 들지 않습니다.")
step("TUTORIAL_UNLOCK_DECK")
step("UNLOCK_TUTORIAL_GAME_RE_RESPAWN")
deploy(BRAM, "Now <color=accent>Bram</color>, to take the blows for her.", "이제 <color=accent>브램</color>을 보내 마렌 대신 공격을 받아 내세요.")

event(100632)
guide("CLICK_UNIT_HYPER", MAREN, "Her <color=accent>ultimate</color> is ready.", "마렌의 <color=accent>궁극기</color>가 준비됐습니다.")
deploy(TOBIN, "And <color=accent>Tobin</color> behind them. Go on like that: a card whenever supply pays for it.",
    "<color=accent>토빈</color>은 그 뒤에요. 이렇게 보급이 모일 때마다 계속 카드를 쓰세요.")

event(10071)
step("TUTORIAL_UNLOCK_DECK")
step("UNLOCK_TUTORIAL_GAME_RE_RESPAWN")
says("WREN", "Crows! Not everybody can reach them. Tobin and I can!", "까마귀다! 누구나 닿는 건 아니에요. 토빈 아저씨랑 저는 맞힐 수 있어요!")
says("MAREN", "From here it's your call, Chief. A card that you play comes round again.", "이제부터는 대장 판단이에요. 쓴 카드는 다시 돌아와요.")

-- The company -------------------------------------------------------------------------------------------------------------------
-- A lesson's number is its step's. Those that only lead to a lesson's screen have that number and one more digit, and record
-- nothing: whoever strays from the way, or closes the game, is led there again.

local CITY_AFTER_DARK, LAST_TRAM, WET_STREETS = 2, 5, 6

local talker

-- The front desk explains, unless somebody leads the room.
local function lesson(number, who)
    event(number)
    talker = who or "NPC_DESK"
    step("TUTORIAL_SET_TALKER", 0, "INVEN_ICON_" .. talker)
end

local function lena(english, korean) says("NPC_DESK", english, korean) end
local function host(english, korean) says(talker, english, korean) end
local function home(object) return "NUM_HOME_PREFAB/" .. object end
local function bars(object) return "NUF_HOME_PREFAB/" .. object end
local function goHome(english, korean) press("ZVM_UI_UPSIDE_MENU/Home", english, korean) end

-- The screen is bright for so many seconds, and takes no clicks.
local function watch(seconds)
    step("TUTORIAL_SET_SCREEN_BG_ALPHA", 0)
    step("WAIT_SECONDS", seconds)
    step("TUTORIAL_SET_SCREEN_BG_ALPHA", DARKNESS)
end

local function askForName()
    lena("So you're the new Chief! I'm Lena, front desk. Your contract only lacks a name.",
        "새 대장님이시군요! 안내 데스크의 레나예요. 계약서에 딱 하나, 이름만 비어 있네요.")
    step("OPEN_NICKNAME_CHANGE_POPUP")
    step("TUTORIAL_MARK_COMPLETE", 999)
end

-- Nobody begins before the front door is held: the scene behind that battle is where the story starts.
local FRONT_DOOR = 4

lesson(9992, "MAREN")
press(home "Operation", "They are still at the front door, Chief. And we are still on our feet.", "놈들이 아직 정문에 있어요, 대장. 우리도 아직 안 쓰러졌고요.")

lesson(9993, "MAREN")
guide("HIGHLIGHT_MAINSTREAM", CITY_AFTER_DARK, "This way.", "이쪽이에요.")

lesson(9994, "MAREN")
guide("TOUCH_STAGE", FRONT_DOOR, "The door is down, and we aren't. <color=accent>Once more</color>, Chief.", "문은 무너졌지만 우린 아니에요. <color=accent>한 번 더</color> 가요, 대장.")
watch(1)
press("ZVM_UI_POPUP_DUNGEON/Go", "Somebody who reaches the crows, and somebody sturdy for the rest.", "까마귀한테는 맞힐 수 있는 사람을, 나머지한테는 튼튼한 사람을 보내 주세요.")

lesson(999)
askForName()
goHome("It's official. Come and see the office: it leaks, but the view is free.", "이제 정식 대장님이에요. 사무실을 보러 가요. 비는 좀 새지만 전망은 공짜예요.")

-- At home, for whoever has left before giving it.
lesson(9991)
askForName()
step("TUTORIAL_NEXT", 810)

lesson(810)
done()
step("TUTORIAL_NEXT", 1001)

lesson(1001)
press(home "Operation", "The telephone is ringing already. Tonight's jobs are under <color=accent>Operation</color>.", "벌써 전화가 오네요. 오늘 밤 일거리는 <color=accent>작전</color>에 있어요.")

lesson(1002)
guide("HIGHLIGHT_MAINSTREAM", CITY_AFTER_DARK, "Our own city comes first.", "우리 도시가 먼저예요.")

lesson(1003)
guide("TOUCH_STAGE", LAST_TRAM, "Something is riding the last tram without a ticket.", "무언가가 표도 없이 막차를 타고 있대요.")
watch(1)
show("ZVM_UI_POPUP_DUNGEON/Sheet", "Here you see who waits there, and what earns a <color=accent>medal</color>.", "어떤 적이 있는지, 무엇을 해야 <color=accent>메달</color>을 받는지 여기서 볼 수 있어요.")
press("ZVM_UI_POPUP_DUNGEON/Go", "Nothing that we can't handle. <color=accent>Prepare</color>.", "이 정도는 문제없어요. <color=accent>출격 준비</color>를 누르세요.")

lesson(100)
guide("HIGHLIGHT_DECKVIEWER_DECK", 0, "Eight people go with you; Bram and Ilse have gone to bed. The <color=accent>leader</color> costs one supply less.",
    "브램과 엘제는 자러 갔고, 여덟 명이 함께 가요. <color=accent>리더</color>는 보급이 1 적게 들어요.")
done()
press("Start", "They are all yours. Good luck, Chief!", "이제 대장님 차례예요. 행운을 빌어요!")

-- For whoever has come home without winning it. Nobody is made to go back at once; who does is shown the way.
lesson(1052)
guide("HIGHLIGHT_MAINSTREAM", CITY_AFTER_DARK, "Back to the last tram.", "다시 막차로 가요.")

lesson(1053)
guide("TOUCH_STAGE", LAST_TRAM, "Here it is. They have kept the doors open.", "여기예요. 아직 문을 열어 두고 있네요.")

lesson(1051)
show(home "Operation", "The last tram is still waiting, Chief: stage 1-1, under <color=accent>Operation</color>.", "막차가 아직 기다리고 있어요. <color=accent>작전</color>의 1-1 스테이지예요.")

lesson(105)
lena("Your first fee! And <color=accent>medals</color>: when you have enough, the gift below opens.", "첫 보수예요! <color=accent>메달</color>도요. 충분히 모으면 아래에 있는 선물을 열 수 있어요.")
done()
goHome("But come back first: there are people at the door.", "그 전에 잠깐 돌아오세요. 문 앞에 사람들이 와 있어요.")

lesson(1801)
press(bars "Recruitment", "Word has got round that we pay. Let's look at the <color=accent>applicants</color>.", "월급이 나온다는 소문이 돌았나 봐요. <color=accent>지원자</color>를 보러 가요.")

lesson(180)
step("TUTORIAL_MARK_COMPLETE", 105)
show("Tabs", "Hiring takes <color=accent>contracts</color>, which jobs and missions bring. The first ten people are on the house.",
    "채용에는 <color=accent>계약서</color>가 필요해요. 작전과 미션으로 얻죠. 처음 열 명은 공짜예요.")
press("Select", "They are coming by air.", "헬기로 오고 있대요.")

-- They are here: not before that is the last lesson done.
lesson(850)
step("TUTORIAL_MARK_COMPLETE", 180)
show("Footer", "<color=accent>Hire</color> them if you like them, or ask for another group.", "마음에 들면 <color=accent>채용</color>하고, 아니면 다른 지원자들을 부르세요.")
done()
show("ZVM_UI_UPSIDE_MENU/Home", "Afterwards this button brings you <color=accent>home</color>. I'll be waiting.", "끝나면 이 버튼으로 <color=accent>로비</color>로 돌아오세요. 기다릴게요.")

-- Between the lessons there is a job.
lesson(3801)
press(home "Operation", "The telephone again: it's raining, and the rain is knocking on doors.", "또 전화예요. 비가 오는데, 그 비가 문을 두드린대요.")

lesson(3802)
guide("HIGHLIGHT_MAINSTREAM", CITY_AFTER_DARK, "Same city, one street further.", "같은 도시, 한 골목만 더 가면 돼요.")

lesson(380)
guide("TOUCH_STAGE", WET_STREETS, "Here. Take an umbrella.", "여기예요. 우산 챙기세요.")
done()

lesson(1302)
goHome("Crows are next, and they fly. Come home first: the more of us can reach them, the better.", "다음은 까마귀예요. 날아다니죠. 먼저 로비로 오세요. 맞힐 수 있는 사람이 많을수록 좋아요.")

lesson(1301)
press(home "Squads", "Nobody works until you put them into a <color=accent>squad</color>.", "<color=accent>소대</color>에 넣어야 비로소 일을 시작해요.")

lesson(130)
step("TUTORIAL_MARK_COMPLETE", 380)
guide("SELECT_DECKVIEWER_DECK", PIKE, "Pike's crowbar won't reach a crow. Click his place.", "파이크의 쇠지렛대는 까마귀에게 닿지 않아요. 파이크의 자리를 누르세요.", "ID")
watch(1)
press("Change", "<color=accent>Change</color> puts somebody else there.", "<color=accent>교체</color>로 다른 사람을 넣을 수 있어요.")
watch(1)
guide("SELECT_DECKVIEWERLIST_UNIT", ILSE, "Ilse is up again. Her light reaches the roofs, and it heals.", "엘제가 일어났네요. 엘제의 빛은 지붕까지 닿고, 치료도 해 줘요.")
watch(1)
press("ZVM_UI_UNIT_CHANGE_POPUP/Ok", "Whoever is new has small numbers. They won't stay that way.", "신입은 수치가 낮지만 금방 오를 거예요.")
watch(1)
done()
press("Done", "That's all. The new people go in the same way, whenever you like.", "이게 전부예요. 새 사원들도 언제든 이렇게 넣으면 돼요.")
watch(1)
goHome("The roofs can wait a minute. Come home first.", "지붕은 잠깐 기다려 줄 거예요. 먼저 로비로 오세요.")

-- For whoever has put together a squad of his own already.
lesson(1303)
step("TUTORIAL_MARK_COMPLETE", 380)
lena("You have found your way around already! Just one thing: crows fly, and <color=accent>not everybody</color> can reach them.",
    "벌써 소대를 직접 짜 보셨네요! 하나만 기억하세요. 까마귀는 날아다녀서 <color=accent>누구나 맞힐 수 있는 건</color> 아니에요.")
done(130)
goHome("The roofs can wait a minute. Come home first.", "지붕은 잠깐 기다려 줄 거예요. 먼저 로비로 오세요.")

lesson(2703)
lena("For a routine job, press <color=accent>AUTO</color> and <color=accent>ULT</color> in the battle: they manage by themselves.",
    "쉬운 일이라면 전투 중에 <color=accent>자동</color>과 <color=accent>궁극기</color>를 켜 두세요. 알아서들 싸울 거예요.")
goHome("Well shot! Maren is waiting in your office, with her contract under her arm.", "잘 쐈어요! 마렌이 계약서를 끼고 사무실에서 기다려요.")

lesson(2701)
press(home "Units", "Maren would like a word about her salary.", "마렌이 연봉 얘기를 하고 싶대요.")
watch(2)
guide("SELECT_UNITLIST_UNIT", MAREN, "Here is her file.", "마렌의 인사 기록이에요.")

lesson(2702)
press("NegotiationTab", "People grow in battle, but faster in <color=accent>salary talks</color>.", "사원은 전투로도 성장하지만 <color=accent>연봉 협상</color>이 더 빨라요.")

lesson(270)
done()
press("Material1/More", "I've put five coffees on your desk. Offer her one.", "책상에 커피 다섯 캔을 놔 뒀어요. 한 캔 권해 보세요.")
show("Preview", "This is what she would gain by it.", "그러면 이만큼 성장해요.")
press("Negotiate", "Shake hands on it.", "악수로 마무리하세요.")
watch(3)
lena("Cheap at the price. The others like coffee, too: ask whom you like, whenever you like.", "남는 장사죠. 다른 사원들도 커피를 좋아하니 언제든 불러 보세요.")

lesson(1201)
press(bars "Missions", "One more thing, and you're off to the roofs.", "하나만 더 보고 지붕으로 가요.")

lesson(120)
lena("<color=accent>Missions</color> pay for what you do anyway, and tell what comes next. The night is yours, Chief!",
    "<color=accent>미션</color>은 늘 하던 일에도 보상을 주고, 다음 할 일도 알려 줘요. 이 밤은 대장님 거예요!")
done()

-- First visits: what the place is for, and what to bring. The "?" beside its name tells the rest --------------------------------------

lesson(780)
lena("The lounge is all yours. Whoever lives here grows <color=accent>loyal</color>, and faster among nice furniture. The storeroom has some to begin with.",
    "휴게실은 마음껏 쓰세요. 여기 사는 사람은 <color=accent>충성도</color>가 오르고, 가구가 좋으면 더 빨리 올라요. 창고에 처음 쓸 가구가 있어요.")
done()
show("Members", "This says who moves in.", "누가 들어와 살지 여기서 정해요.")

lesson(790)
done()
show("AB_UI_OFFICE/Decorate", "Here you put things up. Nothing breaks and nothing is used up, so <color=accent>try it all</color>.",
    "여기서 가구를 놓아요. 부서지지도 없어지지도 않으니 <color=accent>이것저것</color> 놓아 보세요.")

lesson(290)
lena("Other cities have nights, too, and each could do with a night squad. <color=accent>Open a branch</color>, and its leader earns money while you sleep.",
    "다른 도시에도 밤은 와요. 모두 야간 소대가 필요하죠. <color=accent>지부를 열면</color> 대장님이 자는 동안에도 지부장이 돈을 벌어요.")
done()
show("ZVM_UI_WORLD_MAP_RENEWAL_FRONT/Modes", "And these are the jobs that nobody else takes. They open as the company grows.", "여기는 아무도 맡지 않는 일들이에요. 회사가 클수록 하나씩 열려요.")

lesson(340)
show("ZVM_EPISODE_Panel/Tickets", "Two <color=accent>tickets</color> every morning, and only a victory uses one up. So don't be shy!",
    "매일 아침 <color=accent>티켓</color>이 두 장까지 채워져요. 이겼을 때만 쓰니까 부담 없이 도전하세요!")
done()
lena("What you have won once you may <color=accent>skip</color> from then on. The pay is the same.",
    "한 번 이긴 단계는 다음부터 <color=accent>스킵</color>할 수 있어요. 보상은 똑같아요.")

-- A city gains a building point with each level.
lesson(560)
done()
lena("One of our cities has grown. Open it, and look under <color=accent>Buildings</color>: there is room for something useful.",
    "도시가 하나 컸어요! 들어가서 <color=accent>시설</color>을 보세요. 쓸모 있는 걸 지을 자리가 생겼어요.")

-- When a raid comes near a city, or at the first one that is looked at.
for _, number in ipairs { 510, 5101 } do
    lesson(number)
    lena("That one is too large for a single fight. But <color=accent>its wounds stay</color>: hit it three times, with up to sixteen people.",
        "한 번에 쓰러뜨리기엔 너무 커요. 하지만 <color=accent>상처는 그대로 남아요</color>. 최대 열여섯 명으로 세 번까지 공격하세요.")
    step("TUTORIAL_MARK_COMPLETE", 510)
    lena("Then call for help. From now on others call you, too: the <color=accent>events</color> of the world map tell who.",
        "그다음엔 도움을 청하세요. 이제 다른 회사도 대장님을 불러요. 누구인지는 월드맵의 <color=accent>탐색 현황</color>에 나와요.")
end

lesson(300)
done()
press("Strategy", "Start with <color=accent>Strategy</color>: those companies are at home asleep, and their squads fight by themselves.", "<color=accent>전략전</color>부터 시작하세요. 상대 회사는 자고 있고, 소대가 알아서 싸워요.")

lesson(305)
done()
show("ZVM_UI_GAUNTLET_LOBBY/Defence", "You sleep, too. Choose who <color=accent>minds the company</color> meanwhile.", "대장님도 잠은 자야죠. 그동안 <color=accent>회사를 지킬 소대</color>를 정해 두세요.")

lesson(308)
lena("Both sides ban two people, then pick <color=accent>nine</color> in turn. In the end each takes one away from the other.",
    "양쪽이 두 명씩 밴하고 번갈아 <color=accent>아홉 명</color>을 골라요. 마지막에는 서로 한 명씩 빼요.")
done()

lesson(500)
lena("Down there ships keep their damage, and every fight takes one of a squad's two <color=accent>supplies</color>. A spare squad is worth its weight in lamps.",
    "아래에서는 함선의 피해가 그대로 남고, 싸울 때마다 소대의 <color=accent>보급</color> 두 개 중 하나가 들어요. 예비 소대가 있으면 든든해요.")
done()
show("AutoSquad", "This chooses for you.", "여기를 누르면 알아서 골라 줘요.")

lesson(550)
lena("One key, four fights in a row, and you may change the squad before each. The third defeat ends it.",
    "열쇠 하나로 네 번 이어서 싸워요. 싸울 때마다 소대를 바꿔도 돼요. 세 번 지면 끝이에요.")
done()
lena("No hurry, though. Leave when you like: they wait for you.", "서두르지 않아도 돼요. 언제든 나와도 기다려 줘요.")

lesson(600)
lena("The <color=accent>Great Hunt</color>! The harbour pays for every scratch, so a boss that gets away still brings points.",
    "<color=accent>대사냥</color>이에요! 항구는 상처 하나하나에 값을 치러요. 놓친 보스도 점수가 돼요.")
show("ZVM_UI_FIERCE_BATTLE/List", "Units and ships that fight one of the three fight no other this season. <color=accent>Keep a squad for each</color>.",
    "셋 중 하나와 싸운 사람과 함선은 이번 시즌에 다른 보스와 싸울 수 없어요. <color=accent>보스마다 소대를 하나씩</color> 남겨 두세요.")
done()
show("ScoreRewards", "Points bring rewards at once, and once more when the season ends.", "점수를 쌓으면 바로 보상을 받고, 시즌이 끝나면 한 번 더 받아요.")

lesson(660)
lena("Three fights in one night, with <color=accent>a squad and a ship for each</color>. All three have to win, so spread your best people.",
    "하룻밤에 세 번 싸워요. <color=accent>전투마다 소대와 함선이 하나씩</color> 필요해요. 셋 다 이겨야 하니 뛰어난 사람들을 나눠 넣으세요.")
done()
show("Trim1", "Start with this one. You have five tries a week, and every level pays a little more.", "여기부터 시작해요. 일주일에 다섯 번 갈 수 있고, 단계가 오를수록 보상도 늘어요.")

lesson(580)
lena("Here the whole guild fights, everybody a few times a week.", "길드 모두가 함께 싸우는 곳이에요. 한 사람이 일주일에 몇 번씩 싸워요.")
show("Docks", "<color=accent>Medals</color> from the four arenas bring artifacts, and those help everybody.", "아레나 네 곳에서 얻은 <color=accent>메달</color>은 아티팩트가 되고, 아티팩트는 모두를 도와요.")
done()
show("Boss/Plate", "Then hit the boss. Its wounds stay, so nobody has to beat it alone.", "그다음은 보스예요. 상처가 그대로 남으니 혼자 쓰러뜨리지 않아도 돼요.")

lesson(110)
lena("Not one street tonight, but <color=accent>a whole quarter</color>. Your ship goes from tile to tile, and then it is their turn.",
    "오늘 밤은 거리 하나가 아니라 <color=accent>구역 전체</color>예요. 함선이 한 칸씩 움직이고 나면 적의 차례예요.")
done()
show("Aims", "This says how to win. The arrow beside it shows what earns a medal.",
    "이기는 방법은 여기에 있어요. 옆의 화살표를 누르면 메달 조건도 나와요.")
lena("Maps take <color=accent>a squad of their own</color>. Whoever joined you lately isn't in it yet, so look it over before you deploy.",
    "전역에는 <color=accent>전용 소대</color>가 나가요. 새로 온 사람들은 아직 빠져 있으니 출격 전에 한번 살펴보세요.")

-- Once the squads have landed.
lesson(360)
lena("Click your ship, then a <color=accent>bright tile</color>. Where an enemy stands, you fight.",
    "함선을 누른 다음 <color=accent>밝은 칸</color>을 누르세요. 적이 서 있는 칸으로 가면 전투예요.")
done()
lena("Every fight takes one of its two <color=accent>supplies</color>. There are more on the green tile.",
    "싸울 때마다 <color=accent>보급</color> 두 개 중 하나가 들어요. 초록색 칸에서 다시 채울 수 있어요.")

-- The rooms of the headquarters and their tools. Whoever leads the room says why one comes, and what to touch first -----------------

-- The workshop.
lesson(760, "NPC_FACTORY")
host("So you're the Chief. Blades, coats, radios: whatever your people wear, I make it, and then I make it better.",
    "네가 새 대장이구나. 검이든 코트든 무전기든, 너희 식구들이 쓸 장비는 내가 만들고 손봐 줄게.")
done()
step("TUTORIAL_MARK_COMPLETE", 310)
show("Forge/Craft", "<color=accent>Craft</color> takes materials. Supply runs bring them, and so does taking old pieces apart.",
    "<color=accent>제작</color>하려면 재료가 필요해. 보급 작전에서 얻거나 낡은 장비를 분해하면 나와.")

-- For whoever has not come through the room.
lesson(310, "NPC_FACTORY")
done()
step("TUTORIAL_HIGHLIGHT_FORGE_CRAFT_SLOT", 1, "BUTTON", "This anvil is free. Choose a <color=accent>blueprint</color>, and leave the rest to me.",
    "이 모루가 비었어. <color=accent>설계도</color>만 고르면 나머지는 내가 할게.")

lesson(320, "NPC_FACTORY")
host("What you keep goes on the anvil. What you don't, we <color=accent>melt into it</color>, and it gets stronger.",
    "계속 쓸 장비는 모루에 올려. 안 쓰는 건 <color=accent>녹여서</color> 보태면 더 강해져.")
done()
show("ZVM_UI_FACTORY/ChoosePiece/Icon", "Lay down something that's worn every night.", "매일 밤 쓰는 걸로 하나 올려 봐.")

lesson(520, "NPC_FACTORY")
done()
host("Every piece has two <color=accent>options</color>. I can sharpen what is there, or try for something else: you see it before you take it.",
    "장비마다 <color=accent>옵션</color>이 두 개 있어. 그대로 다듬어도 되고, 다른 걸 노려도 돼. 바꿀지는 보고 나서 정해.")

lesson(325, "NPC_FACTORY")
done()
host("Relics keep something to themselves. Bring me one at <color=accent>+2</color>, and I'll open the first of its three sockets.",
    "유물은 힘을 감추고 있어. <color=accent>+2</color>까지 강화해 오면 소켓 세 개 중 첫 번째를 열어 줄게.")

lesson(315, "NPC_FACTORY")
done()
host("A weapon at +10, with both options at 100%, can't get any better. Unless I make a <color=accent>relic</color> of it.",
    "+10에 두 옵션이 모두 100%면 더 좋아질 데가 없지. 내가 <color=accent>유물</color>로 만들면 얘기가 다르지만.")

-- The hangar.
lesson(770, "NPC_HANGAR")
host("When a ship goes down, everybody goes home. So let's keep her up!", "함선이 침몰하면 그날 밤은 끝이에요. 그러니까 튼튼하게 키워요!")
done()
show("Hangar/Fleet", "Pick her out under <color=accent>Fleet</color>: the shipyard rivets on whatever you bring.",
    "<color=accent>함대</color>에서 함선을 골라 보세요. 가져오신 건 뭐든 붙여 드릴게요.")

lesson(200, "NPC_HANGAR")
host("No squad leaves without <color=accent>a ship of its own</color>. Want a second squad out there? Then I'm building!",
    "소대마다 <color=accent>함선이 한 척씩</color> 있어야 나갈 수 있어요. 소대를 늘리시려면 함선부터 지어야죠!")
done()
show("ZVM_UI_HANGAR_BUILD/Costs/Cost1", "Something missing? Click it, and you'll see where to get it.", "모자란 게 있나요? 누르면 어디서 구하는지 나와요.")

lesson(210, "NPC_HANGAR")
host("Ships don't learn. They get riveted! Every level takes <color=accent>plates</color> and credits.",
    "함선은 경험으로 안 커요. 리벳으로 크죠! 레벨마다 <color=accent>장갑판</color>과 크레딧이 들어요.")
done()
show("Shipyard/Step", "Press here, and mind your ears. At her highest level she can earn another star.",
    "여길 누르고 귀를 막으세요! 최대 레벨이 되면 별을 하나 더 달 수 있어요.")

lesson(860, "NPC_HANGAR")
host("Level 100, and she still has room! For that I take <color=accent>a second ship</color> of her kind apart. Not her, don't worry.",
    "100레벨인데 아직 더 클 수 있어요! 대신 <color=accent>같은 함선</color>을 한 척 분해해야 해요. 이 배 말고요, 걱정 마세요.")
done()
show("Shipyard/CostShip", "Choose it here.", "여기서 골라 주세요.")

lesson(865, "NPC_HANGAR")
done()
host("A fresh <color=accent>module</color>! It makes some of her squad stronger. Draw until you like it, and lock what is right already.",
    "새 <color=accent>모듈</color>이에요! 소대원 일부가 더 강해져요. 마음에 들 때까지 다시 돌리고, 좋은 건 잠가 두세요.")

-- The laboratory. The unit's file has the same tools.
lesson(750, "NPC_LAB")
host("The new Chief, splendid! Your people believe that they have limits. I have read their files: they don't.",
    "새 대장님, 마침 잘 왔어요! 다들 자기한테 한계가 있다는데, 내가 파일을 읽어 보니 없더라고요.")
done()
show("Lab/Units", "Open a <color=accent>unit's file</color>: for skill training now, and for limit breaks later.",
    "<color=accent>유닛 파일</color>을 열어 봐요. 지금은 스킬 훈련, 나중엔 한계 돌파예요.")

lesson(250, "NPC_LAB")
show("Training/Choice", "Choose a skill, and I feed it <color=accent>training data</color>. Ultimates are picky: they take the advanced kind.",
    "스킬을 고르면 <color=accent>훈련 데이터</color>를 먹여 줄게요. 궁극기는 입이 까다로워서 고급 데이터만 먹어요.")
done()
show("Training/Train", "Then press this. The smoke is normal.", "그다음엔 이걸 눌러요. 연기는 정상이에요.")

local NO_LIMIT = { "Stuck at the highest level? Then we <color=accent>break the limit</color>: one more star, and ten more levels.",
    "최대 레벨에서 멈췄나요? 그럼 <color=accent>한계를 깨면</color> 되죠. 별이 하나 붙고 최대 레벨도 10 올라요." }

lesson(260, "NPC_LAB")
host(NO_LIMIT[1], NO_LIMIT[2])
done()
show("LimitBreak/Needs", "It takes the same unit once more, or <color=accent>training data</color> in its place.", "똑같은 유닛이 한 명 더 필요해요. 없으면 <color=accent>훈련 데이터</color>로 대신하고요.")

lesson(2601, "NPC_LAB")
host(NO_LIMIT[1], NO_LIMIT[2])
step("TUTORIAL_MARK_COMPLETE", 260)
show("ZVM_UI_LAB/Choose", "Who is it?", "누구부터 할까요?")

lesson(650, "NPC_LAB")
host("Some people have <color=accent>a second form</color> in them, leader skill and all. It takes level 110 and every transcendence.",
    "어떤 사람에게는 <color=accent>또 다른 형태</color>가 잠들어 있어요. 110레벨에 초월까지 마치면 리더 스킬과 함께 깨어나죠.")
done()
show("Rearmament/Cards", "These are the ones I know of.", "지금까지 알아낸 건 이만큼이에요.")

lesson(655, "NPC_LAB")
host("Too many people? Whoever leaves through my machine leaves <color=accent>training data</color> behind. It only works one way, so choose with care.",
    "사람이 너무 많나요? 내 기계로 떠나면 <color=accent>훈련 데이터</color>가 남아요. 되돌릴 수는 없으니 신중하게 골라요.")
done()
show("Extraction/Choose", "Up to five at once, of grade SR or SSR.", "SR이나 SSR로 한 번에 다섯 명까지예요.")

-- The director's room.
lesson(730, "NPC_PERSONNEL")
host("These are people worth employing. Bring me enough of <color=accent>somebody's file</color>, and I shall telephone.",
    "모셔 올 만한 분들입니다. <color=accent>한 분의 서류</color>를 충분히 모아 오시면 제가 연락드리겠습니다.")
done()
show("ZVM_UI_PERSONNEL_SCOUT/Leads", "So far I have an eye on these. The shop sells files, under <color=accent>Leads</color>.",
    "지금 눈여겨보는 분들입니다. 서류는 상점의 <color=accent>영입 정보</color>에서 구하실 수 있습니다.")

lesson(640)
host("Somebody has to hold the line. An <color=accent>operator</color> makes the ship stronger, and most have a command for when it matters.",
    "누군가는 무전을 지켜야죠. <color=accent>오퍼레이터</color>는 함선을 강하게 하고, 대부분 중요한 순간에 전술 명령을 내려요.")
done()
show("ZVM_UI_UNIT_SELECT_LIST/CARD_OPERATOR", "Each squad has a place for one.", "소대마다 한 명씩 자리가 있어요.")

lesson(645)
show("ZVM_UI_OPERATOR_INFO/LevelUp", "Coffee works on operators, too.", "오퍼레이터에게도 커피가 통해요.")
done()
show("ZVM_UI_OPERATOR_INFO/Train", "New tricks they learn from each other. The teacher <color=accent>leaves us</color> afterwards, so think twice.",
    "기술은 다른 오퍼레이터에게 배워요. 가르친 사람은 <color=accent>회사를 떠나니</color> 잘 생각하세요.")

-- The shop.
lesson(530, "NPC_SHOP")
host("Welcome! Coffee, contracts, ship parts: whatever the night uses up, I have more of it.",
    "어서 오세요! 커피든 계약서든 함선 부품이든, 밤새 떨어진 건 여기서 채우세요.")
done()
show("ZVM_UI_SHOP/Front", "And one of these is <color=accent>on me</color>, every single day.", "그리고 이 중 하나는 매일 <color=accent>공짜</color>예요!")

-- Elsewhere ---------------------------------------------------------------------------------------------------------------------

-- Behind the stage that brings the first piece of equipment. It is for Maren's type, because she stands first in the list.
lesson(150)
done()
show("Overview/Equipment", "What you bring home is meant to be worn. Each type of unit has its own: <color=accent>Auto</color> puts on the best that fits.",
    "가져온 장비는 입어야 제값을 하죠. 유닛 타입마다 맞는 장비가 달라요. <color=accent>자동 장착</color>을 누르면 그중 가장 좋은 걸 입어요.")

lesson(570, "NPC_CONSORTIUM")
done()
host("One company is a candle. A <color=accent>guild</color> is a street: gifts every day, and somebody beside you when the big ones come.",
    "회사 하나는 촛불이지만 <color=accent>길드</color>는 거리의 불빛이지요. 매일 선물이 있고, 큰 놈이 와도 혼자가 아닙니다.")
