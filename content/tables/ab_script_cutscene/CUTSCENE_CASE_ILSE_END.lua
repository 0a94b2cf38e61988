-- Those whom the lamp could not keep.
scene(60, "CUTSCENE_CASE_ILSE_END")

music "STORY_MORNING"
place "TOWN_HALL"
tell("The singing has stopped. They stand in two rows, as if for the doctor's round.",
    "노래가 그쳤다. 그들은 회진을 기다리듯 두 줄로 서 있다.")
say("ILSE L_M_I despair", "I gave each of you the best day I had left. It wasn't enough.",
    "한 분 한 분께 제게 남은 가장 좋은 날을 드렸어요. 그걸로는 모자랐죠.")
say("HUSK R_M_I", "...We know... There was a beach...",
    "……알아요…… 바닷가였어요……")
say("ILSE surprise", "Was there? I can't remember it.",
    "그랬나요? 저는 기억이 안 나요.")
say("HUSK", "...Warm sand... A red ball... You laughed...",
    "……따뜻한 모래…… 빨간 공…… 당신이 웃었어요……")
tell("They tell her the whole day, one after the other. Then they go.",
    "그들은 차례로 그날을 끝까지 들려준다. 그러고는 떠난다.")
leave "R_M_O"
say("ILSE C_F_L laugh", "I've got it back. Somebody write it down, please.",
    "되찾았어요. 누가 좀 받아 적어 주세요.")
