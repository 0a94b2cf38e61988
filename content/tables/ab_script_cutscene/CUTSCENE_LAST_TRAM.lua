-- Episode 1 begins.
scene(11, "CUTSCENE_LAST_TRAM")

music "UI_LOBBY"
place "NIGHT_STREET"
title("Episode 1", "에피소드 1", "The City after Dark", "밤이 내린 도시")
hop()
say("NEWSBOY R_M_I", "Late edition! Lamps missing in nine streets! Council blames moths!",
    "호외요! 아홉 거리에서 가로등 실종! 시의회는 나방 탓!")
say("MAREN L", "You've missed the last tram, Nib.",
    "막차 놓쳤구나, 닙.")
say("NEWSBOY despair", "It didn't stop, miss. It was full of coats.",
    "안 서고 지나갔어요, 누나. 외투만 잔뜩 타고요.")
say("MAREN serious", "Then we're walking you home. Chief, it's fourteen blocks.",
    "그럼 집까지 데려다줄게. 대장, 열네 블록이에요.")
