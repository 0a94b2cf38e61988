-- What comes after the last shot.
scene(58, "CUTSCENE_CASE_SUNA_END")

music "STORY_MORNING"
place "HARBOUR"
tell("One shot. Then nothing. No gravel, no footsteps.",
    "한 발. 그리고 아무 소리도 없다. 자갈 소리도, 발소리도.")
say("SUNA C tired", "So this is what comes after.",
    "끝나면 이런 거구나.")
say("CHIEF", "Mostly sweeping. Then Greta makes tea.",
    "대개는 빗자루질이죠. 그다음엔 그레타가 차를 끓여 줘요.")
say("SUNA", "How long do people stay?",
    "다들 얼마나 있어?")
say("CHIEF", "Until the cup's empty.",
    "찻잔이 빌 때까지요.")
tell("She drinks very slowly.",
    "그녀는 아주 천천히 마신다.")
