-- Greets the player after the Toll Bridge.
scene(71, "CUTSCENE_EVENING_POST")

music "UI_LOBBY"
place "OFFICE"
hop()
say("WREN R_M_I laugh", "Chief! We're in the paper! \"City oversleeps, feels marvellous!\"",
    "대장! 우리 신문에 났어요! '온 도시가 늦잠, 기분은 최고!'")
say("LENA L", "Page six, under the tides. They have spelt the company wrong, but the baker has sent buns.",
    "6면, 물때표 밑이에요. 회사 이름은 틀렸지만, 빵집에서 빵을 보내 줬어요.")
say("WREN confusion", "Has sent some buns.",
    "'조금' 보내 줬어요.")
