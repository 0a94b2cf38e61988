-- Who it was that watched her.
scene(56, "CUTSCENE_CASE_WREN_END")

music "UI_LOBBY"
place "ROOFTOPS"
say("WREN C surprise", "Third floor, second from the left. That's our kitchen. That's Dad, with Gran's opera glasses!",
    "3층, 왼쪽에서 두 번째. 저거 우리 집 부엌이에요. 아빠예요, 할머니 오페라글라스를 들고!")
tell("On the window sill stand a lamp, a plate of bread and butter, and a coil of rope. The rope is new.",
    "창턱에는 등불과 버터 바른 빵 한 접시, 그리고 밧줄 한 타래가 놓여 있다. 새 밧줄이다.")
say("WREN confusion", "He's never said a word. He just leaves it on the latch.",
    "한마디도 안 했어요. 그냥 창문을 안 잠가 둔 거예요.")
say("CHIEF", "It's late, Wren. Which way are you going home?",
    "늦었어요, 렌. 집에는 어느 쪽으로 갈 거예요?")
say("WREN laugh", "By the stairs. He'll never see it coming.",
    "계단으로요. 상상도 못 할걸요.")
