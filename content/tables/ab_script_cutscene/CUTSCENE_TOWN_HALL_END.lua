scene(15, "CUTSCENE_TOWN_HALL_END")

music "STORY_OMEN"
place "TOWN_HALL"
say("MAYOR R pride", "A spirited meeting. I shall have it minuted.",
    "활기찬 회의였네. 의사록에 남겨 두지.")
say("MAREN L hurt", "He isn't even out of breath.",
    "숨도 안 차잖아.")
say("MAYOR", "Tell me, Chief. You have seen one. Is it true that they are pink at the edges?",
    "말해 보게, 대장. 자네는 본 적이 있지. 가장자리가 분홍빛이라는 게 사실인가?")
say("CHIEF", "...Mornings?",
    "……아침이요?")
fadingOut()
say("MAYOR serious", "Never mind. I shall have one of my own soon enough.",
    "됐네. 곧 내 것이 하나 생길 테니.")
