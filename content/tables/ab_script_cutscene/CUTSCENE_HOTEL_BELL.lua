scene(41, "CUTSCENE_HOTEL_BELL")

music "UI_LOBBY"
place "HOTEL"
title("Side story", "외전", "The Grand Hotel", "그랜드 호텔")
sound "FX_TRAM_BELL"
say("DARIO R serious", "Room 404, madam. One egg, four minutes. May I point out that we go from 403 to 405.",
    "404호입니다, 부인. 달걀 하나, 사 분 반숙. 저희 호텔은 403호 다음이 405호라는 점을 말씀드립니다.")
say("GRETA L_M_I", "It rang, Dario. Whatever rings gets breakfast.",
    "벨이 울렸잖아요, 다리오. 울리면 아침 식사는 가는 거예요.")
pan(0, 0, 1.3, 6)
music "STORY_OMEN"
say("DOOR", "Leave it outside. And tell the manager that I am expecting some friends. About two dozen.",
    "밖에 두고 가십시오. 지배인께는 친구들이 올 거라고 전해 주시고요. 스물네 명쯤.")
say("DARIO hate", "They are not on the list.",
    "명단에 없는 분들입니다.")
say("GRETA hate", "And he's had my good teaspoons for twenty years. Hold my tray.",
    "게다가 내 좋은 찻숟가락을 이십 년째 안 돌려줬어요. 쟁반 좀 들어 봐요.")
