-- What the birds are waiting for.
scene(45, "CUTSCENE_MURMURATION")

music "STORY_OMEN"
place "ROOFTOPS"
say("AMBROSE R_M_I serious", "Listen. No, underneath the crows.",
    "들어 보세요. 아니, 까마귀 소리 밑을요.")
say("MAREN L", "Humming.",
    "윙윙거리는 소리요.")
say("AMBROSE", "Seventy thousand. They haven't slept since the sun stayed away. Bees count the days, and there is nothing to count.",
    "칠만 마리입니다. 해가 안 뜬 뒤로 잠을 못 자요. 벌은 날을 세는데, 셀 게 없으니까요.")
say("MAREN despair", "How long have they got?",
    "얼마나 버틸 수 있어요?")
say("AMBROSE tired", "Until the honey is gone. The birds know it too. That's why they are sitting on the hives.",
    "꿀이 떨어질 때까지요. 새들도 압니다. 그래서 벌통 위에 앉아 있는 거죠.")
