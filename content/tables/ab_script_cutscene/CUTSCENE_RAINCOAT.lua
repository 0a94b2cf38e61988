-- Maren's raincoat, when it has been bought.
scene(72, "CUTSCENE_RAINCOAT")

music "UI_LOBBY"
livingPlace "RAIN"
tell("It has rained for nine days. The company has one umbrella that opens, and Tobin is under it.",
    "아흐레째 비가 온다. 회사에 펴지는 우산은 하나뿐이고, 그 밑에는 토빈이 있다.")
say("MAREN C", "You found me a raincoat, Chief. It's yellow.",
    "우비를 찾아다 주셨네요, 대장. 노란색이에요.")
say("CHIEF", "So that we can find you in the fog.",
    "안개 속에서도 찾을 수 있게요.")
say("MAREN laugh", "So that everything else can, too. Fine. Let them come to me, it saves the walk.",
    "다른 것들도 저를 찾겠죠. 좋아요. 오라고 하죠, 걸을 일이 줄겠네요.")
tell("She turns up the collar. In the left pocket there is a tram ticket, one way, from before the line was built.",
    "그녀가 깃을 세운다. 왼쪽 주머니에는 편도 전차표가 한 장. 노선이 생기기도 전의 것이다.")
