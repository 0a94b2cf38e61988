scene(12, "CUTSCENE_TOLL_BRIDGE")

music "STORY_OMEN"
place "OLD_BRIDGE"
say("INSPECTOR L tired", "I have arrested it twice. It charged me for the handcuffs.",
    "두 번이나 체포했소. 수갑 사용료를 청구하더군.")
shake(36)
sound "FX_LANDING"
say("TOLL_KEEPER R_M_I", "TOLL. ONE HOUR OF SLEEP PER HEAD. CHILDREN PAY IN DREAMS.",
    "통행료. 한 사람당 잠 한 시간. 어린이는 꿈으로 낸다.")
choice { { "ASK", "Who gets the money?", "그건 누가 가져가죠?" }, { "TICKET", "Show the ticket.", "표를 보여 준다." } }
mark "ASK"
say("TOLL_KEEPER", "THE MAYOR. NOT THE ONE YOU VOTED FOR.",
    "시장님. 너희가 뽑은 쪽 말고.")
jump "ON"
mark "TICKET"
tremble()
say("TOLL_KEEPER surprise", "I... CANNOT GIVE CHANGE FOR THAT. PUT IT AWAY.",
    "그건…… 거슬러 줄 수가 없다. 치워라.")
mark "ON"
say("INSPECTOR serious", "I shall be looking the other way for about three minutes.",
    "나는 앞으로 삼 분쯤 딴 데를 보고 있겠소.")
