-- The debt is paid.
scene(35, "CUTSCENE_FIRST_TRAM_END")

music "UI_LOBBY"
place "NIGHT_STREET"
say("MAYOR R tired", "Well. I am voted out. What is this?",
    "그래. 낙선이로군. 이건 뭔가?")
inset "TICKET"
say("CHIEF", "The first tram. It goes east along the water. Sit on the left, and keep your hands in your pockets.",
    "첫차예요. 물가를 따라 동쪽으로 갑니다. 왼쪽에 앉으시고, 손은 주머니에 넣어 두세요.")
say("MAYOR surprise", "It would not be mine.",
    "그러면 내 것이 아니잖나.")
say("DIRECTOR L_M_I", "It is nobody's. One only has to be there. I'm sorry I'm late. Is that seat free?",
    "누구의 것도 아니야. 그 자리에 있기만 하면 되지. 늦어서 미안하네. 옆자리 비었나?")
sound "FX_TRAM_BELL"
leave "R_M_O"
leave "L_R_M_O"
film "Morning.mp4"
music "STORY_MORNING"
surround "MORNING"
with { m_BGFileName = "MORNING" }
clear()
overRadio()
say("JUNE C laugh", "Dispatch to all. A message from the conductor of the first tram. A passenger wishes it minuted that they are pink at the edges.",
    "배차실에서 전원에게. 첫차 차장의 전언이에요. 한 승객이 의사록에 남겨 달래요. 가장자리가 정말 분홍빛이라고.")
clear()
say("TOBIN R tired", "Thirty-one hours. I suppose there's no overtime.",
    "서른한 시간이오. 초과 수당은 없겠지.")
voice("MAREN", "WIN")
say("MAREN L laugh", "Counted twice. All here. Go to bed, Chief. It gets dark again at seven.",
    "두 번 셌어요. 전원 무사. 가서 주무세요, 대장. 일곱 시면 또 어두워지니까.")
fade(1.2, true)
