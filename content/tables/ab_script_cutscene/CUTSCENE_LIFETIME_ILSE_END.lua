scene(66, "CUTSCENE_LIFETIME_ILSE_END")

music "STORY_MORNING"
place "MORNING"
say("ILSE C", "One can hardly see that it's lit.",
    "켜져 있는지도 잘 모르겠네요.")
say("CHIEF", "Shall we put it out?",
    "끌까요?")
say("ILSE laugh", "No. Let the lamp have a nice day, too.",
    "아니요. 등불도 좋은 하루를 보내야죠.")
