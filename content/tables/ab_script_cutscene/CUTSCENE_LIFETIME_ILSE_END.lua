scene(66, "CUTSCENE_LIFETIME_ILSE_END")

music "STORY_MORNING"
place "MORNING"
say("ILSE C surprise", "My lamp has gone out.",
    "등불이 꺼졌어요.")
say("CHIEF", "Is that bad?",
    "큰일인가요?")
say("ILSE laugh", "No. It does that when it's light.",
    "아니요. 날이 밝으면 그래요.")
