-- Twenty years, with breakfast.
scene(49, "CUTSCENE_HOTEL_BILL_END")

music "UI_LOBBY"
place "HOTEL"
say("GRETA L_M_I serious", "Twenty years, with breakfast. And five teaspoons.",
    "이십 년, 조식 포함이에요. 찻숟가락 다섯 개도요.")
say("DOOR", "I had rather hoped, madam, that you had lost count.",
    "셈을 잊으셨기를 바랐습니다만, 부인.")
tell("The spoons come out under the door, one by one. They have been polished every day.",
    "문 밑으로 숟가락이 하나씩 나온다. 날마다 닦은 것들이다.")
say("DARIO R_M_I", "That makes six, madam.",
    "여섯 개입니다, 부인.")
say("DOOR", "One was my own. I do not come down, you see. The hall is very well lit, and people would look at the floor behind me.",
    "하나는 제 것입니다. 저는 내려가지 않습니다. 로비는 무척 밝고, 사람들이 제 뒤의 바닥을 볼 테니까요.")
say("GRETA laugh", "Seven o'clock. I'll put you next to Mira. Nobody looks at the floor.",
    "일곱 시예요. 미라 옆자리를 드리죠. 바닥을 볼 사람은 아무도 없을 테니까.")
