-- Nib is home.
scene(17, "CUTSCENE_FISH_MARKET_END")

music "UI_LOBBY"
place "NIGHT_MARKET"
tell("Behind the wall there is a door, and behind the door somebody has kept the soup warm.",
    "벽이 있던 자리 뒤에 문이 있고, 문 안에는 누군가 데워 둔 수프가 있다.")
say("NEWSBOY R laugh", "Fourteen blocks! People mostly say \"Mind how you go\", and then I go by myself.",
    "열네 블록이나! 다들 '조심해서 가라'고만 하거든요. 그럼 저 혼자 가고요.")
say("MAREN L", "Is there another way out, at the back?",
    "뒤쪽에 나가는 길이 또 있니?")
say("NEWSBOY", "Through the fishmonger's, and over the roof.",
    "생선 가게를 지나서 지붕으로요.")
say("MAREN laugh", "Good. That's a proper house.",
    "좋아. 제대로 된 집이네.")
say("NEWSBOY pride", "I can't pay you. But you'll be on page one. I do the shouting, so I say what's on it.",
    "돈은 못 드려요. 대신 1면에 실어 드릴게요. 외치는 건 저니까, 1면은 제가 정해요.")
say("TOBIN C_L_M_I tired", "Charming. And fourteen blocks back.",
    "훈훈하구먼. 돌아가는 길도 열네 블록이오.")
