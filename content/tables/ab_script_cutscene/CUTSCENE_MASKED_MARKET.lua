-- A fortune, free of charge.
scene(38, "CUTSCENE_MASKED_MARKET")

music "UI_LOBBY"
place "NIGHT_MARKET"
say("LAZLO R_M_I pride", "Your fortune, madam? I see masks. A great many masks.",
    "점 보시겠습니까? 가면이 보입니다. 아주 많은 가면이.")
say("MAREN L", "This is a mask market.",
    "여긴 가면 시장이잖아요.")
inPanel()
say("LAZLO", "Then I am in form. You will buy nothing, and two of the stalls will follow you home.",
    "그럼 오늘은 잘 맞는군요. 아무것도 안 사실 거고, 노점 두 개가 집까지 따라갈 겁니다.")
say("MAREN surprise", "Will do what?",
    "뭐가 따라와요?")
say("LAZLO tired", "That was the fish. I only translate.",
    "물고기 말이었습니다. 저는 통역만 해요.")
