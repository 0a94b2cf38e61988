-- What was left on the bridge.
scene(78, "CUTSCENE_SEALED_COMPANY_END")

music "STORY_OMEN"
place "OLD_BRIDGE"
inset "NOTE"
caption("Received of a young lady: one eye, grey, as a pledge.", "젊은 숙녀에게서 받음: 눈 하나, 회색, 담보로.")
caption("Lent: one morning. To be brought back.", "빌려줌: 아침 하나. 돌려줄 것.", true)
say("LENA R confusion", "It's a receipt. Why would a thing like that write receipts?",
    "영수증이네요. 저런 게 왜 영수증을 써 줄까요?")
say("MAREN L serious", "So that she could come back with it. It has kept the eye for thirty years. It's been dusted.",
    "그걸 들고 다시 오라고요. 눈을 삼십 년이나 맡아 뒀어요. 먼지까지 털어 가면서.")
say("LENA tired", "Put the folder back as it was. She'll tell us herself, when she can.",
    "서류철은 원래대로 두죠. 때가 되면 직접 말해 주실 거예요.")
