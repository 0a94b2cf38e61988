-- The post arrives, ten years late.
scene(50, "CUTSCENE_ROOFS_NEST_END")

music "UI_LOBBY"
place "NIGHT_STREET"
say("YUL L_M_I tired", "Eleven thousand letters. That's what she was stuffed with.",
    "편지가 만 천 통이야. 배 속이 전부 편지였어.")
say("ODA R_M_I", "Sorted by street, at least. Half of these people will have moved.",
    "그래도 동네별로 정리는 돼 있네요. 절반은 이사 갔겠지만.")
say("CINDERS C_L_M_I laugh", "Then we'll shout till they come back! Ash takes the loud half!",
    "그럼 돌아올 때까지 부를게요! 시끄러운 쪽은 애시가 맡아요!")
say("ODA surprise", "Here's one for you. \"Yul, wherever he lands.\"",
    "여기 당신 것도 있어요. \"율에게, 어디에 내려앉든.\"")
say("YUL surprise", "That's my own writing. My first night on the job. \"Dear Yul, are you still at it?\"",
    "내 글씨잖아. 일 시작한 첫날 밤에 쓴 거야. \"그리운 율, 아직도 이 일 하고 있어?\"")
say("ODA", "And? Are you?",
    "그래서요? 하고 있어요?")
say("YUL pride", "Ask me when I've done the other ten thousand, nine hundred and ninety-nine.",
    "나머지 만 구백구십구 통을 다 돌리고 나면 물어봐.")
