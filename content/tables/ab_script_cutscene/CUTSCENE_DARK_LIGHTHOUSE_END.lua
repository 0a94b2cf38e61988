scene(23, "CUTSCENE_DARK_LIGHTHOUSE_END")

music "STORY_MORNING"
place "HARBOUR"
say("SIGNE C_L_M_I", "There. Can you hear me now? They built a new harbour, up the coast. That's where the ships go.",
    "자, 이제 들려요? 위쪽 해안에 새 항구가 생겼어요. 배들은 그리로 가요.")
say("PHAROS R despair", "Then they are not lost. They only go somewhere else.",
    "그렇다면 길을 잃은 게 아니로군. 그저 다른 데로 갈 뿐.")
say("INES L serious", "Every one of them arrived. Notice of closure, twelve years late. I apologise.",
    "한 척도 빠짐없이 도착했습니다. 폐쇄 통지서입니다. 십이 년 늦었습니다. 죄송합니다.")
say("PHAROS", "All arrived. That is a good entry. What does one do after that?",
    "모두 도착. 좋은 기록이다. 그다음에는 무엇을 하는가?")
choice { { "JOB", "We have a ship. It leaks a little light.", "우리한테 배가 있어요. 빛이 좀 새긴 하지만." }, { "LAMPS", "First, one gives back the lamps.", "우선 가로등부터 돌려줘야죠." } }
mark "LAMPS"
say("PHAROS tired", "All nine hundred. Yes. And then I should like to see this ship of yours.",
    "구백 개 전부. 그러지. 그러고 나서 그대의 배를 보고 싶군.")
mark "JOB"
hop()
say("PHAROS laugh", "A ship!",
    "배다!")
