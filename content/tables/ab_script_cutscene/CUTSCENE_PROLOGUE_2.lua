-- The market: the squad grows.
scene(2, "CUTSCENE_PROLOGUE_2")

music "UI_LOBBY"
place "NIGHT_MARKET"
say("MAREN L pride", "Not bad. Most people point at the sky the first time.",
    "나쁘지 않네요. 보통 처음엔 하늘을 가리키거든요.")
say("TOBIN R_M_I hate", "Fifty minutes I've held this market. Is that the Chief? I expected taller.",
    "이 시장을 오십 분째 지키고 있소. 저 사람이 대장이오? 더 클 줄 알았는데.")
say("YOU", "What are those things?",
    "저것들은 대체 뭐죠?")
say("TOBIN tired", "Leftovers. Whatever the day drops, the night picks up and wears. Coats, drains, bad habits.",
    "찌꺼기요. 낮이 흘린 걸 밤이 주워 입는 거지. 외투, 하수구, 못된 버릇 같은 것들.")
say("MAREN serious", "Leave enough of them standing and the morning can't get through. So we clear the street. Every night.",
    "저것들이 너무 많이 남으면 아침이 지나오질 못해요. 그래서 길을 치우는 거예요. 매일 밤.")
shake(30)
sound "FX_LANDING"
enter "BRAM C_L_M_I serious"
say("BRAM serious", "Evening. The drains are up, and they're spitting. I'll stand in front, if it's all the same.",
    "안녕하십니까. 하수구가 일어나서 침을 뱉는군요. 괜찮으시면 제가 앞에 서겠습니다.")
