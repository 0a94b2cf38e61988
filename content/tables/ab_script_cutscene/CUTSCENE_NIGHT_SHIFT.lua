-- Whose signature it is, and that she will not say.
scene(18, "CUTSCENE_NIGHT_SHIFT")

music "UI_LOBBY"
place "OFFICE"
inset "NOTE"
say("TOBIN L serious", "Same loop, same blot. I return that signature every month, with corrections. It's the Director's.",
    "고리도 같고, 잉크 번진 자리도 같소. 매달 정정을 요구하며 돌려보내는 서명이오. 이사장 거요.")
say("MAREN R_M_I", "I asked her. She says that it can wait until tomorrow.",
    "여쭤봤어요. 내일까지 기다릴 수 있대요.")
say("LENA C_L_M_I confusion", "But she says that every night! I thought she meant the roof! I put a bucket under it!",
    "그 말씀은 매일 밤 하시는데요! 전 지붕 얘긴 줄 알고 양동이까지 받쳐 놨어요!")
say("CHIEF", "And the four names that are crossed out?",
    "지워진 네 사람은요?")
say("TOBIN tired", "Four different inks. She didn't do it in one go. She did it one by one, over the years.",
    "잉크가 네 가지요. 한꺼번에 지운 게 아니오. 여러 해에 걸쳐, 한 사람씩 지웠소.")
clear()
overRadio()
say("JUNE C", "Dispatch to all. There is a gentleman at the harbour with a very long rifle, asking for the fifth. I said that she was in a meeting.",
    "배차실에서 전원에게. 항구에 아주 긴 총을 든 신사분이 오셔서 다섯 번째 분을 찾으세요. 회의 중이시라고 했어요.")
