-- The second side story: where the city's lost letters go.
scene(42, "CUTSCENE_PAPER_DART")

music "UI_LOBBY"
place "ROOFTOPS"
title("Side story", "외전", "Above the Fog", "안개 위에서")
say("ODA R_M_I laugh", "Mind the third chimney. It isn't one. You're the post, aren't you? You dropped this.",
    "세 번째 굴뚝 조심해요. 굴뚝이 아니거든요. 우편 배달하는 분 맞죠? 이거 떨어뜨렸어요.")
say("YUL L_M_I hate", "I don't drop letters. That one was shot down.",
    "난 편지 안 떨어뜨려. 격추당한 거야.")
say("ODA surprise", "So it was. Right through the \"Dear\".",
    "정말이네. '그리운' 한가운데를 뚫었어요.")
say("YUL serious", "Ten years they've been going missing up here. I always blamed the wind.",
    "이 위에서 편지가 사라진 지 십 년째야. 여태 바람 탓인 줄 알았지.")
say("ODA", "The wind doesn't sort them by street. I've seen where they go. It looks like a nest, only it has portholes.",
    "바람은 동네별로 분류를 안 하죠. 어디로 가는지 봤어요. 둥지 같은데, 동그란 선창이 달렸더라고요.")
