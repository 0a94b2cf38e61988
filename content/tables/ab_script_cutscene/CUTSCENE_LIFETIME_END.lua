scene(69, "CUTSCENE_LIFETIME_END")

music "STORY_MORNING"
place "MORNING"
tell("By the time the ink is dry it is light outside. You lock up, and for once somebody is waiting on the steps.",
    "잉크가 마를 즈음 밖이 밝아 온다. 문을 잠그고 나서니, 오늘은 계단에서 누군가 기다리고 있다.")
say("CHIEF", "Same time tonight?",
    "오늘 밤에도 같은 시간이죠?")
tell("Same time every night.",
    "매일 밤, 같은 시간에.")
