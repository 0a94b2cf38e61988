scene(52, "CUTSCENE_CASE_MAREN_END")

music "STORY_MORNING"
place "NIGHT_STREET"
say("HUSK R", "...After... you...",
    "……먼저…… 타세요……")
say("MAREN L", "No, sir. There's nobody else. It's your turn.",
    "아니에요, 손님. 이제 아무도 없어요. 손님 차례예요.")
sound "FX_TRAM_BELL"
leave "R_M_O"
tell("The coat gets on. It takes a seat for the cello, too. At the next stop there is only a coat, neatly folded.",
    "외투가 전차에 오른다. 첼로에게도 한 자리를 내준다. 다음 정류장에는 곱게 갠 외투만 남아 있다.")
say("MAREN C_F_L laugh", "Sixty-one.",
    "예순하나.")
