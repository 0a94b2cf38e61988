-- The post of the upper floors.
scene(46, "CUTSCENE_ROOF_BIRDS")

music "UI_LOBBY"
place "NIGHT_STREET"
say("JEM R_M_I", "Mind the post! Third floor and up is mine. Below that is Pike's.",
    "우편물 조심해요! 3층부터 제 담당이에요. 그 아래는 파이크 형 거고요.")
say("MAREN L surprise", "You're on stilts.",
    "너 죽마를 탔구나.")
say("JEM", "The stairs were too slow. But now the crows take the letters off my hat.",
    "계단은 너무 느려서요. 그런데 까마귀들이 제 모자 위에서 편지를 채 가요.")
say("MAREN serious", "What do crows want with letters?",
    "까마귀가 편지로 뭘 하려고?")
say("JEM confusion", "Not all letters. Only the ones with a lamp on the stamp.",
    "아무 편지나 안 가져가요. 우표에 등불이 그려진 것만요.")
