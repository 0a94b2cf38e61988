-- The last lamp, and who has been greeting it.
scene(27, "CUTSCENE_PIER_NINE")

music "STORY_OMEN"
place "HARBOUR"
tell("Eight piers are dark. On the ninth burns one lamp, and the whole shift stands around it.",
    "여덟 부두가 캄캄하다. 아홉 번째 부두에 등불 하나가 타고, 부두 사람들이 모조리 나와 둘러서 있다.")
say("SIGNE R_M_I serious", "That's near enough. Nobody takes this one.",
    "거기까지예요. 이건 아무도 못 가져가요.")
say("TOBIN L surprise", "Signe. I thought they had given you a pension.",
    "시그네. 연금을 받은 줄 알았소.")
say("SIGNE", "I asked for the lamp instead. It's the old one, from the lighthouse.",
    "연금 대신 등을 달라고 했어요. 등대에 있던 그 등이에요.")
say("TOBIN serious", "Then I know who will be coming for it.",
    "그럼 누가 가지러 올지 알겠소.")
say("SIGNE confusion", "The lighthouse? It says hello to me every night. Short, short, long.",
    "등대가요? 매일 밤 저한테 인사하는데요. 짧게, 짧게, 길게.")
say("TOBIN tired", "Tonight it has sent crows.",
    "오늘 밤엔 까마귀를 보냈소.")
say("SIGNE serious", "Then fight beside the dockers. It's their pier, and they hit like it.",
    "그럼 부두 사람들 곁에서 싸워요. 자기네 부두라 주먹이 다르거든요.")
