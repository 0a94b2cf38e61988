-- Episode 2 begins.
scene(21, "CUTSCENE_PIER_ONE")

music "UI_LOBBY"
place "HARBOUR"
pan(-150, 0, 1.2, 12)
title("Episode 2", "에피소드 2", "Harbour Lights", "항구의 불빛")
say("INES R_M_I serious", "Marrow, customs. Four hundred crates, declared as herring. I asked one to state its business, and it did.",
    "세관의 매로입니다. 청어로 신고된 상자가 사백 개. 하나에 용건을 물었더니 대답을 하더군요.")
say("TOBIN L hate", "And what goes out, when the herring comes in?",
    "청어가 들어오면, 나가는 건 뭐요?")
say("INES", "Street lamps. Still lit. Somebody out there wants a great deal of light, and it is not the Mayor. He can't abide it.",
    "가로등입니다. 켜진 채로요. 저 바다의 누군가가 빛을 잔뜩 원하는데, 시장은 아닙니다. 그자는 빛을 못 견디니까.")
