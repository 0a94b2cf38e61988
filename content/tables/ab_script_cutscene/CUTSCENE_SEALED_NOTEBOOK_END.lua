-- The man under the lamp.
scene(79, "CUTSCENE_SEALED_NOTEBOOK_END")

music "UI_LOBBY"
place "NIGHT_STREET"
say("INSPECTOR R_M_I", "Eleven nights I took him in for loitering, always under the same lamp. On the twelfth I followed him home.",
    "열하루 밤을 배회죄로 연행했소. 늘 같은 가로등 밑에서. 열두 번째 밤에는 집까지 따라갔지.")
say("MAREN L_M_I", "Where does he live?",
    "어디 살던가요?")
say("INSPECTOR tired", "He doesn't. He folded himself up on a doorstep, sleeves in. There was nobody inside the coat.",
    "살지 않더군. 어느 집 문간에서 소매를 안으로 접고 누웠소. 외투 안에는 아무도 없었지.")
say("MAREN", "And on the thirteenth?",
    "열세 번째 밤에는요?")
say("INSPECTOR serious", "I had the lamp mended, and closed the case.",
    "가로등을 고치고, 수사를 끝냈소.")
