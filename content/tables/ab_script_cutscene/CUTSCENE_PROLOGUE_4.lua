-- The company's own door.
scene(4, "CUTSCENE_PROLOGUE_4")

music "STORY_OMEN"
place "HARBOUR"
overRadio()
say("JUNE C", "Dispatch to Lantern. Welcome to the company, Chief. I'm afraid it is under attack.",
    "배차실에서 랜턴호에. 입사를 환영해요, 대장. 유감이지만 회사가 공격받는 중이에요.")
overRadio()
say("JUNE serious", "They are at the front door, and I have only just made tea. Do come.",
    "정문 앞까지 왔는데, 제가 방금 차를 끓여서요. 와 주시겠어요?")
clear()
hop()
say("WREN R_M_I laugh", "I counted from the roof! There's loads! Dad, there's loads!",
    "지붕에서 세어 봤어요! 엄청 많아요! 아빠, 엄청 많아!")
say("BRAM L surprise", "From the what?",
    "어디서 셌다고?")
voice("MAREN", "READY")
say("MAREN C serious", "Everybody in, everybody out. Your call, Chief.",
    "다 같이 들어가서, 다 같이 나와요. 지휘하세요, 대장.")
