-- How sixty thousand people voted.
scene(83, "CUTSCENE_SEALED_ELECTION")

music "STORY_OMEN"
place "TOWN_HALL"
title("Sealed file", "봉인된 기록", "The Election", "선거")
inset "NOTE"
say("INES R serious", "Sixty thousand ballots, all in the same hand. Under \"Signature\" it says \"Breathing evenly\".",
    "투표용지 육만 장, 필체가 모두 같습니다. 서명란에는 '고르게 숨 쉼'이라고 적혀 있군요.")
say("TOBIN L hate", "This one's mine. I was on shift that night. I was working!",
    "이건 내 거요. 그날 밤은 근무였소. 일하고 있었다고!")
say("INES", "\"Asleep at fourteen minutes past three, standing up.\"",
    "'세 시 십사 분, 선 채로 잠듦.'")
say("TOBIN tired", "...That was one minute.",
    "……딱 일 분이었소.")
say("TOBIN serious", "Who's singing down there?",
    "저 아래서 누가 노래를 하는 거요?")
say("INES tired", "That is the count. After thirty years they have reached the letter C.",
    "개표하는 소리입니다. 삼십 년 만에 'ㄷ'까지 왔군요.")
