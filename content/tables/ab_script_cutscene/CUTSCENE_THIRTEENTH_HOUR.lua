-- The only one in town who is not surprised that it is still today.
scene(39, "CUTSCENE_THIRTEENTH_HOUR")

music "STORY_OMEN"
sound "FX_TOWER_CLOCK"
place "TOWN_HALL"
say("ROZA R_M_I serious", "Stop. Signal's at danger.",
    "정지. 적신호예요.")
say("MAREN L", "There hasn't been a train here for years.",
    "여긴 몇 년째 기차가 안 다녀요.")
say("ROZA", "The 11:58 is still due. It can't be late until it's tomorrow.",
    "11시 58분 열차가 아직 안 왔어요. 내일이 오기 전엔 연착도 아니죠.")
say("MAREN surprise", "Then it's still coming.",
    "그럼 아직 오고 있는 거네요.")
say("ROZA pride", "It always is. When I drop the arm, get off the line.",
    "언제나 오고 있죠. 내가 신호기를 내리면, 선로에서 비켜요.")
