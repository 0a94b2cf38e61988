scene(74, "CUTSCENE_DIVE_ENTER")

place "HARBOUR"
title("The diving station", "잠수 기지", "Under the Cellars", "지하실 아래")
say("CORAL R", "There is a second city under this one. Same streets, same trams. Nobody has sent the bill for forty years.",
    "이 도시 밑에 도시가 하나 더 있어요. 거리도 전차도 똑같죠. 사십 년째 청구서만 안 왔고요.")
say("CHIEF", "And somebody still lives there?",
    "거기에 아직 누가 산다고요?")
say("CORAL laugh", "Somebody keeps the lights on. Helmet, please.",
    "불은 누군가 켜 두던데요. 헬멧 쓰세요.")
