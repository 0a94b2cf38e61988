-- Whose lamp the last one is.
scene(79, "CUTSCENE_PIER_NINE")

music "UI_LOBBY"
place "HARBOUR"
say("SIGNE R_M_I", "Short, short, long. That means hello. Please don't touch the lamp.",
    "짧게, 짧게, 길게. 안녕이란 뜻이에요. 등은 만지지 마세요.")
say("ILSE L surprise", "It's the only one still burning. Where did you get it?",
    "아직 켜진 건 이것뿐이에요. 어디서 난 등이에요?")
say("SIGNE", "From the lighthouse. When they closed it, I asked for the lamp instead of a pension.",
    "등대에서요. 문을 닫을 때 연금 대신 달라고 했어요.")
say("ILSE despair", "Then it has been out there in the dark ever since.",
    "그럼 등대는 그때부터 내내 어둠 속에 있었네요.")
say("SIGNE tired", "I said good night to it. I never said for how long.",
    "잘 자라고는 했어요. 얼마나 오래인지는 말 안 했고요.")
say("SIGNE serious", "If it wants this one back, it can have it. But those are coats out there, and no docker hands a lamp to a coat.",
    "등대가 돌려 달라면 줄 거예요. 그런데 저기 오는 건 외투들이네요. 부두 사람들은 외투한테 등을 내주지 않아요.")
