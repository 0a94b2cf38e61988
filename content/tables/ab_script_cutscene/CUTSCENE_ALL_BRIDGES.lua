-- How one crosses seven closed bridges.
scene(37, "CUTSCENE_ALL_BRIDGES")

music "UI_LOBBY"
place "OLD_BRIDGE"
say("CORDELIA R_M_I", "Seven bridges, and a keeper on each. So I went over them.",
    "다리가 일곱, 징수인도 일곱. 그래서 위로 건너왔답니다.")
say("BRAM L surprise", "Over them, madam?",
    "위로 말입니까, 부인?")
say("CORDELIA pride", "The tram wires still hang. They hum if you step on the wrong one.",
    "전차 줄이 아직 걸려 있어요. 잘못 밟으면 울리죠.")
say("BRAM serious", "How does one know the right one?",
    "맞는 줄은 어떻게 압니까?")
say("CORDELIA laugh", "You're still on it, dear.",
    "아직 그 위에 서 있으면 그거랍니다.")
