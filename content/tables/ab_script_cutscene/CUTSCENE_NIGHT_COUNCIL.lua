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
say("DIRECTOR L serious", "Five of us went to the bridge. He had a morning put by, the only one he ever owned. He had been saving it for himself.",
    "우리 다섯이 다리로 갔지. 그에게는 간직해 둔 아침이 하나 있었어. 평생 단 하나뿐인. 자기가 보려고 아껴 둔 거였지.")
say("MAYOR R", "Four thousand children, you say. ...You will bring it back?",
    "아이가 사천 명이라고. ……돌려줄 텐가?")
sepia(false)
place "OFFICE"
say("DIRECTOR R despair", "I left my eye as a pledge, and I never went back. Hand him a morning and it is night, you see. He puts out whatever he holds.",
    "눈 하나를 담보로 맡기고, 다시는 가지 않았어. 그에게 아침을 건네면 밤이 되거든. 손에 쥔 건 뭐든 꺼뜨리니까.")
say("MAREN L", "And the four names that are crossed out?",
    "지워진 네 사람은요?")
say("DIRECTOR tired", "Each of them asked me, at the very end, whether it had been paid. I said yes, and crossed them out.",
    "다들 마지막에 내게 물었어. 빚은 갚았느냐고. 그렇다고 하고, 이름을 지웠지.")
say("MAREN surprise", "I had that fever. I was two.",
    "저도 그 열병을 앓았어요. 두 살 때.")
say("DIRECTOR", "I know. You all did. Why do you think I hired you?",
    "알아. 자네들 모두 그랬지. 내가 왜 자네들을 뽑았겠나?")
inset "TICKET"
say("CHIEF", "He can't hold one. But he wouldn't have to hold it, to ride through it.",
    "쥘 수는 없겠죠. 하지만 타고 지나가는 데는 쥘 필요가 없어요.")
say("DIRECTOR pride", "I bought a drawer full the next day, and never found the courage. It had to be somebody who doesn't throw things away.",
    "그 이튿날 한 서랍 가득 사 놓고는 끝내 용기를 못 냈지. 뭐든 함부로 버리지 않는 사람이어야 했어.")
