-- The third chimney.
scene(48, "CUTSCENE_ROOFS_CHIMNEYS")

music "UI_LOBBY"
place "ROOFTOPS"
say("ODA L_M_I", "I did say that the third chimney isn't one.",
    "세 번째 굴뚝은 굴뚝이 아니라고 말했죠.")
say("CINDERS R_M_I laugh", "Good evening! Evening! ...Ash, now you!",
    "안녕하세요! 안녕! ……애시, 네 차례야!")
say("YUL C_L_M_I surprise", "There are three children in it.",
    "애들이 셋이나 들어 있잖아.")
say("CINDERS pride", "It's warm! It's high! And we can see who steals the post!",
    "따뜻해요! 높아요! 누가 편지를 훔치는지도 다 보여요!")
say("YUL serious", "Can you. Sing louder when they come.",
    "그래? 놈들이 오면 더 크게 불러.")
