-- The one that she missed.
scene(57, "CUTSCENE_CASE_SUNA_1")

music "UI_LOBBY"
place "OLD_BRIDGE"
title("Personnel file", "인사 기록", "One Shot", "한 발")
say("SUNA C", "Eight hundred and six shots. Eight hundred and five.",
    "팔백여섯 발. 팔백다섯 명.")
say("CHIEF", "And the other one?",
    "나머지 하나는요?")
say("SUNA serious", "It looked up, and waved.",
    "올려다보고, 손을 흔들었어.")
say("SUNA tired", "Nobody waves at a roof. I blinked.",
    "지붕에 대고 손 흔드는 사람은 없어. 눈을 깜빡였지.")
say("SUNA serious", "It's on the bridge tonight. It wears my bullet on its watch chain.",
    "오늘 밤 다리 위에 있어. 시곗줄에 내 총알을 달고.")
