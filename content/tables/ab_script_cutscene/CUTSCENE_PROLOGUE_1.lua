-- The player arrives with a ticket that nobody has paid for.
scene(1, "CUTSCENE_PROLOGUE_1")

film "Opening.mp4"
music "UI_LOBBY"
place "NIGHT_STREET"
pan(-130, 0, 1.16, 14)
title("Prologue", "프롤로그", "The Last Tram", "막차")
inset "TICKET"
tell("The letter offered night work, and was not signed. With it came a tram ticket: GOOD FOR ONE MORNING.",
    "편지에는 야간 일자리가 있다는 말뿐, 보낸 이의 이름은 없었다. 전차표 한 장이 함께 들어 있었다. '아침 1회 유효'.")
sound "FX_TRAM_BELL"
tell("The conductor would not take it. Wrong tram, he said, and put you off here.",
    "차장은 표를 받지 않았다. 이 전차 표가 아니라며, 당신을 여기 내려놓았다.")
music "STORY_OMEN"
fadingIn()
say("HUSK R", "...Past midnight... and all... is well...",
    "……자정이 지났고…… 만사…… 평안……")
tell("A night watchman's coat is doing its round. There is nobody in it.",
    "야경꾼의 외투가 순찰을 돌고 있다. 그 안에는 아무도 없다.")
flash()
shake(40)
sound "FX_SLASH"
leave "R_M_O_DOWN"
say("MAREN L_M_I serious", "Don't answer. It would ask you to take over the shift.",
    "대답하지 마세요. 교대해 달라고 하거든요.")
say("MAREN", "Maren Holt. Three ways out of this street, all of them full of coats. Are you the new Chief?",
    "마렌 홀트예요. 이 거리의 출구는 셋인데, 셋 다 외투로 꽉 찼네요. 새로 온 대장 맞죠?")
choice { { "YES", "I have a letter.", "편지를 받긴 했는데요." }, { "NO", "I think I got off at the wrong stop.", "정류장을 잘못 내린 것 같은데요." } }
mark "YES"
say("MAREN laugh", "That's more than the last one had.",
    "전임자보다는 낫네요.")
jump "ON"
mark "NO"
say("MAREN laugh", "So did all of us. That's how the company recruits.",
    "우리 모두 그랬어요. 회사가 원래 그렇게 사람을 뽑아요.")
mark "ON"
say("MAREN serious", "I can't fight and watch the street. Get up on the ship and tell me where to stand.",
    "싸우면서 거리 전체를 살필 수는 없어요. 배에 올라가서, 제가 어디에 서야 할지 알려 주세요.")
