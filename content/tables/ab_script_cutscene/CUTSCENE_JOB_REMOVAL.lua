-- One of them has changed sides.
scene(47, "CUTSCENE_JOB_REMOVAL")

music "UI_LOBBY"
place "NIGHT_STREET"
tell("The husks are carrying furniture out of a house. One of them holds a geranium, and the door.",
    "허물들이 어느 집에서 가구를 나르고 있다. 그중 하나는 제라늄을 들고, 문을 잡아 주고 있다.")
say("WICK R_M_I", "Good evening. I used to haunt this street.",
    "안녕하세요. 전에 이 거리에서 귀신 노릇을 했습니다.")
say("WREN L surprise", "It talks!",
    "말을 하네!")
say("WICK", "Somebody wished me good night. It took me a week to think of an answer.",
    "누가 저에게 잘 자라고 했어요. 대답을 생각하는 데 일주일이 걸렸습니다.")
say("WREN laugh", "What was it?",
    "뭐라고 했는데요?")
inPanel()
say("WICK pride", "\"You too.\"",
    "'당신도요.'")
