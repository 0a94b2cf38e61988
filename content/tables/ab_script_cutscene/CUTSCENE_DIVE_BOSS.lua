scene(76, "CUTSCENE_DIVE_BOSS")

place "DROWNED_LINE"
overRadio()
say("CORAL R serious", "That is one of ours. He went down the year I was born, and never signed out.",
    "저 사람은 우리 잠수부예요. 제가 태어난 해에 내려가서 퇴근 기록을 안 남겼죠.")
say("CHIEF", "What does he want?",
    "뭘 원하는 거죠?")
say("CORAL", "His shift to end, I suppose. Mind the anchor, and go for the cracked glass.",
    "근무가 끝나길 바라겠죠. 닻을 조심하고, 금 간 유리를 노리세요.")
