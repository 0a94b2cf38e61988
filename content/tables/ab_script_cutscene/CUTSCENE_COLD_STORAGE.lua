-- Where the buns of the morning after the Toll Bridge came from.
scene(43, "CUTSCENE_COLD_STORAGE")

music "UI_LOBBY"
place "NIGHT_MARKET"
say("EMMER R_M_I", "En garde! ...Oh, it's you. Did the buns arrive?",
    "앙 가르드! ……아, 여러분이네요. 빵은 잘 도착했어요?")
say("MAREN L laugh", "Some buns.",
    "조금요.")
say("EMMER hate", "I sent thirteen. And now there are moths in my flour. With coats on. They eat the flour and fold the sack.",
    "열세 개 보냈는데! 게다가 밀가루에 나방이 들었어요. 외투까지 입고요. 밀가루는 먹고 자루는 개어 놔요.")
say("MAREN", "Where do they come from?",
    "어디서 나오는 거예요?")
say("EMMER confusion", "The cold store next door. It's full of lamps. On ice, and still burning. Who puts a lamp on ice?",
    "옆집 냉동 창고요. 등불이 가득해요. 얼음 위에, 켜진 채로요. 누가 등불을 얼려 둬요?")
say("MAREN serious", "Somebody who means to ship it. How long can you hold the door?",
    "배로 실어 나를 사람이겠죠. 문은 얼마나 버틸 수 있어요?")
say("EMMER pride", "Till four. Then the bread's out, and they can queue like everybody else.",
    "네 시까지요. 그땐 빵이 나오니까, 쟤들도 줄을 서야죠.")
