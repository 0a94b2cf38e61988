scene(22, "CUTSCENE_KEEPERS_LOG")

music "UI_LOBBY"
place "HARBOUR"
inset "LOGBOOK"
say("INES R", "The log of the lighthouse. \"No ships.\" \"No ships.\" The keeper wrote that for ten years, then unscrewed the lamp and went home.",
    "등대 일지입니다. '배 없음.' '배 없음.' 등대지기는 십 년 동안 그렇게 적다가, 등을 떼어 들고 집에 갔죠.")
inset "LOGBOOK"
say("ILSE L surprise", "But it goes on. That isn't ink. It's burnt in.",
    "그런데 더 이어져요. 잉크가 아니에요. 태워서 쓴 거예요.")
say("INES serious", "Short, short, long. I read signals.",
    "짧게, 짧게, 길게. 신호라면 제가 읽습니다.")
caption("No ships. It must be that I am too dim.", "배 없음. 내가 너무 어두운 탓이리라.")
caption("A gentleman says there is more light in the town, and that nobody is using it.", "한 신사가 말하길, 마을에 빛이 더 있고 아무도 쓰지 않는다 한다.", true)
say("ILSE despair", "They built the new harbour up the coast. Did nobody tell it?",
    "새 항구가 위쪽 해안에 생겼잖아요. 아무도 말해 주지 않은 거예요?")
say("INES tired", "There was a form for that. I have just remembered whose desk it was on.",
    "통보 서식이 있었습니다. 누구 책상에 있었는지 방금 기억났군요.")
