scene(51, "CUTSCENE_CASE_MAREN_1")

music "UI_LOBBY"
sound("FX_RAIN", "NCSC_LOOP_PLAY")
livingPlace "RAIN"
title("Personnel file", "인사 기록", "Eleven Exits", "열한 개의 출구")
say("MAREN C", "You've noticed that I count. I'll tell it once, and then we'll have had this talk.",
    "제가 세는 거, 눈치채셨죠. 한 번만 말할게요. 그걸로 이 얘긴 끝이에요.")
sepia(true)
say("MAREN serious", "I was a guard on the river line. One night the lights went out in Cable Street station, and the coats came down the stairs.",
    "강변선 차장이었어요. 어느 밤 케이블 거리 역에 불이 나가고, 외투들이 계단으로 내려왔죠.")
say("MAREN serious", "I knew ten ways out. I tried all ten. Then I shut the doors and drove, with sixty people on board.",
    "나가는 길을 열 개 알고 있었어요. 열 개 다 해 봤죠. 그러고는 문을 닫고 출발했어요. 예순 명을 태우고.")
with { m_bTalkAppend = true }
say("MAREN despair", " There were sixty-one.",
    " 예순한 명이었는데.")
sepia(false)
say("MAREN tired", "A man with a cello, who let everybody go first. There was a coal hatch behind the bench he sat on. It's on the plans.",
    "첼로를 든 남자였어요. 모두에게 먼저 타라고 했죠. 그가 앉았던 벤치 뒤에 석탄 투입구가 있었어요. 도면에 나와 있어요.")
choice { { "SIXTY", "Sixty people got home.", "예순 명은 집에 갔잖아요." }, { "HERE", "How many are there here?", "여기는 출구가 몇 개죠?" } }
mark "SIXTY"
say("MAREN", "They send cards. I keep them. It's a different sum, that's all.",
    "카드를 보내 줘요. 다 간직하고 있고요. 그냥, 그건 다른 셈이에요.")
jump "ON"
mark "HERE"
say("MAREN laugh", "Five. Six, if you can swim. Thank you for asking it that way.",
    "다섯이요. 헤엄칠 줄 알면 여섯. 그렇게 물어 줘서 고마워요.")
mark "ON"
sound("FX_RAIN", "NCSC_STOP")
say("MAREN serious", "They say there's a coat on the river line that carries a cello. I'd like to go and hold the door for it.",
    "강변선에 첼로를 든 외투가 나온대요. 가서 문을 잡아 주고 싶어요.")
