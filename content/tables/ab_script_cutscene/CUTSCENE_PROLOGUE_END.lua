-- The Director hires the player, and says less than she knows.
scene(5, "CUTSCENE_PROLOGUE_END")

music "UI_LOBBY"
place "OFFICE"
say("DIRECTOR R", "Five went out and five came back. That is the whole of the job. The rest is paperwork.",
    "다섯이 나가서 다섯이 돌아왔군. 이 일은 그게 전부야. 나머지는 서류 작업이지.")
say("MAREN L serious", "Director, one of them had a ledger. It said thirty years.",
    "이사장님, 놈들 중 하나가 장부를 들고 있었어요. 삼십 년이라고 하더군요.")
say("DIRECTOR serious", "Then it can wait until tomorrow.",
    "그럼 내일까지도 기다릴 수 있겠군.")
inset "TICKET"
say("YOU", "And this? The conductor wouldn't take it.",
    "이 표는요? 차장이 받지 않던데요.")
say("DIRECTOR tired", "No, he wouldn't. I sent out two hundred of those letters. You are the only one who kept the ticket.",
    "받을 리가 없지. 그 편지를 이백 통 보냈어. 표를 버리지 않은 건 자네뿐이야.")
say("DIRECTOR pride", "Go on keeping it. Lena will find you a desk.",
    "계속 갖고 있게. 책상은 레나가 마련해 줄 거야.")
