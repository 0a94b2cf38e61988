-- Room 404 settles, and stays.
scene(49, "CUTSCENE_HOTEL_BILL_END")

music "UI_LOBBY"
place "HOTEL"
say("GRETA L_M_I serious", "Thirty-seven, thirty-eight, thirty-nine. There were forty of my teaspoons.",
    "서른일곱, 서른여덟, 서른아홉. 내 찻숟가락은 마흔 개였는데.")
say("DOOR", "The last one is in my tea, madam. Do come back for it.",
    "마지막 하나는 지금 제 찻잔에 있습니다, 부인. 나중에 가지러 오시죠.")
say("DARIO R serious", "Ninety years, sir, with breakfast. How will you be paying?",
    "구십 년입니다, 손님. 조식 포함으로요. 계산은 어떻게 하시겠습니까?")
say("DOOR", "In kind. I am fairly good with a sabre. If it should ever get dark and stay dark, knock twice.",
    "몸으로 갚겠네. 검은 좀 쓰는 편이라. 혹시 어두워졌는데 날이 새지 않거든, 두 번 두드리게.")
say("GRETA laugh", "And when shall we have the room back?",
    "그럼 방은 언제 비워 주시려나?")
say("DOOR", "When the egg is right.",
    "달걀이 제대로 익는 날에.")
say("DARIO tired", "Four minutes, sir. I shall try three and a half.",
    "사 분이었습니다, 손님. 삼 분 반으로 해 보겠습니다.")
