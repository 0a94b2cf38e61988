scene(62, "CUTSCENE_LIFETIME_MAREN_END")

music "STORY_MORNING"
place "MORNING"
say("MAREN C", "We've missed the first tram.",
    "첫차를 놓쳤네요.")
say("CHIEF", "How many ways out of this street?",
    "이 거리엔 출구가 몇 개죠?")
say("MAREN surprise", "...I have no idea.",
    "……모르겠어요.")
say("MAREN laugh", "Let's walk.",
    "걸어가요, 우리.")
