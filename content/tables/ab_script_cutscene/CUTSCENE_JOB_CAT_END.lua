-- Where it goes at night.
scene(67, "CUTSCENE_JOB_CAT_END")

music "STORY_MORNING"
place "NIGHT_MARKET"
tell("Grey, answers to nothing. It sits where the last crow stood, and washes.",
    "회색, 불러도 안 옴. 마지막 까마귀가 있던 자리에 앉아 세수를 하고 있다.")
say("PIKE C surprise", "That's no missing cat. That's a cat with a job.",
    "집 나간 고양이가 아니네요. 출근한 고양이예요.")
tell("A saucer of eel stands ready at the soup stall. Somebody has painted \"Night shift\" on the rim.",
    "수프 가게 앞에 장어 한 접시가 놓여 있다. 접시 가장자리에 누군가 '야간 근무'라고 써 두었다.")
say("CHIEF", "And what do we tell the owner?",
    "주인한테는 뭐라고 하죠?")
say("PIKE laugh", "That he's home by seven. Like us.",
    "일곱 시면 퇴근한다고요. 우리처럼.")
