scene(64, "CUTSCENE_LIFETIME_TOBIN_END")

music "STORY_MORNING"
place "MORNING"
say("TOBIN C tired", "The sun's in my eyes.",
    "해가 눈부시군.")
say("CHIEF", "Shall we cross over?",
    "길 건너로 갈까요?")
say("TOBIN laugh", "No. I only wanted to mention it.",
    "아니오. 그냥 말해 보고 싶었소.")
