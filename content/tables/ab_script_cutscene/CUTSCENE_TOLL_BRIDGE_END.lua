scene(13, "CUTSCENE_TOLL_BRIDGE_END")

music "UI_LOBBY"
place "OLD_BRIDGE"
tell("The barrier breaks. Out of the cash box rise several thousand hours of sleep, and drift home over the river.",
    "차단기가 부러진다. 돈통에서 수천 시간의 잠이 피어올라, 강 건너 제집으로 흘러간다.")
say("TOBIN L tired", "One of those was mine. A Tuesday, I think.",
    "저 중 하나는 내 거였소. 화요일 것 같군.")
inset "NOTE"
say("ILSE R serious", "There's a paper at the bottom. \"Borrowed: one morning.\" Five signatures, and four are crossed out.",
    "바닥에 종이가 있어요. '아침 하나를 빌림.' 서명이 다섯인데, 넷은 지워져 있어요.")
say("TOBIN surprise", "I know the fifth. It's on my payslip.",
    "다섯 번째는 아는 서명이오. 내 급여 명세서에 있는 거.")
