scene(34, "CUTSCENE_FIRST_TRAM")

music "STORY_OMEN"
sound "FX_TOWER_CLOCK"
place "TOWN_HALL"
say("MAYOR R despair", "I have seized every morning in the city. I opened them one by one, and they were all dark inside.",
    "이 도시의 아침을 모조리 압류했네. 하나하나 열어 봤는데, 속이 전부 캄캄하더군.")
say("CHIEF", "Put the clock down. We have come to pay.",
    "시계를 내려놓으세요. 갚으러 왔어요.")
shake(60)
tremble()
sound "FX_EXPLOSION"
say("MAYOR hate", "That is what she said! I shall go on opening them until I find mine!",
    "그 여자도 그렇게 말했지! 내 것이 나올 때까지 계속 열어 볼 테다!")
say("MAREN L_M_I serious", "He won't listen while he's holding it. One exit, Chief, and it's straight ahead.",
    "저걸 쥐고 있는 한 안 들을 거예요. 출구는 하나예요, 대장. 정면.")
