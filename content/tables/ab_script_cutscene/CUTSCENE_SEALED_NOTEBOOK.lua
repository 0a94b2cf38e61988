-- The page that the harbour has.
scene(82, "CUTSCENE_SEALED_NOTEBOOK")

music "UI_LOBBY"
place "HARBOUR"
title("Sealed file", "봉인된 기록", "The Inspector's Notebook", "경감의 수첩")
inset "NOTE"
caption("First night. A man under a lamp. Says that he is waiting to get warm. Arrested.", "첫째 밤. 가로등 밑의 남자. 몸이 녹기를 기다린다고 함. 체포.")
caption("Eleventh night. The same man. The cell was locked every time.", "열한째 밤. 같은 남자. 유치장은 매번 잠겨 있었음.", true)
say("MAREN L", "And the next page is torn out.",
    "그다음 쪽은 찢겨 나갔네요.")
say("INSPECTOR R tired", "I did that myself, and threw it off this pier. I have looked for it ever since.",
    "내가 찢어서 이 부두에서 던졌소. 그러고는 줄곧 그걸 찾고 있지.")
say("MAREN serious", "The stowaways will have it. They collect papers with somebody's name on them.",
    "밀항자들이 갖고 있을 거예요. 남의 이름이 적힌 서류를 모으니까요.")
say("INSPECTOR", "There is no name on it. That was the trouble with the case.",
    "이름은 적혀 있지 않소. 그게 이 사건의 골칫거리였지.")
