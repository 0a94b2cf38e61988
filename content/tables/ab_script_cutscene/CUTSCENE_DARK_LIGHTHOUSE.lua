-- It has come for the last lamp.
scene(28, "CUTSCENE_DARK_LIGHTHOUSE")

music "STORY_OMEN"
place "WRECK_SANDS"
say("INES R_M_I surprise", "The light over there is the new harbour's. Ours should be on this rock.",
    "저기 불빛은 새 항구의 등대입니다. 우리 등대는 이 바위에 있어야 하는데요.")
say("MAREN L serious", "There are footprints. They go back to the piers.",
    "발자국이 있어요. 부두 쪽으로 돌아갔네요.")
place "HARBOUR"
shake(24)
sound "FX_LANDING"
say("PHAROS R_M_I despair", "No ships. One more lamp, and they will see me.",
    "배 없음. 등불 하나만 더 있으면 나를 볼 것이다.")
say("SIGNE L_M_I", "Short, short, long. It's me. Can you hear me?",
    "짧게, 짧게, 길게. 저예요. 들려요?")
say("PHAROS", "No ships.",
    "배 없음.")
say("SIGNE serious", "It can't, over so much light. Chief, somebody will have to turn it down.",
    "빛이 너무 밝아서 안 들리나 봐요. 대장, 누군가 불을 좀 줄여야겠어요.")
