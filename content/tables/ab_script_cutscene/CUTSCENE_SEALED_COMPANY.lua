-- Who is still out on a round.
scene(81, "CUTSCENE_SEALED_COMPANY")

music "UI_LOBBY"
place "OFFICE"
title("Sealed file", "봉인된 기록", "The First Company", "최초의 회사")
inset "NOTE"
say("LENA R confusion", "It's only the rota. Five names in the first winter. After that, four of them are always out on their round.",
    "그냥 근무표예요. 첫 겨울에는 다섯 명. 그 뒤로 네 명은 줄곧 '순찰 중'이고요.")
say("MAREN L", "Since when?",
    "언제부터요?")
say("LENA surprise", "Thirty years. She writes them in every evening. The four mugs on the shelf, Maren! I keep tidying them away!",
    "삼십 년이요. 저녁마다 이름을 적어 넣으세요. 선반의 머그잔 네 개요, 마렌! 제가 자꾸 치워 버렸는데!")
say("MAREN", "The round is on the back. Laundry, tram stop, cinema, home. That's twenty minutes.",
    "뒷장에 순찰로가 있어요. 세탁소, 전차 정류장, 영화관, 회사. 이십 분이면 돌겠네요.")
say("MAREN serious", "Somebody ought to finish it for them.",
    "누군가는 대신 마저 돌아 줘야죠.")
