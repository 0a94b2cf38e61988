-- Who is holding the river.
scene(24, "CUTSCENE_LOW_TIDE")

music "UI_LOBBY"
place "OLD_BRIDGE"
say("DAGNY R_M_I hate", "Low tide was at six. It's nine. Somebody is holding my river.",
    "간조는 여섯 시였어. 지금은 아홉 시고. 누가 내 강을 붙잡고 있어.")
say("INES L", "Can a river be held?",
    "강을 붙잡을 수 있습니까?")
say("DAGNY serious", "By the middle, if you know where that is. There's a chain across the bed, and a row of coats sitting on it.",
    "가운데를 잡으면 되지. 어딘지만 알면. 강바닥에 사슬이 걸렸고, 외투들이 나란히 깔고 앉았어.")
say("DAGNY laugh", "I'll haul them up one by one, you see to the rest. And whatever it drops is mine. It owes me money.",
    "내가 하나씩 끌어 올릴 테니 뒤를 맡아 줘. 강이 흘리는 건 내 거야. 나한테 빚이 있거든.")
