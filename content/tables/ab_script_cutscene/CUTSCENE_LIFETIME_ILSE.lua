scene(65, "CUTSCENE_LIFETIME_ILSE")

music "UI_LOBBY"
place "OFFICE"
say("ILSE C", "May I ask for one more clause? One day that I'm not allowed to burn.",
    "조항을 하나만 더 넣어도 될까요? 태우면 안 되는 날을 하루.")
say("CHIEF", "Which day?",
    "어떤 날이요?")
say("ILSE laugh", "Today, please. If you would put the date.",
    "오늘이요. 날짜만 적어 주세요.")
tell("You write it on both copies, and on the back of your hand.",
    "당신은 두 부 모두에, 그리고 손등에도 날짜를 적는다.")
