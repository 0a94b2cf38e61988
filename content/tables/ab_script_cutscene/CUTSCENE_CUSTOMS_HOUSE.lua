-- The notice that the lighthouse never got.
scene(26, "CUTSCENE_CUSTOMS_HOUSE")

music "UI_LOBBY"
place "TOWN_HALL"
say("INES R_M_I serious", "The notice for the lighthouse is on the second floor. My desk, third drawer. It has been waiting twelve years for one signature.",
    "등대에 보낼 통지서는 2층에 있습니다. 제 책상 셋째 서랍에요. 서명 하나를 십이 년째 기다리고 있죠.")
say("MAREN L", "Whose?",
    "누구 서명인데요?")
say("INES tired", "Mine. It was my first week.",
    "제 서명입니다. 임용 첫 주였습니다.")
say("MAREN serious", "Then let's go and sign it.",
    "그럼 가서 서명하죠.")
say("INES serious", "There is a difficulty at the counter. Light is subject to duty now, and the collectors assess it by rifle.",
    "창구에 문제가 있습니다. 이제 빛에도 관세가 붙는데, 수금원들이 세액을 소총으로 매깁니다.")
