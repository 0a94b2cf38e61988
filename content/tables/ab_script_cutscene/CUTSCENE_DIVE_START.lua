scene(75, "CUTSCENE_DIVE_START")

place "DROWNED_LINE"
overRadio()
say("CORAL R", "You are at the last stop of the Ferry Street line. Follow the rails, and don't board anything.",
    "페리 거리선 종점이에요. 선로를 따라가세요. 뭐가 와도 타지는 말고요.")
