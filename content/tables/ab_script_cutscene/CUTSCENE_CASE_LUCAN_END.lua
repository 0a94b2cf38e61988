-- The rematch.
scene(59, "CUTSCENE_CASE_LUCAN_END")

music "UI_LOBBY"
place "HOTEL"
tell("They play until the candle is down. The shadow deals.",
    "둘은 초가 다 탈 때까지 카드를 친다. 패는 그림자가 돌린다.")
say("LUCAN_UNLIT R_M_I", "Two queens. What have you got?",
    "퀸 원페어. 당신은?")
say("LUCAN L_M_I laugh", "A pair of sevens. I seem to be fond of them.",
    "7 원페어. 아무래도 이 패에 정이 든 모양일세.")
say("LUCAN_UNLIT serious", "Then I win. What did you stake this time?",
    "그럼 내가 이겼군. 이번엔 뭘 걸었지?")
say("LUCAN", "The chair by the east window. At sunrise you'll be three times my height.",
    "동쪽 창가 의자. 해가 뜨면 자네는 나보다 세 배는 클 걸세.")
say("LUCAN_UNLIT surprise", "...You can't have wanted to win that.",
    "……애초에 이길 생각이 없었군.")
