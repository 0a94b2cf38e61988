-- Who Lucan is, and what the Mayor has won from him.
scene(36, "CUTSCENE_UNLIT_DUEL")

music "STORY_OMEN"
place "OLD_BRIDGE"
say("LUCAN R_M_I pride", "Lucan Frey, of room 404. You are looking for the Mayor, I hear. I have played cards with him.",
    "404호의 루칸 프레이입니다. 시장을 찾으신다고요. 저는 그자와 카드를 쳐 본 사이입니다.")
say("MAREN L_M_I", "Did you win?",
    "이겼어요?")
say("LUCAN tired", "Look at the ground.",
    "바닥을 보시죠.")
tell("Three people stand under the lamp. It throws two shadows.",
    "가로등 아래 세 사람이 서 있다. 그림자는 둘뿐이다.")
say("LUCAN serious", "The third is on the bridge, with my better sabre, and lets nobody across. Allow me to talk to it first. We go back a long way.",
    "셋째는 다리 위에 있습니다. 제 좋은 검을 들고, 아무도 못 건너게 하죠. 제가 먼저 이야기해 보겠습니다. 워낙 오래된 사이라서요.")
say("MAREN serious", "I'll count to a hundred. Then we come and get you.",
    "백까지 셀게요. 그다음엔 데리러 가요.")
