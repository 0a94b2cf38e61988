scene(33, "CUTSCENE_NIGHT_COUNCIL")

music "UI_LOBBY"
place "OFFICE"
inset "NOTE"
say("MAREN L hate", "Thirty years, Director. It can't wait until tomorrow. There isn't one.",
    "삼십 년이에요, 이사장님. 내일까지 못 기다려요. 내일이 없으니까.")
say("DIRECTOR R tired", "No. Sit down, both of you.",
    "그래. 둘 다 앉게.")
sepia(true)
music "STORY_OMEN"
place "OLD_BRIDGE"
tell("It was the winter of the fever. The doctors said that whoever lived until morning would live. And the night would not end.",
    "열병이 돌던 겨울이었다. 의사들은 아침까지 버티는 사람은 살 거라고 했다. 그런데 밤이 끝나지 않았다.")
say("DIRECTOR L serious", "Five of us went to the bridge, to the Night Mayor. He had one morning put by. He had never seen one, and was saving it.",
    "우리 다섯이 다리로, 밤의 시장에게 갔지. 그에게는 간직해 둔 아침이 딱 하나 있었어. 한 번도 본 적이 없어서 아껴 두고 있었지.")
say("MAYOR R", "Four thousand children, you say. ...You will bring it back?",
    "아이가 사천 명이라고. ……돌려줄 텐가?")
sepia(false)
place "OFFICE"
say("DIRECTOR R despair", "I left my eye as a pledge, and never went back. What could I have brought? A morning goes dark the moment he touches it.",
    "눈 하나를 담보로 맡기고, 다시는 가지 않았어. 무얼 들고 가겠나? 그의 손이 닿는 순간 아침도 캄캄해지는데.")
say("MAREN L", "And the four names that are crossed out?",
    "지워진 네 사람은요?")
say("DIRECTOR tired", "Each of them asked me, at the very end, whether it had been paid. I said yes, and crossed them out.",
    "다들 마지막에 내게 물었어. 빚은 갚았느냐고. 그렇다고 하고, 이름을 지웠지.")
say("MAREN surprise", "I had that fever. I was two.",
    "저도 그 열병을 앓았어요. 두 살 때.")
say("DIRECTOR", "I know. You all did. Why do you think I hired you?",
    "알아. 자네들 모두 그랬지. 내가 왜 자네들을 뽑았겠나?")
inset "TICKET"
say("CHIEF", "Then he mustn't hold it. He can ride through it. On the first tram, with this.",
    "그럼 쥐지 않으면 되죠. 타고 지나가면 돼요. 첫차로, 이 표로.")
say("DIRECTOR pride", "I bought two hundred of those tickets the next day, and never dared to use one. So I posted them, and waited for one to come back.",
    "그 이튿날 그 표를 이백 장 샀는데, 한 장도 쓸 용기가 없었어. 그래서 전부 부쳤지. 한 장쯤 돌아오기를 기다리면서.")
