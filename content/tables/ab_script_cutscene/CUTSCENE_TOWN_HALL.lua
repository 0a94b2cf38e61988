scene(14, "CUTSCENE_TOWN_HALL")

music "STORY_OMEN"
sound "FX_TOWER_CLOCK"
place "TOWN_HALL"
pan(0, -120, 1.3, 8)
tell("The clock of the Town Hall has stood at five to twelve for thirty years. Tonight it says four minutes to.",
    "시청 시계는 삼십 년 동안 열두 시 오 분 전에 멈춰 있었다. 오늘 밤은 사 분 전을 가리킨다.")
fadingIn()
say("MAYOR R", "Constituents! And awake, how irregular. Have you come to pay?",
    "유권자 여러분! 깨어 있다니, 이례적이군. 갚으러 왔나?")
say("MAREN L_M_I hate", "We've come about the lamps.",
    "가로등을 돌려받으러 왔어요.")
say("MAYOR laugh", "Interest, merely. I take it in small light. The principal is another matter.",
    "그건 이자일 뿐이야. 잔불로 받고 있지. 원금은 별개고.")
with { m_bLooseShake = true, m_CharScale = { 1.12, 1.12 }, m_CharScaleTime = 0.6 }
say("MAYOR serious", "But I do like to meet the public. You have until the minute hand moves.",
    "그래도 민원인은 만나 줘야지. 분침이 움직일 때까지 시간을 주겠네.")
