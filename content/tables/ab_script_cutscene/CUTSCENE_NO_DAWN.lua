-- Episode 3 begins.
scene(31, "CUTSCENE_NO_DAWN")

music "STORY_OMEN"
sound "FX_TOWER_CLOCK"
place "NIGHT_STREET"
title("Episode 3", "에피소드 3", "The Longest Night", "가장 긴 밤")
say("NEWSBOY R confusion", "Morning edition... Miss, can I say that? It's nine o'clock and I can see the stars.",
    "조간이요…… 누나, 조간이라고 해도 돼요? 아홉 신데 별이 보여요.")
say("MAREN L despair", "We cleared every street. I counted. It should have come.",
    "거리는 전부 치웠어. 내가 세어 봤어. 왔어야 하는데.")
overRadio()
say("JUNE C serious", "Dispatch to all. The Town Hall clock has struck twelve. Nobody is going off shift.",
    "배차실에서 전원에게. 시청 시계가 열두 시를 쳤어요. 아무도 퇴근할 수 없겠네요.")
