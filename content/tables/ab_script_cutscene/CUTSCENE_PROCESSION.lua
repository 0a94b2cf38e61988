-- The doctor is in. So is everybody else.
scene(40, "CUTSCENE_PROCESSION")

music "STORY_OMEN"
place "NIGHT_MARKET"
say("SILAS R_M_I", "Next, please. Ah. You are not bleeding. How refreshing.",
    "다음 분. 아, 피를 안 흘리시는군요. 신선하네요.")
say("ILSE L", "Do you work all night, doctor?",
    "밤새 일하세요, 선생님?")
say("SILAS tired", "I always have. This week, for the first time, so does everybody else.",
    "늘 그랬습니다. 이번 주에는 처음으로 모두가 그러고 있죠.")
say("SILAS serious", "They go by in a line, singing. No pulse, excellent posture. I cannot treat those. I only count who joins them.",
    "줄을 지어 노래하며 지나갑니다. 맥은 없고, 자세는 훌륭하죠. 그들은 제가 못 고칩니다. 누가 거기 끼는지 셀 뿐.")
say("ILSE serious", "Then nobody else joins tonight.",
    "그럼 오늘 밤엔 아무도 안 끼게 해요.")
