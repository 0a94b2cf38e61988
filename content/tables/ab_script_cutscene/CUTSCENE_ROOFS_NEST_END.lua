-- Why it took the letters.
scene(50, "CUTSCENE_ROOFS_NEST_END")

music "STORY_MORNING"
place "ROOFTOPS"
say("ODA R_M_I surprise", "The keel is bills. The sails are all love letters. She knows what holds.",
    "용골은 청구서고, 돛은 전부 연애편지예요. 뭐가 튼튼한지 아는 배네요.")
say("YUL L_M_I serious", "Ten years of them, and not one opened.",
    "십 년 치인데, 한 통도 안 뜯었어.")
say("ODA", "She can't read. I think she only wanted some post.",
    "글을 못 읽거든요. 그냥 우편이 받고 싶었던 것 같아요.")
tell("Yul looks at the ship for a while. Then he takes out a sheet of paper, and for once doesn't fold it.",
    "율은 한참 배를 바라본다. 그러더니 종이를 한 장 꺼낸다. 이번만은 접지 않는다.")
say("YUL", "What does one write to a ship?",
    "배한테는 뭐라고 쓰냐?")
say("ODA laugh", "Start with \"Dear\". We know it gets through.",
    "'그리운'부터 써요. 그건 뚫고 들어가잖아요.")
