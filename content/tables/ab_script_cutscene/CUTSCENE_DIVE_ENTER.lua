scene(74, "CUTSCENE_DIVE_ENTER")

place "HARBOUR"
title("The diving station", "잠수 기지", "Under the Cellars", "지하실 아래")
say("CORAL R", "There's a second city under this one. Same streets, same trams. It sank before I was born, and the lights are still on.",
    "이 도시 밑에 도시가 하나 더 있어요. 거리도 전차도 똑같죠. 제가 태어나기 전에 가라앉았는데, 불이 아직 켜져 있어요.")
say("CHIEF", "And somebody still lives there?",
    "거기에 아직 누가 산다고요?")
say("CORAL laugh", "That's what we're going down for. Helmet on. Tug the line twice and I pull you up.",
    "그걸 보러 내려가는 거예요. 헬멧 쓰세요. 줄을 두 번 당기면 끌어 올릴게요.")
