-- Who is holding the river.
scene(24, "CUTSCENE_LOW_TIDE")

music "UI_LOBBY"
place "WRECK_SANDS"
say("DAGNY R_M_I hate", "Low tide was at six. It's nine. Somebody is holding my river.",
    "간조는 여섯 시였어. 지금은 아홉 시고. 누가 내 강을 붙잡고 있어.")
say("INES L", "Can a river be held?",
    "강을 붙잡을 수 있습니까?")
say("DAGNY serious", "By the middle, if you know where that is. There's a chain across the bed, and a row of coats sitting on it.",
    "가운데를 잡으면 되지. 어딘지만 알면. 강바닥에 사슬이 걸렸고, 외투들이 나란히 깔고 앉았어.")
say("INES serious", "Then there is a dry road to the lighthouse. I have a notice to deliver.",
    "그렇다면 등대까지 마른 길이 있군요. 전해야 할 통지서가 있습니다.")
say("DAGNY laugh", "Be quick about it. Once they're off that chain, the river comes back.",
    "서둘러. 저것들을 사슬에서 떼어 내면 강이 돌아오니까.")
