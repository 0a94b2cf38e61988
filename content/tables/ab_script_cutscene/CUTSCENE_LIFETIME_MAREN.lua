scene(61, "CUTSCENE_LIFETIME_MAREN")

music "UI_LOBBY"
place "OFFICE"
say("MAREN C confusion", "I've read it three times. There's no notice period. No clause for leaving at all.",
    "세 번 읽었어요. 해지 예고 기간이 없네요. 그만두는 조항 자체가 없어요.")
say("CHIEF", "We can put one in.",
    "넣어도 돼요.")
say("MAREN serious", "I know. I went looking for the way out, as I always do, and I found that I was only looking from habit.",
    "알아요. 늘 하던 대로 나갈 길을 찾아봤는데, 그냥 버릇으로 찾고 있더라고요.")
say("MAREN laugh", "Give me the pen.",
    "펜 주세요.")
