-- Greets the player after the Toll Bridge.
scene(71, "CUTSCENE_EVENING_POST")

music "UI_LOBBY"
place "OFFICE"
hop()
say("WREN R_M_I laugh", "Chief! We're in the paper! \"City oversleeps, feels marvellous!\"",
    "대장! 우리 신문에 났어요! '온 도시가 늦잠, 기분은 최고!'")
say("LENA L confusion", "Page six! Under the tides! They've spelt us wrong, but the baker has sent... there was a whole tray here a minute ago.",
    "6면이에요! 물때표 밑에요! 회사 이름은 틀렸지만 빵집에서 빵을…… 방금까지 한 판 가득 있었는데요?")
say("WREN confusion", "Some buns. The baker has sent some buns.",
    "조금이요. 빵을 조금 보내 줬어요.")
