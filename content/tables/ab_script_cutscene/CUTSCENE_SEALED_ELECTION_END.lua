-- One vote against.
scene(80, "CUTSCENE_SEALED_ELECTION_END")

music "STORY_OMEN"
place "TOWN_HALL"
inset "NOTE"
say("MAREN L_M_I surprise", "Sixty thousand in favour, because they were asleep. And one against.",
    "자고 있었다는 이유로 찬성 육만 표. 그리고 반대 한 표.")
say("DIRECTOR R_M_I tired", "I don't sleep much.",
    "나는 잠이 별로 없거든.")
say("MAREN", "One vote, Director. What was that supposed to change?",
    "한 표예요, 이사장님. 그걸로 뭐가 바뀐다고요?")
say("DIRECTOR pride", "The minutes. He so wanted to write \"unanimous\".",
    "의사록. 그는 '만장일치'라고 쓰고 싶어 했거든.")
