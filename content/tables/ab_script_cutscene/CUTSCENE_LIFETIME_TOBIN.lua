scene(63, "CUTSCENE_LIFETIME_TOBIN")

music "UI_LOBBY"
place "OFFICE"
say("TOBIN C hate", "\"In sickness, in health and in fog.\" Who writes these things?",
    "'아플 때나, 건강할 때나, 안개 낄 때나.' 이런 건 대체 누가 쓰는 거요?")
say("CHIEF", "You did. You sent back the first four drafts.",
    "토빈이요. 초안을 네 번이나 돌려보냈잖아요.")
say("TOBIN tired", "So I did. ...I have no further corrections.",
    "그랬지. ……더 고칠 데가 없소.")
tell("He looks it over once more, in case that is a mistake.",
    "그럴 리가 없다는 듯, 그는 한 번 더 훑어본다.")
say("TOBIN", "Your pen leaks.",
    "펜이 새는군.")
