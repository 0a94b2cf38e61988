-- The walk home with Nib, who has missed the last tram.
scene(16, "CUTSCENE_WET_STREETS")

music "UI_LOBBY"
sound("FX_RAIN", "NCSC_LOOP_PLAY")
livingPlace "RAIN"
say("NEWSBOY R_M_I confusion", "That's the fourth lamp gone, miss. Moths don't undo screws.",
    "가로등이 네 개째 없어요, 누나. 나방은 나사를 못 풀잖아요.")
say("MAREN L", "They don't. Hold on to my sleeve, and walk where it's dry.",
    "못 풀지. 내 소매 꼭 잡고, 마른 데로만 걸어.")
say("NEWSBOY surprise", "A slip on the post: \"One street lamp, received with thanks. Interest.\" What's interest?",
    "기둥에 쪽지가 붙어 있어요. '가로등 하나, 잘 받았습니다. 이자.' 이자가 뭐예요?")
say("MAREN serious", "What you pay for being late.",
    "늦은 사람이 내는 돈.")
say("NEWSBOY despair", "I was late for the tram.",
    "저 막차에 늦었는데요.")
sound("FX_RAIN", "NCSC_STOP")
hop()
say("MAREN serious", "Not you. Somebody much older. Chief, don't look round: the drain behind us has started to chew.",
    "넌 아니야. 훨씬 나이 많은 누군가지. 대장, 돌아보지 마세요. 뒤쪽 배수구가 뭘 씹기 시작했어요.")
